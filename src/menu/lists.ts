import { eat } from '../character/food'
import { actionIds, entryIds } from '../game/itemIds'
import { type Action, type Item, items, offers } from '../game/items'
import type { RecordName } from '../game/records'
import { type Handler, save, type Screen } from '../game/screen'
import { missItem, owned, wear } from './bag'
import { choose } from './choice'
import { ask } from './dialog'

function offer(screen: Screen, item: Item) {
  const actions: Action[] = screen.menu.merchants.size ? ['sell'] : offers[item.list]
  const buttons = actions.map((action) => actionIds(item, action).button)
  choose(screen, { item, among: 'carried', entry: entryIds(item).entry, buttons })
}

function putOn(screen: Screen, item: Item) {
  screen.phone.sounds.play('button-sound')
  wear(screen, item)
}

function use(screen: Screen, food: Item) {
  eat(screen, food)
  if (!owned(screen, food)) missItem(screen, food)
}

const actions: Partial<Record<Action, (screen: Screen, item: Item) => void>> = {
  sell: (screen, item) => ask(screen, item, 'sell'),
  drop: (screen, item) => ask(screen, item, 'drop'),
  use,
  'take-out': putOn,
  puton: putOn,
}

/** What a touch does, by the area that the finger hits. */
const touches = new Map(
  items.flatMap((item) => [
    [entryIds(item).hit, { item, act: offer }] as const,
    ...Object.entries(actions).map(([action, act]) => [actionIds(item, action as Action).hit, { item, act }] as const),
  ]),
)

const listMenu =
  (...changed: RecordName[]): Handler =>
  (screen, id) => {
    choose(screen)
    const touch = touches.get(id)
    if (touch && owned(screen, touch.item)) touch.act(screen, touch.item)
    save(screen, ...changed)
  }

export const lootMenu = listMenu()
export const foodMenu = listMenu('objItemsNumber', 'objWeight', 'objItemsPuton', 'objHealthChar')
export const equipMenu = listMenu('objStatus', 'objItemsPuton')
export const weaponMenu = equipMenu
