import { HEIGHT, WIDTH } from '../platform/units'

const percent = (share: number) => `${+(share * 100).toFixed(2)}%`

/** The position of an element in a picture, in percent, as the picture stretches with the display. */
export const place = (x: number, y: number) => `left:${percent(x / WIDTH)};top:${percent(y / HEIGHT)}`

/** A picture that stretches to fill the display. */
export const stretched = (body: string, attributes = 'class="layer"') =>
  `<svg ${attributes} viewBox="0 0 ${WIDTH} ${HEIGHT}" preserveAspectRatio="none">${body}</svg>`
