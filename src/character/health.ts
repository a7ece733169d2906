import { save, type Visit } from '../game/visit'
import { showNumbers } from './look'

/** Regenerates one health point, and schedules the next. */
export function hpReg(visit: Visit) {
  const { objHealthChar, objStatus } = visit.records
  if (objHealthChar.healthNumber < objStatus.maxHealthNumber) {
    objHealthChar.healthNumber++
    showNumbers(visit)
  }
  save(visit, 'objHealthChar')
  scheduleRegeneration(visit)
}

const MIN_INTERVAL = 1400 // ms, at the highest vitality; a damaged save may contain less

export function scheduleRegeneration(visit: Visit) {
  const interval = Math.max(MIN_INTERVAL, visit.records.objStatus.healthRegInterval)
  visit.regCharInterval = visit.phone.clock.after(interval, () => hpReg(visit))
}
