import { dealIds } from '../items/ids'
import type { Deal, Item } from '../items'
import type { Visit } from '../game/visit'

export const priceOf = ({ sells, costs }: Item, deal: Deal) => (deal === 'buy' ? costs! : sells)

/** Opens the dialog in which the player confirms a deal. Only one dialog is open at a time. */
export function openDialog(visit: Visit, item: Item, deal: Deal) {
  visit.phone.sounds.play('button-sound')
  closeDialog(visit)
  visit.menu.dialog = { item, deal, count: 1 }
  visit.phone.pictures.show(dealIds(item, deal).dialog, true)
}

export function setCount({ menu: { dialog }, phone: { pictures } }: Visit, count: number) {
  if (!dialog) return
  const { item, deal } = dialog
  dialog.count = count
  if (item.list !== 'loot' && item.list !== 'food') return
  pictures.write(dealIds(item, deal).count, count)
  if (deal !== 'drop') pictures.write(dealIds(item, deal).total, count * priceOf(item, deal))
}

export function closeDialog(visit: Visit) {
  const { dialog } = visit.menu
  if (!dialog) return
  setCount(visit, 1) // for the next time
  visit.phone.pictures.show(dealIds(dialog.item, dialog.deal).dialog, false)
  visit.menu.dialog = undefined
}
