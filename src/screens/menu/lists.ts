import { actionIds, entryIds } from '../../items/ids'
import { type Action, type Item, items, type List, lists, offers } from '../../items'
import { tab } from './header'
import { at, button, picture } from './parts'

const COLUMNS = [460, 722, 984]
const ROWS = [545, 835, 1125, 1415]
const CELLS = ROWS.flatMap((y) => COLUMNS.map((x) => at(x, y)))

const WORDS: Partial<Record<Action, string>> = { puton: 'put on', 'take-out': 'take out' }
const gives = (action: Action) => action === 'use' || action === 'puton' || action === 'sell'

function entry(item: Item, place: string): string {
  const ids = entryIds(item)
  return (
    `<div id="${ids.entry}" class="at cell" ${place} hidden="">` +
    picture(item, item.list === 'loot' ? `id="${ids.picture}"` : '') +
    `<b id="${ids.count}">1</b><i id="${ids.hit}" class="hit"></i></div>`
  )
}

/** The buttons beside an item. Those that show form a row. */
function actions(item: Item, place: string): string {
  const buttons = ['sell' as const, ...offers[item.list]].map((action) =>
    button(actionIds(item, action), WORDS[action] ?? action, gives(action) ? 'gives' : ''),
  )
  return `<div class="at beside" ${place}>${buttons.join('')}</div>`
}

/** A list: its entries in fixed cells, and over all of them the buttons of the chosen one. */
function list(name: List): string {
  const its = items.filter(({ list }) => list === name)
  if (its.length > CELLS.length)
    throw new Error(`The list "${name}" has ${its.length} items, but room for ${CELLS.length}`)
  return (
    `<div id="${name}" class="area"${name === 'weapons' ? '' : ' hidden=""'}><i class="field"></i>` +
    its.map((item, i) => entry(item, CELLS[i]!)).join('') +
    its.map((item, i) => actions(item, CELLS[i]!)).join('') +
    '</div>'
  )
}

/** The four lists of what the character carries, with their tabs. Where he has nothing, an empty cell shows. */
export const drawLists = () =>
  CELLS.map((place) => `<i class="at cell empty" ${place}></i>`).join('') +
  `<div id="menu-btns-item" class="area">` +
  lists.map((name, i) => tab(`fon-btn-${name}`, `btn-${name}`, name, 'left', at(268, ROWS[i]!))).join('') +
  `</div>${lists.map(list).join('')}`
