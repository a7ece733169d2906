import { goodIds } from '../game/itemIds'
import { items } from '../game/items'
import type { Handler, Screen } from '../game/screen'
import { choose } from '../menu/choice'
import { ask } from '../menu/dialog'
import { showList, showPage } from '../menu/pages'

/** Opens the menu at a merchant's stall. From now on one can sell, too. */
export function openGoods(screen: Screen, merchant: number) {
  const { pictures } = screen.phone
  screen.menu.merchants.add(merchant)
  for (const one of screen.island.merchants ?? []) pictures.show(`merchant${one}-items`, one === merchant)
  showList(screen, screen.menu.list)
  showPage(screen, 'items')
  pictures.show('game-menu', true)
}

/** A merchant's goods. */
export const merchantMenu =
  (merchant: number): Handler =>
  (screen, id) => {
    choose(screen)
    if (!screen.menu.merchants.has(merchant)) return
    for (const item of items) {
      if (!item.merchants?.includes(merchant)) continue
      const { good, goodHit, button, hit } = goodIds(item, merchant)
      if (id === goodHit) choose(screen, { item, among: 'goods', entry: good, buttons: [button] })
      if (id === hit) ask(screen, item, 'buy')
    }
  }
