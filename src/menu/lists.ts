/*
 * Turns touches on the item lists into selections, dialogs, meals and changes of equipment. A map
 * built once at load leads from a hit area's id to an item and an action. The handlers clear the
 * last selection, run the action and then save their list's records.
 */
import { eat } from '../character/food'
import { actionIds, entryIds } from '../items/ids'
import { type Action, type Item, items, offers } from '../items'
import type { RecordName } from '../game/records'
import { type Handler, save, type Visit } from '../game/visit'
import { clearUsedUp, countOf, wear } from './bag'
import { choose } from './choice'
import { openDialog } from './dialog'

function select(visit: Visit, item: Item) {
  const actions: Action[] = visit.menu.merchants.size ? ['sell'] : offers[item.list]
  const buttons = actions.map((action) => actionIds(item, action).button)
  choose(visit, { item, among: 'carried', entry: entryIds(item).entry, buttons })
}

/**
 * Serves both 'take-out' and 'puton', because `wear` goes by the item's kind.
 */
function putOn(visit: Visit, item: Item) {
  visit.phone.sounds.play('button-sound')
  wear(visit, item)
}

function use(visit: Visit, food: Item) {
  eat(visit, food)
  if (!countOf(visit, food)) clearUsedUp(visit, food)
}

const actions: Partial<Record<Action, (visit: Visit, item: Item) => void>> = {
  sell: (visit, item) => openDialog(visit, item, 'sell'),
  drop: (visit, item) => openDialog(visit, item, 'drop'),
  use,
  'take-out': putOn,
  puton: putOn,
}

/** Touch handlers by hit area id. */
const touches = new Map(
  items.flatMap((item) => [
    [entryIds(item).hit, { item, act: select }] as const,
    ...Object.entries(actions).map(([action, act]) => [actionIds(item, action as Action).hit, { item, act }] as const),
  ]),
)

/** Handles touches on a list, and saves the records that they can change. */
const listMenu =
  (...changed: RecordName[]): Handler =>
  (visit, id) => {
    choose(visit)
    const touch = touches.get(id)
    // An unknown id, or an item of which the hero has none, only clears the selection.
    if (touch && countOf(visit, touch.item)) touch.act(visit, touch.item)
    save(visit, ...changed)
  }

/**
 * Selecting loot or opening its dialog changes none of the saved records, so none are named.
 */
export const lootMenu = listMenu()
export const foodMenu = listMenu('objItemsNumber', 'objWeight', 'objItemsPuton', 'objHealthChar')
export const equipMenu = listMenu('objStatus', 'objItemsPuton')
export const weaponMenu = equipMenu
