import { HEIGHT, WIDTH } from '../platform/units'

const percent = (share: number) => `${+(share * 100).toFixed(2)}%`

/** Where an element of a page or an island has its middle. It stays there when the display stretches them. */
export const place = (x: number, y: number) => `left:${percent(x / WIDTH)};top:${percent(y / HEIGHT)}`

/** A picture that fills the display. */
export const stretched = (body: string, attributes = 'class="layer"') =>
  `<svg ${attributes} viewBox="0 0 ${WIDTH} ${HEIGHT}" preserveAspectRatio="none">${body}</svg>`
