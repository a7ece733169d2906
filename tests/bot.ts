import { islandOf } from '../src/islands'
import type { Door } from '../src/islands/island'
import type { Zone } from '../src/islands/walls'
import { creatureKinds, kinds } from '../src/islands/kinds'
import { isFlower, isWalker, type Thing } from '../src/islands/things'
import type { HeadlessGame } from '../src/rig'
import { recordOf } from './bag'
import { createMenuBot } from './bot-menu'
import { HEADINGS } from './fight'
import { forwards, hold, turnTo, walkTo, zoneOf } from './play'

/** Where the hero stands to talk to people, his heading, and the button that appears. */
const PEOPLE = {
  girl: { island: 1, x: 50, y: 22, heading: 180, talk: 'talk-merchant1' },
  elder: { island: 1, x: 47, y: 19, heading: 0, talk: 'talk-merchant2' },
  hermit: { island: 13, x: 83, y: 21, heading: 0, talk: 'talk-merchant3' },
  warriors: { island: 19, x: 80, y: 74, heading: 180, talk: 'talk-warriors' },
}

/** Plays the game as a careful player would, only by touching buttons. */
export function createBot(headless: HeadlessGame) {
  let saved: Record<string, unknown> | undefined // caches the saved game until the next action
  const game: HeadlessGame = Object.create(headless, {
    touch: { value: (id: string) => ((saved = undefined), headless.touch(id)) },
    advance: { value: (ms: number) => ((saved = undefined), headless.advance(ms)) },
    store: { value: () => (saved ??= headless.store()) },
  })
  const currentIsland = () => islandOf(game.screen as number)!
  const numberIn = (id: string) => Number(game.text(id))
  const isDestroyed = (thing: Thing, island: number) =>
    (recordOf(game, `objHealthLoc${island}`)[thing.healthField] ?? thing.health) <= 0
  const isLooted = (thing: Thing, island: number) =>
    (game.store()[`objFlagTakeLoc${island}Key`] as Record<string, boolean> | undefined)?.[thing.takeField] === false

  function eatIfHurt() {
    if (numberIn('health') < numberIn('max-health') * 0.55 && game.shown('coconut-use')) game.touch('btn-coconut-use')
  }
  const walk = (goal: Zone, shouldStop = () => false) => walkTo(game, goal, () => (eatIfHurt(), shouldStop()))

  /** Steps up to a thing from one of its sides. Returns whether the hero can hit it. */
  function approach(thing: Thing): boolean {
    for (let tries = 0; tries < 4; tries++)
      for (const side of ['Left', 'Right', 'Bottom', 'Top'] as const) {
        const at = isWalker(thing) ? game.place(thing.whole) : { x: 0, y: 0 }
        const box = thing.boxes.find(({ push }) => push.length === 1 && push[0] === side)
        if (!box) continue
        const middle = { x: at.x + (box.x[0] + box.x[1]) / 2, y: at.y + (box.y[0] + box.y[1]) / 2 }
        const outside: Record<typeof side, Zone> = {
          Left: { x: [at.x + box.x[0] - 3, at.x + box.x[0]], y: [middle.y - 1.6, middle.y + 1.6] },
          Right: { x: [at.x + box.x[1], at.x + box.x[1] + 3], y: [middle.y - 1.6, middle.y + 1.6] },
          Top: { x: [middle.x - 1.6, middle.x + 1.6], y: [at.y + box.y[0] - 3, at.y + box.y[0]] },
          Bottom: { x: [middle.x - 1.6, middle.x + 1.6], y: [at.y + box.y[1], at.y + box.y[1] + 3] },
        }
        eatIfHurt()
        if (mustFlee(thing)) return false
        if (!walk(outside[side], () => mustFlee(thing))) continue
        turnTo(game, HEADINGS[side])
        for (let step = 0; step < 10 && !game.shown(`atak-${thing.word}`); step++) hold(game, forwards(game), 101)
        if (game.shown(`atak-${thing.word}`)) return true
      }
    return false
  }

  const biteDamage = (thing: Thing) =>
    isFlower(thing) || isWalker(thing) ? Math.max(1, creatureKinds[thing.kind].damage - numberIn('quantity-def')) : 0

  /** Whether the next bite or two could kill the hero, or he is dead already. */
  const mustFlee = (target: Thing) => {
    if (game.screen === 'start') return true
    const { number, things } = currentIsland()
    const threats = things.filter((thing) => thing === target || (isWalker(thing) && !isDestroyed(thing, number)))
    const worstBites = threats.map((thing) => (isWalker(thing) ? 1.5 : 1.05) * biteDamage(thing))
    return numberIn('health') < Math.max(numberIn('max-health') / 4, ...worstBites)
  }

  /** The most health that the hero can lose until he has killed a creature. */
  function maxDamageFrom(thing: Thing): number {
    if (!isFlower(thing) && !isWalker(thing)) return 0
    const status = recordOf(game, 'objStatus')
    const tool = kinds[thing.kind].tool === 'ex' ? status.exesAtkNumber : status.hacksAtkNumber
    const hits = Math.ceil(thing.health / ((status.strAtkNumber ?? 1) + (tool ?? 0)))
    const time = hits * 0.3 * (status.delayCharAnimAtak ?? 1600) + 500
    const { bitePeriod, biteDelay } = creatureKinds[thing.kind]
    return Math.max(0, Math.floor((time - biteDelay) / bitePeriod) + 1) * biteDamage(thing)
  }

  /** Waits for full health on an island without living turtles and crabs. */
  function rest() {
    const hasWalkers = (island: number) =>
      islandOf(island)!.things.some((thing) => isWalker(thing) && !isDestroyed(thing, island))
    while (game.screen !== 'start' && numberIn('health') < numberIn('max-health')) {
      eatIfHurt()
      const before = numberIn('health')
      game.advance(500)
      if (hasWalkers(game.screen as number) || numberIn('health') < before)
        goThrough(doorTowards((island) => !hasWalkers(island)))
    }
  }

  function goThrough(door: Door) {
    walk(zoneOf(currentIsland(), door.name))
    game.touch(door.hit)
  }

  /** Destroys or kills a thing, and takes its loot. Returns whether the hero has the loot. */
  function gather(thing: Thing): boolean {
    const island = currentIsland().number
    if (!isDestroyed(thing, island)) {
      if (!approach(thing)) return false
      const { tool } = kinds[thing.kind]
      if (game.shown(`${tool}-choice`)) game.touch(`btn-${tool}-choice`)
      while (!isDestroyed(thing, island)) {
        if (mustFlee(thing)) return false
        eatIfHurt()
        game.touch(thing.attackHit)
        game.advance(0.3 * (recordOf(game, 'objStatus').delayCharAnimAtak ?? 1600) + 1)
        hold(game, 'btn-left', 1) // turning frees the arm, so the next swing can start at once
        if (!game.shown(`atak-${thing.word}`) && !isDestroyed(thing, island) && !approach(thing)) return false
      }
    }
    const at = isWalker(thing) ? game.place(thing.whole) : { x: 0, y: 0 }
    const { x, y } = thing.take
    walk({ x: [at.x + x[0], at.x + x[1]], y: [at.y + y[0], at.y + y[1]] })
    game.touch(thing.takeHit)
    return isLooted(thing, island)
  }

  /** The first door on the way to the nearest island that fits. */
  function doorTowards(isGoal: (island: number) => boolean): Door {
    const queue: { island: number; first?: Door }[] = [{ island: game.screen as number }]
    const seen = new Set([game.screen])
    for (const { island, first } of queue) {
      if (first && isGoal(island)) return first
      for (const door of islandOf(island)!.doors)
        if (!seen.has(door.to)) {
          seen.add(door.to)
          queue.push({ island: door.to, first: first ?? door })
        }
    }
    throw new Error('no door leads to such an island')
  }

  function travelTo(goal: number) {
    while (game.screen !== goal) {
      if (game.screen === 'start') throw new Error('the hero has died')
      goThrough(doorTowards((island) => island === goal))
      if (numberIn('health') < numberIn('max-health') / 2) rest()
    }
  }

  function talkTo(person: keyof typeof PEOPLE) {
    const { island, x, y, heading, talk } = PEOPLE[person]
    travelTo(island)
    walk({ x: [x - 1.6, x + 1.6], y: [y - 1.6, y + 1.6] })
    turnTo(game, heading)
    for (let step = 0; step < 20 && !game.shown(talk); step++) hold(game, forwards(game), 101)
    game.touch(`btn-${talk}`)
  }

  /**
   * The most health that gathering a thing may cost, by its own bites or by those of turtles and crabs on the island.
   * `caution` raises the number of bites expected from the latter.
   */
  function dangerOf(target: Thing, island: number, caution: number): number {
    const others = islandOf(island)!.things.filter(
      (thing) => isWalker(thing) && thing !== target && !isDestroyed(thing, island),
    )
    const fight = isDestroyed(target, island) ? 0 : maxDamageFrom(target)
    return Math.max(fight, ...others.map((other) => (isWalker(target) ? caution / 2 : caution + 3) * biteDamage(other)))
  }

  return { numberIn, isDestroyed, isLooted, dangerOf, rest, gather, talkTo, travelTo, ...createMenuBot(game) }
}
