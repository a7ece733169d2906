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

/** Touch handlers by hit area id. */
const touches = new Map(
  items.flatMap((item) =>
    (item.merchants ?? []).flatMap((merchant) => {
      const { good, goodHit, button, hit } = goodIds(item, merchant)
      const select = (visit: Visit) => choose(visit, { item, among: 'goods', entry: good, buttons: [button] })
      const buy = (visit: Visit) => openDialog(visit, item, 'buy')
      return [[goodHit, select] as const, [hit, buy] as const]
    }),
  ),
)

/** Handles a touch on a merchant's goods. */
export function merchantMenu(visit: Visit, merchant: Merchant, id: string) {
  choose(visit)
  if (visit.menu.merchants.has(merchant)) touches.get(id)?.(visit)
}
