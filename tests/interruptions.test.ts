import { describe, expect, it } from 'vitest'
import { flagOf, items } from '../src/items'
import { islands } from '../src/islands'
import { isWalker } from '../src/islands/things'
import { makeClock } from '../src/platform/clock'
import { headlessPhone } from '../src/rig/phone'
import { headlessPictures } from '../src/rig/pictures'
import { runGame } from '../src/shell/game'
import { canLeave, interruptGames, resume, richOn } from './interruptions'
import { continueOn, forwards, hold, lastOn } from './play'

describe('a game that is closed at a random moment', () => {
  it('resumes as it was left', () => {
    interruptGames(50, 1)
    for (const { number } of islands) interruptGames(4, number, richOn(number))
  })

  it('resumes on the next island if it was closed during the transition', () => {
    const texts = new Map<string, string>()
    const game = runGame(
      { ...headlessPhone(texts), clock: makeClock(), random: () => 0 },
      (screen, ready) => screen !== 3 && ready(headlessPictures(new Map(), new Set())), // island 3 never loads
    )
    game.touch(['sw-start'])
    game.touch(['btn-door1-1_1_'])
    expect(resume(Object.fromEntries([...texts].map(([key, text]) => [key, JSON.parse(text)]))).screen).toBe(3)
  })
})

describe('a save with invalid values', () => {
  const invalid = {
    objExpKey: { lvlNumber: 99, expNumber: -5 },
    objStatusKey: { speed: 0, speedX: -1, healthRegInterval: 1e-300 },
    objItemsNumberKey: Object.fromEntries(items.map(({ count }) => [count, -1])),
    objItemsPutonKey: Object.fromEntries(items.map(({ key }) => [flagOf(key), true])),
  }

  it.each(islands)('does not trap the hero on island $number', ({ number, things }) => {
    const stored = { ...lastOn(number), ...invalid }
    expect(canLeave(stored), 'from the initial place').toBe(true)
    const [first] = things.filter((thing) => !isWalker(thing)).toSorted((a, b) => a.n - b.n)
    const { x, y } = first!.boxes[0]!
    const game = resume({ ...stored, objKey: { x: x[1], y: (y[0] + y[1]) / 2, rotate: 0 } })
    hold(game, forwards(game), 1000)
    expect(canLeave(game.store()), `from inside ${first!.name}`).toBe(true)
  })

  it('lets the hero get ashore if he is in the sea', () => {
    const game = continueOn(1, { objKey: { x: 60, y: 45, rotate: 180 } })
    hold(game, forwards(game), 2000)
    expect(canLeave(game.store())).toBe(true)
  })
})
