import { dealIds } from '../items/ids'
import type { List } from '../items'
import type { RecordName } from '../game/records'
import { type Dialog, type Handler, save, type Visit, showNotice } from '../game/visit'
import { carry, owned } from '../menu/bag'
import { closeDialog, priceOf, setCount } from '../menu/dialog'

/** Gives things away, or sells them. There may be fewer by now than when the player was asked. */
function giveAway(visit: Visit, { item, deal, count }: Dialog) {
  const { objMoney } = visit.records
  const gone = Math.min(count, owned(visit, item))
  visit.phone.sounds.play(deal === 'sell' ? 'money-sound' : 'button-sound')
  if (deal === 'sell') objMoney.moneyNumber += gone * priceOf(item, deal)
  if (gone) carry(visit, item, -gone)
  closeDialog(visit)
}

/** Buys what the player can pay for and carry. Otherwise he is told, and can change his mind. */
function buy(visit: Visit, { item, deal, count }: Dialog) {
  const { sounds, pictures } = visit.phone
  const { objMoney, objWeight } = visit.records
  const total = count * priceOf(item, deal)
  const canPay = objMoney.moneyNumber >= total
  const canCarry = objWeight.weightNumber + count * item.weight <= objWeight.maxWeightNumber
  if (item.list === 'food' || (canPay && canCarry)) sounds.play('money-sound')
  if (!canPay) return showNotice(visit, (on) => pictures.show('mes-enoughmoney', on))
  if (!canCarry) return showNotice(visit, (on) => pictures.show('mes-overweight-inmenu', on))
  objMoney.moneyNumber -= total
  carry(visit, item, count)
  closeDialog(visit)
}

function canAddOne(visit: Visit, { item, deal, count }: Dialog) {
  if (deal === 'buy') return visit.records.objMoney.moneyNumber >= (count + 1) * priceOf(item, deal)
  return count < owned(visit, item)
}

function answer(visit: Visit, dialog: Dialog, id: string) {
  const { sounds } = visit.phone
  const { count } = dialog
  const { confirm, cancel, plus, minus } = dealIds(dialog.item, dialog.deal)
  if (id === confirm) return dialog.deal === 'buy' ? buy(visit, dialog) : giveAway(visit, dialog)
  if (id !== cancel && id !== plus && id !== minus) return
  sounds.play('button-sound')
  if (id === cancel) closeDialog(visit)
  if (id === plus && canAddOne(visit, dialog)) setCount(visit, count + 1)
  if (id === minus && count > 1) setCount(visit, count - 1)
}

/** The dialogs of a list, in which the player sells, buys and drops. */
const sellBuyDrop =
  (list: List, ...changed: RecordName[]): Handler =>
  (visit, id) => {
    const { dialog } = visit.menu
    if (dialog?.item.list === list) answer(visit, dialog, id)
    save(visit, 'objItemsNumber', 'objWeight', 'objMoney', ...changed)
  }

export const sbdLoot = sellBuyDrop('loot')
export const sbdFood = sellBuyDrop('food', 'objItemsPuton')
export const sbdEquip = sellBuyDrop('equip', 'objItemsPuton', 'objStatus')
export const sbdWeapon = sellBuyDrop('weapons', 'objItemsPuton', 'objStatus')
