import { type Creature, isAlive, type Visit } from '../game/visit'
import { holds } from '../game/walls'
import { kinds } from '../islands/kinds'
import type { Thing } from '../islands/things'
import type { Place } from '../islands/walls'
import type { Cover } from '../layout/controls'

export function stopWalk({ phone, moveTimer }: Visit) {
  phone.sounds.stop('walk-sound')
  phone.clock.cancel(moveTimer)
  phone.pictures.mark('game-char', 'walks', false)
}

/**
 * Moves the hero's sprite to his place within `ms`. Controls and speech bubbles fade while they cover him or something
 * that he can attack.
 */
export function showPlace(visit: Visit, ms = 0) {
  const { obj } = visit.records
  const { pictures } = visit.phone
  pictures.place('game-char', obj.x, obj.y, ms)
  pictures.turn('game-char', obj.rotate, ms)
  const places = [obj, ...targets(visit)]
  for (const { id, zone } of visit.covers) {
    const covers = places.some((place) => holds(zone, place))
    pictures.mark(id, 'sheer', covers)
  }
}

const targets = ({ attackable, creatures }: Visit): Place[] =>
  [...attackable.keys()].map((thing) => placeOn(thing, creatures.get(thing.name)))

/** Where the hero would be if he stood right on top of a thing. Zones of covers refer to the hero's place, too. */
const placeOn = ({ take }: Thing, origin: Place = { x: 0, y: 0 }): Place => ({
  x: origin.x + (take.x[0] + take.x[1]) / 2,
  y: origin.y + (take.y[0] + take.y[1]) / 2,
})

const ASPECT = 0.46 // height of a phone's viewport, divided by its width

/** Fades the control that covers a living creature, and restores the one that no longer does. */
export function fadeControlOver(visit: Visit, creature: Creature) {
  const { covers, creatures, phone } = visit
  const { thing, control: before } = creature
  const { x, y } = placeOn(thing, creature)
  const reach = kinds[thing.kind].reach + 0.5
  const isNear = ({ middle }: Cover) => middle && (x - middle.x) ** 2 + (ASPECT * (y - middle.y)) ** 2 < reach ** 2
  creature.control = isAlive(visit, thing) ? covers.find(isNear)?.id : undefined
  if (creature.control === before) return
  for (const control of [before, creature.control]) {
    if (!control) continue
    const coversAny = [...creatures.values()].some((other) => other.control === control)
    phone.pictures.mark(control, 'thin', coversAny)
  }
}
