import { showBag, showNumbers, showPieces, showWorn } from '../character/look'
import { setDamage } from '../character/tool'
import { flagOf, isTool, type Item, type ItemKind, items } from '../game/items'
import type { Screen } from '../game/screen'
import { choose } from './choice'

export const owned = ({ records }: Screen, { count }: Item) => records.objItemsNumber[count]!

/** Puts things into the bag, or with a negative count takes them out of it. */
export function carry(screen: Screen, item: Item, count: number) {
  screen.records.objItemsNumber[item.count]! += count
  screen.records.objWeight.weightNumber += count * item.weight
  if (!owned(screen, item)) missItem(screen, item)
  if (item.worn && count > 0) screen.phone.pictures.mark('game-btn-menu', 'calls', true) // he can put it on
  showBag(screen)
  showNumbers(screen)
}

/** What is gone can't be worn, nor lie on the quick-use button, and nothing more can be done with it. */
export function missItem(screen: Screen, item: Item) {
  takeOff(screen, item)
  const { chosen } = screen.menu
  if (chosen?.item === item && chosen.among === 'carried') choose(screen)
}

/** Puts a piece on, takes a tool in hand, or lays a food on the quick-use button, in the place of another of its kind. */
export function wear(screen: Screen, item: Item) {
  const { objItemsPuton } = screen.records
  for (const { kind, key } of items) if (kind === item.kind) objItemsPuton[flagOf(key)] = key === item.key
  if (isTool(item)) screen.tool = item.kind
  countWorn(screen, item, item.worth)
}

export function takeOff(screen: Screen, item: Item) {
  const { objItemsPuton } = screen.records
  if (!objItemsPuton[flagOf(item.key)]) return
  objItemsPuton[flagOf(item.key)] = false
  countWorn(screen, item, 0)
}

const fields = {
  body: 'bodysDefense',
  head: 'hatsDefense',
  legs: 'legsDefense',
  feet: 'bootsDefense',
  ex: 'exesAtkNumber',
  hack: 'hacksAtkNumber',
} as const satisfies Partial<Record<ItemKind, string>>

function countWorn(screen: Screen, item: Item, worth: number) {
  const { objStatus } = screen.records
  if (item.kind !== 'loot' && item.kind !== 'food') objStatus[fields[item.kind]] = worth
  objStatus.quantityDefNumber =
    objStatus.bodysDefense + objStatus.hatsDefense + objStatus.legsDefense + objStatus.bootsDefense
  if (isTool(item)) setDamage(screen)
  if (item.kind === 'food') showWorn(screen)
  else showPieces(screen)
  showNumbers(screen)
}
