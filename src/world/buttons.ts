import type { Barrier, Screen } from '../game/screen'
import { beside, isNear, middleOf } from '../islands/buttonPlaces'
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

/** Turtles and crabs take their buttons with them, clear of whom and what else the character has there. */
export function placeButtons({ barriers, records, phone: { pictures } }: Screen) {
  const isGone = ({ thing }: Barrier) => thing && !records.objFlagTakeLoc[thing.takeField]
  const near = barriers.forwards.filter(
    (barrier) => (barrier.place ?? barrier.around) && !isGone(barrier) && isNear(barrier, records.obj),
  )
  const walkers = near.filter(({ around }) => around)
  const places = near.flatMap(({ place }) => place ?? [])
  for (const { thing, around } of walkers) {
    const { button, kind } = thing!
    const others = walkers.filter((other) => other.thing !== thing)
    const bodies = others.map((other) => middleOf(other.around!, other.thing!.kind))
    const place = beside(around!, kind, places, bodies)
    places.push(place)
    for (const id of ['atak', 'take', 'block']) pictures.place(`${id}-${button}`, place.x, place.y)
  }
}
