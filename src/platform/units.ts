/** The size of every picture that fills the display, in units. Figures have units of their own, and are scaled. */
export const WIDTH = 2224
export const HEIGHT = 1668
export type Point = readonly [x: number, y: number]

/** The hero's place is the upper left corner of his sprite. This is the middle of the sprite, relative to that corner. */
export const HERO_MIDDLE: Point = [81, 116]
/** Converts the hero's place, in percent of the island, to his middle in the picture. */
export const heroToPicture = (x: number, y: number): Point => [
  (x * WIDTH) / 100 + HERO_MIDDLE[0],
  (y * HEIGHT) / 100 + HERO_MIDDLE[1],
]
/** Converts a point of the picture to the hero's place when his middle is there. */
export const pictureToHero = (x: number, y: number) => ({
  x: (100 * (x - HERO_MIDDLE[0])) / WIDTH,
  y: (100 * (y - HERO_MIDDLE[1])) / HEIGHT,
})

/** The length of one unit on a display of this size, for drawings that don't stretch with the display. */
export const unitOn = (width: number, height: number) => Math.sqrt((width / WIDTH) * (height / HEIGHT))

export const clamp = (min: number, value: number, max: number) => Math.max(min, Math.min(value, max))

const percent = (share: number) => `${+(share * 100).toFixed(2)}%`

/** The CSS position of a point of a picture. It is in percent, because the picture stretches with the display. */
export const place = (x: number, y: number) => `left:${percent(x / WIDTH)};top:${percent(y / HEIGHT)}`
