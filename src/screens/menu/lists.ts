import { actionIds, entryIds } from '../../items/ids'
import { type Action, type Item, items, type List, lists, offers } from '../../items'
import { tab } from './header'
import { at, button, picture } from './parts'

const COLUMNS = [460, 722, 984]
const ROWS = [545, 835, 1125, 1415]
const CELLS = ROWS.flatMap((y) => COLUMNS.map((x) => at(x, y)))

const LABELS: Partial<Record<Action, string>> = { puton: 'put on', 'take-out': 'take out' }
const isGreen = (action: Action) => action === 'use' || action === 'puton' || action === 'sell'

function entry(item: Item, place: string): string {
  const ids = entryIds(item)
  return (
    `<div id="${ids.entry}" class="at cell" ${place} hidden="">` +
    picture(item, item.list === 'loot' ? `id="${ids.picture}"` : '') +
    `<b id="${ids.count}">1</b><i id="${ids.hit}" class="hit"></i></div>`
  )
}

/** The buttons beside a selected item. The visible ones form a row. */
function actions(item: Item, place: string): string {
  const buttons = ['sell' as const, ...offers[item.list]].map((action) =>
    button(actionIds(item, action), LABELS[action] ?? action, isGreen(action) ? 'gives' : ''),
  )
  return `<div class="at beside" ${place}>${buttons.join('')}</div>`
}

/** A list of items in fixed cells. The buttons of the selected one lie on top of all cells. */
function list(name: List): string {
  const listed = items.filter(({ list }) => list === name)
  if (listed.length > CELLS.length)
    throw new Error(`The list "${name}" has ${listed.length} items, but room for ${CELLS.length}`)
  return (
    `<div id="${name}" class="area"${name === 'weapons' ? '' : ' hidden=""'}><i class="field"></i>` +
    listed.map((item, i) => entry(item, CELLS[i]!)).join('') +
    listed.map((item, i) => actions(item, CELLS[i]!)).join('') +
    '</div>'
  )
}

/** The four lists of what the hero carries, with their tabs. Cells of items that he lacks look empty. */
export const drawLists = () =>
  CELLS.map((place) => `<i class="at cell empty" ${place}></i>`).join('') +
  `<div id="menu-btns-item" class="area">` +
  lists.map((name, i) => tab(`fon-btn-${name}`, `btn-${name}`, name, 'left', at(268, ROWS[i]!))).join('') +
  `</div>${lists.map(list).join('')}`
