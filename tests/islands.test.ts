import { describe, expect, it } from 'vitest'
import { seeded } from '../src/game/random'
import { islandOf, islands } from '../src/islands'
import { findIslandFault } from '../src/islands/check'
import { door, type Door, type Island, slots } from '../src/islands/island'
import { creatureKinds } from '../src/islands/kinds'
import { flower, tree } from '../src/islands/things'
import { openGame } from '../src/rig'
import { reachable } from './pathfinding'
import { backwards, continueOn, forwards, hold, walkTo, zoneOf } from './play'

const strong = { objHealthCharKey: { healthNumber: 1e9 } }
/** All creatures are dead, because turtles and crabs can stand in the hero's way. */
const deadCreatures = Object.fromEntries(
  islands.map(({ number, things }) => [
    `objHealthLoc${number}Key`,
    Object.fromEntries(things.filter(({ kind }) => kind in creatureKinds).map(({ healthField }) => [healthField, 0])),
  ]),
)

describe('the archipelago', () => {
  it('has a way back through every door', () => {
    expect(findIslandFault(islands)).toBeUndefined()
  })
  it.each<[string, (island: Island) => Partial<Island>]>([
    ['Two islands have the number 1', () => ({ number: 1 })],
    [
      'Island 19 has two things with the name "tree 149"',
      ({ walls }) => ({ walls: [...walls, tree(149, { boxes: [] })] }),
    ],
    [
      'Island 19 has two things with the id "flower-head_40_"',
      ({ things }) => ({ things: [...things, flower('purpleFlower', 1, { boxes: [], head: 'flower-head_40_' })] }),
    ],
    ['Islands 4 and 19 both have door 9-1', ({ doors }) => ({ doors: [...doors, door('9-1', 8, 'topLeft')] })],
    ['island 19 needs door 47-1 back to it', () => ({ doors: [] })],
    ['at left', () => ({ doors: [door('47-1', 23, 'right')] })],
  ])('reports a mistake in the table of an island: %s', (fault, change) => {
    const [island] = islands.filter(({ number }) => number === 19)
    expect(
      findIslandFault(islands.map((other) => (other === island ? { ...island, ...change(island) } : other))),
    ).toContain(fault)
  })
  it('lets the hero walk to every door and through it', () => {
    const game = openGame({ store: deadCreatures })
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
    const start = slots[island.doors[0]!.slot].arrival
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
