import { type Handler, save, type Screen } from '../game/screen'
import { showPlace } from './walk'

const TURN_STEP = 80
const ANGLE = 15

export const rotateRight: Handler = (screen) => startTurn(screen, ANGLE)
export const rotateLeft: Handler = (screen) => startTurn(screen, -ANGLE)

function startTurn(screen: Screen, angle: number) {
  if (screen.rotateFlag || screen.deathTimer) return
  screen.rotateFlag = true
  if (!screen.island.swingOutlasts?.includes('turn')) screen.activeCharAnimAtak = false
  armStep(screen, angle)
}

function armStep(screen: Screen, angle: number) {
  screen.rotateTimer = screen.phone.clock.after(TURN_STEP, () => {
    const { obj } = screen.records
    obj.rotate = (obj.rotate + angle) % 360 || 0 // a full turn to the left would leave a negative zero
    showPlace(screen, TURN_STEP)
    save(screen, 'obj')
    armStep(screen, angle)
  })
}

export const rotateEnd: Handler = (screen) => {
  screen.rotateFlag = false
  screen.phone.clock.cancel(screen.rotateTimer)
}
