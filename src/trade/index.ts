import type { Handler } from '../game/visit'
import { sbdEquip, sbdFood, sbdLoot, sbdWeapon } from './deals'
import { merchantMenu } from './goods'
import { talkTouches } from './talks'

/** What villagers, merchants and their dialogs answer to, by the ids of their elements. */
export const tradeTouches: Record<string, Handler> = {
  ...talkTouches,
  ...Object.fromEntries([1, 2, 3, 4].map((merchant) => [`merchant${merchant}-items`, merchantMenu(merchant)])),
  'sellbuydrop-loot': sbdLoot,
  'sellbuydrop-food': sbdFood,
  'sellbuydrop-equip': sbdEquip,
  'sellbuydrop-weapons': sbdWeapon,
}
