/** The size of every picture that fills the display, in units. All drawings use these units. */
export const WIDTH = 2224
export const HEIGHT = 1668
export type Point = readonly [x: number, y: number]

/** The hero's place is the upper left corner of his sprite. This is the middle of the sprite, relative to that corner. */
export const HERO_MIDDLE: Point = [81, 116]

/** The length of one unit on a display of this size, for drawings that don't stretch with the display. */
export const unitOn = (width: number, height: number) => Math.sqrt((width / WIDTH) * (height / HEIGHT))

export const clamp = (min: number, value: number, max: number) => Math.max(min, Math.min(value, max))

const percent = (share: number) => `${+(share * 100).toFixed(2)}%`

/** The CSS position of a point of a picture. It is in percent, because the picture stretches with the display. */
export const place = (x: number, y: number) => `left:${percent(x / WIDTH)};top:${percent(y / HEIGHT)}`
