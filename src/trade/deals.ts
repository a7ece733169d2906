import { dealIds } from '../items/ids'
import type { List } from '../items'
import type { RecordName } from '../game/records'
import { type Dialog, type Handler, save, type Visit, showNotice } from '../game/visit'
import { addToBag, countOf } from '../menu/bag'
import { closeDialog, priceOf, setCount } from '../menu/dialog'

/** Sells or drops items. By now, the hero may have fewer than the dialog says. */
function sellOrDrop(visit: Visit, { item, deal, count }: Dialog) {
  const { objMoney } = visit.records
  const available = Math.min(count, countOf(visit, item))
  visit.phone.sounds.play(deal === 'sell' ? 'money-sound' : 'button-sound')
  if (deal === 'sell') objMoney.moneyNumber += available * priceOf(item, deal)
  if (available) addToBag(visit, item, -available)
  closeDialog(visit)
}

/** Buys items if the hero can pay for them and carry them. Otherwise a notice says why not, and the dialog stays open. */
function buy(visit: Visit, { item, deal, count }: Dialog) {
  const { sounds, pictures } = visit.phone
  const { objMoney, objWeight } = visit.records
  const total = count * priceOf(item, deal)
  const canPay = objMoney.moneyNumber >= total
  const canCarry = objWeight.weightNumber + count * item.weight <= objWeight.maxWeightNumber
  // In the dialog of a food, BUY always plays this sound, even if the purchase fails. This is one of the game's rules.
  if (item.list === 'food' || (canPay && canCarry)) sounds.play('money-sound')
  if (!canPay) return showNotice(visit, (on) => pictures.show('mes-enoughmoney', on))
  if (!canCarry) return showNotice(visit, (on) => pictures.show('mes-overweight-inmenu', on))
  objMoney.moneyNumber -= total
  addToBag(visit, item, count)
  closeDialog(visit)
}

function canAddOne(visit: Visit, { item, deal, count }: Dialog) {
  if (deal === 'buy') return visit.records.objMoney.moneyNumber >= (count + 1) * priceOf(item, deal)
  return count < countOf(visit, item)
}

function touchDialog(visit: Visit, dialog: Dialog, id: string) {
  const { sounds } = visit.phone
  const { count } = dialog
  const { confirm, cancel, plus, minus } = dealIds(dialog.item, dialog.deal)
  if (id === confirm) return dialog.deal === 'buy' ? buy(visit, dialog) : sellOrDrop(visit, dialog)
  if (id !== cancel && id !== plus && id !== minus) return
  sounds.play('button-sound')
  if (id === cancel) closeDialog(visit)
  if (id === plus && canAddOne(visit, dialog)) setCount(visit, count + 1)
  if (id === minus && count > 1) setCount(visit, count - 1)
}

/** Handles the dialogs for the items of one list. */
const sellBuyDrop =
  (list: List, ...changed: RecordName[]): Handler =>
  (visit, id) => {
    const { dialog } = visit.menu
    if (dialog?.item.list === list) touchDialog(visit, dialog, id)
    save(visit, 'objItemsNumber', 'objWeight', 'objMoney', ...changed)
  }

export const sbdLoot = sellBuyDrop('loot')
export const sbdFood = sellBuyDrop('food', 'objItemsPuton')
export const sbdEquip = sellBuyDrop('equip', 'objItemsPuton', 'objStatus')
export const sbdWeapon = sellBuyDrop('weapons', 'objItemsPuton', 'objStatus')
