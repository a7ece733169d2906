import { islandOf } from '../islands'
import type { ManualClock } from '../platform/clock'
import type { Phone, Pictures, ScreenName } from '../platform/phone'
import { openIsland } from './island'
import { openStart, rememberIsland } from './start'
import type { OpenScreen } from './touches'

interface Game {
  /** Returns to the start screen, which loads the saved game again. */
  start(): void
  /** Handles a finger that comes down. Returns the handler for when it lifts. */
  touch(path: string[]): () => void
}

/**
 * Runs the game, beginning with the start screen. `show` loads a screen's pictures and calls `ready`, immediately or
 * later. Until then, the game ignores touches.
 */
export function runGame(
  phone: Omit<Phone, 'pictures' | 'open'> & { clock: ManualClock },
  show: (screen: ScreenName, ready: (pictures: Pictures) => void) => void,
): Game {
  let current: OpenScreen | undefined
  function open(name: ScreenName) {
    current = undefined
    phone.clock.clear()
    phone.sounds.stop('walk-sound')
    phone.sounds.stop('krik-sound')
    if (name === 'start') {
      phone.sounds.stop('beach-sound')
      phone.sounds.stop('jungle-sound')
    } else rememberIsland(phone.store, name) // right away, so that a crash during the transition resumes there
    show(name, (pictures) => {
      const island = name === 'start' ? undefined : islandOf(name)
      const screenPhone = { ...phone, pictures, open }
      current = island ? openIsland(screenPhone, island) : openStart(screenPhone)
    })
  }
  const start = () => open('start')
  start()
  return {
    start,
    touch(path) {
      const screen = current
      screen?.touch(path)
      return () => {
        if (screen === current) screen?.lift(path) // not if another screen has opened since
      }
    },
  }
}
