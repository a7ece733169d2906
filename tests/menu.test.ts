import { describe, expect, it } from 'vitest'
import type { ItemKey } from '../src/items'
import { bagOf, findBagFault, recordOf } from './bag'
import { continueOn } from './play'

const oneEach = (...keys: ItemKey[]) => bagOf(Object.fromEntries(keys.map((key) => [key, 1])))
const shownOf = (game: { shown(id: string): boolean }, ids: string[]) => ids.filter((id) => game.shown(id))

describe('the lists', () => {
  it.each([
    { list: 'loot', item: 'btn-small\u0441laws-pick', buttons: ['drop-small-claws'] },
    { list: 'food', item: 'btn-banana', buttons: ['use-banana', 'drop-banana', 'take-out-banana'] },
    { list: 'equip', item: 'btn-skirt-loot', buttons: ['puton-skirt', 'drop-skirt'] },
    { list: 'weapons', item: 'btn-hack4-pick', buttons: ['puton-hack4', 'drop-hack4'] },
  ])('show the actions of $item until the player touches something else', ({ list, item, buttons }) => {
    const game = continueOn(5, oneEach('smallClaws', 'banana', 'skirtLeaves', 'hack4'))
    game.touch('game-btn-menu')
    for (const next of [list, 'btn-status1_1_', `btn-${list}`, 'exit-menu']) {
      game.touch(`btn-${list}`)
      game.touch(item)
      expect(shownOf(game, buttons)).toEqual(buttons)
      game.touch(next)
      game.touch('btn-items1_1_')
      expect(shownOf(game, buttons)).toEqual([])
    }
  })

  it('let the hero eat, and remove an item with its buttons when none is left', () => {
    const game = continueOn(5, { ...bagOf({ coconut: 2 }), objHealthCharKey: { healthNumber: 5 } })
    const button = (action: string) => ['btn-coconut', `btn-${action}-coconut`]
    for (const touch of ['game-btn-menu', 'btn-food', ...button('take-out'), ...button('drop')]) game.touch(touch)
    expect(game.shown('coconut-use')).toBe(true)
    // The dialog asks whether to drop both coconuts. Meanwhile the hero eats one.
    for (const touch of ['btn-plus-drop-coconut', ...button('use'), 'btn-coconut']) game.touch(touch)
    expect(game.text('btn-menu4')).toBe('40')
    game.touch('btn-drop-coconut_1_')
    expect(shownOf(game, ['coconut-loot', 'use-coconut', 'menu-drop-coconut', 'coconut-use'])).toEqual([])
    expect(recordOf(game, 'objItemsPuton').coconutPutonFlag).toBe(false)
    expect(findBagFault(game)).toBeUndefined()
  })
})

describe('worn items', () => {
  // A name puts the item on, and a name with a minus takes it off.
  it.each([
    { items: ['bibleaves', 'cap', 'jacket'], defence: 7, attacks: [1, 1], damage: 1 },
    { items: ['cap', 'jacket', '-jacket'], defence: 2, attacks: [1, 1], damage: 1 },
    { items: ['shellchar', 'bucket', 'jeans', 'sneakers'], defence: 22, attacks: [1, 1], damage: 1 },
    { items: ['ex1', 'ex2'], defence: 0, attacks: [6, 1], damage: 6, inHand: 'ex2' },
    { items: ['hack5', 'ex1'], defence: 0, attacks: [4, 18], damage: 4, inHand: 'ex1' },
    { items: ['ex1', 'hack5', '-ex1'], defence: 0, attacks: [1, 18], damage: 18, inHand: 'hack5' },
    { items: ['hack5', 'ex1', '-ex1'], defence: 0, attacks: [1, 18], damage: 1 },
  ])('set defence, attack and damage: $items', ({ items, defence, attacks, damage, inHand }) => {
    const clothes = ['bibLeaves', 'cap', 'jacket', 'shellchar', 'bucket', 'jeans', 'sneakers'] as const
    const store = oneEach(...clothes, 'ex1', 'ex2', 'hack5')
    const game = continueOn(5, store)
    game.touch('game-btn-menu')
    for (const item of items) {
      const isPutOn = !item.startsWith('-')
      const word = item.replace('-', '')
      const isTool = /^(ex|hack)\d/.test(word)
      game.touch(isTool ? 'btn-weapons' : 'btn-equip')
      game.touch(isPutOn ? `btn-${word}-${isTool ? 'pick' : 'loot'}` : `btn-${word}-charitems`)
      game.touch(isPutOn ? `btn-puton-${word}` : `btn-remove-${word}`)
      expect(game.shown(`${word}-charitems`)).toBe(isPutOn)
    }
    expect({
      defence: Number(game.text('quantity-def')),
      attacks: ['quantity-atk-exes_1_', 'quantity-atk-hacks'].map((id) => Number(game.text(id))),
      damage: recordOf(game, 'objStatus').charDamage,
      inHand: ['ex1', 'ex2', 'hack5'].find((tool) => game.shown(tool)),
    }).toEqual({ defence, attacks, damage, inHand })
  })

  it('lose their effect only once if the player drops an item, and then taps the button that takes it off', () => {
    const game = continueOn(5, oneEach('ex1'))
    game.touch('game-btn-menu')
    for (const touch of ['btn-ex1-pick', 'btn-puton-ex1', 'btn-ex1-pick', 'btn-drop-ex1', 'btn-ex1-charitems'])
      game.touch(touch)
    game.touch('btn-drop-ex1_1_')
    game.touch('btn-remove-ex1')
    expect(recordOf(game, 'objStatus')).toMatchObject({ exesAtkNumber: 0, charDamage: 1 })
    expect(shownOf(game, ['remove-ex1', 'ex1', 'ex1-charitems', 'ex1-onchar', 'ex1-loot_1_'])).toEqual([])
  })
})

const COSTS = [1, 3, 5, 7, 10, 13, 16, 20, 24, 28, 33, 38, 43, 49, 55, 61, 68, 75, 82, 90, 98, 106, 115, 124, 0]

describe('status points', () => {
  it.each([
    {
      stat: 'str',
      end: { strAtkNumber: 25, charDamage: 25 },
      texts: { 'quantity-atk-exes_1_': '25', 'quantity-atk-hacks': '25', 'max-weight': '272' },
    },
    {
      stat: 'agi',
      end: { delayCharAnimAtak: 160, speed: expect.closeTo(1.08), speedX: expect.closeTo(0.93) },
      texts: { 'quantity-aspd': '375', 'quantity-mspd': '7.2' },
    },
    {
      stat: 'vit',
      end: { maxHealthNumber: 160, healthRegInterval: 1400 },
      texts: { 'quantity-reg': '42.8', 'max-health': '160' },
    },
  ])('raise $stat up to level 25', ({ stat, end, texts }) => {
    const points = COSTS.reduce((sum, cost) => sum + cost)
    const game = continueOn(1, { objStatusKey: { statusPointNumber: points } })
    game.touch('game-btn-menu')
    game.touch('btn-status1_1_')
    const pointsLeft = () => Number(game.text('quantity-status-point'))
    const paid = COSTS.map((cost) => {
      expect(game.text(`quantity-need-status_x5F_${stat}`)).toBe(String(cost))
      const before = pointsLeft()
      game.touch(`up-pick_x5F_${stat}`)
      return before - pointsLeft()
    })
    expect(paid).toEqual(COSTS)
    expect(recordOf(game, 'objStatus')).toMatchObject({ [`${stat}StatusNumber`]: 25, ...end })
    expect(Object.fromEntries(Object.keys(texts).map((id) => [id, game.text(id)]))).toEqual(texts)
  })

  it('raise nothing if there are too few, or if the saved level is invalid', () => {
    const game = continueOn(1, { objStatusKey: { statusPointNumber: 3, strStatusNumber: 0 } })
    game.touch('game-btn-menu')
    game.touch('btn-status1_1_')
    for (const stat of ['vit', 'vit', 'str']) game.touch(`up-pick_x5F_${stat}`)
    expect(recordOf(game, 'objStatus')).toMatchObject({ vitStatusNumber: 2, strStatusNumber: 0, statusPointNumber: 2 })
  })
})
