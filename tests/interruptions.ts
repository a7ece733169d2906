import { expect } from 'vitest'
import { seeded } from '../src/game/random'
import { itemOf, lists } from '../src/items'
import { islandOf, islands } from '../src/islands'
import { kinds } from '../src/islands/kinds'
import { openGame, type HeadlessGame } from '../src/rig'
import { readElements } from '../src/rig/markup'
import { controlsPicture, menuPicture } from '../src/screens/pictures'
import { bagOf, findBagFault, recordOf, wealthOf } from './bag'
import { createBot } from './bot'
import { forwards, hold, lastOn, walkTo, zoneOf } from './play'

type Store = Record<string, unknown>

/** Opens a saved game and touches CONTINUE, if it has that button. */
export function resume(store: Store, random?: () => number): HeadlessGame {
  const game = openGame({ store, random })
  touchContinue(game)
  return game
}
function touchContinue(game: HeadlessGame) {
  for (const { number } of islands) game.touch(`btn-sw-continue${number}`)
}

/** A saved game on an island, with points and money for everything, and coconuts to eat. */
export const richOn = (island: number): Store => ({
  ...bagOf({ coconut: 5 }, 5000),
  ...lastOn(island),
  objItemsPutonKey: { coconutPutonFlag: true },
  objStatusKey: { statusPointNumber: 876 },
})

class Interruption extends Error {}

/** The same game, but it throws an `Interruption` after this time. Each touch takes 100 ms. */
function interruptAfter(game: HeadlessGame, ms: number): HeadlessGame {
  let left = ms
  function pass(ms: number) {
    left -= ms
    if (left <= 0) throw new Interruption()
  }
  return Object.create(game, {
    touch: { value: (id: string) => (game.touch(id), pass(100)) },
    advance: { value: (ms: number) => (game.advance(Math.min(ms, left)), pass(ms)) },
  })
}

const menu = readElements(menuPicture())
const hits = [...menu, ...readElements(controlsPicture())].filter(({ isHitArea }) => isHitArea).map(({ id }) => id)
// Reopening changes the rest: each arrival heals by one point, and messages don't come back.
const lasting = menu.map(({ id }) => id).filter((id) => id && id !== 'health' && !id.startsWith('mes'))

/** All that the player sees: the island, the hero's place on it, and each page of the menu. */
function snapshot(game: HeadlessGame) {
  const shownIn = (ids: string[]) => ids.filter(game.shown).map((id) => `${id} ${game.text(id)}`)
  for (const exit of ['exit-map', 'btn-exit-options', 'exit-menu']) game.touch(exit)
  const island = shownIn(islandOf(game.screen as number)!.things.flatMap(({ picture, loot }) => [picture, loot]))
  game.touch('game-btn-menu')
  const pages = [...lists.map((list) => `btn-${list}`), 'btn-status1_1_'].map((tab) => {
    game.touch(tab)
    return shownIn(lasting)
  })
  return { screen: game.screen, place: game.place('game-char'), island, pages }
}

/** The hero's wealth, with all loot that he hasn't taken and all gifts to come. Playing must never increase it. */
function possibleWealth(game: HeadlessGame): number {
  const { flagTalkMerchant1: girl = 1, flagTalkMerchant2: elder = 1 } = recordOf(game, 'objTalk')
  const gifts = (girl === 1 ? 30 : 0) + [12, 2, 0][elder - 1]!
  const store = game.store()
  const loot = islands.flatMap(({ number, things }) => {
    const isLeft = store[`objFlagTakeLoc${number}Key`] as Record<string, boolean> | undefined
    return things.filter(({ takeField }) => isLeft?.[takeField] ?? true).map(({ kind }) => kinds[kind])
  })
  return loot.reduce((sum, { loot, amount }) => sum + amount * itemOf(loot).sells, gifts + wealthOf(game))
}

/**
 * Plays at random, and closes and reopens the game at random moments. After each, the game must be as it was, and the
 * hero must be able to go on.
 */
export function interruptGames(times: number, seed: number, store: Store = {}) {
  const random = seeded(seed)
  const pick = <Choice>(choices: readonly Choice[]) => choices[Math.floor(random() * choices.length)]!
  let wealth = Infinity
  for (let time = 0; time < times; time++) {
    const game = resume(store, random)
    const interrupted = interruptAfter(game, 40_000 * random() ** 2)
    const bot = createBot(interrupted)
    const island = () => islandOf(game.screen as number)!

    function touchAnything() {
      const things = game.screen === 'start' ? [] : island().things.flatMap((thing) => [thing.attackHit, thing.takeHit])
      const shown = [...hits, ...things, forwards(game)].filter(game.shown)
      if (shown.length) hold(interrupted, pick(shown), random() < 0.5 ? 1 : 1000 * random())
    }
    const actions = [
      () => bot.gather(pick(island().things)),
      () => bot.travelTo(pick(island().doors).to),
      () => bot.talkTo(pick(['girl', 'elder', 'hermit', 'warriors'])),
      () => (bot.talkTo('elder'), bot.sellLoot(), bot.buyGear(2)),
      () => bot.spendPoints(),
      () => interrupted.advance(3000),
      () => Array.from({ length: 30 }, touchAnything),
    ]
    function leaveStartScreen() {
      if (game.shown('sw-start')) wealth = Infinity
      interrupted.advance(1000)
      interrupted.touch(random() < 0.01 ? 'btn-sw-newgame' : 'btn-sw-start')
      touchContinue(game)
    }
    try {
      for (;;) (game.screen === 'start' ? leaveStartScreen : pick(actions))()
    } catch (error) {
      // The bot also throws when the hero dies.
      if (!(error instanceof Interruption) && game.screen !== 'start') throw error
    }

    store = game.store()
    const reopened = resume(store, random)
    if (reopened.screen === 'start') continue
    const moment = `interruption ${time} with seed ${seed}`
    if (game.screen !== 'start') expect(snapshot(reopened), moment).toEqual(snapshot(game))
    expect(findBagFault(reopened), moment).toBeUndefined()
    const before = wealth
    wealth = possibleWealth(reopened)
    expect(wealth, moment).toBeLessThanOrEqual(before)
    expect(canLeave(store), `${moment}: the hero can leave the island`).toBe(true)
  }
}

/** Whether the hero can walk from his place to a door, if nothing kills him. */
export function canLeave(store: Store): boolean {
  const game = resume({ ...store, objHealthCharKey: { healthNumber: 1e9 } }, seeded(1))
  const island = islandOf(game.screen as number)!
  return island.doors.some(({ name }) => walkTo(game, zoneOf(island, name)))
}
