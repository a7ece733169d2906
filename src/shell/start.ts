import { readRecord } from '../game/records'
import { islands } from '../islands'
import type { Phone, Store } from '../platform/phone'
import { dispatch, type OpenScreen, type Touches } from './touches'

const KEY = 'objStartWindowKey'

/** Saves the number of the open island for CONTINUE. */
export const rememberIsland = (store: Store, island: number) =>
  store.set(KEY, JSON.stringify({ [`btnContinue${island}`]: true, gameStartFlag: true }))

/** The island on which CONTINUE resumes the saved game, or undefined without one. Defaults to island 1. */
export function islandToContinue(store: Store): number | undefined {
  const record = readRecord(store, KEY)
  if (record?.gameStartFlag !== true) return undefined
  return islands.find(({ number }) => record[`btnContinue${number}`] === true)?.number ?? 1
}

// A phone may reload the page in the middle of a fight. The player's next taps must not hit RESET PROGRESS.
const RESET_DELAY = 1000 // ms

export function openStart(phone: Phone): OpenScreen {
  const { pictures, sounds, store, open, clock } = phone
  const island = islandToContinue(store)
  sounds.volume('effects', 1)
  pictures.show('loading-text', false)
  pictures.show('sw-start', island === undefined)
  pictures.show('sw-newgame', island !== undefined)
  if (island !== undefined) pictures.show(`sw-continue${island}`, true)

  let canReset = false
  clock.after(RESET_DELAY, () => (canReset = true))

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
  return { touch: (path) => dispatch(touches, path), lift() {} }
}
