import { dealIds } from '../game/itemIds'
import type { List } from '../game/items'
import type { RecordName } from '../game/records'
import { type Dialog, type Handler, save, type Screen, tell } from '../game/screen'
import { carry, owned } from '../menu/bag'
import { closeDialog, priceOf, setCount } from '../menu/dialog'

/** Gives things away, or sells them. There may be fewer by now than when the player was asked. */
function giveAway(screen: Screen, { item, deal, count }: Dialog) {
  const { objMoney } = screen.records
  const gone = Math.min(count, owned(screen, item))
  screen.phone.sounds.play(deal === 'sell' ? 'money-sound' : 'button-sound')
  if (deal === 'sell') objMoney.moneyNumber += gone * priceOf(item, deal)
  if (gone) carry(screen, item, -gone)
  closeDialog(screen)
}

/** Buys what the player can pay for and carry. Otherwise he is told, and can change his mind. */
function buy(screen: Screen, { item, deal, count }: Dialog) {
  const { sounds, pictures } = screen.phone
  const { objMoney, objWeight } = screen.records
  const total = count * priceOf(item, deal)
  const canPay = objMoney.moneyNumber >= total
  const canCarry = objWeight.weightNumber + count * item.weight <= objWeight.maxWeightNumber
  if (item.list === 'food' || (canPay && canCarry)) sounds.play('money-sound')
  if (!canPay) return tell(screen, (on) => pictures.show('mes-enoughmoney', on))
  if (!canCarry) return tell(screen, (on) => pictures.show('mes-overweight-inmenu', on))
  objMoney.moneyNumber -= total
  carry(screen, item, count)
  closeDialog(screen)
}

function canAddOne(screen: Screen, { item, deal, count }: Dialog) {
  if (deal === 'buy') return screen.records.objMoney.moneyNumber >= (count + 1) * priceOf(item, deal)
  return count < owned(screen, item)
}

function answer(screen: Screen, dialog: Dialog, id: string) {
  const { sounds } = screen.phone
  const { count } = dialog
  const { confirm, cancel, plus, minus } = dealIds(dialog.item, dialog.deal)
  if (id === confirm) return dialog.deal === 'buy' ? buy(screen, dialog) : giveAway(screen, dialog)
  if (id !== cancel && id !== plus && id !== minus) return
  sounds.play('button-sound')
  if (id === cancel) closeDialog(screen)
  if (id === plus && canAddOne(screen, dialog)) setCount(screen, count + 1)
  if (id === minus && count > 1) setCount(screen, count - 1)
}

/** The dialogs of a list, in which the player sells, buys and drops. */
const sellBuyDrop =
  (list: List, ...changed: RecordName[]): Handler =>
  (screen, id) => {
    const { dialog } = screen.menu
    if (dialog?.item.list === list) answer(screen, dialog, id)
    save(screen, 'objItemsNumber', 'objWeight', 'objMoney', ...changed)
  }

export const sbdLoot = sellBuyDrop('loot')
export const sbdFood = sellBuyDrop('food', 'objItemsPuton')
export const sbdEquip = sellBuyDrop('equip', 'objItemsPuton', 'objStatus')
export const sbdWeapon = sellBuyDrop('weapons', 'objItemsPuton', 'objStatus')
