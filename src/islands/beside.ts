import type { ThingKind } from './things'

/**
 * Where the character is stopped beside a thing, in percent of the island's width from its middle. What walks is known
 * by its upper left corner, from which `middle` leads to its middle.
 */
const things: Record<ThingKind, { reach: number; middle?: [x: number, y: number] }> = {
  stone: { reach: 4.5 },
  tree: { reach: 5.5 },
  yellowFlower: { reach: 4.5 },
  redFlower: { reach: 5 },
  purpleFlower: { reach: 7 },
  blueFlower: { reach: 8 },
  turtle: { reach: 4.7, middle: [4.4, 6.3] },
  bigTurtle: { reach: 6.2, middle: [5, 8] },
  bossTurtle: { reach: 7.7, middle: [6.5, 10.2] },
  crab: { reach: 4.3, middle: [4.4, 4.7] },
  bigCrab: { reach: 4.3, middle: [4.4, 4.7] },
  bossCrab: { reach: 5.5, middle: [6.2, 6.5] },
}
const ROOM = 8 // half the character and half a button
const PANEL_ABOVE = 10

/** Between what a button may stand, down to a height: the fixed controls keep the corners. */
const free = [
  { to: 27, x: [25, 84] },
  { to: 55, x: [8, 92] },
  { to: 100, x: [29, 73] },
] as const
const HIGHEST = 15
const LOWEST = 92

const within = (from: number, to: number, value: number) => Math.min(to, Math.max(from, value))

/**
 * The places for a thing's buttons and, above them, its health panel: on the side towards the middle of the island, with
 * room for the character between them.
 */
export function beside(x: number, y: number, kind: ThingKind) {
  const { reach, middle = [0, 0] } = things[kind]
  const thing = x + middle[0]
  const height = within(HIGHEST, LOWEST, y + middle[1] + PANEL_ABOVE / 2)
  const [left, right] = free.find(({ to }) => height <= to)!.x
  const button = { x: within(left, right, thing + (thing < 50 ? 1 : -1) * (reach + ROOM)), y: height }
  return { button, panel: { x: button.x, y: height - PANEL_ABOVE } }
}
