import { readRecord } from '../game/records'
import { islands } from '../islands'
import type { Phone, Store } from '../platform/phone'
import { answer, type OpenScreen, type Touches } from './touches'

const KEY = 'objStartWindowKey'

/** Remembers which island was opened last, for CONTINUE. */
export const rememberIsland = (store: Store, island: number) =>
  store.set(KEY, JSON.stringify({ [`btnContinue${island}`]: true, gameStartFlag: true }))

/** The island on which a stored game goes on. A game that names none goes on where it began. */
export function islandToContinue(store: Store): number | undefined {
  const record = readRecord(store, KEY)
  if (record?.gameStartFlag !== true) return undefined
  return islands.find(({ number }) => record[`btnContinue${number}`] === true)?.number ?? 1
}

// A phone may open the game anew under the fingers of who plays. What they touch next must not end his game.
const CAREFUL = 1000 // ms

export function openStart(phone: Phone): OpenScreen {
  const { pictures, sounds, store, open, clock } = phone
  const island = islandToContinue(store)
  sounds.volume('effects', 1)
  pictures.show('loading-text', false)
  pictures.show('sw-start', island === undefined)
  pictures.show('sw-newgame', island !== undefined)
  if (island !== undefined) pictures.show(`sw-continue${island}`, true)

  let canReset = false
  clock.after(CAREFUL, () => (canReset = true))

  const touches: Touches = {
    'sw-start': () => open(1),
    locations() {
      sounds.play('button-sound')
      open(island ?? 1)
    },
    'sw-newgame'() {
      if (!canReset) return
      sounds.play('button-sound')
      store.clear()
      open('start')
    },
  }
  return { touch: (path) => answer(touches, path), lift() {} }
}
