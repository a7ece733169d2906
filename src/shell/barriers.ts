import { type Barrier, type Creature, isAlive, type Visit } from '../game/visit'
import { hullOf } from '../game/walls'
import { fixedButtons, people } from '../islands/buttonPlaces'
import type { Island, Wall } from '../islands/island'
import { isWalker } from '../islands/things'
import { gaits } from '../world/kinds'

const isDoor = (name: string) => name.startsWith('door ')

/** The island's walls with whom they belong to, for those who walk forwards and for those who walk backwards. */
export function barriersOf(island: Island, creatures: Visit['creatures']) {
  const { walls, wallsBackwards = [], things } = island
  const places = fixedButtons(island)
  function barrier({ name, boxes = [], take }: Wall): Barrier {
    const thing = things.find((one) => one.name === name)
    const button = isDoor(name) ? name.replace(' ', '') : people[name]?.talk
    const wall = { name, thing, creature: creatures.get(name), button, place: places.get(name) }
    if (!thing || !isWalker(thing)) return { ...wall, boxes, hull: hullOf(boxes), take }
    const gait = gaits[thing.kind]
    return { ...wall, boxes: gait.touch, hull: hullOf(gait.touch), take: take ?? gait.take, around: wall.creature }
  }
  const forwards = walls.map(barrier)
  const others = wallsBackwards.map(barrier)
  return { forwards, backwards: forwards.map((wall) => others.find(({ name }) => name === wall.name) ?? wall) }
}

/** What holds a turtle or crab: all that holds the character, and the other turtles and crabs. */
export function solidsOf({ thing }: Creature, visit: Visit): Creature['solids'] {
  const { island, barriers } = visit
  const own = island.wallsOfCreatures?.find(({ creatures }) => creatures.includes(thing.name))?.walls
  return barriers.forwards
    .filter(({ name, thing: other }) => name !== thing.name && !isDoor(name) && (!other || isAlive(visit, other)))
    .map(({ name, thing: other, around, boxes: usual }) => {
      const differing = own?.find((wall) => wall.name === name)?.boxes
      const boxes = differing ?? (other && isWalker(other) ? gaits[other.kind].avoid : usual)
      return { thing: other, around, boxes, hull: hullOf(boxes) }
    })
}
