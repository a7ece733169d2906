/*
 * Lets a bot play the whole story with one seed after another until a game is won. `play` opens a
 * game and turns a death into a text, while `playOn` does the playing: it greets the villagers,
 * then gathers, trades and grows in rounds until the blue flower is destroyed, and finally checks
 * the warriors' return. Each round chooses its target from the current state of the game, so the
 * order of the islands is not fixed.
 */
import { expect, it } from 'vitest'
import { seeded } from '../src/game/random'
import { items } from '../src/items'
import { islandOf, islands } from '../src/islands'
import type { Thing } from '../src/islands/things'
import { type HeadlessGame, openGame } from '../src/rig'
import { createBot } from './bot'

/** For each island, the number of doors on the way there. */
function distancesFrom(island: number): Map<number, number> {
  // A map's loop also visits entries that are added while it runs, so this is a breadth-first
  // search, and the first distance found for an island is the shortest.
  const distances = new Map([[island, 0]])
  for (const [at, distance] of distances)
    for (const { to } of islandOf(at)!.doors) if (!distances.has(to)) distances.set(to, distance + 1)
  return distances
}

it('can be played from the first step to the warriors’ return', () => {
  const seeds = [1, 2, 3, 4, 5] // the bot dies with some of them
  const endings: string[] = []
  // Stops playing after the first win. The endings of lost games stay in the list and show up if
  // the test fails.
  for (const seed of seeds) if (endings.at(-1) !== WON) endings.push(play(seed))
  expect(endings).toContain(WON)
})

/**
 * May stand below the test that uses it, because the test's function runs only after the whole
 * file has loaded.
 */
const WON = 'won'

/** Plays a whole game. Returns how it ended. */
function play(seed: number): string {
  const game = openGame({ random: seeded(seed) })
  try {
    return playOn(game)
  } catch (error) {
    // A death leads back to the start screen, where the bot's next step can throw. An error on any
    // other screen is a real failure and goes on to the test.
    if (game.screen === 'start') return `died on the way: ${error}`
    throw error
  }
}

function playOn(game: HeadlessGame): string {
  const bot = createBot(game)
  const { numberIn } = bot
  game.touch('btn-sw-start')

  bot.talkTo('girl')
  expect(game.shown('mes1-trader1')).toBe(true)
  bot.talkTo('elder')
  expect(game.shown('mes1-trader2')).toBe(true)
  game.touch('btn-mes1-trader1')
  bot.buyGear(1)

  const blueFlower = islandOf(19)!.things.find(({ kind }) => kind === 'blueFlower')!
  // Things that the bot failed to gather. They are left alone until the next level.
  const tooHard = new Set<Thing>()
  let level = 1
  let caution = 5
  let lastTarget = 'none'

  const hasLoot = () => items.some((item) => item.kind === 'loot' && bot.countOf(item))
  function trade() {
    bot.talkTo('elder') // he trades eight stones for an ax, and later sells better ones
    for (const speech of ['mes2-trader2', 'mes3-trader2']) if (game.shown(speech)) game.touch(`btn-${speech}`)
    bot.sellLoot()
    bot.buyGear(2)
    bot.talkTo('girl')
    bot.buyGear(1)
    if (numberIn('level') < 10) return
    bot.talkTo('girl')
    bot.buyFood(1, 10)
    if (numberIn('money') < 170) return
    bot.talkTo('hermit')
    bot.buyGear(3)
  }

  /** The thing that is nearest and safest to gather, if any is safe enough. */
  function findTarget(): { island: number; thing: Thing } | undefined {
    const distances = distancesFrom(game.screen as number)
    // With a maximum health of 100, only things with a danger below 80 are considered. In the
    // effort, 100 points of danger weigh as much as one more door.
    const maxDanger = 0.8 * numberIn('max-health')
    return islands
      .flatMap(({ number: island, things }) =>
        things
          .filter((thing) => !tooHard.has(thing) && !bot.isLooted(thing, island))
          .map((thing) => ({ island, thing, danger: bot.dangerOf(thing, island, caution) })),
      )
      .filter(({ danger }) => danger < maxDanger)
      .map((target) => ({ ...target, effort: distances.get(target.island)! + target.danger / 100 }))
      .sort((a, b) => a.effort - b.effort)[0]
  }

  // The limit of 600 rounds ends a game that makes no progress.
  for (let round = 0; round < 600 && !bot.isDestroyed(blueFlower, 19); round++) {
    bot.spendPoints()
    bot.rest()
    if (game.screen === 'start') return `died at level ${level}, last target: ${lastTarget}`
    if (numberIn('level') > level) {
      level = numberIn('level')
      tooHard.clear()
    }
    // The last fight is judged without caution, but needs level 15 and more than 8 points of
    // health beyond the danger.
    const isReady =
      level >= 15 && !tooHard.has(blueFlower) && bot.dangerOf(blueFlower, 19, 0) < numberIn('max-health') - 8
    const target = isReady ? { island: 19, thing: blueFlower } : findTarget()
    // He trades when his load comes within 17 of the limit, or when nothing is left to gather.
    // Without loot and target, caution drops by one, and the next round judges the dangers anew.
    if (hasLoot() && (!target || numberIn('weight') > numberIn('max-weight') - 17)) trade()
    else if (!target) caution--
    else {
      lastTarget = `${target.thing.name} on island ${target.island}`
      bot.travelTo(target.island)
      if (!bot.gather(target.thing)) tooHard.add(target.thing)
    }
  }

  bot.talkTo('warriors')
  expect(game.shown('mes2-warriors')).toBe(true)
  bot.travelTo(1)
  expect(game.shown('warrior1-2')).toBe(true)
  bot.talkTo('girl')
  expect(game.shown('mes2-trader1')).toBe(true)
  expect(game.missing).toEqual([])
  return WON
}
