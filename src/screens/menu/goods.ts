/*
 * Builds the markup of the shops, one hidden stall per merchant. A stall gathers the items whose
 * merchants include its number, chooses two or three rows of shelves for them and fills the places
 * row by row, from left to right. A good and its buy button are drawn in separate passes but share
 * an index, and so a place.
 */
import { goodIds } from '../../items/ids'
import { type Item, items, type List, type Merchant } from '../../items'
import { at, backdrop, button, picture, sign } from './parts'

/**
 * The order matters: the index plus one is the merchant's number, so elder-head belongs to
 * merchant 2.
 */
const MERCHANTS = ['girl-head', 'elder-head', 'hermit1-head', 'hermit2-head']
const COLUMNS = [1380, 1666, 1952]
// The rows of stalls with two and with three shelves
const TWO_ROWS = [860, 1300]
const THREE_ROWS = [780, 1095, 1410]

/**
 * Goods follow this order of lists, then their order in items. Loot is absent, so no stall offers
 * it.
 */
const ORDER: List[] = ['food', 'weapons', 'equip']
const goodsOf = (merchant: Merchant) =>
  ORDER.flatMap((list) => items.filter((item) => item.list === list && item.merchants?.includes(merchant)))

const shelf = (y: number) =>
  `<path d="M1206 ${y}h920v78h-920z" fill="#d3954f"/><path d="M1206 ${y}h920v52h-920z" fill="#efbe7e" stroke="none"/>` +
  `<path d="M1206 ${y + 86}h920v22h-920z" fill="#123c48" fill-opacity=".3" stroke="none"/>`

const good = (item: Item, merchant: Merchant, place: string, { good, goodHit } = goodIds(item, merchant)) =>
  `<div id="${good}" class="at good" ${place}>${picture(item)}<i id="${goodHit}" class="hit"></i></div>`

function stall(face: string, i: number): string {
  const merchant = (i + 1) as Merchant
  const goods = goodsOf(merchant)
  // Six goods fill two rows of three; a seventh adds the third row, and a tenth throws below.
  const rows = goods.length > 6 ? THREE_ROWS : TWO_ROWS
  const places = rows.flatMap((y) => COLUMNS.map((x) => at(x, y)))
  if (goods.length > places.length)
    throw new Error(`Merchant ${merchant} sells ${goods.length} items, but his stall has room for ${places.length}`)
  return (
    `<div id="merchant${merchant}-items" class="area stall" hidden=""><i class="field"></i>` +
    backdrop('shop', rows.map((y) => shelf(y + 106)).join('')) +
    `<i class="at merchant" ${at(1666, 520)}>${sign(face)}</i>` +
    goods.map((item, k) => good(item, merchant, places[k]!)).join('') +
    goods.map((item, k) => button(goodIds(item, merchant), 'buy', 'at above gives', places[k]!)).join('') +
    '</div>'
  )
}

/** The stalls of the four merchants, with the goods that they sell. */
export const drawGoods = () => MERCHANTS.map(stall).join('')
