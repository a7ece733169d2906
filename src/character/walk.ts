import { type Handler, isDying, save, type Screen } from '../game/screen'
import { holds, keepOut } from '../game/walls'
import { beneath } from '../islands/controls'
import type { Place } from '../islands/island'
import { meetBarriers, type Way } from './meet'
import { moveBottom, moveTop } from './steps'

const WALK_TICK = 50

export const moveStart: Handler = (screen) => startWalk(screen, 'forwards')
export const moveBackStart: Handler = (screen) => startWalk(screen, 'backwards')

function startWalk(screen: Screen, way: Way) {
  const { island, phone } = screen
  if (screen.moveFlag || isDying(screen)) return
  screen.moveFlag = true
  phone.sounds.play('walk-sound')
  if (!island.swingOutlasts?.includes('walk')) screen.activeCharAnimAtak = false
  phone.pictures.mark('game-char', 'walks', true)
  armTick(screen, way)
}

function armTick(screen: Screen, way: Way) {
  screen.moveTimer = screen.phone.clock.after(WALK_TICK, () => {
    walkTick(screen, way)
    armTick(screen, way)
  })
}

/** One step, held out of the walls. What the character comes to or leaves shows or hides its buttons. */
function walkTick(screen: Screen, way: Way) {
  const { obj } = screen.records
  const before = { x: obj.x, y: obj.y }
  const step = (way === 'forwards' ? moveTop : moveBottom)(screen)
  obj.x += step[0]
  obj.y += step[1]
  const solids = meetBarriers(screen, way, step)
  keepOut(obj, before, solids)
  showPlace(screen, WALK_TICK)
  save(screen, 'obj')
}

export const moveEnd: Handler = (screen) => {
  screen.moveFlag = false
  stopWalk(screen)
}

export function stopWalk({ phone, moveTimer }: Screen) {
  phone.sounds.stop('walk-sound')
  phone.clock.cancel(moveTimer)
  phone.pictures.mark('game-char', 'walks', false)
}

/** Puts the character's picture where he is; he glides there in `ms`. What lies over him lets him be seen. */
export function showPlace(screen: Screen, ms = 0) {
  const { obj } = screen.records
  const { pictures } = screen.phone
  pictures.place('game-char', obj.x, obj.y, ms)
  pictures.turn('game-char', obj.rotate, ms)
  const places = [obj, ...opponents(screen)]
  for (const { cover, zone } of beneath) {
    const covers = places.some((place) => holds(zone, place))
    pictures.mark(cover, 'sheer', covers)
  }
}

/** The places of all that he can attack, as if he stood there. */
function opponents({ attackable, barriers }: Screen): Place[] {
  if (!attackable.size) return []
  const theirs = barriers.forwards.filter(({ thing }) => thing && attackable.has(thing))
  return theirs.map(({ take, around = { x: 0, y: 0 } }) => ({
    x: around.x + (take!.x[0] + take!.x[1]) / 2,
    y: around.y + (take!.y[0] + take!.y[1]) / 2,
  }))
}
