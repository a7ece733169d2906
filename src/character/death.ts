import { pages, type Visit } from '../game/visit'
import { stopWalk } from './place'

const LIES_DEAD = 3500

/** The character has died. Called again and again until the game is over, so that nothing he starts goes on. */
export function hanaCharu(visit: Visit) {
  const { clock, pictures, sounds, store, ads, open } = visit.phone
  stopWalk(visit)
  clock.cancel(visit.rotateTimer)
  clock.cancel(visit.regCharInterval)
  sounds.play('krik-sound')
  pictures.show('alive-char', false)
  pictures.show('dead-char', true)
  if (visit.deathTimer) return
  for (const page of pages) pictures.show(page, false) // he is to be seen
  visit.deathTimer = clock.after(LIES_DEAD, () => {
    store.clear()
    open('start')
    ads.fullScreen()
  })
}
