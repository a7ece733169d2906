import { HEIGHT, WIDTH } from '../../platform/units'
import { MARGIN } from './field'

const width = WIDTH + 2 * MARGIN
const height = HEIGHT + 2 * MARGIN
// An image can ask only whether it is wider than a given shape. What undoes its stretch (on the stage it is the exact
// `--ux` of platform/pictures.ts) therefore grows in steps, too small to be seen.
const STEP = 1.05
const shapes = Array.from({ length: 22 }, (_, step) => 0.9 * STEP ** step)
const unstretched = shapes.map((shape) => {
  const ux = Math.sqrt(width / height / (shape * Math.sqrt(STEP)))
  return `@media(min-aspect-ratio:${Math.round(1000 * shape)}/1000){svg{--ux:${ux.toFixed(3)};--uy:${(1 / ux).toFixed(3)}}}`
})
const STYLE = `${unstretched.join('')}.u{transform:scale(var(--ux),var(--uy))}`

/** A picture as an image, with the margin round it. However much is drawn in it, for the page it is a single thing. */
export function drawImage(name: string, body: string, attributes = ''): string {
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${-MARGIN} ${-MARGIN} ${width} ${height}" preserveAspectRatio="none">` +
    `<style>${STYLE}</style>${body}</svg>`
  return `<img class="layer ${name}" alt=""${attributes && ` ${attributes}`} src="${addressOf(svg)}">`
}

/** A drawing as an address, to stand between double quotes. */
export const addressOf = (svg: string) =>
  `data:image/svg+xml,${svg.replaceAll('"', "'").replace(/[%#]/g, encodeURIComponent).replace(/\s+/g, ' ')}`
