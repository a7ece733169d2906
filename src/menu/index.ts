import type { Handler } from '../game/visit'
import { equipMenu, foodMenu, lootMenu, weaponMenu } from './lists'
import { headerMenu, itemBtns, mapExit, menuExit, openMenu } from './pages'
import { charItemsMenu } from './worn'

/** The handlers of the hero's menu, by the ids of their elements. */
export const menuTouches: Record<string, Handler> = {
  'game-btn-menu': openMenu,
  'exit-menu': menuExit,
  'exit-map': mapExit,
  'menu-header': headerMenu,
  'menu-btns-item': itemBtns,
  loot: lootMenu,
  food: foodMenu,
  equip: equipMenu,
  weapons: weaponMenu,
  'char-items': charItemsMenu,
}
