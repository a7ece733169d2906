import { dealIds } from '../../items/ids'
import { type Deal, type Item, items, type List, lists } from '../../items'
import { backdrop, picture, sign } from './parts'

const facts: Record<List, (item: Item) => string[]> = {
  loot: ({ weight }) => [`Weight    ${weight}`],
  food: ({ worth }) => [`${worth} hp  recovery`],
  equip: ({ worth, weight }) => [`Protection  ${worth}`, `Weight    ${weight}`],
  weapons: ({ worth, weight }) => [`Damage    ${worth}`, `Weight    ${weight}`],
}
const isCounted = (list: List) => list === 'loot' || list === 'food'

const price = (item: Item, deal: Deal, id: string) =>
  deal === 'drop' ? '' : `<b id="${id}" class="total">${deal === 'sell' ? item.sells : item.costs}</b>`

function dialog(item: Item, deal: Deal): string {
  const ids = dealIds(item, deal)
  const count =
    `<i id="${ids.minus}" class="hit minus"></i><b id="${ids.count}" class="count">1</b>` +
    `<i id="${ids.plus}" class="hit plus"></i>`
  return (
    `<div id="${ids.dialog}" class="sellbuydrop ${deal}" hidden="">` +
    `<div class="facts"><b>${item.name}</b>${facts[item.list](item)
      .map((fact) => `<span>${fact}</span>`)
      .join('')}</div>` +
    (isCounted(item.list) ? count : '') +
    price(item, deal, ids.total) +
    `<b id="${ids.confirm}" class="hit plate confirm">${deal.toUpperCase()}</b>` +
    `<b id="${ids.cancel}" class="hit plate cancel">CANCEL</b></div>`
  )
}

const dealsOf = ({ costs }: Item): Deal[] => (costs ? ['buy', 'sell', 'drop'] : ['sell', 'drop'])

// All dialogs of an item share its picture, and all dialogs of a list share a mat in the background. Both follow the
// dialogs in the markup, and style/dialogs.css shows them while one of these dialogs is open.
const mat = (list: List) =>
  `<div class="mat">${backdrop('dialog')}<i class="cell"></i>${sign('i-coin', 'class="coin"')}` +
  (isCounted(list) ? round('minus') + round('plus') : '') +
  '</div>'
const round = (mark: string) => `<i class="round ${mark}">${sign('disc')}${sign(`i-${mark}`)}</i>`

function dialogs(list: List): string {
  const listed = items.filter((item) => item.list === list)
  return (
    `<div id="sellbuydrop-${list}" class="area">` +
    listed
      .map(
        (item) =>
          dealsOf(item)
            .map((deal) => dialog(item, deal))
            .join('') + picture(item),
      )
      .join('') +
    `${mat(list)}</div>`
  )
}

/** Dialogs that confirm a sale, a purchase or a drop. Only one is open at a time, on top of the header. */
export const drawDialogs = () => `<div id="menu-sellbuydrop" class="area">${lists.map(dialogs).join('')}</div>`
