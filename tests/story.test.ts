import { expect, it } from 'vitest'
import { seeded } from '../src/game/random'
import { items } from '../src/items'
import { islandOf, islands } from '../src/islands'
import type { Thing } from '../src/islands/things'
import { openGame } from '../src/rig'
import { heroOf } from './hero'

/** How many doors lie between an island and each other one. */
function distancesFrom(island: number): Map<number, number> {
  const distances = new Map([[island, 0]])
  for (const [at, distance] of distances)
    for (const { to } of islandOf(at)!.doors) if (!distances.has(to)) distances.set(to, distance + 1)
  return distances
}

it('can be played from the first step to the warriors’ return', () => {
  const lives = [1, 2, 3, 4, 5] // most of them see the end
  const fates: string[] = []
  for (const seed of lives) if (fates.at(-1) !== THE_END) fates.push(play(seed))
  expect(fates).toContain(THE_END)
})

const THE_END = 'sees the end'

/** Plays a whole game. Returns what becomes of the hero. */
function play(seed: number): string {
  const game = openGame({ random: seeded(seed) })
  const hero = heroOf(game)
  const { number } = hero
  game.touch('btn-sw-start')

  hero.meet('girl')
  expect(game.shown('mes1-trader1')).toBe(true)
  hero.meet('elder')
  expect(game.shown('mes1-trader2')).toBe(true)
  game.touch('btn-mes1-trader1')
  hero.dress(1)

  const blueFlower = islandOf(19)!.things.find(({ kind }) => kind === 'blueFlower')!
  const tooHard = new Set<Thing>()
  let level = 1
  let caution = 5
  let last = ''

  const hasLoot = () => items.some((item) => item.kind === 'loot' && hero.owns(item))
  function trade() {
    hero.meet('elder') // for eight stones he gives an ax, and later he sells better ones
    for (const said of ['mes2-trader2', 'mes3-trader2']) if (game.shown(said)) game.touch(`btn-${said}`)
    hero.sellLoot()
    hero.dress(2)
    hero.meet('girl')
    hero.dress(1)
    if (number('level') < 10) return
    hero.meet('girl')
    hero.buyFood(1, 10)
    if (number('money') < 170) return
    hero.meet('hermit')
    hero.dress(3)
  }

  /** The easiest thing nearby that he can win. */
  function findPrey(): { island: number; thing: Thing } | undefined {
    const distances = distancesFrom(game.screen as number)
    const most = 0.8 * number('max-health')
    return islands
      .flatMap(({ number: island, things }) =>
        things
          .filter((thing) => !tooHard.has(thing) && !hero.isLooted(thing, island))
          .map((thing) => ({ island, thing, danger: hero.dangerOf(thing, island, caution) })),
      )
      .filter(({ danger }) => danger < most)
      .map((prey) => ({ ...prey, effort: distances.get(prey.island)! + prey.danger / 100 }))
      .sort((a, b) => a.effort - b.effort)[0]
  }

  for (let deeds = 0; deeds < 600 && !hero.isGone(blueFlower, 19); deeds++) {
    hero.spendPoints()
    hero.rest()
    if (game.screen === 'start') return `dies at level ${level} ${last}`
    if (number('level') > level) {
      level = number('level')
      tooHard.clear()
    }
    const isReady =
      level >= 15 && !tooHard.has(blueFlower) && hero.dangerOf(blueFlower, 19, 0) < number('max-health') - 8
    const prey = isReady ? { island: 19, thing: blueFlower } : findPrey()
    if (hasLoot() && (!prey || number('weight') > number('max-weight') - 17)) trade()
    else if (!prey) caution--
    else {
      last = `of ${prey.thing.name} on island ${prey.island}`
      hero.travel(prey.island)
      if (!hero.win(prey.thing)) tooHard.add(prey.thing)
    }
  }

  hero.meet('warriors')
  expect(game.shown('mes2-warriors')).toBe(true)
  hero.travel(1)
  expect(game.shown('warrior1-2')).toBe(true)
  hero.meet('girl')
  expect(game.shown('mes2-trader1')).toBe(true)
  expect(game.missing).toEqual([])
  return THE_END
}
