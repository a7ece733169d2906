/*
 * Switches the menu between its pages, item lists and stalls by showing one element and hiding its
 * siblings. The open list and the selection are kept in `visit.menu`. Closing the menu or the map
 * also clears the selection, whose buttons would otherwise stay visible.
 */
import { type List, lists, type Merchant } from '../items'
import type { Handler, Visit } from '../game/visit'
import { choose } from './choice'
import { closeDialog } from './dialog'

const OPEN_TAB = 'fonBtnsMenu' // CSS class

export function showPage({ phone: { pictures } }: Visit, page: 'status' | 'items') {
  for (const name of ['status', 'items']) {
    pictures.show(`menu-${name}`, name === page)
    pictures.mark(`btn-${name}3`, OPEN_TAB, name === page)
  }
}

export function showList({ menu, phone: { pictures } }: Visit, list: List) {
  menu.list = list
  for (const name of lists) {
    pictures.show(name, name === list)
    pictures.mark(`fon-btn-${name}`, OPEN_TAB, name === list)
  }
}

/** Shows the goods of one merchant, or of none. */
export function showStall({ island, phone: { pictures } }: Visit, shown?: Merchant) {
  // Without `shown`, no merchant matches and all stalls are hidden. People without a `merchant`
  // are skipped, as their undefined value would match it.
  for (const { merchant } of island.people) if (merchant) pictures.show(`merchant${merchant}-items`, merchant === shown)
}

/** Opens the bag. This ends all trade. */
export const openMenu: Handler = (visit) => {
  visit.phone.sounds.play('button-sound')
  // `select` in lists.ts offers only selling while this set has entries, so it must be empty
  // before an item is touched.
  visit.menu.merchants.clear()
  showList(visit, 'weapons')
  showPage(visit, 'items')
  visit.phone.pictures.show('game-menu', true)
}

export const menuExit: Handler = (visit) => {
  const { sounds, pictures } = visit.phone
  sounds.play('button-sound')
  pictures.show('game-menu', false)
  showStall(visit)
  closeDialog(visit)
  choose(visit)
}

export const mapExit: Handler = (visit) => {
  visit.phone.pictures.show('game-map', false)
  choose(visit)
}

const tabs = new Map<string, 'status' | 'items' | 'map'>([
  ['btn-status1_1_', 'status'],
  ['btn-items1_1_', 'items'],
  ['btn-map1_1_', 'map'],
])

/** The tabs at the top of the menu: status, items and map. */
export const headerMenu: Handler = (visit, id) => {
  const tab = tabs.get(id)
  if (!tab) return
  visit.phone.sounds.play('button-sound')
  // Opening the map leaves the page, its tab and the selection as they are, until `mapExit` clears
  // the selection.
  if (tab === 'map') {
    visit.phone.pictures.show('game-map', true)
    return
  }
  showPage(visit, tab)
  if (tab === 'status') choose(visit)
}

const listTabs = new Map(lists.map((list) => [`btn-${list}`, list]))

/** The tabs of the item lists. */
export const itemBtns: Handler = (visit, id) => {
  // An item selected among the worn ones stays selected, since it doesn't belong to the list being
  // left.
  if (visit.menu.chosen?.among === 'carried') choose(visit)
  const list = listTabs.get(id)
  if (!list) return
  visit.phone.sounds.play('button-sound')
  showList(visit, list)
}
