import { dealIds } from '../items/ids'
import type { Deal, Item } from '../items'
import type { Visit } from '../game/visit'

export const priceOf = ({ sells, costs }: Item, deal: Deal) => (deal === 'buy' ? costs! : sells)

/** Asks a player to confirm what he wants to do, in the place of whatever he was asked before. */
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

/** The next time it asks for one again. */
export function closeDialog(visit: Visit) {
  const { dialog } = visit.menu
  if (!dialog) return
  setCount(visit, 1)
  visit.phone.pictures.show(dealIds(dialog.item, dialog.deal).dialog, false)
  visit.menu.dialog = undefined
}
