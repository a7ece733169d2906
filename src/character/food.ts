import { type Item, items } from '../game/items'
import { type Handler, save, type Screen } from '../game/screen'
import { showBag, showNumbers } from './look'

/** Eats one. Returns false if there is none. */
export function eat(screen: Screen, food: Item): boolean {
  const { objHealthChar, objItemsNumber, objStatus, objWeight } = screen.records
  if (!(objItemsNumber[food.count]! > 0)) return false
  screen.phone.sounds.play('eating-sound')
  objHealthChar.healthNumber = Math.min(objHealthChar.healthNumber + food.worth, objStatus.maxHealthNumber)
  objItemsNumber[food.count]!--
  objWeight.weightNumber -= food.weight
  showNumbers(screen)
  showBag(screen)
  return true
}

/** The food that the player has put beside his thumb. With the last one the button goes. */
export const useFoodFun: Handler = (screen, id) => {
  const food = items.find(({ key }) => id === `btn-${key}-use`)
  if (!food) return
  eat(screen, food)
  if (!screen.records.objItemsNumber[food.count]) screen.phone.pictures.show(`${food.key}-use`, false)
  save(screen, 'objItemsNumber', 'objWeight', 'objHealthChar')
}
