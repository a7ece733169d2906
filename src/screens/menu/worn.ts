import { actionIds, wornIds } from '../../items/ids'
import { type Item, type ItemKind, items } from '../../items'
import { drawing, shapeOf } from '../drawings'
import { at, button, picture, sign } from './parts'

// The cells beside the portrait
const PLACES: Partial<Record<ItemKind, string>> = {
  body: at(1300, 640),
  ex: at(1300, 1010),
  legs: at(1300, 1380),
  head: at(1984, 640),
  hack: at(1984, 1010),
  feet: at(1984, 1380),
}

const piece = (item: Item, { piece, pieceHit } = wornIds(item)) =>
  `<div id="${piece}" class="at cell" ${PLACES[item.kind]} hidden="">${picture(item)}<i id="${pieceHit}" class="hit"></i></div>`

/** The portrait with everything that the hero can wear. Its drawing has a marker for each kind, such as `{feet}`. */
const portrait = (worn: Item[]) =>
  drawing('items/portrait').body.replace(/{(\w+)}/g, (_, kind) =>
    worn
      .filter((item) => item.kind === kind)
      .map((item) => `<use id="${wornIds(item).onPortrait}" href="#${shapeOf(item, 'worn')}" hidden=""/>`)
      .join(''),
  )

/** The portrait, with cells for all worn items beside it. */
export function drawWorn(): string {
  const worn = items.filter(({ worn }) => worn)
  return (
    '<div id="char-items" class="area"><i class="field"></i>' +
    `<svg class="at portrait" ${at(1642, 1020)} viewBox="0 0 520 600">${portrait(worn)}</svg>` +
    Object.entries(PLACES)
      .map(([kind, place]) => `<i class="at cell empty" ${place}>${sign(`slot-${kind}`)}</i>`)
      .join('') +
    worn.map((item) => piece(item)).join('') +
    worn.map((item) => button(actionIds(item, 'remove'), 'remove', 'at above', PLACES[item.kind]!)).join('') +
    '</div>'
  )
}
