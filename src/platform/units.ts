/** The size of every picture that fills the display, in the units in which everything is drawn. */
export const WIDTH = 2224
export const HEIGHT = 1668
export type Point = readonly [x: number, y: number]

/** The rules know the character by the upper left corner of his picture. His middle is this far away. */
export const HERO_MIDDLE: Point = [81, 116]

/** How long a unit of what keeps its shape is on a display of this size. */
export const unitOn = (width: number, height: number) => Math.sqrt((width / WIDTH) * (height / HEIGHT))

const percent = (share: number) => `${+(share * 100).toFixed(2)}%`

/** The CSS position of an element in a picture, in percent, as the picture stretches with the display. */
export const place = (x: number, y: number) => `left:${percent(x / WIDTH)};top:${percent(y / HEIGHT)}`
