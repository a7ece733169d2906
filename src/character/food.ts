import { type Item, items } from '../items'
import { type Handler, save, type Visit } from '../game/visit'
import { showBag, showNumbers } from './look'

/** Eats one. Returns false if there is none. */
export function eat(visit: Visit, food: Item): boolean {
  const { objHealthChar, objItemsNumber, objStatus, objWeight } = visit.records
  if (!(objItemsNumber[food.count]! > 0)) return false
  visit.phone.sounds.play('eating-sound')
  objHealthChar.healthNumber = Math.min(objHealthChar.healthNumber + food.worth, objStatus.maxHealthNumber)
  objItemsNumber[food.count]!--
  objWeight.weightNumber -= food.weight
  showNumbers(visit)
  showBag(visit)
  return true
}

/** The food that the player has put beside his thumb. With the last one the button goes. */
export const useFoodFun: Handler = (visit, id) => {
  const food = items.find(({ key }) => id === `btn-${key}-use`)
  if (!food) return
  eat(visit, food)
  if (!visit.records.objItemsNumber[food.count]) visit.phone.pictures.show(`${food.key}-use`, false)
  save(visit, 'objItemsNumber', 'objWeight', 'objHealthChar')
}
