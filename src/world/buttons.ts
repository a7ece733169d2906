import type { Screen } from '../game/screen'
import { above, beside, isNear } from '../islands/buttonPlaces'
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

/** Turtles and crabs take their buttons with them, clear of all others that the character has there. */
export function placeButtons({ barriers, records: { obj }, phone: { pictures } }: Screen) {
  const walkers = barriers.forwards.filter((barrier) => barrier.around && isNear(barrier, obj))
  if (!walkers.length) return
  const places = barriers.forwards.flatMap((barrier) => (barrier.place && isNear(barrier, obj) ? barrier.place : []))
  for (const { thing, around } of walkers) {
    const { button, kind } = thing!
    const place = beside(around!, kind, places)
    places.push(place)
    for (const id of ['atak', 'take']) pictures.place(`${id}-${button}`, place.x, place.y)
    const { x, y } = above(place)
    pictures.place(`block-${button}`, x, y)
  }
}
