import { save, type Visit } from '../game/visit'
import { showNumbers } from './look'

/** One step of the character's regeneration, and then the next. */
export function hpReg(visit: Visit) {
  const { objHealthChar, objStatus } = visit.records
  if (objHealthChar.healthNumber < objStatus.maxHealthNumber) {
    objHealthChar.healthNumber++
    showNumbers(visit)
  }
  save(visit, 'objHealthChar')
  armRegeneration(visit)
}

const SHORTEST = 1400 // ms, the interval of the highest vitality. A stored game that is damaged may name any.

export function armRegeneration(visit: Visit) {
  const interval = Math.max(SHORTEST, visit.records.objStatus.healthRegInterval)
  visit.regCharInterval = visit.phone.clock.after(interval, () => hpReg(visit))
}
