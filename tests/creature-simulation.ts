import { seeded } from '../src/game/random'
import { islands } from '../src/islands'
import type { Island } from '../src/islands/island'
import type { ThingKind } from '../src/islands/kinds'
import { isFlower, isWalker, type Walker } from '../src/islands/things'
import { makeClock } from '../src/platform/clock'
import type { AnimationName } from '../src/platform/phone'
import { headlessPhone } from '../src/rig/phone'
import { headlessPictures } from '../src/rig/pictures'
import { openIsland } from '../src/shell/island'
import { placeBeside } from './fight'
import { reachable } from './pathfinding'

/** The damage of a bite, the time from one bite to the next, and the time from its start to the damage, in ms. */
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

export const islandsWithCreatures = islands.filter(({ things }) => things.some((thing) => BITES[thing.kind]))

/** Runs an island while the hero alternately walks and stands still. Returns what its creatures did wrong. */
export function simulateCreatures(island: Island, minutes: number, seed: number): string[] {
  const faults = new Set<string>()
  const random = seeded(seed)
  const clock = makeClock()
  const creatures = island.things.filter((thing) => isFlower(thing) || isWalker(thing))
  const walkers = creatures.filter(isWalker)
  let expectedHealth = 1e9
  const texts = new Map([
    ['objKey', JSON.stringify(placeBeside(creatures[Math.floor(creatures.length * random())]!.name))],
    ['objHealthCharKey', JSON.stringify({ healthNumber: expectedHealth })],
  ])

  const biting = new Set<string>()
  function play(id: string, animation: AnimationName) {
    const creature = creatures.find((creature) => id === (isFlower(creature) ? creature.head : creature.whole))
    if (animation !== 'bite' || !creature) return
    const [damage, period, delay] = BITES[creature.kind]!
    if (biting.has(id)) faults.add(`${creature.name} bites too soon`)
    biting.add(id)
    clock.after(period - 1, () => biting.delete(id))
    clock.after(delay, () => (expectedHealth -= damage))
  }
  const pictures = { ...headlessPictures(new Map(), new Set()), play }
  const screen = openIsland({ ...headlessPhone(texts), pictures, clock, random, open() {} }, island)

  function advance(ms: number) {
    for (let time = 0; time < ms; time += 100) {
      clock.advance(100)
      if (texts.get('objHealthCharKey') !== JSON.stringify({ healthNumber: expectedHealth }))
        faults.add('a bite does the wrong damage')
      for (const walker of walkers) {
        const { x, y } = pictures.places.get(walker.whole)!
        if (!landOf(island, walker)({ x, y })) faults.add(`${walker.name} stands in a wall`)
      }
    }
  }
  function hold(button: string, ms: number) {
    screen.touch([button])
    advance(ms)
    screen.lift([button])
  }

  // A creature that bites can block others until the hero walks on. So creatures count as stuck only if they hardly
  // move in two rounds in a row.
  const hardlyMoved = new Set<string>()
  for (let minute = 0; minute < minutes; minute += 5) {
    const visited = new Map(walkers.map(({ whole }) => [whole, new Set<string>()]))
    for (let second = 0; second < 240; second++) {
      advance(1000)
      for (const [whole, places] of visited) {
        const { x, y } = pictures.places.get(whole)!
        places.add(biting.has(whole) ? `bites at ${second}` : `${Math.round(x)}, ${Math.round(y)}`)
      }
    }
    for (const [whole, places] of visited) {
      if (places.size > 3) hardlyMoved.delete(whole)
      else if (hardlyMoved.has(whole)) faults.add(`${whole} is stuck at ${[...places].join(' and ')}`)
      else hardlyMoved.add(whole)
    }
    for (let walk = 0; walk < 20; walk++) {
      hold(random() < 0.5 ? 'btn-left' : 'btn-right_1_', 900 * random())
      hold(`joystik-top${island.number}`, 5000 * random())
    }
  }
  return [...faults]
}

const lands = new Map<Island | Walker, ReturnType<typeof reachable>>()

/** Tells which places a turtle or crab can reach. Some have a shore of their own, the others share the island's. */
function landOf(island: Island, walker: Walker) {
  const { shore } = walker
  let land = lands.get(shore ? walker : island)
  if (!land) {
    const walls = island.walls.map((wall) => (shore && wall.name === 'shore' ? { ...wall, boxes: shore } : wall))
    land = reachable({ ...island, walls, shoreBackwards: [] }, walker)
    lands.set(shore ? walker : island, land)
  }
  return land
}
