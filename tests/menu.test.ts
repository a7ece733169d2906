import { describe, expect, it } from 'vitest'
import type { ItemKey } from '../src/items'
import { bagOf, findFault, recordOf } from './bag'
import { continueOn } from './play'

const one = (...keys: ItemKey[]) => bagOf(Object.fromEntries(keys.map((key) => [key, 1])))
const shownOf = (game: { shown(id: string): boolean }, ids: string[]) => ids.filter((id) => game.shown(id))

describe('the lists', () => {
  it.each([
    { list: 'loot', item: 'btn-small\u0441laws-pick', buttons: ['drop-small-claws'] },
    { list: 'food', item: 'btn-banana', buttons: ['use-banana', 'drop-banana', 'take-out-banana'] },
    { list: 'equip', item: 'btn-skirt-loot', buttons: ['puton-skirt', 'drop-skirt'] },
    { list: 'weapons', item: 'btn-hack4-pick', buttons: ['puton-hack4', 'drop-hack4'] },
  ])('offer what can be done with $item, until something else is touched', ({ list, item, buttons }) => {
    const game = continueOn(5, one('smallClaws', 'banana', 'skirtLeaves', 'hack4'))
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

  it('feed the character, and let go of the last piece with all that could be done with it', () => {
    const game = continueOn(5, { ...bagOf({ coconut: 2 }), objHealthCharKey: { healthNumber: 5 } })
    const button = (action: string) => ['btn-coconut', `btn-${action}-coconut`]
    for (const touch of ['game-btn-menu', 'btn-food', ...button('take-out'), ...button('drop')]) game.touch(touch)
    expect(game.shown('coconut-use')).toBe(true)
    // While he is asked whether to drop both, he eats one, and then wants to do something with the other.
    for (const touch of ['btn-plus-drop-coconut', ...button('use'), 'btn-coconut']) game.touch(touch)
    expect(game.text('btn-menu4')).toBe('40')
    game.touch('btn-drop-coconut_1_')
    expect(shownOf(game, ['coconut-loot', 'use-coconut', 'menu-drop-coconut', 'coconut-use'])).toEqual([])
    expect(recordOf(game, 'objItemsPuton').coconutPutonFlag).toBe(false)
    expect(findFault(game)).toBeUndefined()
  })
})

describe('what is worn', () => {
  // Each touch on a name puts the thing on, or with a minus takes it off.
  it.each([
    { touches: ['bibleaves', 'cap', 'jacket'], defence: 7, attacks: [1, 1], damage: 1 },
    { touches: ['cap', 'jacket', '-jacket'], defence: 2, attacks: [1, 1], damage: 1 },
    { touches: ['shellchar', 'bucket', 'jeans', 'sneakers'], defence: 22, attacks: [1, 1], damage: 1 },
    { touches: ['ex1', 'ex2'], defence: 0, attacks: [6, 1], damage: 6, inHand: 'ex2' },
    { touches: ['hack5', 'ex1'], defence: 0, attacks: [4, 18], damage: 4, inHand: 'ex1' },
    { touches: ['ex1', 'hack5', '-ex1'], defence: 0, attacks: [1, 18], damage: 18, inHand: 'hack5' },
    { touches: ['hack5', 'ex1', '-ex1'], defence: 0, attacks: [1, 18], damage: 1 },
  ])('$touches counts', ({ touches, defence, attacks, damage, inHand }) => {
    const clothes = ['bibLeaves', 'cap', 'jacket', 'shellchar', 'bucket', 'jeans', 'sneakers'] as const
    const store = one(...clothes, 'ex1', 'ex2', 'hack5')
    const game = continueOn(5, store)
    game.touch('game-btn-menu')
    for (const touch of touches) {
      const word = touch.replace('-', '')
      const isTool = /^(ex|hack)\d/.test(word)
      game.touch(isTool ? 'btn-weapons' : 'btn-equip')
      game.touch(touch === word ? `btn-${word}-${isTool ? 'pick' : 'loot'}` : `btn-${word}-charitems`)
      game.touch(touch === word ? `btn-puton-${word}` : `btn-remove-${word}`)
      expect(game.shown(`${word}-charitems`)).toBe(touch === word)
    }
    const look = () => ({
      defence: Number(game.text('quantity-def')),
      attacks: ['quantity-atk-exes_1_', 'quantity-atk-hacks'].map((id) => Number(game.text(id))),
      damage: recordOf(game, 'objStatus').charDamage,
      inHand: ['ex1', 'ex2', 'hack5'].find((tool) => game.shown(tool)),
    })
    expect(look()).toEqual({ defence, attacks, damage, inHand })
  })

  it('is taken off once, when it is dropped while its button shows', () => {
    const game = continueOn(5, one('ex1'))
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
    const left = () => Number(game.text('quantity-status-point'))
    const paid = COSTS.map((cost) => {
      expect(game.text(`quantity-need-status_x5F_${stat}`)).toBe(String(cost))
      const before = left()
      game.touch(`up-pick_x5F_${stat}`)
      return before - left()
    })
    expect(paid).toEqual(COSTS)
    expect(recordOf(game, 'objStatus')).toMatchObject({ [`${stat}StatusNumber`]: 25, ...end })
    expect(Object.fromEntries(Object.keys(texts).map((id) => [id, game.text(id)]))).toEqual(texts)
  })

  it('raise nothing where one is missing, nor a level that there is not', () => {
    const game = continueOn(1, { objStatusKey: { statusPointNumber: 3, strStatusNumber: 0 } })
    game.touch('game-btn-menu')
    game.touch('btn-status1_1_')
    for (const stat of ['vit', 'vit', 'str']) game.touch(`up-pick_x5F_${stat}`)
    expect(recordOf(game, 'objStatus')).toMatchObject({ vitStatusNumber: 2, strStatusNumber: 0, statusPointNumber: 2 })
  })
})
