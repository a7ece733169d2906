/*
 * Runs an island on a simulated clock and checks its creatures from outside. `visit` watches the
 * bites through the `play` function of the pictures, works out from `BITES` what health must be
 * left, and compares that with the stored health after every 100 ms. It also checks that walkers
 * stay on the land that `landOf` finds for them, and that they do not stand still for too long.
 * The faults are collected rather than thrown, so one visit can report several.
 */
import { seeded } from '../src/game/random'
import { islands } from '../src/islands'
import type { Island } from '../src/islands/island'
import type { ThingKind } from '../src/islands/kinds'
import { isFlower, isWalker, type Walker } from '../src/islands/things'
import { makeClock } from '../src/platform/clock'
import type { Movement } from '../src/platform/phone'
import { quietPhone } from '../src/rig/phone'
import { rememberPictures } from '../src/rig/pictures'
import { openIsland } from '../src/shell/island'
import { placeBeside } from './fight'
import { reachable } from './robot'

/** What a bite costs, and the times in ms from one to the next and from its beginning to its pain. */
export const BITES: Partial<Record<ThingKind, [damage: number, period: number, delay: number]>> = {
  yellowFlower: [11, 2000, 1700],
  redFlower: [20, 2000, 1700],
  purpleFlower: [44, 2000, 1700],
  blueFlower: [100, 2000, 1700],
  turtle: [7, 1000, 850],
  bigTurtle: [32, 1000, 850],
  bossTurtle: [70, 1000, 850],
  crab: [7, 750, 640],
  bigCrab: [30, 750, 640],
  bossCrab: [64, 750, 640],
}

/**
 * An island counts as wild if at least one of its things can bite.
 */
export const wildIslands = islands.filter(({ things }) => things.some((thing) => BITES[thing.kind]))

/** Spends a time among an island's creatures, now walking and now standing still. Returns what they did wrong. */
export function visit(island: Island, minutes: number, seed: number): string[] {
  // A set, because the same fault can turn up in every step.
  const faults = new Set<string>()
  const random = seeded(seed)
  const clock = makeClock()
  const creatures = island.things.filter((thing) => isFlower(thing) || isWalker(thing))
  const walkers = creatures.filter(isWalker)
  // So high that the bites of a long visit do not use it up. From here on it is the expected
  // health, lowered by `play` and never read from the game.
  let health = 1e9
  // The character starts beside a random creature, so the island needs at least one flower, turtle
  // or crab.
  const texts = new Map([
    ['objKey', JSON.stringify(placeBeside(creatures[Math.floor(creatures.length * random())]!.name))],
    ['objHealthCharKey', JSON.stringify({ healthNumber: health })],
  ])

  const biting = new Set<string>()
  function play(id: string, movement: Movement) {
    const creature = creatures.find((one) => id === (isFlower(one) ? one.head : one.whole))
    if (movement !== 'bite' || !creature) return
    const [damage, period, delay] = BITES[creature.kind]!
    if (biting.has(id)) faults.add(`${creature.name} bites too soon`)
    biting.add(id)
    // Freed 1 ms before the next bite is due: a yellow flower may bite again after 2000 ms, but a
    // bite after 1998 ms is a fault.
    clock.after(period - 1, () => biting.delete(id))
    clock.after(delay, () => (health -= damage))
  }
  const pictures = { ...rememberPictures(new Map(), new Set()), play }
  const screen = openIsland({ ...quietPhone(texts), pictures, clock, random, open() {} }, island)

  function pass(ms: number) {
    // Time passes in whole steps, so 250 ms become 300.
    for (let end = ms; end > 0; end -= 100) {
      clock.pass(100)
      if (texts.get('objHealthCharKey') !== JSON.stringify({ healthNumber: health }))
        faults.add('bites cost something else')
      for (const walker of walkers) {
        const { x, y } = pictures.places.get(walker.whole)!
        if (!landOf(island, walker)({ x, y })) faults.add(`${walker.name} stands in a wall`)
      }
    }
  }
  function hold(button: string, ms: number) {
    screen.touch([button])
    pass(ms)
    screen.lift([button])
  }

  // Who bites stands in the way of others, but not for ever: the character leaves it every five minutes.
  const stuck = new Set<string>()
  // Each round stands still for 240 seconds and then walks for about a minute on average.
  for (let minute = 0; minute < minutes; minute += 5) {
    const seen = new Map(walkers.map(({ whole }) => [whole, new Set<string>()]))
    for (let second = 0; second < 240; second++) {
      pass(1000)
      for (const [whole, places] of seen) {
        const { x, y } = pictures.places.get(whole)!
        // The second makes each entry for a bite different, so a creature that is busy biting does
        // not look stuck.
        places.add(biting.has(whole) ? `bites at ${second}` : `${Math.round(x)}, ${Math.round(y)}`)
      }
    }
    for (const [whole, places] of seen) {
      // Up to three places in one round are only noted. It becomes a fault if the next round,
      // after the character has moved, is no better.
      if (places.size > 3) stuck.delete(whole)
      else if (stuck.has(whole)) faults.add(`${whole} is stuck at ${[...places].join(' and ')}`)
      else stuck.add(whole)
    }
    for (let walk = 0; walk < 20; walk++) {
      hold(random() < 0.5 ? 'btn-left' : 'btn-right_1_', 900 * random())
      hold(`joystik-top${island.number}`, 5000 * random())
    }
  }
  return [...faults]
}

/**
 * Kept for all visits, since `landOf` is asked for each walker in every step. The key is the
 * walker if it has its own shore, and otherwise the island, whose other walkers share the result.
 */
const lands = new Map<Island | Walker, ReturnType<typeof reachable>>()

/** Where a turtle or crab can get. Few have a shore of their own. */
function landOf(island: Island, walker: Walker) {
  const { shore } = walker
  let land = lands.get(shore ? walker : island)
  if (!land) {
    // The walker's own shore takes the place of the island's; all other walls stay.
    const walls = island.walls.map((wall) => (shore && wall.name === 'shore' ? { ...wall, boxes: shore } : wall))
    land = reachable({ ...island, walls, shoreBackwards: [] }, walker)
    lands.set(shore ? walker : island, land)
  }
  return land
}
