import { showBag, showEquipment, showNumbers, showQuickFood } from '../character/look'
import { setDamage } from '../character/tool'
import { flagOf, isTool, type Item, type ItemKind, items } from '../items'
import type { Visit } from '../game/visit'
import { choose } from './choice'

/** How many of an item the hero has. */
export const countOf = ({ records }: Visit, { count }: Item) => records.objItemsNumber[count]!

/** Adds items to the bag. A negative count removes them. */
export function addToBag(visit: Visit, item: Item, count: number) {
  visit.records.objItemsNumber[item.count]! += count
  visit.records.objWeight.weightNumber += count * item.weight
  if (!countOf(visit, item)) clearUsedUp(visit, item)
  showBag(visit)
  showNumbers(visit)
}

/** Takes off an item that the hero no longer has, and hides its buttons in the menu. */
export function clearUsedUp(visit: Visit, item: Item) {
  takeOff(visit, item)
  const { chosen } = visit.menu
  if (chosen?.item === item && chosen.among === 'carried') choose(visit)
}

/** Puts on clothes or a tool, or a food on the quick-use button. The item replaces another one of its kind. */
export function wear(visit: Visit, item: Item) {
  const { objItemsPuton } = visit.records
  for (const { kind, key } of items) if (kind === item.kind) objItemsPuton[flagOf(key)] = key === item.key
  if (isTool(item)) visit.tool = item.kind
  updateStatus(visit, item, item.worth)
}

/** Takes off clothes or a tool, or removes a food from the quick-use button. */
export function takeOff(visit: Visit, item: Item) {
  const { objItemsPuton } = visit.records
  if (!objItemsPuton[flagOf(item.key)]) return
  objItemsPuton[flagOf(item.key)] = false
  updateStatus(visit, item, 0)
}

const statusFields = {
  body: 'bodysDefense',
  head: 'hatsDefense',
  legs: 'legsDefense',
  feet: 'bootsDefense',
  ex: 'exesAtkNumber',
  hack: 'hacksAtkNumber',
} as const satisfies Partial<Record<ItemKind, string>>

/** Updates defence and damage after an item has been put on or taken off, and shows the change. */
function updateStatus(visit: Visit, item: Item, worth: number) {
  const { objStatus } = visit.records
  if (item.kind !== 'loot' && item.kind !== 'food') objStatus[statusFields[item.kind]] = worth
  objStatus.quantityDefNumber =
    objStatus.bodysDefense + objStatus.hatsDefense + objStatus.legsDefense + objStatus.bootsDefense
  if (isTool(item)) setDamage(visit)
  if (item.kind === 'food') showQuickFood(visit)
  else showEquipment(visit)
  showNumbers(visit)
}
