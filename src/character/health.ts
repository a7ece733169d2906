import { save, type Screen } from '../game/screen'
import { showNumbers } from './look'

/** One step of the character's regeneration, and then the next. */
export function hpReg(screen: Screen) {
  const { objHealthChar, objStatus } = screen.records
  if (objHealthChar.healthNumber < objStatus.maxHealthNumber) {
    objHealthChar.healthNumber++
    showNumbers(screen)
  }
  save(screen, 'objHealthChar')
  armRegeneration(screen)
}

export function armRegeneration(screen: Screen) {
  const { healthRegInterval } = screen.records.objStatus
  screen.regCharInterval = screen.phone.clock.after(healthRegInterval, () => hpReg(screen))
}
