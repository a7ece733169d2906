import type { Creature, CreatureOf, Visit } from '../game/visit'
import { flowerKinds, kinds, walkerKinds } from '../islands/kinds'
import { type Flower, isFlower, type Thing, type Walker } from '../islands/things'
import type { Side } from '../islands/walls'

const isCrab = ({ kind }: Thing) => kinds[kind].family === 'crab'

/** Whether this creature's ticks end the game when the hero is dead. Crabs do so only if no other creature lives here. */
export const noticesDeath = ({ creatures }: Visit, thing: Thing) =>
  !isCrab(thing) || [...creatures.values()].every((creature) => isCrab(creature.thing))

/** Sorts flowers by kind, the weakest first. */
export function byStrength(a: Flower, b: Flower): number {
  const order = Object.keys(flowerKinds)
  return order.indexOf(a.kind) - order.indexOf(b.kind) || a.n - b.n
}

/** A creature at its starting place, before it has noticed the hero. */
export function newCreature<Kind extends Flower | Walker>(thing: Kind): CreatureOf<Kind> {
  const place = isFlower(thing) ? { x: 0, y: 0 } : { x: thing.x, y: thing.y }
  const delay = (isFlower(thing) && flowerKinds[thing.kind].waits) || 100
  return { thing, ...place, roams: true, rotate: 0, stepCount: 0, direction: 0, delay, solids: [], unaware: false }
}

const ANGLES: Record<Side, number> = { Right: 0, Bottom: 90, Left: 180, Top: 270 }
/** The rotation of a turtle or crab that faces a side. */
export const facing = ({ kind }: Walker, side: Side) => (walkerKinds[kind].right + ANGLES[side]) % 360

/**
 * Draws a creature at some distance from the hero, so that bites stay visible. Wide displays compress the vertical gap,
 * so above and beside him differ. Without a side, the fight is over.
 */
export function keepDistance({ phone: { pictures } }: Visit, { thing }: Creature, from?: Side) {
  const id = isFlower(thing) ? thing.head : thing.whole
  pictures.mark(id, 'fights-beside', from === 'Left' || from === 'Right')
  pictures.mark(id, 'fights-above', from === 'Top' || from === 'Bottom')
}

/** The hero has come to one side of a creature: it turns to him, and its next tick bites. */
export function engage(visit: Visit, creature: Creature, side: Side) {
  const { pictures } = visit.phone
  const { thing } = creature
  creature.roams = false
  keepDistance(visit, creature, side)
  if (isFlower(thing)) {
    pictures.mark(thing.head, 'walks', false)
    creature.rotate = side === 'Bottom' ? thing.down : flowerKinds[thing.kind].heads[side]
    pictures.turn(thing.head, creature.rotate, 100)
    return
  }
  const rotate = facing(thing, side)
  // Only the turtle's sprite turns. After the fight it walks on in its old direction.
  if (isCrab(thing)) creature.rotate = rotate
  pictures.turn(thing.whole, rotate, 100)
}

/** The hero is out of the creature's reach. */
export function release(visit: Visit, creature: Creature) {
  const { thing } = creature
  creature.roams = true
  keepDistance(visit, creature)
  if (!isFlower(thing) || !flowerKinds[thing.kind].waits) return
  const { pictures } = visit.phone
  creature.rotate = thing.down
  pictures.turn(thing.head, creature.rotate, 100)
  pictures.mark(thing.head, 'walks', true) // plays its idle animation
}
