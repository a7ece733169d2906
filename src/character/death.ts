import { pages, type Visit } from '../game/visit'
import { stopWalk } from './place'

const DEATH_TIME = 3500 // ms from the hero's death to the start screen

/**
 * Ends the game after the hero's death. Creatures call this at each tick until the start screen opens. The repeated calls
 * only repeat his cry.
 */
export function hanaCharu(visit: Visit) {
  const { clock, pictures, sounds, store, ads, open } = visit.phone
  stopWalk(visit)
  clock.cancel(visit.rotateTimer)
  clock.cancel(visit.regCharInterval)
  sounds.play('krik-sound')
  pictures.show('alive-char', false)
  pictures.show('dead-char', true)
  if (visit.deathTimer) return
  for (const page of pages) pictures.show(page, false) // the player should see what happened
  visit.deathTimer = clock.after(DEATH_TIME, () => {
    store.clear()
    open('start')
    ads.fullScreen()
  })
}
