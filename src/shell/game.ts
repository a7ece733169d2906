import { islandOf } from '../islands'
import type { HandClock } from '../platform/clock'
import type { Phone, Pictures, ScreenName } from '../platform/phone'
import { openIsland } from './island'
import { openStart, rememberIsland } from './start'
import type { OpenScreen } from './touches'

interface Game {
  /** Leaves the open screen for the start screen, which reads the stored game anew. */
  start(): void
  /** A finger comes down. Returns what happens when it lifts. */
  touch(path: string[]): () => void
}

/**
 * Runs the game from the start screen on. `show` brings up a screen's pictures and says when they are there, at once or
 * later; until then nothing happens.
 */
export function runGame(
  phone: Omit<Phone, 'pictures' | 'open'> & { clock: HandClock },
  show: (screen: ScreenName, ready: (pictures: Pictures) => void) => void,
): Game {
  let current: OpenScreen | undefined
  function open(name: ScreenName) {
    current = undefined
    phone.clock.clear()
    phone.sounds.stop('walk-sound')
    if (name === 'start') for (const nature of ['beach-sound', 'jungle-sound'] as const) phone.sounds.stop(nature)
    else rememberIsland(phone.store, name) // who has passed a door is there, even if the game ends before it shows
    show(name, (pictures) => {
      const island = name === 'start' ? undefined : islandOf(name)
      const its = { ...phone, pictures, open }
      current = island ? openIsland(its, island) : openStart(its)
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
        if (screen === current) screen?.lift(path) // what was held ended with its screen
      }
    },
  }
}
