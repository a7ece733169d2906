/*
 * Checks that a stored game can always be taken up again, whether play broke off at random,
 * between two islands, or with absurd values in the store. Each test builds or collects a store,
 * reopens it, and asks whether the game matches or a door can still be reached.
 */
import { describe, expect, it } from 'vitest'
import { flagOf, items } from '../src/items'
import { islands } from '../src/islands'
import { isWalker } from '../src/islands/things'
import { makeClock } from '../src/platform/clock'
import { quietPhone } from '../src/rig/phone'
import { rememberPictures } from '../src/rig/pictures'
import { runGame } from '../src/shell/game'
import { continueOn, forwards, hold, lastOn } from './play'
import { canLeave, pullPlugs, resume, richOn } from './plugs'

describe('a game that is closed at any moment', () => {
  it('goes on as it was left', () => {
    pullPlugs(50, 1)
    // The island's number doubles as the seed, so a failing run can be repeated.
    for (const { number } of islands) pullPlugs(4, number, richOn(number))
  })

  it('goes on behind the door that was passed, though the next island did not show yet', () => {
    const texts = new Map<string, string>()
    // The callback never calls ready for island 3, so the game stops between passing the door and
    // showing what lies behind it.
    const game = runGame(
      { ...quietPhone(texts), clock: makeClock(), random: () => 0 },
      (screen, ready) => screen !== 3 && ready(rememberPictures(new Map(), new Set())),
    )
    game.touch(['sw-start'])
    game.touch(['btn-door1-1_1_'])
    expect(resume(Object.fromEntries([...texts].map(([key, text]) => [key, JSON.parse(text)]))).screen).toBe(3)
  })
})

describe('a store that makes no sense', () => {
  // No key here is objStartWindowKey, so the spread below leaves the choice of island intact.
  const nonsense = {
    objExpKey: { lvlNumber: 99, expNumber: -5 },
    objStatusKey: { speed: 0, speedX: -1, healthRegInterval: 1e-300 },
    objItemsNumberKey: Object.fromEntries(items.map(({ count }) => [count, -1])),
    objItemsPutonKey: Object.fromEntries(items.map(({ key }) => [flagOf(key), true])),
  }

  it.each(islands)('does not keep anybody on island $number', ({ number, things }) => {
    const stored = { ...lastOn(number), ...nonsense }
    expect(canLeave(stored), 'from where one is at first').toBe(true)
    // Walkers are left out because they do not stay where their box says.
    const [first] = things.filter((thing) => !isWalker(thing)).toSorted((a, b) => a.n - b.n)
    const { x, y } = first!.boxes[0]!
    // He starts at the right edge of the box, halfway down, and heads up the picture.
    const game = resume({ ...stored, objKey: { x: x[1], y: (y[0] + y[1]) / 2, rotate: 0 } })
    hold(game, forwards(game), 1000)
    expect(canLeave(game.store()), `from within ${first!.name}`).toBe(true)
  })

  it('lets who is in the sea get ashore', () => {
    // Heading 180 points down the picture, and he walks on for two seconds before he has to find a
    // door.
    const game = continueOn(1, { objKey: { x: 60, y: 45, rotate: 180 } })
    hold(game, forwards(game), 2000)
    expect(canLeave(game.store())).toBe(true)
  })
})
