import { itemOf } from '../game/items'
import { isAlive, save, type Screen, tell } from '../game/screen'
import type { Thing } from '../islands/things'
import { carry } from '../menu/bag'
import { prey } from './kinds'

/** Takes all that a destroyed thing has left, or nothing if it is too heavy. */
export function takes(screen: Screen, thing: Thing) {
  const { objFlagTakeLoc, objWeight } = screen.records
  const { pictures } = screen.phone
  const { loot, amount } = prey[thing.kind]
  const item = itemOf(loot)
  if (isAlive(screen, thing) || !objFlagTakeLoc[thing.takeField]) return
  if (objWeight.weightNumber + item.weight * amount > objWeight.maxWeightNumber)
    tell(screen, (on) => pictures.show('mes-overweight', on))
  else {
    objFlagTakeLoc[thing.takeField] = false
    pictures.show(`take-${thing.button}`, false)
    pictures.show(thing.loot, false)
    carry(screen, item, amount)
  }
  save(screen, 'objFlagTakeLoc', 'objWeight', 'objItemsNumber')
}
