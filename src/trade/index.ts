import type { Handler } from '../game/visit'
import { sbdEquip, sbdFood, sbdLoot, sbdWeapon } from './deals'

export { peopleTouches } from './talks'

/** What the dialogs of trade answer to, by the ids of their elements. */
export const tradeTouches: Record<string, Handler> = {
  'sellbuydrop-loot': sbdLoot,
  'sellbuydrop-food': sbdFood,
  'sellbuydrop-equip': sbdEquip,
  'sellbuydrop-weapons': sbdWeapon,
}
