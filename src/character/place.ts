import { type Creature, isAlive, type Visit } from '../game/visit'
import { holds } from '../game/walls'
import type { Thing } from '../islands/things'
import type { Place } from '../islands/walls'
import { controls } from '../layout/controls'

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

/** Fades the control that covers a living creature. */
export function showCreature(visit: Visit, creature: Creature) {
  const place = middleOf(creature.thing, creature)
  const above = visit.covers.find(({ id, zone }) => id in controls && holds(zone, place))?.id
  const changed = [creature.control, (creature.control = isAlive(visit, creature.thing) ? above : undefined)]
  if (changed[0] === changed[1]) return
  for (const control of changed) {
    if (!control) continue
    const covers = [...visit.creatures.values()].some((one) => one.control === control)
    visit.phone.pictures.mark(control, 'thin', covers)
  }
}
