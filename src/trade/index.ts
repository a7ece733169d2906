import type { Handler } from '../game/visit'
import { sbdEquip, sbdFood, sbdLoot, sbdWeapon } from './deals'

export { peopleTouches } from './talks'

/** The handlers of the dialogs for selling, buying and dropping, by the ids of their elements. */
export const tradeTouches: Record<string, Handler> = {
  'sellbuydrop-loot': sbdLoot,
  'sellbuydrop-food': sbdFood,
  'sellbuydrop-equip': sbdEquip,
  'sellbuydrop-weapons': sbdWeapon,
}
