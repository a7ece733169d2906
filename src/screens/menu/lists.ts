import { type Action, actionIds, entryHit, idOf } from '../../game/itemIds'
import { type Item, items, type List, lists } from '../../game/items'
import { tab } from './header'
import { at, button, picture } from './parts'

const COLUMNS = [460, 722, 984]
const ROWS = [545, 835, 1125, 1415]
const CELLS = ROWS.flatMap((y) => COLUMNS.map((x) => at(x, y)))

// What can be done with a chosen item, from the top down. Selling takes the first place while a merchant is open.
const ACTIONS: Record<List, [Action, text: string][]> = {
  loot: [['drop', 'drop']],
  food: [
    ['use', 'use'],
    ['drop', 'drop'],
    ['take-out', 'take out'],
  ],
  equip: [
    ['puton', 'put on'],
    ['drop', 'drop'],
  ],
  weapons: [
    ['puton', 'put on'],
    ['drop', 'drop'],
  ],
}
const gives = (action: Action) => action === 'use' || action === 'puton' || action === 'sell'

const entry = (item: Item, place: string) =>
  `<div id="${item.entry}" class="at cell" ${place} hidden="">` +
  picture(item, item.list === 'loot' ? `id="${idOf(`${item.word}-pick`)}"` : '') +
  `<b id="${item.countText}">1</b><i id="${entryHit(item)}" class="hit"></i></div>`

const actions = (item: Item, place: string) =>
  ([['sell', 'sell'], ...ACTIONS[item.list]] as [Action, string][])
    .map(([action, text], i) =>
      button(actionIds(item, action), text, `btns-${item.list} beside${i || 1}${gives(action) ? ' gives' : ''}`, place),
    )
    .join('')

/** A list: its entries in fixed cells, and over all of them the buttons of the chosen one. */
function list(name: List): string {
  const its = items.filter(({ list }) => list === name)
  return (
    `<div id="${name}" class="list"${name === 'weapons' ? '' : ' hidden=""'}><i class="field"></i>` +
    its.map((item, i) => entry(item, CELLS[i]!)).join('') +
    its.map((item, i) => actions(item, CELLS[i]!)).join('') +
    '</div>'
  )
}

/** The four lists of what the character carries, with their tabs. Where he has nothing, an empty cell shows. */
export const drawLists = () =>
  CELLS.map((place) => `<i class="at cell empty" ${place}></i>`).join('') +
  `<div id="menu-btns-item">` +
  lists.map((name, i) => tab(`fon-btn-${name}`, `btn-${name}`, name, 'left', at(268, ROWS[i]!))).join('') +
  `</div>${lists.map(list).join('')}`
