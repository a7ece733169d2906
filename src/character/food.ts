import { type Item, items } from '../items'
import { type Handler, save, type Visit } from '../game/visit'
import { showBag, showNumbers } from './look'

/** Eats one piece of a food, if the hero has any. */
export function eat(visit: Visit, food: Item) {
  const { objHealthChar, objItemsNumber, objStatus, objWeight } = visit.records
  if (objItemsNumber[food.count]! <= 0) return
  visit.phone.sounds.play('eating-sound')
  objHealthChar.healthNumber = Math.min(objHealthChar.healthNumber + food.worth, objStatus.maxHealthNumber)
  objItemsNumber[food.count]!--
  objWeight.weightNumber -= food.weight
  showNumbers(visit)
  showBag(visit)
}

const foods = new Map(items.map((item) => [`btn-${item.key}-use`, item]))

/** The quick-use button of a food. It disappears with the last piece. */
export const useFoodFun: Handler = (visit, id) => {
  const food = foods.get(id)
  if (!food) return
  eat(visit, food)
  if (!visit.records.objItemsNumber[food.count]) visit.phone.pictures.show(`${food.key}-use`, false)
  save(visit, 'objItemsNumber', 'objWeight', 'objHealthChar')
}
