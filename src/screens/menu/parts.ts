import type { Item } from '../../game/items'
import { drawing } from '../drawings'

const percent = (share: number) => `${+(share * 100).toFixed(2)}%`

/** A place on a page of 2224 x 1668, which stretches with the display. What stands there keeps its shape. */
export const at = (x: number, y: number) => `style="left:${percent(x / 2224)};top:${percent(y / 1668)}"`

/** A drawing that stretches with the page. */
export const backdrop = (name: string, more = '') =>
  '<svg class="layer" viewBox="0 0 2224 1668" preserveAspectRatio="none">' +
  `${drawing(`menu/${name}`).body}${more}</svg>`

/** Drawings under their own ids, for `sign`. */
export const define = (names: string[]) =>
  [...new Set(names.map((name) => drawing(name).defs)), ...names.map((name) => drawing(name).body)].join('')

/** A defined drawing. Its box is 100 units wide, whatever reaches out of it shows too. */
export const sign = (name: string, attributes = '') =>
  `<svg viewBox="-50 -50 100 100"${attributes && ` ${attributes}`}><use href="#${name}"/></svg>`

export const picture = ({ key }: Item, attributes = '') =>
  sign(`i-${key}`, `class="item"${attributes && ` ${attributes}`}`)

/** A button that comes up beside what has been chosen. */
export const button = (ids: { button: string; hit: string }, text: string, looks: string, place: string) =>
  `<div id="${ids.button}" class="at ${looks}" ${place} hidden=""><b id="${ids.hit}" class="hit plate">${text}</b></div>`
