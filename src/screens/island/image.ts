import { HEIGHT, WIDTH } from '../../platform/units'
import { MARGIN } from './field'

const width = WIDTH + 2 * MARGIN
const height = HEIGHT + 2 * MARGIN
// An image knows only its own size. The stage has the same `--ux` and `--uy` (platform/pictures.ts).
const STYLE = `svg{--ux:sqrt(tan(atan2(100vh,100vw))*${width}/${height});--uy:calc(1/var(--ux))}.u{transform:scale(var(--ux),var(--uy))}`

/** A picture as an image, with the margin round it. However much is drawn in it, for the page it is a single thing. */
export function drawImage(name: string, body: string): string {
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${-MARGIN} ${-MARGIN} ${width} ${height}" preserveAspectRatio="none">` +
    `<style>${STYLE}</style>${body}</svg>`
  const address = svg.replaceAll('"', "'").replace(/[%#]/g, encodeURIComponent).replace(/\s+/g, ' ')
  return `<img class="layer ${name}" alt="" src="data:image/svg+xml,${address}">`
}
