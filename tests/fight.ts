import { islands } from '../src/islands'
import type { Side } from '../src/islands/walls'
import { isWalker } from '../src/islands/things'
import type { HeadlessGame } from '../src/rig'
import { continueOn, forwards, hold } from './play'

/** The heading that faces a thing from each of its sides. */
export const HEADINGS: Record<Side, number> = { Left: 90, Top: 180, Right: 270, Bottom: 0 }

export function thingOf(name: string) {
  const island = islands.find(({ things }) => things.some((thing) => thing.name === name))!
  return { island, thing: island.things.find((thing) => thing.name === name)! }
}

/** A place one step away from a thing, facing it: on its left if there is room. Creatures are at their start. */
export function placeBeside(name: string) {
  const { thing } = thingOf(name)
  const { x, y, push } = thing.boxes.find((box) => box.push.length === 1)!
  const [side] = push as [Side]
  const [middleX, middleY] = [(x[0] + x[1]) / 2, (y[0] + y[1]) / 2]
  const at = {
    Left: { x: x[0] - 0.1, y: middleY },
    Top: { x: middleX, y: y[0] - 0.1 },
    Right: { x: x[1] + 0.1, y: middleY },
    Bottom: { x: middleX, y: y[1] + 0.1 },
  }[side]
  const { x: left, y: top } = isWalker(thing) ? thing : { x: 0, y: 0 }
  return { x: left + at.x, y: top + at.y, rotate: HEADINGS[side] }
}

/** Continues a saved game and steps up to a thing. The hero has enough health to survive all bites. */
export function stepUpTo(name: string, store: Record<string, unknown> = {}): HeadlessGame {
  const game = continueOn(thingOf(name).island.number, {
    objKey: placeBeside(name),
    objHealthCharKey: { healthNumber: 1e9 },
    ...store,
  })
  hold(game, forwards(game), 51)
  return game
}
