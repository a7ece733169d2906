import { type Barrier, type Creature, isAlive, type Visit } from '../game/visit'
import type { Island } from '../islands/island'
import { isThing, isWalker, type Walker } from '../islands/things'
import { type Box, hullOf, type Wall } from '../islands/walls'
import { fixedButtons } from '../layout/buttons'

/** The hero's obstacles on an island, for walking forwards and backwards. */
export function barriersOf(island: Island, creatures: Visit['creatures']): Visit['barriers'] {
  const { walls, people, doors } = island
  const places = fixedButtons(island)
  const buttons = new Map<Wall, string>([
    ...people.map((person) => [person, person.talk] as const),
    ...doors.map((door) => [door, door.button] as const),
  ])
  const forwards = walls.map((wall): Barrier => {
    const { name, boxes, take } = wall
    const thing = isThing(wall) ? wall : undefined
    const creature = creatures.get(name)
    return {
      name,
      thing,
      creature,
      person: people.find((person) => person === wall),
      button: buttons.get(wall),
      place: places.get(wall),
      boxes,
      hull: hullOf(boxes),
      take,
      origin: thing && isWalker(thing) ? creature : undefined, // the creature itself, so its boxes move with it
    }
  })
  const backwards = walls.map(({ boxesBackwards: boxes }, i) =>
    boxes ? { ...forwards[i]!, boxes, hull: hullOf(boxes) } : forwards[i]!,
  )
  return { forwards, backwards }
}

/** The obstacles of a turtle or crab: the hero's, except doors and itself. */
export const solidsOf = (walker: Walker, visit: Visit): Creature['solids'] =>
  visit.barriers.forwards
    .filter(({ boxes }) => boxes[0]!.push.length > 0) // not a door
    .filter(({ thing }) => thing !== walker && (!thing || isAlive(visit, thing)))
    .map((barrier) => {
      const { thing, origin } = barrier
      const boxes = boxesFor(walker, barrier)
      return { thing, origin, boxes, hull: hullOf(boxes) }
    })

/** The boxes of an obstacle that stop a turtle or crab. */
function boxesFor(walker: Walker, { name, thing, boxes }: Barrier): Box[] {
  if (name === 'shore' && walker.shore) return walker.shore
  if (thing && isWalker(thing)) return thing.avoid
  return boxes
}
