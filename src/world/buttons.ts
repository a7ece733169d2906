import type { Barrier, Visit } from '../game/visit'
import { beside, isFree, isNear, middleOf } from '../layout/buttons'
import { isWalker, type Thing } from '../islands/things'

export function showAttack({ attackable, phone: { pictures } }: Visit, thing: Thing, on: boolean) {
  if (on === attackable.has(thing)) return
  if (on) attackable.set(thing, undefined)
  else attackable.delete(thing)
  pictures.show(`atak-${thing.button}`, on)
  pictures.show(`block-${thing.button}`, on)
  pictures.mark(thing.picture, 'target', on)
}

export function showTake({ phone: { pictures } }: Visit, thing: Thing, on: boolean) {
  pictures.show(`take-${thing.button}`, on)
  pictures.mark(thing.loot, 'target', on)
}

export function showHealth({ phone: { pictures } }: Visit, thing: Thing, health: number) {
  pictures.fill(`progress-${thing.button}`, Math.min(1, Math.max(0, health / thing.health)))
}

/**
 * Turtles and crabs take their buttons with them, clear of whom and what else the character has there. As long as he can
 * attack one, its buttons stay where they are, if there is room: somebody has his thumb on them.
 */
export function placeButtons({ attackable, barriers, records, phone: { pictures } }: Visit) {
  const isGone = ({ thing }: Barrier) => thing && !records.objFlagTakeLoc[thing.takeField]
  const near = barriers.forwards.filter(
    (barrier) => (barrier.place ?? barrier.around) && !isGone(barrier) && isNear(barrier, records.obj),
  )
  const taken = near.flatMap(({ place }) => place ?? [])
  const walkers = near.flatMap(({ thing, around }) => (thing && isWalker(thing) && around ? { thing, around } : []))
  walkers.sort((a, b) => Number(!attackable.get(a.thing)) - Number(!attackable.get(b.thing)))
  for (const { thing, around } of walkers) {
    const others = walkers.filter((other) => other.thing !== thing)
    const bodies = others.map((other) => middleOf(other.thing, other.around))
    const last = attackable.get(thing)
    const place = last && isFree(last, taken) ? last : beside(thing, middleOf(thing, around), taken, bodies)
    taken.push(place)
    if (attackable.has(thing)) attackable.set(thing, place)
    for (const id of ['atak', 'take', 'block']) pictures.place(`${id}-${thing.button}`, place.x, place.y)
  }
}
