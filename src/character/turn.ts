/*
 * Turns the hero while a turn button is held. Each timer step changes the heading, shows and saves
 * it, and arms the next step, until the timer is cancelled.
 */
import { type Handler, save, type Visit } from '../game/visit'
import { showPlace } from './place'

const TURN_STEP = 80 // ms
const ANGLE = 15 // degrees per step

export const rotateRight: Handler = (visit) => startTurn(visit, ANGLE)
export const rotateLeft: Handler = (visit) => startTurn(visit, -ANGLE)

function startTurn(visit: Visit, angle: number) {
  // A second chain of steps would overwrite the timer of the first, which could then no longer be
  // cancelled.
  if (visit.rotateFlag || visit.deathTimer) return
  visit.rotateFlag = true
  if (!visit.island.swingOutlasts?.includes('turn')) visit.activeCharAnimAtak = false
  scheduleStep(visit, angle)
}

function scheduleStep(visit: Visit, angle: number) {
  visit.rotateTimer = visit.phone.clock.after(TURN_STEP, () => {
    const { obj } = visit.records
    // 345 + 15 wraps to 0, while a left turn from 0 gives -15.
    obj.rotate = (obj.rotate + angle) % 360 || 0 // turns -0 into 0
    showPlace(visit, TURN_STEP)
    save(visit, 'obj')
    scheduleStep(visit, angle)
  })
}

export const rotateEnd: Handler = (visit) => {
  visit.rotateFlag = false
  visit.phone.clock.cancel(visit.rotateTimer)
}
