import { itemOf } from '../items'
import { isAlive, save, type Visit, showNotice } from '../game/visit'
import { kinds } from '../islands/kinds'
import type { Thing } from '../islands/things'
import { middleOfHero } from '../layout/buttons'
import { addToBag } from '../menu/bag'
import { showTake } from './buttons'

const FLIGHT_TIME = 300 // ms

/** Takes all the loot of a destroyed thing, or none if it is too heavy. */
export function takes(visit: Visit, thing: Thing) {
  const { records, phone } = visit
  const { objFlagTakeLoc, objWeight } = records
  const { pictures } = phone
  const { loot, amount } = kinds[thing.kind]
  const item = itemOf(loot)
  if (isAlive(visit, thing) || !objFlagTakeLoc[thing.takeField]) return
  if (objWeight.weightNumber + item.weight * amount > objWeight.maxWeightNumber)
    showNotice(visit, (on) => pictures.show('mes-overweight', on))
  else {
    objFlagTakeLoc[thing.takeField] = false
    showTake(visit, thing, false)
    pictures.leave(thing.loot, 'collect', FLIGHT_TIME, middleOfHero(records.obj))
    addToBag(visit, item, amount)
  }
  save(visit, 'objFlagTakeLoc', 'objWeight', 'objItemsNumber')
}
