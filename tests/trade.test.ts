/*
 * Checks the talks, deals and dialogs with the people of the islands, mostly by touching buttons
 * in headless games that `meet` opens beside a person with a prepared store. The results are read
 * from shown ids, texts and stored records. The hermit's test instead builds an island and its
 * phone by hand, so that it can watch the hero being stopped. The last test touches the menu at
 * random and compares wealth before and after each touch.
 */
import { describe, expect, it } from 'vitest'
import { seeded } from '../src/game/random'
import { defineIsland } from '../src/islands/island'
import { hermit } from '../src/islands/people'
import type { ItemKey } from '../src/items'
import { makeClock } from '../src/platform/clock'
import type { HeadlessGame } from '../src/rig'
import { readElements } from '../src/rig/markup'
import { headlessPhone } from '../src/rig/phone'
import { headlessPictures } from '../src/rig/pictures'
import { menuPicture } from '../src/screens/pictures'
import { openIsland } from '../src/shell/island'
import { bagOf, findBagFault, meet, recordOf, wealthOf } from './bag'

/** Touches a button that starts a speech, and waits until the next touch counts. */
function talk(game: HeadlessGame, button: string) {
  game.touch(button)
  game.advance(500)
}
/**
 * The answers come in the order of the ids, so one comparison checks both what is shown and what
 * is hidden.
 */
const isShown = (game: { shown(id: string): boolean }, ...ids: string[]) => ids.map((id) => game.shown(id))

describe('the tribe girl', () => {
  it('asks for help with gifts, and then trades', () => {
    // The hero gets the gifts even if they exceed his weight limit. A talk with a hermit saves an empty `objTalkKey`.
    const game = meet('tribe girl', { ...bagOf({ banana: 80 }), objTalkKey: {} })
    game.touch('btn-talk-merchant1')
    talk(game, 'btn-talk-merchant1') // ignored as the second half of a double tap
    expect(game.shown('mes1-trader1')).toBe(true)
    expect(recordOf(game, 'objItemsNumber')).toMatchObject({ quantityBananaNumber: 81, quantitySkirtLeavesNumber: 1 })
    // The 81 bananas weigh 1 each, which leaves 5 for the other gifts.
    expect(recordOf(game, 'objWeight').weightNumber).toBe(86)
    talk(game, 'btn-talk-merchant1')
    expect(isShown(game, 'mes1-trader1', 'merchant1-items')).toEqual([false, true])
  })
})

describe('the elder', () => {
  // A stone weighs 3, and the hack1 and the ax 6 each. So 7 stones and the hack1 make 21 + 6 = 27,
  // while 10 stones become 2 stones and both tools: 6 + 12 = 18.
  it.each([
    { stones: 7, says: 'mes2-trader2', axes: 0, left: 7, weight: 27 },
    { stones: 8, says: 'mes3-trader2', axes: 1, left: 0, weight: 12 },
    { stones: 10, says: 'mes3-trader2', axes: 1, left: 2, weight: 18 },
  ])('trades an ax for 8 stones: the hero has $stones', ({ stones, says, axes, left, weight }) => {
    const game = meet('elder', bagOf({ stone: stones }))
    talk(game, 'btn-talk-merchant2')
    expect(game.shown('mes1-trader2')).toBe(true)
    // The first talk only greets; the second one compares the stones with the price and makes the
    // trade.
    talk(game, 'btn-talk-merchant2')
    expect(isShown(game, 'mes1-trader2', says)).toEqual([false, true])
    const { quantityStoneNumber, quantityHack1Number, quantityEx1Number } = recordOf(game, 'objItemsNumber')
    expect([quantityStoneNumber, quantityHack1Number, quantityEx1Number]).toEqual([left, 1, axes])
    expect(recordOf(game, 'objWeight').weightNumber).toBe(weight)
    game.touch(`btn-${says}`)
    expect(isShown(game, says, 'merchant2-items')).toEqual([false, true])
  })
})

it('a hermit on a new island stops the hero, talks to him and opens his stall', () => {
  // Only the hermit and a strip of shore are on this island, so nothing else can hold up the hero
  // on his way.
  const island = defineIsland({
    number: 99,
    natureSound: 'beach-sound',
    shore: [{ x: [-9, -8], y: [-9, 99], push: ['Right'] }],
    obstacles: [hermit(3, [1112, 834])],
    doors: [],
  })
  const shown = new Set<string>()
  // Keeps the set equal to what is visible now: hiding an id removes it again.
  const show = (id: string, on: boolean) => void (on ? shown.add(id) : shown.delete(id))
  const pictures = { ...headlessPictures(new Map(), new Set()), show }
  const clock = makeClock()
  const phone = headlessPhone(new Map([['objKey', JSON.stringify({ x: 46, y: 60, rotate: 0 })]]))
  const screen = openIsland({ ...phone, pictures, clock, random: seeded(1), open() {} }, island)
  screen.touch(['joystik-top99'])
  // After half a second he is still walking, so the talk button must not be there yet.
  clock.advance(500)
  expect(shown).not.toContain('talk-merchant3')
  clock.advance(5000)
  expect(shown).toContain('talk-merchant3')
  // He started at y 60 and must have stopped at the hermit; with 0 digits, the comparison allows a
  // difference below 0.5.
  expect(pictures.places.get('game-char')!.y).toBeCloseTo(49.8, 0)
  // The hermit has no speech to get through first: one touch opens both the menu and his stall.
  screen.touch(['talk-merchant3'])
  expect([...shown]).toEqual(expect.arrayContaining(['game-menu', 'merchant3-items']))
})

describe('the warriors', () => {
  it('go home when the blue flower is dead', () => {
    const game = meet('warriors', { objTalkKey: { flagTalkMerchant1: 2 } })
    talk(game, 'btn-talk-warriors')
    expect(isShown(game, 'mes1-warriors', 'warrior1')).toEqual([true, true])

    // Goes on from the first game's store, with the flower's health at 0, so that the warriors
    // remember the first talk.
    const later = meet('warriors', { ...game.store(), objHealthLoc19Key: { healthFlower53: 0 } })
    talk(later, 'btn-talk-warriors')
    expect(isShown(later, 'mes2-warriors', 'warrior1', 'warrior2', 'warrior3', 'talk-warriors')).toEqual([
      true,
      false,
      false,
      false,
      false,
    ])
    later.touch('btn-mes2-warriors')
    expect(later.shown('mes2-warriors')).toBe(false)

    // Only the talk record is carried over, so the warriors' return to the village must follow
    // from it alone.
    const village = meet('tribe girl', { objTalkKey: recordOf(later, 'objTalk') })
    expect(isShown(village, 'warrior1-2', 'warrior2-2', 'warrior3-2')).toEqual([true, true, true])
    talk(village, 'btn-talk-merchant1')
    expect(village.shown('mes2-trader1')).toBe(true)
    talk(village, 'btn-talk-merchant1')
    expect(village.shown('merchant1-items')).toBe(true)
  })

  it('can be freed before the first talk with the tribe girl, who then thanks after her gifts', () => {
    const game = meet('tribe girl', { objTalkKey: { flagTalkWarriors: 3 } })
    talk(game, 'btn-talk-merchant1')
    // Even with the warriors already free, the gifts come first and the thanks wait for the next
    // talk.
    expect(isShown(game, 'mes1-trader1', 'mes2-trader1')).toEqual([true, false])
    talk(game, 'btn-talk-merchant1')
    expect(isShown(game, 'mes1-trader1', 'mes2-trader1')).toEqual([false, true])
  })
})

describe('a dialog', () => {
  // With these flags the speeches are over, and the first touch on a merchant opens the stall.
  const trading = { objTalkKey: { flagTalkMerchant1: 2, flagTalkMerchant2: 3 } }

  it('sells at most what the hero has, and starts again with one piece', () => {
    const game = meet('tribe girl', { ...bagOf({ redFlower: 3 }, 5), ...trading })
    const open = ['btn-talk-merchant1', 'btn-loot', 'btn-redflower-pick', 'btn-sell-redflower']
    // Four touches of plus would make 5 pieces, but the deal stops at the 3 in the bag: 3 × 14 =
    // 42.
    for (const touch of [...open, ...Array(4).fill('btn-plus-sell-redflower')]) game.touch(touch)
    const texts = () => ['quantity-sell-redflower', 'money-sell-redflower'].map((id) => game.text(id))
    expect(texts()).toEqual(['3', '42'])
    game.touch('exit-menu')
    for (const touch of open) game.touch(touch)
    expect(texts()).toEqual(['1', '14'])
    for (const touch of ['btn-plus-sell-redflower', 'btn-sell-redflower_1_']) game.touch(touch)
    // Two flowers are sold: 5 + 2 × 14 = 33 coins, and the one that is left weighs 3.
    expect([game.text('money'), game.text('weight'), game.text('quantity-red-flower')]).toEqual(['33', '3', '1'])
    game.touch('exit-menu')
    game.touch('game-btn-menu')
    game.touch('btn-loot')
    game.touch('btn-redflower-pick')
    // Opened away from the merchant, the same entry offers to drop the flower instead of selling
    // it.
    expect(isShown(game, 'sell-red-flower', 'drop-red-flower')).toEqual([false, true])
  })

  it('shows the price of clothes and tools in the text with its number', () => {
    const game = meet('elder', trading)
    const prices = Array.from({ length: 40 }, (_, i) => Number(game.text(`money_${i + 1}_`)))
    // The order is that of the text ids, not of the items. Numbers 11 to 15 repeat the first five
    // prices backwards, and 16 to 19 do so with numbers 6 to 9.
    expect(prices).toEqual([
      10, 27, 61, 140, 300, 54, 122, 280, 600, 20, 300, 140, 61, 27, 10, 600, 280, 122, 54, 20, 14, 27, 15, 95, 29, 50,
      90, 60, 320, 200, 400, 640, 120, 180, 100, 190, 30, 54, 28, 58,
    ])
  })

  // Accepted purchases use up money and room exactly: 3 bananas cost 18 and weigh 3. The refused
  // ones lack a little of one of them, such as room 12 for an ex3 that weighs 13.
  it.each([
    { item: 'banana', person: 'tribe girl', count: 3, money: 18, room: 3 },
    { item: 'banana', person: 'tribe girl', count: 3, money: 18, room: 2, says: 'mes-overweight-inmenu' },
    { item: 'hatleaves', person: 'tribe girl', count: 1, money: 27, room: 0, says: 'mes-enoughmoney' },
    { item: 'ex3', person: 'elder', count: 1, money: 122, room: 13 },
    { item: 'ex3', person: 'elder', count: 1, money: 122, room: 12, says: 'mes-overweight-inmenu' },
    { item: 'pineapple', person: 'hermit 1', count: 2, money: 48, room: 6 },
    { item: 'jeans', person: 'hermit 1', count: 1, money: 180, room: 8 },
    { item: 'bucket', person: 'hermit 2', count: 1, money: 399, room: 80, says: 'mes-enoughmoney' },
  ] as const)(
    'buys $count $item only with enough money and room: $money, $room',
    ({ item, person, count, money, room, ...refusal }) => {
      // The hermits count on from the villagers in the button ids, so hermit 1 is merchant 3.
      const merchant = { 'tribe girl': 1, elder: 2, 'hermit 1': 3, 'hermit 2': 4 }[person]
      const game = meet(person, { ...bagOf({}, money, room), ...trading })
      const buy = [
        `btn-talk-merchant${merchant}`,
        `btn-${item}-merchant${merchant}`,
        `btn-buy-${item}-merchant${merchant}`,
      ]
      // A deal starts at 1, so 3 touches of plus would ask for 4 bananas; the deal must stay at
      // the 3 that 18 coins pay for.
      const more = Array(count).fill(`btn-plus-buy-${item}`) // one more than the hero can pay for
      for (const touch of [...buy, ...more, `btn-buy-${item}`]) game.touch(touch)
      // Rows without `says` leave `refusal` empty, so the key is looked for before it is read.
      const says = 'says' in refusal ? refusal.says : undefined
      expect(['mes-enoughmoney', 'mes-overweight-inmenu'].filter((message) => game.shown(message))).toEqual(
        says ? [says] : [],
      )
      // A refusal keeps the dialog open, and a purchase closes it.
      expect(game.shown(`menu-buy-${item}`)).toBe(says !== undefined)
      // The hero starts with weight 0, so after a purchase his weight equals the room he had. A
      // refusal must change neither number.
      expect([game.text('money'), game.text('weight')]).toEqual(says ? [String(money), '0'] : ['0', String(room)])
      game.advance(3000)
      expect(isShown(game, 'mes-enoughmoney', 'mes-overweight-inmenu')).toEqual([false, false])
    },
  )
})

describe('a player who touches the menu at random for hours', () => {
  const hits = readElements(menuPicture()).filter(({ isHitArea }) => isHitArea)
  const keys: ItemKey[] = ['stone', 'blueFlower', 'banana', 'pineapple', 'skirtLeaves', 'jacket', 'ex1', 'hack5']

  it.each([
    { person: 'tribe girl', talk: 'btn-talk-merchant1' },
    { person: 'elder', talk: 'btn-talk-merchant2' },
    { person: 'hermit 1', talk: 'btn-talk-merchant3' },
  ] as const)('never gains wealth or breaks the inventory at the $person', ({ person, talk }) => {
    // The names have 10, 5 and 8 letters and spaces, so each person gets a different sequence of
    // touches, the same in every run.
    const random = seeded(person.length)
    const store = bagOf(Object.fromEntries(keys.map((key) => [key, 20])), 5000, 2000)
    const game = meet(person, { ...store, objTalkKey: { flagTalkMerchant1: 2, flagTalkMerchant2: 3 } })
    let wealth = wealthOf(game)
    for (let touches = 0; touches < 20_000; touches++) {
      // A touch may have closed the menu. It is opened again either at the stall or as the hero's
      // own menu, so both get tested.
      if (!game.shown('game-menu')) game.touch(random() < 0.5 ? talk : 'game-btn-menu')
      const shown = hits.filter(({ id }) => game.shown(id))
      const hit = shown[Math.floor(random() * shown.length)]!.id
      game.touch(hit)
      game.advance(400)
      // Wealth is compared with the last touch, not with the start: falling from 500 to 450 is
      // fine, but rising to 460 after that is a fault.
      const before = wealth
      wealth = wealthOf(game)
      // A fault in the bag is reported first. Otherwise this is a text if wealth has grown, and
      // false if not.
      const fault = findBagFault(game) ?? (wealth > before && `the hero gained ${wealth - before} coins`)
      if (fault) throw new Error(`${fault}, after ${hit}`)
    }
  })
})
