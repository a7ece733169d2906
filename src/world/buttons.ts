import type { Barrier, Visit } from '../game/visit'
import { beside, isFree, isNear, middleOf } from '../layout/buttons'
import { isWalker, type Thing } from '../islands/things'

export function showAttack({ attackable, phone: { pictures } }: Visit, thing: Thing, on: boolean) {
  if (on === attackable.has(thing)) return
  if (on) attackable.set(thing, undefined)
  else attackable.delete(thing)
  pictures.show(`atak-${thing.word}`, on)
  pictures.show(`block-${thing.word}`, on)
  pictures.mark(thing.picture, 'target', on)
}

export function showTake({ phone: { pictures } }: Visit, thing: Thing, on: boolean) {
  pictures.show(`take-${thing.word}`, on)
  pictures.mark(thing.loot, 'target', on)
}

export function showHealth({ phone: { pictures } }: Visit, thing: Thing, health: number) {
  pictures.fill(`progress-${thing.word}`, Math.min(1, Math.max(0, health / thing.health)))
}

/**
 * Places the buttons of the turtles and crabs near the hero, clear of other buttons and creatures. While he can attack a
 * creature, its buttons stay where they are if there is room, because the player's thumb may be on them.
 */
export function placeButtons({ attackable, barriers, records, phone: { pictures } }: Visit) {
  const isGone = ({ thing }: Barrier) => thing && !records.objFlagTakeLoc[thing.takeField]
  const near = barriers.forwards.filter(
    (barrier) => (barrier.place ?? barrier.origin) && !isGone(barrier) && isNear(barrier, records.obj),
  )
  const taken = near.flatMap(({ place }) => place ?? [])
  const walkers = near.flatMap(({ thing, origin }) => (thing && isWalker(thing) && origin ? { thing, origin } : []))
  // Buttons that should stay where they are choose first.
  walkers.sort((a, b) => Number(!attackable.get(a.thing)) - Number(!attackable.get(b.thing)))
  for (const { thing, origin } of walkers) {
    const others = walkers.filter((other) => other.thing !== thing)
    const bodies = others.map((other) => middleOf(other.thing, other.origin))
    const last = attackable.get(thing)
    const place = last && isFree(last, taken) ? last : beside(thing, middleOf(thing, origin), taken, bodies)
    taken.push(place)
    if (attackable.has(thing)) attackable.set(thing, place)
    for (const id of ['atak', 'take', 'block']) pictures.place(`${id}-${thing.word}`, place.x, place.y)
  }
}
