import type { Control } from '../../islands/island'
import { items } from '../../items'
import { drawing } from '../drawings'
import { use } from './pieces'

const LARGE = { size: 0.9, reach: 124 }
const SMALL = { size: 0.86, reach: 110 }

// Flashes to attract the player's attention
const ring = '<circle class="flash" r="108" fill="none" stroke="#ffd83d" stroke-width="14"/>'

interface Button {
  id?: string
  /** The id of the hit area, if the game refers to it. */
  hit?: string
  /** The radius of the hit area. */
  reach: number
  /** The scale of the drawing. */
  size: number
  face: string
  /** Text that changes. It is HTML, because the layout of text in an SVG is slow. */
  inside?: string
  isHidden?: boolean
}

/**
 * Each button is an `<svg>` of its own, so pressing it down repaints nothing else. The hit area comes first, so that
 * CSS can move the face after it.
 */
const button = ({ id, hit, reach, size, face, inside = '', isHidden }: Button) =>
  `<div${id ? ` id="${id}"` : ''} class="button"${isHidden ? ' hidden=""' : ''} style="--reach:${reach}">` +
  `<b${hit ? ` id="${hit}"` : ''} class="hit"></b>` +
  `<div class="face"><svg class="drawn" viewBox="0 0 100 100"><g transform="scale(${size})">${face}</g></svg>` +
  `${inside}</div></div>`

const menu = button({
  id: 'game-btn-menu',
  reach: 116,
  size: 0.86,
  face:
    drawing('pages/label').body +
    use('disc') +
    use('backpack', 'translate(0 -2)') +
    ring +
    `<g class="flash">${use('star', 'translate(66 -66)rotate(10)scale(1.1)')}</g>` +
    `<g id="health-heart">${use('i-heart', 'translate(150 0)scale(1.1)')}</g>`,
  inside: '<b id="btn-menu4">40</b>',
})

const round = ({ face, ...others }: Button) => button({ ...others, face: use('disc') + face })

// The game replaces `{n}` and the places of the controls for each island (layout/controls.ts).
const walk = (way: 'top' | 'bottom', turn = '') =>
  round({ ...LARGE, id: `joystik-${way}{n}`, face: use('walk-arrow', turn) })

const turn = (hit: string, mirror = '') => round({ ...LARGE, hit, face: use('turn-arrow', mirror) })

const choose = (tool: 'ex' | 'hack', isHidden: boolean) =>
  round({
    ...SMALL,
    id: `${tool}-choice`,
    hit: `btn-${tool}-choice`,
    face: use('switch', 'scale(1.16)') + use(`i-${tool}1`) + ring,
    isHidden,
  })

/** Food that the player can put on a button, to eat it without opening the menu. */
export const foods = items.filter(({ kind }) => kind === 'food').map(({ key }) => key)

const eat = (food: string) =>
  round({
    ...SMALL,
    id: `${food}-use`,
    hit: `btn-${food}-use`,
    face: use(`i-${food}`, 'translate(-6 -4)scale(.98)') + use('i-heart', 'translate(58 50)scale(.86)'),
    isHidden: true,
  })

const control = (name: Control, content: string) =>
  `<div id="${name}" class="control" style="{${name}}">${content}</div>`

/** The controls that are always visible, placed where they cover little of the islands. */
export const drawButtons = () =>
  '<div class="layer controls">' +
  control('control-menu', menu) +
  control('control-options', round({ id: 'game-btn-options', size: 0.74, reach: 110, face: use('gear') })) +
  control('control-forwards', walk('top')) +
  control('control-backwards', walk('bottom', 'rotate(180)')) +
  control('control-left', turn('btn-left')) +
  control('control-right', turn('btn-right_1_', 'scale(-1 1)')) +
  `<div id="game-btns-choice-weapons">${control('control-tool', choose('ex', false) + choose('hack', true))}</div>` +
  `<div id="game-btns-use-food">${control('control-food', foods.map(eat).join(''))}</div></div>`
