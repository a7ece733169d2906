import { HEIGHT, WIDTH } from '../../platform/units'
import { MARGIN } from './field'

const width = WIDTH + 2 * MARGIN
const height = HEIGHT + 2 * MARGIN
// Images don't inherit the exact `--ux` and `--uy` of the stage, which undo the stretch. So they set their own with
// media queries for aspect ratios, in steps of 5%, which are too small to notice.
const STEP = 1.05
const shapes = Array.from({ length: 22 }, (_, step) => 0.9 * STEP ** step)
const queries = shapes.map((shape) => {
  const ux = Math.sqrt(width / height / (shape * Math.sqrt(STEP)))
  return `@media(min-aspect-ratio:${Math.round(1000 * shape)}/1000){svg{--ux:${ux.toFixed(3)};--uy:${(1 / ux).toFixed(3)}}}`
})
const STYLE = `${queries.join('')}.u{transform:scale(var(--ux),var(--uy))}`

/** A picture with its margin, as an `<img>`: a single element for the browser, however much it contains. */
export function drawImage(name: string, body: string, attributes = ''): string {
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${-MARGIN} ${-MARGIN} ${width} ${height}" preserveAspectRatio="none">` +
    `<style>${STYLE}</style>${body}</svg>`
  return `<img class="layer ${name}" alt=""${attributes && ` ${attributes}`} src="${dataUrlOf(svg)}">`
}

/** A data URL for an attribute or a `url()` in double quotes. */
export const dataUrlOf = (svg: string) =>
  `data:image/svg+xml,${svg.replaceAll('"', "'").replace(/[%#]/g, encodeURIComponent).replace(/\s+/g, ' ')}`
