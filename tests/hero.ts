import { islandOf } from '../src/islands'
import type { Door } from '../src/islands/island'
import type { Zone } from '../src/islands/walls'
import { creatureKinds, kinds } from '../src/islands/kinds'
import { isFlower, isWalker, type Thing } from '../src/islands/things'
import type { RiggedGame } from '../src/rig'
import { HEADINGS } from './fight'
import { forwards, hold, turnTo, walkTo, zoneOf } from './play'
import { shopperOf } from './shopper'

type Numbers = Record<string, number>

// Where one stands to talk to them, and which way one looks.
const PEOPLE = {
  girl: { island: 1, x: 50, y: 22, heading: 180, talk: 'talk-merchant1' },
  elder: { island: 1, x: 47, y: 19, heading: 0, talk: 'talk-merchant2' },
  hermit: { island: 13, x: 83, y: 21, heading: 0, talk: 'talk-merchant3' },
  warriors: { island: 19, x: 80, y: 74, heading: 180, talk: 'talk-warriors' },
}

/** Somebody who plays the game as a careful player would, by touches alone. */
export function heroOf(rigged: RiggedGame) {
  let known: Record<string, unknown> | undefined // what is stored, until he does something
  const game: RiggedGame = Object.create(rigged, {
    touch: { value: (id: string) => ((known = undefined), rigged.touch(id)) },
    advance: { value: (ms: number) => ((known = undefined), rigged.advance(ms)) },
    store: { value: () => (known ??= rigged.store()) },
  })
  const here = () => islandOf(game.screen as number)!
  const record = (name: string) => (game.store()[`${name}Key`] ?? {}) as Numbers
  const number = (id: string) => Number(game.text(id))
  const isGone = (thing: Thing, island: number) =>
    (record(`objHealthLoc${island}`)[thing.healthField] ?? thing.health) <= 0
  const isLooted = (thing: Thing, island: number) =>
    (game.store()[`objFlagTakeLoc${island}Key`] as Record<string, boolean> | undefined)?.[thing.takeField] === false

  /** Eats when he is badly hurt. */
  function eat() {
    if (number('health') < number('max-health') * 0.55 && game.shown('coconut-use')) game.touch('btn-coconut-use')
  }
  const walk = (goal: Zone, givesUp = () => false) => walkTo(game, goal, () => (eat(), givesUp()))

  /** Steps up to a thing from one of its sides until it can be hit. */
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
        eat()
        if (mustFlee(thing)) return false
        if (!walk(outside[side], () => mustFlee(thing))) continue
        turnTo(game, HEADINGS[side])
        for (let step = 0; step < 10 && !game.shown(`atak-${thing.button}`); step++) hold(game, forwards(game), 101)
        if (game.shown(`atak-${thing.button}`)) return true
      }
    return false
  }

  const biteOf = (thing: Thing) =>
    isFlower(thing) || isWalker(thing) ? Math.max(1, creatureKinds[thing.kind].damage - number('quantity-def')) : 0
  /** Too weak to go on: a bite or two of what is about, and he'd be dead. */
  const mustFlee = (thing: Thing) => {
    if (game.screen === 'start') return true
    const about = here().things.filter((one) => one === thing || (isWalker(one) && !isGone(one, here().number)))
    return (
      number('health') <
      Math.max(number('max-health') / 4, ...about.map((one) => (isWalker(one) ? 1.5 : 1.05) * biteOf(one)))
    )
  }

  /** The worst that a fight may cost, if it is won. */
  function riskOf(thing: Thing): number {
    if (!isFlower(thing) && !isWalker(thing)) return 0
    const status = record('objStatus')
    const tool = kinds[thing.kind].tool === 'ex' ? status.exesAtkNumber : status.hacksAtkNumber
    const hits = Math.ceil(thing.health / ((status.strAtkNumber ?? 1) + (tool ?? 0)))
    const time = hits * 0.3 * (status.delayCharAnimAtak ?? 1600) + 500
    const { bitePeriod, biteDelay } = creatureKinds[thing.kind]
    return Math.max(0, Math.floor((time - biteDelay) / bitePeriod) + 1) * biteOf(thing)
  }

  /** Waits until he is well again, on an island where nothing walks that bites. */
  function rest() {
    const isWild = (island: number) =>
      islandOf(island)!.things.some((thing) => isWalker(thing) && !isGone(thing, island))
    while (game.screen !== 'start' && number('health') < number('max-health')) {
      eat()
      const before = number('health')
      game.advance(500)
      if (isWild(game.screen as number) || number('health') < before) leave(doorTo((island) => !isWild(island)))
    }
  }

  function leave(door: Door) {
    walk(zoneOf(here(), door.name))
    game.touch(door.hit)
  }

  /** Breaks, fells or kills a thing, and takes what it leaves. */
  function win(thing: Thing): boolean {
    const island = here().number
    if (!isGone(thing, island)) {
      if (!approach(thing)) return false
      const { tool } = kinds[thing.kind]
      if (game.shown(`${tool}-choice`)) game.touch(`btn-${tool}-choice`)
      while (!isGone(thing, island)) {
        if (mustFlee(thing)) return false
        eat()
        game.touch(thing.attackHit)
        game.advance(0.3 * (record('objStatus').delayCharAnimAtak ?? 1600) + 1)
        hold(game, 'btn-left', 1) // who moves has his arm free for the next swing
        if (!game.shown(`atak-${thing.button}`) && !isGone(thing, island) && !approach(thing)) return false
      }
    }
    const at = isWalker(thing) ? game.place(thing.whole) : { x: 0, y: 0 }
    const { x, y } = thing.take
    walk({ x: [at.x + x[0], at.x + x[1]], y: [at.y + y[0], at.y + y[1]] })
    game.touch(thing.takeHit)
    return isLooted(thing, island)
  }

  /** The first door on the way to the nearest island of a kind. */
  function doorTo(isGoal: (island: number) => boolean): Door {
    const queue: { at: number; first?: Door }[] = [{ at: game.screen as number }]
    const seen = new Set([game.screen])
    for (const { at, first } of queue) {
      if (first && isGoal(at)) return first
      for (const door of islandOf(at)!.doors)
        if (!seen.has(door.to)) {
          seen.add(door.to)
          queue.push({ at: door.to, first: first ?? door })
        }
    }
    throw new Error('no way there')
  }
  function travel(island: number) {
    while (game.screen !== island) {
      if (game.screen === 'start') throw new Error('the hero has died')
      leave(doorTo((one) => one === island))
      if (number('health') < number('max-health') / 2) rest()
    }
  }

  /** Travels to somebody and talks. */
  function meet(whom: keyof typeof PEOPLE) {
    const { island, x, y, heading, talk } = PEOPLE[whom]
    travel(island)
    walk({ x: [x - 1.6, x + 1.6], y: [y - 1.6, y + 1.6] })
    turnTo(game, heading)
    for (let step = 0; step < 20 && !game.shown(talk); step++) hold(game, forwards(game), 101)
    game.touch(`btn-${talk}`)
  }

  /** What a fight for a thing may cost him, with all that walks about there. */
  function dangerOf(thing: Thing, island: number, caution: number): number {
    const others = islandOf(island)!.things.filter((one) => isWalker(one) && one !== thing && !isGone(one, island))
    const fight = isGone(thing, island) ? 0 : riskOf(thing)
    return Math.max(fight, ...others.map((one) => (isWalker(thing) ? caution / 2 : caution + 3) * biteOf(one)))
  }

  return { number, isGone, isLooted, dangerOf, rest, win, meet, travel, ...shopperOf(game) }
}
