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

/** Puts the character's picture where he is; he glides there in `ms`. What lies over him lets him be seen. */
export function showPlace(visit: Visit, ms = 0) {
  const { obj } = visit.records
  const { pictures } = visit.phone
  pictures.place('game-char', obj.x, obj.y, ms)
  pictures.turn('game-char', obj.rotate, ms)
  const places = [obj, ...opponents(visit)]
  for (const { id, zone } of visit.covers) {
    const covers = places.some((place) => holds(zone, place))
    pictures.mark(id, 'sheer', covers)
  }
}

/** The places of all that he can attack, as if he stood there. */
const opponents = ({ attackable, creatures }: Visit): Place[] =>
  [...attackable.keys()].map((thing) => middleOf(thing, creatures.get(thing.name)))

const middleOf = ({ take }: Thing, around: Place = { x: 0, y: 0 }): Place => ({
  x: around.x + (take.x[0] + take.x[1]) / 2,
  y: around.y + (take.y[0] + take.y[1]) / 2,
})

const FLAT = 0.46 // how high a percent of a phone's display is, against its width

/** Fades the control that covers a creature, as long as it lives. */
export function showCreature(visit: Visit, creature: Creature) {
  const { covers, creatures, phone } = visit
  const { thing, control: before } = creature
  const { x, y } = middleOf(thing, creature)
  const reach = kinds[thing.kind].reach + 0.5
  const isNear = ({ middle }: Cover) => middle && (x - middle.x) ** 2 + (FLAT * (y - middle.y)) ** 2 < reach ** 2
  creature.control = isAlive(visit, thing) ? covers.find(isNear)?.id : undefined
  if (creature.control === before) return
  for (const control of [before, creature.control]) {
    if (!control) continue
    const hides = [...creatures.values()].some((one) => one.control === control)
    phone.pictures.mark(control, 'thin', hides)
  }
}
