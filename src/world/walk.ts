import { showPlace, stopWalk } from '../character/place'
import { moveBottom, moveTop } from '../character/steps'
import { type Handler, isDying, save, type Visit } from '../game/visit'
import { keepOut } from '../game/walls'
import { collide, type Way } from './collisions'

const WALK_TICK = 50 // ms

export const moveStart: Handler = (visit) => startWalk(visit, 'forwards')
export const moveBackStart: Handler = (visit) => startWalk(visit, 'backwards')

function startWalk(visit: Visit, way: Way) {
  const { island, phone } = visit
  if (visit.moveFlag || isDying(visit)) return
  visit.moveFlag = true
  phone.sounds.play('walk-sound')
  if (!island.swingOutlasts?.includes('walk')) visit.activeCharAnimAtak = false
  phone.pictures.mark('game-char', 'walks', true)
  scheduleTick(visit, way)
}

function scheduleTick(visit: Visit, way: Way) {
  visit.moveTimer = visit.phone.clock.after(WALK_TICK, () => {
    walkTick(visit, way)
    scheduleTick(visit, way)
  })
}

/** Moves the hero by one step, without letting him into a wall. */
function walkTick(visit: Visit, way: Way) {
  const { obj } = visit.records
  const before = { x: obj.x, y: obj.y }
  const step = (way === 'forwards' ? moveTop : moveBottom)(visit)
  obj.x += step[0]
  obj.y += step[1]
  const solids = collide(visit, way, step)
  keepOut(obj, before, solids)
  showPlace(visit, WALK_TICK)
  save(visit, 'obj')
}

export const moveEnd: Handler = (visit) => {
  visit.moveFlag = false
  stopWalk(visit)
}
