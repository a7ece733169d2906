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

const SHORTEST = 1400 // ms, the interval of the highest vitality. A stored game that is damaged may name any.

export function armRegeneration(screen: Screen) {
  const interval = Math.max(SHORTEST, screen.records.objStatus.healthRegInterval)
  screen.regCharInterval = screen.phone.clock.after(interval, () => hpReg(screen))
}
