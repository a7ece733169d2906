import type { Barrier, Screen } from '../game/screen'
import { beside, isFree, isNear, middleOf } from '../islands/buttonPlaces'
import type { Thing } from '../islands/things'

export function showAttack({ attackable, phone: { pictures } }: Screen, thing: Thing, on: boolean) {
  if (on === attackable.has(thing)) return
  if (on) attackable.add(thing)
  else attackable.delete(thing)
  pictures.show(`atak-${thing.button}`, on)
  pictures.show(`block-${thing.button}`, on)
}

export function showHealth({ phone: { pictures } }: Screen, thing: Thing, health: number) {
  pictures.fill(`progress-${thing.button}`, Math.min(1, Math.max(0, health / thing.health)))
}

/**
 * Turtles and crabs take their buttons with them, clear of whom and what else the character has there. As long as he can
 * attack one, its buttons stay where they are, if there is room: somebody has his thumb on them.
 */
export function placeButtons(screen: Screen) {
  const { attackable, barriers, records, phone } = screen
  const isGone = ({ thing }: Barrier) => thing && !records.objFlagTakeLoc[thing.takeField]
  const near = barriers.forwards.filter((barrier) => !isGone(barrier) && isNear(barrier, records.obj))
  const taken = near.flatMap(({ place, around }) => (place && !around ? place : []))
  const walkers = near.filter(({ around }) => around)
  walkers.sort((a, b) => Number(!a.place) - Number(!b.place))
  for (const barrier of barriers.forwards) if (barrier.around && !walkers.includes(barrier)) barrier.place = undefined

  for (const barrier of walkers) {
    const { button, kind } = barrier.thing!
    const others = walkers.filter((other) => other !== barrier)
    const bodies = others.map((other) => middleOf(other.around!, other.thing!.kind))
    const stays = barrier.place && isFree(barrier.place, taken)
    const place = stays ? barrier.place! : beside(barrier.around!, kind, taken, bodies)
    taken.push(place)
    barrier.place = attackable.has(barrier.thing!) ? place : undefined
    for (const id of ['atak', 'take', 'block']) phone.pictures.place(`${id}-${button}`, place.x, place.y)
  }
}
