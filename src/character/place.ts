import type { Visit } from '../game/visit'
import { holds } from '../game/walls'
import type { Place } from '../islands/walls'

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
function opponents({ attackable, barriers }: Visit): Place[] {
  if (!attackable.size) return []
  const theirs = barriers.forwards.filter(({ thing }) => thing && attackable.has(thing))
  return theirs.map(({ take, around = { x: 0, y: 0 } }) => ({
    x: around.x + (take!.x[0] + take!.x[1]) / 2,
    y: around.y + (take!.y[0] + take!.y[1]) / 2,
  }))
}
