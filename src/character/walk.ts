import { type Handler, isDying, save, type Screen } from '../game/screen'
import { holds, keepOut } from '../game/walls'
import { beneath } from '../islands/controls'
import { meetBarriers, type Way } from './meet'
import { moveBottom, moveTop } from './steps'

const WALK_TICK = 50

export const moveStart: Handler = (screen) => startWalk(screen, 'forwards')
export const moveBackStart: Handler = (screen) => startWalk(screen, 'backwards')

function startWalk(screen: Screen, way: Way) {
  const { island, phone } = screen
  if (screen.moveFlag || (!island.peaceful && isDying(screen))) return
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

const HIGH = 40 // what is told at the top could cover him and whom he fights

/** Puts the character's picture where he is; he glides there in `ms`. What could lie over him lets him be seen. */
export function showPlace({ phone: { pictures }, records: { obj } }: Screen, ms = 0) {
  pictures.place('game-char', obj.x, obj.y, ms)
  pictures.turn('game-char', obj.rotate, ms)
  for (const { control, zone } of beneath) pictures.mark(control, 'sheer', holds(zone, obj))
  pictures.mark('notices', 'below', obj.y < HIGH)
}
