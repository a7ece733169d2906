import { itemOf } from '../items'
import { isAlive, save, type Visit, tell } from '../game/visit'
import { kinds } from '../islands/kinds'
import type { Thing } from '../islands/things'
import { carry } from '../menu/bag'

/** Takes all that a destroyed thing has left, or nothing if it is too heavy. */
export function takes(visit: Visit, thing: Thing) {
  const { objFlagTakeLoc, objWeight } = visit.records
  const { pictures } = visit.phone
  const { loot, amount } = kinds[thing.kind]
  const item = itemOf(loot)
  if (isAlive(visit, thing) || !objFlagTakeLoc[thing.takeField]) return
  if (objWeight.weightNumber + item.weight * amount > objWeight.maxWeightNumber)
    tell(visit, (on) => pictures.show('mes-overweight', on))
  else {
    objFlagTakeLoc[thing.takeField] = false
    pictures.show(`take-${thing.button}`, false)
    pictures.show(thing.loot, false)
    carry(visit, item, amount)
  }
  save(visit, 'objFlagTakeLoc', 'objWeight', 'objItemsNumber')
}
