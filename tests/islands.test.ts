import { describe, expect, it } from 'vitest'
import { seeded } from '../src/game/random'
import { islandOf, islands } from '../src/islands'
import { findOneWayDoor } from '../src/islands/doors'
import type { Door } from '../src/islands/island'
import { openGame } from '../src/rig'
import { ARRIVALS } from '../src/shell/doors'
import { reachable } from './pathfinding'
import { backwards, continueOn, forwards, hold, walkTo, zoneOf } from './play'

const strong = { objHealthCharKey: { healthNumber: 1e9 } }

describe('the archipelago', () => {
  it('has a way back through every door', () => {
    expect(findOneWayDoor(islands)).toBeUndefined()
    expect(findOneWayDoor(islands.filter(({ number }) => number !== 19))).toContain('door 47-1 back')
  })
  it('lets the hero walk to every door and through it', () => {
    const game = openGame({ store: strong, random: seeded(7) })
    game.touch('btn-sw-start')
    const used = new Set<string>()
    for (let door = nextDoor(1, used); door; door = nextDoor(game.screen as number, used)) {
      used.add(door.name)
      expect(walkTo(game, zoneOf(islandOf(game.screen as number)!, door.name)), `reaches ${door.name}`).toBe(true)
      expect(game.shown(door.name.replace(' ', ''))).toBe(true)
      game.touch(door.hit)
      expect(game.screen).toBe(door.to)
    }
    expect(game.missing).toEqual([])
  })
})

/** The first door on the way to the nearest door that the hero hasn't used. */
function nextDoor(from: number, used: Set<string>): Door | undefined {
  const seen = new Set([from])
  const queue: { island: number; first?: Door }[] = [{ island: from }]
  for (const { island, first } of queue) {
    const { doors } = islandOf(island)!
    const door = doors.find(({ name }) => !used.has(name))
    if (door) return first ?? door
    for (const next of doors)
      if (!seen.has(next.to)) {
        seen.add(next.to)
        queue.push({ island: next.to, first: first ?? next })
      }
  }
  return undefined
}

describe.each([
  { agility: 1, objStatusKey: {} },
  { agility: 25, objStatusKey: { agiStatusNumber: 25, speed: 1.08, speedX: 0.93, delayCharAnimAtak: 160 } },
])('a hero with agility $agility who walks at random', ({ objStatusKey }) => {
  it.each(islands.map(({ number }) => number))('stays on the land of island %i', (number) => {
    const island = islandOf(number)!
    const random = seeded(number)
    const start = ARRIVALS[islands.flatMap(({ doors }) => doors).find(({ to }) => to === number)!.slot]
    const game = continueOn(number, { ...strong, objStatusKey, objKey: { ...start, rotate: 0 } }, number)
    const isReachable = reachable(island, start)
    for (let minute = 0; minute < 120; minute++) {
      for (let walk = 0; walk < 30; walk++) {
        hold(game, random() < 0.5 ? 'btn-left' : 'btn-right_1_', 900 * random())
        hold(game, random() < 0.8 ? forwards(game) : backwards(game), 2000 * random())
        const place = game.place('game-char')
        if (!isReachable(place)) throw new Error(`the hero got to ${place.x}, ${place.y}`)
      }
    }
    expect(game.missing).toEqual([])
  })
})
