import { expect } from 'vitest'
import { seeded } from '../src/game/random'
import { itemOf, lists } from '../src/items'
import { islandOf, islands } from '../src/islands'
import { kinds } from '../src/islands/kinds'
import { openGame, type RiggedGame } from '../src/rig'
import { readElements } from '../src/rig/tree'
import { controlsPicture, menuPicture } from '../src/screens/pictures'
import { bagOf, findFault, recordOf, wealthOf } from './bag'
import { heroOf } from './hero'
import { forwards, hold, lastOn, walkTo, zoneOf } from './play'

type Stored = Record<string, unknown>

/** A game that was closed, opened again. */
export function resume(store: Stored, random?: () => number): RiggedGame {
  const game = openGame({ store, random })
  for (const { number } of islands) game.touch(`btn-sw-continue${number}`)
  return game
}

/** Somebody on an island who has the points and the money for everything, and food at hand. */
export const richOn = (island: number): Stored => ({
  ...bagOf({ coconut: 5 }, 5000),
  ...lastOn(island),
  objItemsPutonKey: { coconutPutonFlag: true },
  objStatusKey: { statusPointNumber: 876 },
})

class PluggedOut extends Error {}

/** A game that ends in the midst of what its player does. A touch takes him a tenth of a second. */
function pluggedIn(game: RiggedGame, ms: number): RiggedGame {
  let left = ms
  function pass(ms: number) {
    left -= ms
    if (left <= 0) throw new PluggedOut()
  }
  return Object.create(game, {
    touch: { value: (id: string) => (game.touch(id), pass(100)) },
    advance: { value: (ms: number) => (game.advance(Math.min(ms, left)), pass(ms)) },
  })
}

const menu = readElements(menuPicture())
const hits = [...menu, ...readElements(controlsPicture())].filter(({ isHit }) => isHit).map(({ id }) => id)
// His health grows by one at every arrival, and what has been said is not said again.
const lasting = menu.map(({ id }) => id).filter((id) => id && id !== 'health' && !id.startsWith('mes'))

/** All that a player sees of his game: the island, his place on it, and each page of his menu. */
function sightOf(game: RiggedGame) {
  const seen = (ids: string[]) => ids.filter(game.shown).map((id) => `${id} ${game.text(id)}`)
  for (const exit of ['exit-map', 'btn-exit-options', 'exit-menu']) game.touch(exit)
  const island = seen(islandOf(game.screen as number)!.things.flatMap(({ picture, loot }) => [picture, loot]))
  game.touch('game-btn-menu')
  const pages = [...lists.map((list) => `btn-${list}`), 'btn-status1_1_'].map((tab) => {
    game.touch(tab)
    return seen(lasting)
  })
  return { screen: game.screen, place: game.place('game-char'), island, pages }
}

/** What he has, what he can still win, and what he will be given: nobody can make more of it. */
function worldsWorth(game: RiggedGame): number {
  const { flagTalkMerchant1: girl = 1, flagTalkMerchant2: elder = 1 } = recordOf(game, 'objTalk')
  const gifts = (girl === 1 ? 30 : 0) + [12, 2, 0][elder - 1]!
  const store = game.store()
  const loot = islands.flatMap(({ number, things }) => {
    const lies = store[`objFlagTakeLoc${number}Key`] as Record<string, boolean> | undefined
    return things.filter(({ takeField }) => lies?.[takeField] ?? true).map(({ kind }) => kinds[kind])
  })
  return loot.reduce((sum, { loot, amount }) => sum + amount * itemOf(loot).sells, gifts + wealthOf(game))
}

/**
 * Somebody does at random all that one can do, and is interrupted again and again: the game must go on as he left it,
 * and let him go on.
 */
export function pullPlugs(times: number, seed: number, store: Stored = {}) {
  const random = seeded(seed)
  const pick = <Thing>(things: readonly Thing[]) => things[Math.floor(random() * things.length)]!
  let worth = Infinity
  for (let time = 0; time < times; time++) {
    const game = resume(store, random)
    const plugged = pluggedIn(game, 40_000 * random() ** 2)
    const hero = heroOf(plugged)
    const island = () => islandOf(game.screen as number)!

    function fumble() {
      const things = game.screen === 'start' ? [] : island().things.flatMap((thing) => [thing.attackHit, thing.takeHit])
      const there = [...hits, ...things, forwards(game)].filter(game.shown)
      if (there.length) hold(plugged, pick(there), random() < 0.5 ? 1 : 1000 * random())
    }
    const deeds = [
      () => hero.win(pick(island().things)),
      () => hero.travel(pick(island().doors).to),
      () => hero.meet(pick(['girl', 'elder', 'hermit', 'warriors'])),
      () => (hero.meet('elder'), hero.sellLoot(), hero.dress(2)),
      () => hero.spendPoints(),
      () => plugged.advance(3000),
      () => Array.from({ length: 30 }, fumble),
    ]
    function begin() {
      if (game.shown('sw-start')) worth = Infinity
      plugged.advance(1000)
      plugged.touch(random() < 0.01 ? 'btn-sw-newgame' : 'btn-sw-start')
      for (const { number } of islands) game.touch(`btn-sw-continue${number}`)
    }
    try {
      for (;;) (game.screen === 'start' ? begin : pick(deeds))()
    } catch (error) {
      if (!(error instanceof PluggedOut) && game.screen !== 'start') throw error
    }

    store = game.store()
    const again = resume(store, random)
    if (again.screen === 'start') continue
    const when = `plug ${time} of ${seed}`
    if (game.screen !== 'start') expect(sightOf(again), when).toEqual(sightOf(game))
    expect(findFault(again), when).toBeUndefined()
    const before = worth
    worth = worldsWorth(again)
    expect(worth, when).toBeLessThanOrEqual(before)
    expect(canLeave(store), `${when}: he can leave`).toBe(true)
  }
}

/** Whether somebody gets to a door from where he is, if nothing kills him. */
export function canLeave(store: Stored): boolean {
  const game = resume({ ...store, objHealthCharKey: { healthNumber: 1e9 } }, seeded(1))
  const island = islandOf(game.screen as number)!
  return island.doors.some(({ name }) => walkTo(game, zoneOf(island, name)))
}
