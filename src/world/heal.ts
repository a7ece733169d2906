import { healthOf, save, type Screen } from '../game/screen'
import { showHealth } from './buttons'
import { biters } from './kinds'

const HEAL_TIME = 5000

/** Wounded creatures get better, one by one point. What is dead stays dead. */
export function healCreatures(screen: Screen) {
  for (const { thing } of screen.creatures.values()) {
    const health = healthOf(screen, thing)
    if (health <= 0 || health >= biters[thing.kind].cap) continue
    screen.records.objHealthLoc[thing.healthField] = health + 1
    showHealth(screen, thing, health + 1)
  }
  save(screen, 'objHealthLoc')
  screen.phone.clock.after(HEAL_TIME, () => healCreatures(screen))
}
