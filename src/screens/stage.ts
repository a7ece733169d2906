/** The size of every picture that fills the display, in the units in which everything is drawn. */
export const WIDTH = 2224
export const HEIGHT = 1668
export type Point = readonly [x: number, y: number]

const percent = (share: number) => `${+(share * 100).toFixed(2)}%`

/** Where an element of a page or an island has its middle. It stays there when the display stretches them. */
export const place = (x: number, y: number) => `left:${percent(x / WIDTH)};top:${percent(y / HEIGHT)}`

/** A picture that fills the display. */
export const stretched = (body: string, attributes = 'class="layer"') =>
  `<svg ${attributes} viewBox="0 0 ${WIDTH} ${HEIGHT}" preserveAspectRatio="none">${body}</svg>`
