import type { Item } from '../../items'
import { drawing, shapeOf } from '../drawings'
import { place } from '../../platform/units'
import { stretched } from '../stage'

/** Positions an element on a page. The element doesn't stretch with the page. */
export const at = (x: number, y: number) => `style="${place(x, y)}"`

/** A drawing that stretches with the page. */
export const backdrop = (name: string, more = '') => stretched(drawing(`menu/${name}`).body + more)

/** Shows an element from the `<defs>` of the page. Its box is 100 units wide, but doesn't clip the drawing. */
export const sign = (name: string, attributes = '') =>
  `<svg viewBox="-50 -50 100 100"${attributes && ` ${attributes}`}><use href="#${name}"/></svg>`

export const picture = (item: Item, attributes = '') =>
  sign(shapeOf(item, 'i'), `class="item"${attributes && ` ${attributes}`}`)

/** A button that appears when the player selects an item. */
export const button = (ids: { button: string; hit: string }, text: string, looks: string, place = '') =>
  `<div id="${ids.button}" class="${looks}"${place && ` ${place}`} hidden=""><b id="${ids.hit}" class="hit plate">${text}</b></div>`
