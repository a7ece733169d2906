import { expect, it } from 'vitest'
import { bagOf, ONE_STEP_FROM } from '../bag'
import { lastOn } from '../play'
import { openPhone, type Phone } from './phone'

const BRONZE = '#d97b3c' // of the pickaxe in the hero's hand

async function tapAll(phone: Phone, ...ids: string[]) {
  for (const id of ids) await phone.tap(id)
}
const shownOf = async (phone: Phone, ...ids: string[]) => {
  const shown = await Promise.all(ids.map(phone.shown))
  return ids.filter((_, i) => shown[i])
}

it('shows the items in the menu, on the portrait and in the hero’s hand, also after a reload', async () => {
  const phone = await openPhone()
  const bag = bagOf({ jacket: 1, ex1: 1, hack2: 1, banana: 3, coconut: 1, wood: 2 })
  await phone.store({
    ...bag,
    ...lastOn(5),
    objStatusKey: { statusPointNumber: 3, healthRegInterval: 1e6 }, // no healing, however long the test takes
    objHealthCharKey: { healthNumber: 10 },
  })
  await tapAll(phone, 'btn-sw-continue5', 'game-btn-menu')
  await tapAll(phone, 'btn-ex1-pick', 'btn-puton-ex1', 'btn-hack2-pick', 'btn-puton-hack2')
  await tapAll(phone, 'btn-equip', 'btn-jacket-loot', 'btn-puton-jacket')
  await tapAll(phone, 'btn-ex1-charitems', 'btn-remove-ex1')
  await tapAll(phone, 'btn-food', 'btn-banana', 'btn-use-banana2', 'btn-coconut', 'btn-take-out-coconut')
  await tapAll(phone, 'btn-loot', 'btn-wood-pick', 'btn-drop-wood', 'btn-plus-drop-wood', 'btn-drop-wood_1_')
  await tapAll(phone, 'btn-status1_1_', 'up-pick_x5F_str', 'up-pick_x5F_agi', 'up-pick_x5F_vit')
  await tapAll(phone, 'btn-map1_1_', 'exit-map', 'btn-items1_1_')

  const worn = ['jacket-charitems', 'jacket-onchar', 'hack2-charitems', 'hack2-onchar']
  expect(await shownOf(phone, ...worn, 'ex1-charitems', 'ex1-onchar', 'wood-loot')).toEqual(worn)
  await phone.reload()
  await tapAll(phone, 'btn-sw-continue5')
  expect(await shownOf(phone, 'coconut-use', 'banana-use')).toEqual(['coconut-use'])
  await expect.poll(() => phone.sees(BRONZE)).toBeDefined()
  await phone.tap('game-btn-menu')
  await phone.page.locator('#menu-items').waitFor() // the menu is added shortly after the island shows
  expect(await shownOf(phone, ...worn)).toEqual(worn)
  const numbers = ['health', 'max-health', 'max-weight', 'quantity-def', 'quantity-atk-hacks', 'quantity-status-point']
  expect(await Promise.all(numbers.map(phone.text))).toEqual(['30', '45', '88', '5', '7', '0'])
})

it('trades at the stall of the tribe girl', async () => {
  const phone = await openPhone()
  await phone.store({
    ...bagOf({ blueFlower: 2, bibLeaves: 1 }, 0, 21),
    objItemsPutonKey: { bibLeavesPutonFlag: true },
    objKey: ONE_STEP_FROM['tribe girl'],
    ...lastOn(1),
  })
  await phone.tap('btn-sw-continue1')
  await phone.touch('joystik-top')
  await phone.tap('btn-talk-merchant1')
  await phone.lift('joystik-top')
  await phone.tap('btn-mes1-trader1')
  await tapAll(phone, 'btn-banana-merchant1', 'btn-buy-banana-merchant1', 'btn-buy-banana')
  expect(await shownOf(phone, 'mes-enoughmoney', 'menu-buy-banana')).toEqual(['mes-enoughmoney', 'menu-buy-banana'])
  for (const id of ['btn-items1_1_', 'btn-bibleaves-charitems']) expect(await phone.isCovered(id)).toBe(true)
  await tapAll(phone, 'btn-loot', 'btn-blueflower-pick', 'btn-sell-blueflower', 'btn-sell-blueflower_2_')
  await tapAll(phone, 'btn-bibleaves-merchant1', 'btn-buy-bibleaves-merchant1', 'btn-canselbuy-bibleaves')
  await tapAll(phone, 'btn-coconut-merchant1', 'btn-buy-coconut-merchant1')
  await tapAll(phone, 'btn-plus-buy-coconut', 'btn-buy-coconut', 'exit-menu', 'btn-talk-merchant1')
  expect(await Promise.all(['money', 'weight'].map(phone.text))).toEqual(['16', '21'])
})
