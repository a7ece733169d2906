/*
 * Checks what the hero gains from hitting things: damage by tool, swing timing, experience, loot
 * and food. A test usually saves a state with `wearing`, `healthOf` or `strong`, steps up to a
 * thing, swings with `attack`, and compares the saved records and the pictures shown. `attack`
 * waits out a whole swing, so the hit has landed when it returns; tests about timing touch the
 * button and advance the clock themselves.
 */
import { describe, expect, it } from 'vitest'
import type { HeadlessGame } from '../src/rig'
import { bagOf, findBagFault, recordOf } from './bag'
import { stepUpTo, thingOf } from './fight'
import { continueOn, forwards, hold } from './play'

const SWING = 1600 // ms, at agility 1
const HIT_DELAY = 480 // ms from the touch to the hit

/** A hero with 4 points of strength who wears these tools. `ex1` and `hack1` add 3 to his damage, `hack3` adds 8. */
const wearing = (...tools: ('ex1' | 'hack1' | 'hack3')[]) => ({
  ...bagOf(Object.fromEntries(tools.map((tool) => [tool, 1]))),
  objItemsPutonKey: Object.fromEntries(tools.map((tool) => [`${tool}PutonFlag`, true])),
  objStatusKey: {
    strAtkNumber: 4,
    charDamage: 4,
    exesAtkNumber: tools.includes('ex1') ? 3 : 0,
    hacksAtkNumber: tools.includes('hack3') ? 8 : tools.includes('hack1') ? 3 : 0,
  },
})
/**
 * Builds a saved record with the health of this one thing, to be spread into the store of
 * `stepUpTo`.
 */
const healthOf = (name: string, health: number) => {
  const { island, thing } = thingOf(name)
  return { [`objHealthLoc${island.number}Key`]: { [thing.healthField]: health } }
}
/**
 * Enough to destroy any thing tested here with one hit.
 */
const strong = { objStatusKey: { charDamage: 1000 } }
/**
 * The record is looked up by the open screen, so this works only while the hero is on the island
 * of the thing.
 */
const healthLeft = (game: HeadlessGame, name: string) =>
  (game.store()[`objHealthLoc${game.screen}Key`] as Record<string, number>)[thingOf(name).thing.healthField]!

function attack(game: HeadlessGame, name: string) {
  game.touch(thingOf(name).thing.attackHit)
  game.advance(SWING)
}

describe('a hit', () => {
  it.each([
    { name: 'stone 4', pickaxe: 7, ax: 3.5 },
    { name: 'tree 1', pickaxe: 3.5, ax: 7 },
    { name: 'flower 14', pickaxe: 3.5, ax: 7 },
    { name: 'turtle 1', pickaxe: 7, ax: 3.5 },
    { name: 'crab 13', pickaxe: 7, ax: 3.5 },
  ])('with the wrong tool does half the damage to $name, and shows the right tool', ({ name, pickaxe, ax }) => {
    const { thing } = thingOf(name)
    // Pickaxe, ax and bare hands. A tool makes 4 + 3 = 7 damage, halved to 3.5 if it is the wrong
    // one. Bare hands do 4, without a penalty and without a message.
    const losses = [['hack1'] as const, ['ex1'] as const, [] as const].map((tools) => {
      const game = stepUpTo(name, wearing(...tools))
      game.touch(thing.attackHit)
      // One millisecond past the hit, when a message about the wrong tool must already show.
      game.advance(HIT_DELAY + 1)
      const isWrong = tools[0] !== undefined && (tools[0] === 'hack1' ? pickaxe : ax) < 7
      expect(game.shown(pickaxe > ax ? 'mes-puton-pick' : 'mes-puton-ex')).toBe(isWrong)
      return thing.health - healthLeft(game, name)
    })
    expect(losses).toEqual([pickaxe, ax, 4])
  })

  it('destroys a stone only when its health reaches 0', () => {
    // The pickaxe does 7 damage: 7 health falls to exactly 0 and the stone goes, while 7.5 leaves
    // 0.5 and it stays.
    for (const [health, isLeft] of [
      [7, false],
      [7.5, true],
    ] as const) {
      const game = stepUpTo('stone 4', { ...wearing('hack1'), ...healthOf('stone 4', health) })
      attack(game, 'stone 4')
      // The attack button, the picture and the block must go together.
      expect([game.shown('atak-stone4'), game.shown('cliff4'), game.shown('block-stone4')]).toEqual([
        isLeft,
        isLeft,
        isLeft,
      ])
    }
  })

  it('uses the tool in hand when it lands', () => {
    const game = stepUpTo('stone 4', wearing('ex1', 'hack3'))
    game.touch('btn-ex-choice')
    game.touch('btn-atak-stone4')
    // The ax starts the swing and is swapped for the pickaxe 1 ms before the hit.
    game.advance(HIT_DELAY - 1)
    game.touch('btn-hack-choice')
    game.advance(2)
    // 4 + 8 = 12 is the damage of the pickaxe. The ax would have done 3.5.
    expect(healthLeft(game, 'stone 4')).toBe(200 - 12)
  })

  it('does nothing to a flower that the swing before has destroyed', () => {
    const game = stepUpTo('flower 53', strong)
    for (let swing = 0; swing < 2; swing++) {
      game.touch('btn-atak-flower53')
      game.advance(100)
      // The short turn frees the arm, so the second swing begins after about 110 ms, well before
      // the first one lands at 480.
      hold(game, 'btn-left', 10)
    }
    game.advance(SWING)
    // One reward of 1400 points: 15 of them pay for level 2 and 1385 remain. A second reward would
    // show here, and a second hit in the health below.
    expect(recordOf(game, 'objExp')).toMatchObject({ lvlNumber: 2, expNumber: 1385 })
    expect(healthLeft(game, 'flower 53')).toBe(140 - 1000)
  })

  // Walking and turning free the arm for the next swing, but not on the first islands.
  it.each([
    { name: 'stone 2', walking: 1, turning: 1 },
    { name: 'stone 4', walking: 1, turning: 2 },
    { name: 'tree 4', walking: 2, turning: 2 },
  ])('can be repeated early after a step or a turn: $name', ({ name, walking, turning }) => {
    const { thing } = thingOf(name)
    const hits = ['walk', 'turn'].map((move) => {
      const game = stepUpTo(name)
      game.touch(thing.attackHit)
      game.advance(100)
      // Comes while the arm is still busy and must be ignored. The touch after the move is the one
      // that may count.
      game.touch(thing.attackHit)
      hold(game, move === 'walk' ? forwards(game) : 'btn-left', 10)
      game.touch(thing.attackHit)
      game.advance(SWING)
      // This hero does 1 damage, so the health lost is the number of hits.
      return thing.health - healthLeft(game, name)
    })
    expect(hits).toEqual([walking, turning])
  })
})

describe('a destroyed thing', () => {
  it.each([
    { name: 'stone 4', experience: 10, loot: 'quantityStoneNumber', count: 4, weight: 12 },
    { name: 'tree 1', experience: 5, loot: 'quantityWoodNumber', count: 2, weight: 6 },
    { name: 'flower 1', experience: 40, loot: 'quantityYellowFlowerNumber', count: 1, weight: 2 },
    { name: 'flower 14', experience: 100, loot: 'quantityRedFlowerNumber', count: 1, weight: 3 },
    { name: 'flower 39', experience: 350, loot: 'quantityPurpleFlowerNumber', count: 1, weight: 4 },
    { name: 'flower 53', experience: 1400, loot: 'quantityBlueFlowerNumber', count: 1, weight: 6 },
    { name: 'turtle 1', experience: 30, loot: 'quantitySmallShellNumber', count: 1, weight: 5 },
    { name: 'turtle 16', experience: 300, loot: 'quantityShellNumber', count: 1, weight: 8 },
    { name: 'turtle 23', experience: 1400, loot: 'quantityShellNumber', count: 2, weight: 16 },
    { name: 'crab 1', experience: 45, loot: 'quantitySmallClawsNumber', count: 1, weight: 4 },
    { name: 'crab 13', experience: 400, loot: 'quantityClawsNumber', count: 1, weight: 6 },
    { name: 'crab 40', experience: 1400, loot: 'quantityClawsNumber', count: 2, weight: 12 },
  ])('brings experience, and loot if the hero can carry it: $name', ({ name, experience, loot, count, weight }) => {
    const { thing } = thingOf(name)
    // The hero can carry 80. Stone 4 drops a weight of 12: from 68 he reaches exactly 80 and takes
    // it, from 69 he would reach 81 and must leave it.
    for (const room of [weight, weight - 1]) {
      const isTaken = room === weight
      // Level 21 needs 3180 points, more than any reward in the table, so the experience is not
      // used up by a new level.
      const game = stepUpTo(name, {
        ...strong,
        objExpKey: { lvlNumber: 21, maxExpNumber: 3180 },
        objWeightKey: { weightNumber: 80 - room },
      })
      attack(game, name)
      expect(recordOf(game, 'objExp').expNumber).toBe(experience)
      // The loot has no button yet: the hero first has to step up to it.
      expect(game.shown(`take-${thing.word}`)).toBe(false)
      hold(game, forwards(game), 51)
      game.touch(thing.takeHit)
      expect(recordOf(game, 'objItemsNumber')[loot]).toBe(isTaken ? count : 0)
      expect(recordOf(game, 'objWeight').weightNumber).toBe(isTaken ? 80 : 80 - room)
      // Loot that is too heavy stays where it is with its button, and the message tells why.
      expect([thing.loot, `take-${thing.word}`, 'mes-overweight'].map(game.shown)).toEqual([
        !isTaken,
        !isTaken,
        !isTaken,
      ])
    }
  })
})

describe('experience', () => {
  // Level, experience, and the experience that the next level needs.
  it.each([
    { before: [1, 14, 15], after: [1, 14, 15], points: 0 },
    { before: [1, 15, 15], after: [2, 0, 30], points: 3 },
    { before: [20, 2600, 2595], after: [21, 5, 3180], points: 123 },
    { before: [21, 3200, 3180], after: [21, 20, 3180], points: 134 },
  ])('grows from $before to $after with a hit', ({ before: [lvlNumber, expNumber, maxExpNumber], after, points }) => {
    const game = stepUpTo('stone 4', { objExpKey: { lvlNumber, expNumber, maxExpNumber } })
    // Stone 4 survives this hit and gives no experience, so the changes come from the level check
    // that a hit sets off. What exceeds the need carries over: 2600 - 2595 leaves 5. At level 21
    // the level stays, but the points are still spent and rewarded.
    attack(game, 'stone 4')
    // Compares by position, so the record must keep its order: level, experience, need.
    expect(Object.values(recordOf(game, 'objExp'))).toEqual(after)
    expect(recordOf(game, 'objStatus').statusPointNumber).toBe(points)
    expect(game.shown('mes-levelup')).toBe(points > 0)
  })

  it('raises one level per hit, even if it is enough for more', () => {
    const game = stepUpTo('stone 4', { objExpKey: { expNumber: 18_000 } })
    const levels = Array.from({ length: 21 }, () => {
      attack(game, 'stone 4')
      return recordOf(game, 'objExp').lvlNumber
    })
    // Twenty hits lead from level 1 to 21. The last one changes nothing, because the 315 points
    // left are short of 3180.
    expect(levels).toEqual([...Array.from({ length: 20 }, (_, i) => i + 2), 21])
    // Reaching level 21 takes 17685 points of experience, and brings 876 status points.
    expect(recordOf(game, 'objExp').expNumber).toBe(18_000 - 17_685)
    expect(recordOf(game, 'objStatus').statusPointNumber).toBe(876)
  })
})

describe('the tool in hand', () => {
  const inHand = (game: HeadlessGame) => ['ex1', 'hack3', 'ex-choice', 'hack-choice'].filter(game.shown)

  // The button shows the other kind of tool. The hero holds nothing if he lacks a tool of the chosen kind.
  it.each([
    { tools: ['ex1', 'hack3'] as const, chosen: undefined, shows: ['hack3', 'ex-choice'], damage: 12 },
    { tools: ['ex1', 'hack3'] as const, chosen: 'ex', shows: ['ex1', 'hack-choice'], damage: 3.5 },
    { tools: ['ex1', 'hack3'] as const, chosen: 'hack', shows: ['hack3', 'ex-choice'], damage: 12 },
    { tools: ['hack3'] as const, chosen: 'ex', shows: ['hack-choice'], damage: 4 },
    { tools: [] as const, chosen: 'hack', shows: ['ex-choice'], damage: 4 },
  ])('is the kind chosen last, also after a restart: $chosen of $tools', ({ tools, chosen, shows, damage }) => {
    const first = stepUpTo('stone 4', wearing(...tools))
    // The pickaxe is in hand at first, and its own button shows only while the ax is chosen. So
    // the ax has to be picked before the pickaxe can be.
    if (chosen === 'hack') first.touch('btn-ex-choice')
    if (chosen) first.touch(`btn-${chosen}-choice`)
    // Both games exist before the loop hits anything, so the second continues from the choice
    // alone, with the stone as it was.
    for (const game of [first, stepUpTo('stone 4', first.store())]) {
      const before = healthLeft(game, 'stone 4')
      attack(game, 'stone 4')
      // Pickaxe 4 + 8 = 12, ax on a stone (4 + 3) / 2 = 3.5, empty hand 4.
      expect(before - healthLeft(game, 'stone 4')).toBe(damage)
      expect(inHand(game)).toEqual(shows)
    }
  })
})

describe('the food at hand', () => {
  // The hero starts with 15, and arriving heals him by one point.
  it.each([
    { food: 'banana', health: ['36', '56'] },
    { food: 'coconut', health: ['56', '90'] },
    { food: 'pineapple', health: ['90', '90'] },
  ] as const)('heals up to the maximum health: a $food', ({ food, health }) => {
    const game = continueOn(2, {
      ...bagOf({ [food]: 2 }),
      objItemsPutonKey: { [`${food}PutonFlag`]: true },
      objHealthCharKey: { healthNumber: 15 },
      objStatusKey: { maxHealthNumber: 90 },
    })
    // Eats once for each expected value. From 16, bananas add 20 each: 36, 56. Coconuts add 40:
    // 56, then 96, which is cut to 90.
    const eaten = health.map(() => {
      expect(game.shown(`${food}-use`)).toBe(true)
      game.touch(`btn-${food}-use`)
      return game.text('btn-menu4')
    })
    expect(eaten).toEqual(health)
    // Both pieces are eaten, so the button must be gone although the food is still marked as put
    // on.
    expect(game.shown(`${food}-use`)).toBe(false)
    expect(findBagFault(game)).toBeUndefined()
  })

  it('has no button when the hero has none left', () => {
    const game = continueOn(2, { objItemsPutonKey: { bananaPutonFlag: true }, objHealthCharKey: { healthNumber: 9 } })
    // The touch must do nothing: the 10 below is the saved 9 and the point gained on arrival.
    game.touch('btn-banana-use')
    expect(game.text('btn-menu4')).toBe('10')
    expect(game.shown('banana-use')).toBe(false)
    expect(findBagFault(game)).toBeUndefined()
  })
})
