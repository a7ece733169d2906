import type { Creature, CreatureOf, Visit } from '../game/visit'
import { flowerKinds, kinds, walkerKinds } from '../islands/kinds'
import { type Flower, isFlower, type Thing, type Walker } from '../islands/things'
import type { Side } from '../islands/walls'

const isCrab = ({ kind }: Thing) => kinds[kind].family === 'crab'

/** Crabs leave it to others to notice the character's death, unless nothing else lives on the island. */
export const noticesDeath = ({ creatures }: Visit, thing: Thing) =>
  !isCrab(thing) || [...creatures.values()].every((creature) => isCrab(creature.thing))

/** Flowers start with the weakest kind. */
export function byStrength(a: Flower, b: Flower): number {
  const order = Object.keys(flowerKinds)
  return order.indexOf(a.kind) - order.indexOf(b.kind) || a.n - b.n
}

/** A creature as the character finds it: where it starts, at ease. */
export function newCreature<Kind extends Flower | Walker>(thing: Kind): CreatureOf<Kind> {
  const place = isFlower(thing) ? { x: 0, y: 0 } : { x: thing.x, y: thing.y }
  const delay = isFlower(thing) ? flowerKinds[thing.kind].firstTick : 100
  return { thing, ...place, roams: true, rotate: 0, stepCount: 0, direction: 0, delay, solids: [], unaware: false }
}

const QUARTERS: Record<Side, number> = { Right: 0, Bottom: 90, Left: 180, Top: 270 }
/** The rotation with which a turtle or crab faces a side. */
export const facing = ({ kind }: Walker, side: Side) => (walkerKinds[kind].right + QUARTERS[side]) % 360

/**
 * Who fights draws back from the other, so that one sees him bite. A display that is flat brings them closer above each
 * other than beside.
 */
export function keepDistance({ phone: { pictures } }: Visit, { thing }: Creature, from?: Side) {
  const id = isFlower(thing) ? thing.head : thing.whole
  pictures.mark(id, 'fights-beside', from === 'Left' || from === 'Right')
  pictures.mark(id, 'fights-above', from === 'Top' || from === 'Bottom')
}

/** The character has come to one side of a creature: it turns to him and begins to bite. */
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
  // a turtle only looks at him: when it is free again, it goes on as it was
  if (isCrab(thing)) creature.rotate = rotate
  pictures.turn(thing.whole, rotate, 100)
}

/** The character is out of its reach. */
export function release(visit: Visit, creature: Creature) {
  const { thing } = creature
  creature.roams = true
  keepDistance(visit, creature)
  if (!isFlower(thing) || !flowerKinds[thing.kind].waits) return
  const { pictures } = visit.phone
  creature.rotate = thing.down
  pictures.turn(thing.head, creature.rotate, 100)
  pictures.mark(thing.head, 'walks', true) // its mouths snap
}
