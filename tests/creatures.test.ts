/*
 * Plays headless games on a simulated clock to pin down when creatures bite, what a bite costs,
 * and what follows when the hero or a creature dies. Most tests save a state, step up to a
 * creature and let time pass; damage is read from the health shown in `btn-menu4`. The expected
 * timing comes from the same `BITES` table that the long random simulation at the end uses. Two
 * tests build the island or the game by hand, to control its sounds or its creatures.
 */
import { describe, expect, it, vi } from 'vitest'
import { seeded } from '../src/game/random'
import { defineIsland } from '../src/islands/island'
import { isWalker, walker } from '../src/islands/things'
import { makeClock } from '../src/platform/clock'
import type { Sounds } from '../src/platform/phone'
import { openGame, type HeadlessGame } from '../src/rig'
import { headlessPhone } from '../src/rig/phone'
import { headlessPictures } from '../src/rig/pictures'
import { runGame } from '../src/shell/game'
import { openIsland } from '../src/shell/island'
import { bagOf, recordOf } from './bag'
import { BITES, islandsWithCreatures, simulateCreatures } from './creature-simulation'
import { stepUpTo, thingOf } from './fight'
import { backwards, continueOn, forwards, hold, lastOn } from './play'

/** The bites that hurt the hero in the next `ms`. `at` is the time from now, in steps of 10 ms. */
function bitesIn(game: HeadlessGame, ms: number) {
  const bites: { at: number; loss: number }[] = []
  let health = Number(game.text('btn-menu4'))
  for (let at = 10; at <= ms; at += 10) {
    game.advance(10)
    const now = Number(game.text('btn-menu4'))
    // A rise is healing and is not reported, but it still becomes the new base for the next loss.
    if (now < health) bites.push({ at, loss: health - now })
    health = now
  }
  return bites
}

const KINDS = [
  'flower 1',
  'flower 14',
  'flower 39',
  'flower 53',
  'turtle 1',
  'turtle 16',
  'turtle 23',
  'crab 1',
  'crab 13',
  'crab 40',
].map((name) => {
  const { kind } = thingOf(name).thing
  // A thing whose kind has no entry in `BITES` would fail here, before any test runs.
  const [damage, period, delay] = BITES[kind]!
  // The blue flower looks for the hero only every two seconds.
  return { name, damage, period, delay: kind === 'blueFlower' ? delay + 2000 : delay }
})

describe.each(KINDS)('$name', ({ name, damage, period, delay }) => {
  it('bites at fixed intervals, and does less damage through clothes, but at least 1', () => {
    // Clothes take their defence off the damage, down to 1. For a turtle with 7 damage, defences
    // of 0, 4, 7 and 12 give losses of 7, 3, 1 and 1.
    for (const [defence, loss] of [
      [0, damage],
      [damage - 3, 3],
      [damage, 1],
      [damage + 5, 1],
    ] as const) {
      const game = stepUpTo(name, { objStatusKey: { quantityDefNumber: defence } })
      // Six seconds are enough for a second bite even from the blue flower, which bites at about
      // 3700 and 5700 ms. Without it there would be no interval to check.
      const bites = bitesIn(game, 6000)
      expect(bites[0]!.at).toBeGreaterThanOrEqual(delay - 50)
      expect(bites[0]!.at).toBeLessThanOrEqual(delay + 100)
      // `i` counts from the second bite on, so `bites[i]` is the bite before `at`.
      expect(bites.slice(1).map(({ at }, i) => at - bites[i]!.at)).toEqual(bites.slice(1).map(() => period))
      expect(new Set(bites.map((bite) => bite.loss))).toEqual(new Set([loss]))
    }
  })
  it('kills the hero, which ends the game', () => {
    const game = stepUpTo(name, { objHealthCharKey: { healthNumber: 1 } })
    while (Number(game.text('btn-menu4')) > 0) game.advance(10)
    game.advance(1000)
    expect([game.shown('dead-char'), game.shown('alive-char')]).toEqual([true, false])
    // The game stays on the island for at least 3400 ms after the health reaches 0, and is back at
    // the start screen by 4500 ms, with the saved game erased.
    game.advance(2400)
    expect(game.screen).toBe(thingOf(name).island.number)
    game.advance(1100)
    expect([game.screen, game.ads, game.store()]).toEqual(['start', 1, {}])
    expect([game.shown('sw-start'), game.shown('sw-newgame')]).toEqual([true, false])
  })
})

it('the menu closes when the hero dies, and he can no longer eat, attack or move', () => {
  const game = stepUpTo('flower 1', {
    ...bagOf({ coconut: 1 }),
    objItemsPutonKey: { coconutPutonFlag: true },
    objHealthCharKey: { healthNumber: 1 },
  })
  // The menu has to be open before the bite lands, or its closing would prove nothing.
  game.touch('game-btn-menu')
  while (!game.shown('dead-char')) game.advance(10)
  expect(game.shown('game-menu')).toBe(false)
  const place = game.place('game-char')
  const creatures = game.store().objHealthLoc3Key
  game.touch('btn-coconut-use')
  game.touch(thingOf('flower 1').thing.attackHit)
  for (const button of ['btn-left', backwards(game)]) hold(game, button, 500)
  expect([game.place('game-char'), game.store().objHealthLoc3Key]).toEqual([place, creatures])
  // With the two holds of 500 ms, this makes 3500 ms since the hero was seen dead, enough for the
  // start screen to open.
  game.advance(2500)
  expect([game.screen, game.store()]).toEqual(['start', {}])
})

it('a bite that has begun still hurts the hero after he steps back, but no further one does', () => {
  const game = stepUpTo('flower 1')
  // The yellow flower starts a bite every 2000 ms and hurts 1700 ms later. At 2200 ms the first
  // bite has landed and the second has begun; it lands at about 3700 ms, when the hero has already
  // stepped back.
  game.advance(2200)
  hold(game, backwards(game), 600)
  expect(bitesIn(game, 60_000)).toHaveLength(1)
})

it.each([
  { action: 'stands still', from: 3000, to: 5000 },
  { action: 'walks on the spot', walkMs: 51, from: 3000, to: 5000 },
  { action: 'attacks', walkMs: 51, attacks: true, from: 0, to: 3000 },
])('a turtle spares an arriving hero for 3 seconds at most: he $action', ({ walkMs, attacks, from, to }) => {
  // The hero is placed beside the turtle without `stepUpTo`, because that would take a step in
  // each case, and here the step is one of the things compared.
  const game = continueOn(28, { objKey: { x: 38.3, y: 58.5, rotate: 90 }, objHealthCharKey: { healthNumber: 1e6 } })
  if (walkMs) hold(game, forwards(game), walkMs)
  // An attack ends the grace period: the first bite then comes within 3 seconds instead of after
  // them.
  if (attacks) game.touch(thingOf('turtle 26').thing.attackHit)
  const [first] = bitesIn(game, 10_000)
  expect(first!.at).toBeGreaterThan(from)
  expect(first!.at).toBeLessThan(to)
})

it('the attack button of a creature that spares the hero disappears when it walks away', () => {
  const game = continueOn(17, { objKey: { x: 41, y: 28, rotate: 90 } }, 2)
  hold(game, forwards(game), 51)
  expect(game.shown('atak-crab13')).toBe(true)
  game.advance(8000)
  // The hero has not moved since the button showed, so the silence means that the crab has left.
  // These two seconds pass before the button is checked.
  expect(bitesIn(game, 2000)).toEqual([])
  expect(game.shown('atak-crab13')).toBe(false)
})

// A hero this fast can step past the turtle's nearest side.
it.each([
  { from: 'the left', x: 45.8, y: 50, rotate: 90, faces: 180 },
  { from: 'above', x: 50.7, y: 42.2, rotate: 180, faces: 270 },
  { from: 'the right', x: 55.6, y: 50, rotate: 270, faces: 0 },
  { from: 'below', x: 50.7, y: 56.4, rotate: 0, faces: 90 },
])('a turtle turns to a hero who comes from $from', ({ x, y, rotate, faces }) => {
  const game = continueOn(2, { objKey: { x, y, rotate }, objStatusKey: { speed: 1.08, speedX: 0.93 } })
  hold(game, forwards(game), 51)
  // Creatures count their angle from the right and the hero counts his from the top: a hero at 90
  // looks right, a turtle at 0 does. So a turtle that faces a hero coming from the left, who looks
  // right, stands at 180.
  expect(game.place('turtle_1').rotate).toBe(faces)
})

describe('a turtle that walks up to a hero at a door', () => {
  /** The hero stands in the turtle's way to the right, and does not heal. */
  function atDoor(healthNumber: number) {
    // Flips with each call, so the turtle gets 0.99, 0, 0.99 and so on. This relies on the game
    // drawing a distance and then a direction, with no other draws in between.
    let isDistance = false
    const game = openGame({
      store: {
        ...lastOn(2),
        objKey: { x: 90, y: 50, rotate: 90 },
        objHealthCharKey: { healthNumber },
        objStatusKey: { healthRegInterval: 1e9 },
      },
      random: () => ((isDistance = !isDistance) ? 0.99 : 0), // the turtle always walks as far as it can, to the right
    })
    game.touch('btn-sw-continue2')
    hold(game, forwards(game), 51)
    game.advance(28_000)
    return game
  }

  it('faces him and bites, and he can attack as soon as he faces it', () => {
    const game = atDoor(1e9)
    expect(bitesIn(game, 10_000).map(({ loss }) => loss)).toEqual(Array(9).fill(7))
    expect(game.place('turtle_1').rotate).toBe(0)
    expect(game.shown('atak-turtle1')).toBe(false)
    // Half a turn, from 90 to 270, because the turtle is behind him: 12 steps of 80 ms, and 1 ms
    // more so that the last one falls within the hold.
    hold(game, 'btn-left', 12 * 80 + 1)
    hold(game, forwards(game), 51)
    expect(game.shown('atak-turtle1')).toBe(true)
  })

  // Arriving heals by one point, which can bring the hero back to life.
  it.each([
    { health: 42, left: '1', screen: 3 },
    { health: 41, left: '0', screen: 'start' },
  ])('lets a dead hero through the door, and he arrives with $left health', ({ health, left, screen }) => {
    const game = atDoor(health)
    // Six bites of 7 take 42 health to 0 and 41 to -1. The point gained on arrival makes that 1
    // and 0.
    while (!game.shown('dead-char')) game.advance(100)
    game.touch('door3-2')
    // He is shown alive on arrival in both cases. With 0 health he dies again, which the 20
    // seconds below bring out.
    expect([game.screen, game.text('btn-menu4'), game.shown('alive-char')]).toEqual([3, left, true])
    game.advance(20_000)
    expect(game.screen).toBe(screen)
  })
})

it('the hero can die on an island where only crabs live', () => {
  // No flower and no door: the crab alone has to keep the island running until the death is
  // noticed. The island is not in the game's list, so the test opens it directly.
  const island = defineIsland({
    number: 99,
    natureSound: 'beach-sound',
    shore: [{ x: [-9, -8], y: [-9, 99], push: ['Right'] }],
    obstacles: [walker('crab', 1, { x: 50, y: 50 })],
    doors: [],
  })
  const clock = makeClock()
  const open = vi.fn()
  const pictures = headlessPictures(new Map(), new Set())
  // The hero is dead from the start, so no bite is needed.
  const store = new Map([['objHealthCharKey', JSON.stringify({ healthNumber: -5 })]])
  openIsland({ ...headlessPhone(store), clock, pictures, random: seeded(1), open }, island)
  clock.advance(4000)
  expect(open).toHaveBeenCalledWith('start')
})

it('the death cry ends when the start screen opens', () => {
  // Holds the sounds that play at the moment: `play` adds one and `stop` removes it.
  const playing = new Set<string>()
  const sounds: Sounds = {
    play: (sound) => playing.add(sound),
    stop: (sound) => playing.delete(sound),
    volume() {},
  }
  const records = { ...lastOn(2), objHealthCharKey: { healthNumber: -5 } }
  const texts = new Map(Object.entries(records).map(([key, record]) => [key, JSON.stringify(record)]))
  const clock = makeClock()
  // The pictures are handed over at once, so the game starts without waiting for them to load.
  const game = runGame({ ...headlessPhone(texts), sounds, clock, random: seeded(1) }, (_, ready) =>
    ready(headlessPictures(new Map(), new Set())),
  )
  game.touch(['locations'])
  clock.advance(3000)
  expect(playing).toContain('krik-sound')
  clock.advance(1000)
  expect(playing).not.toContain('krik-sound')
})

it('the hero recovers on the first island even from negative health', () => {
  const game = continueOn(1, { objHealthCharKey: { healthNumber: -4 } })
  // Elsewhere a dead hero is sent to the start screen after about 4 seconds. Here he lives through
  // 45 and gains the five points from -4 to 1.
  game.advance(45_000)
  expect([game.text('btn-menu4'), game.shown('alive-char')]).toEqual(['1', true])
})

describe('a dead creature', () => {
  it.each(['turtle 1', 'crab 40', 'flower 53'])('leaves its loot at its start until it is taken: %s', (name) => {
    const { thing, island } = thingOf(name)
    const dead = { [`objHealthLoc${island.number}Key`]: { [thing.healthField]: -3 } }
    const game = stepUpTo(name, dead)
    expect([thing.picture, thing.loot].map(game.shown)).toEqual([false, true])
    expect(bitesIn(game, 60_000)).toEqual([])
    // Walks on into the spot where the creature stood, to reach its loot.
    hold(game, forwards(game), 400)
    if (isWalker(thing)) expect(game.place(thing.whole)).toMatchObject({ x: thing.x, y: thing.y })
    game.touch(thing.takeHit)
    expect(recordOf(game, 'objWeight').weightNumber).toBeGreaterThan(0)

    // Continues from what the first game saved, so loot that has been taken must stay gone after a
    // restart.
    const later = stepUpTo(name, game.store())
    hold(later, forwards(later), 400)
    expect([thing.picture, thing.loot, `take-${thing.word}`, `atak-${thing.word}`].filter(later.shown)).toEqual([])
  })
})

describe('creatures heal', () => {
  // The first number is the saved health; the others are read on arrival, after 5 and after 10
  // seconds. Turtle 23 climbs from 218 and stops at 220, yet a saved 300 is not cut down. A
  // creature at 0 is dead and stays so.
  it.each([
    { name: 'turtle 1', health: [43.5, 44.5, 45.5, 45.5] },
    { name: 'turtle 23', health: [300, 300, 300, 300] },
    { name: 'turtle 23', health: [218, 219, 220, 220] },
    { name: 'crab 40', health: [139, 140, 140, 140] },
    { name: 'flower 53', health: [0, 0, 0, 0] },
  ])('by one point when the hero arrives and every five seconds: $name, $health', ({ name, health }) => {
    const { thing, island } = thingOf(name)
    const key = `objHealthLoc${island.number}Key`
    const game = continueOn(island.number, { [key]: { [thing.healthField]: health[0] } })
    // Reads before it advances, so the first value already includes the point gained on arrival.
    const seen = [1, 2, 3].map(() => {
      const now = (game.store()[key] as Record<string, number>)[thing.healthField]
      game.advance(5000)
      return now
    })
    expect(seen).toEqual(health.slice(1))
  })
})

it.each(islandsWithCreatures)(
  'creatures of island $number roam, keep out of walls, and bite at fixed intervals',
  (island) => {
    // Ten minutes make two rounds of the simulation, the fewest in which a stuck creature can be
    // reported, since it must hardly move in two rounds in a row.
    expect(simulateCreatures(island, 10, 1)).toEqual([])
  },
)
