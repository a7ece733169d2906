import { healthOf, save, type Visit } from '../game/visit'
import { creatureKinds } from '../islands/kinds'
import { showHealth } from './buttons'

const HEAL_TIME = 5000 // ms

/** Heals each wounded creature by one point, on arrival and then every five seconds. Bosses heal only up to their cap. */
export function healCreatures(visit: Visit) {
  for (const { thing } of visit.creatures.values()) {
    const health = healthOf(visit, thing)
    if (health <= 0 || health >= creatureKinds[thing.kind].cap) continue
    visit.records.objHealthLoc[thing.healthField] = health + 1
    showHealth(visit, thing, health + 1)
  }
  save(visit, 'objHealthLoc')
  visit.phone.clock.after(HEAL_TIME, () => healCreatures(visit))
}
