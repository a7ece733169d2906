import { pages, type Screen } from '../game/screen'
import { stopWalk } from './walk'

const LIES_DEAD = 3500

/** The character has died. Called again and again until the game is over, so that nothing he starts goes on. */
export function hanaCharu(screen: Screen) {
  const { clock, pictures, sounds, store, ads, open } = screen.phone
  stopWalk(screen)
  clock.cancel(screen.rotateTimer)
  clock.cancel(screen.regCharInterval)
  sounds.play('krik-sound')
  pictures.show('alive-char', false)
  pictures.show('dead-char', true)
  if (screen.deathTimer) return
  for (const page of pages) pictures.show(page, false) // he is to be seen
  screen.deathTimer = clock.after(LIES_DEAD, () => {
    store.clear()
    open('start')
    ads.fullScreen()
  })
}
