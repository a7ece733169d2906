import { showBag, showNumbers, showPieces, showWorn } from '../character/look'
import { setDamage } from '../character/tool'
import { flagOf, isTool, type Item, type ItemKind, items } from '../items'
import type { Visit } from '../game/visit'
import { choose } from './choice'

export const owned = ({ records }: Visit, { count }: Item) => records.objItemsNumber[count]!

/** Puts things into the bag, or with a negative count takes them out of it. */
export function carry(visit: Visit, item: Item, count: number) {
  visit.records.objItemsNumber[item.count]! += count
  visit.records.objWeight.weightNumber += count * item.weight
  if (!owned(visit, item)) missItem(visit, item)
  showBag(visit)
  showNumbers(visit)
}

/** What is gone can't be worn, nor lie on the quick-use button, and nothing more can be done with it. */
export function missItem(visit: Visit, item: Item) {
  takeOff(visit, item)
  const { chosen } = visit.menu
  if (chosen?.item === item && chosen.among === 'carried') choose(visit)
}

/** Puts a piece on, takes a tool in hand, or lays a food on the quick-use button, in the place of another of its kind. */
export function wear(visit: Visit, item: Item) {
  const { objItemsPuton } = visit.records
  for (const { kind, key } of items) if (kind === item.kind) objItemsPuton[flagOf(key)] = key === item.key
  if (isTool(item)) visit.tool = item.kind
  countWorn(visit, item, item.worth)
}

export function takeOff(visit: Visit, item: Item) {
  const { objItemsPuton } = visit.records
  if (!objItemsPuton[flagOf(item.key)]) return
  objItemsPuton[flagOf(item.key)] = false
  countWorn(visit, item, 0)
}

const fields = {
  body: 'bodysDefense',
  head: 'hatsDefense',
  legs: 'legsDefense',
  feet: 'bootsDefense',
  ex: 'exesAtkNumber',
  hack: 'hacksAtkNumber',
} as const satisfies Partial<Record<ItemKind, string>>

function countWorn(visit: Visit, item: Item, worth: number) {
  const { objStatus } = visit.records
  if (item.kind !== 'loot' && item.kind !== 'food') objStatus[fields[item.kind]] = worth
  objStatus.quantityDefNumber =
    objStatus.bodysDefense + objStatus.hatsDefense + objStatus.legsDefense + objStatus.bootsDefense
  if (isTool(item)) setDamage(visit)
  if (item.kind === 'food') showWorn(visit)
  else showPieces(visit)
  showNumbers(visit)
}
