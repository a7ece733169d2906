import { goodIds } from '../items/ids'
import { items, type Merchant } from '../items'
import type { Visit } from '../game/visit'
import { choose } from '../menu/choice'
import { openDialog } from '../menu/dialog'
import { showList, showPage, showStall } from '../menu/pages'

/** Opens the menu with a merchant's goods. The hero can now buy and sell. */
export function openGoods(visit: Visit, merchant: Merchant) {
  const { pictures } = visit.phone
  visit.menu.merchants.add(merchant)
  showStall(visit, merchant)
  showList(visit, visit.menu.list)
  showPage(visit, 'items')
  pictures.show('game-menu', true)
}

/** Handles a touch on a merchant's goods. */
export function merchantMenu(visit: Visit, merchant: Merchant, id: string) {
  choose(visit)
  if (!visit.menu.merchants.has(merchant)) return
  for (const item of items) {
    if (!item.merchants?.includes(merchant)) continue
    const { good, goodHit, button, hit } = goodIds(item, merchant)
    if (id === goodHit) choose(visit, { item, among: 'goods', entry: good, buttons: [button] })
    if (id === hit) openDialog(visit, item, 'buy')
  }
}
