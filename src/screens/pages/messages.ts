import type { ItemKey } from '../../items'
import { islands } from '../../islands'
import type { Speech } from '../../islands/scenery'
import type { Point } from '../../platform/units'
import { sceneryOf } from '../scenery'
import { at, layer, lines, use } from './pieces'

export const speeches = islands.flatMap((island) => sceneryOf(island).speeches ?? [])

const LINE = 58

/** Notices disappear by themselves and let touches through. */
const notices = {
  'mes-overweight': 'I can not take more because I am\noverloaded',
  'mes-puton-ex': 'I need to take an ax for more damage',
  'mes-puton-pick': 'I need to take a pick for more damage',
}
const menuNotices = {
  'mes-enoughmoney': 'You do not have enough money',
  'mes-overweight-inmenu': 'I can not take more because of\noverweight',
}

const TAG = 150

/** A tag below a speech bubble. It shows that gifts went into the backpack. */
function drawTag(gifts: ItemKey[], y: number): string {
  const step = 112
  const half = (step * (gifts.length + 2)) / 2 + 8
  const x = (column: number) => (column - (gifts.length + 1) / 2) * step
  return (
    `<path d="M${40 - half} ${y - 12}v50M${half - 40} ${y - 12}v50" stroke-width="22"/>` +
    `<path d="M${40 - half} ${y - 12}v50M${half - 40} ${y - 12}v50" stroke="#f6dfa9" stroke-width="10"/>` +
    `<path d="M${-half} ${y + 30}H${half - 4}l4 ${TAG - 36}H${4 - half}z" fill="#d3954f"/>` +
    `<path d="M${-half} ${y + 30}H${half - 4}l3 ${TAG - 50}H${3 - half}z" fill="#efbe7e" stroke="none"/>` +
    gifts.map((gift, i) => use(`i-${gift}`, `translate(${x(i)} ${y + 86})`)).join('') +
    `<path d="M-34-11H2V-30L36 0 2 30V11H-34z" fill="#fff4dc" transform="translate(${x(gifts.length)} ${y + 86})"/>` +
    use('backpack', `translate(${x(gifts.length + 1)} ${y + 84})scale(.8)`) +
    `<rect class="hit" x="${-half}" y="${y}" width="${2 * half}" height="${TAG}"/>`
  )
}

/** The background of a message: a woven mat between two rods. Its top centre is at 0 0. */
const mat = (half: number, height: number) =>
  `<path d="M${-half - 10} 14H${half + 10}V${height + 22}H${-half - 10}z" fill="#123c48" fill-opacity=".3" stroke="none"/>` +
  `<path d="M${-half} 0H${half}V${height}H${-half}z" fill="#f4e3b2"/>` +
  `<path d="M${36 - half} 20H${half - 30}M${66 - half} ${height - 20}H${half - 30}" class="stitches"/>` +
  [-half, half]
    .map(
      (x) =>
        `<path d="M${x}-20V${height + 20}" stroke-width="46"/><path d="M${x}-20V${height + 20}" stroke="#efbe7e" stroke-width="24"/>` +
        `<path d="M${x - 12} 14h24M${x - 12} ${height - 14}h24" stroke="#f6dfa9" stroke-width="16"/>`,
    )
    .join('')

// The only island where warriors speak also has their drawing.
const warrior = (look: 'afraid' | 'calm') =>
  '<g transform="translate(0 26)" stroke-width="11" style="--a:#d9483b">' +
  ['head', 'crest1', 'band', look].map((part) => use(`warrior-${part}`)).join('') +
  '</g>'
const faces: Record<Speech['face'], string> = {
  'girl-head': use('girl-head'),
  'elder-head': use('elder-head'),
  'afraid warrior': warrior('afraid'),
  'calm warrior': warrior('calm'),
}

const heightOf = (text: string) => text.split('\n').length * LINE + 66

const message = (id: string, [x, y]: Point, content: string) => `<g id="${id}" hidden="">${at(x, y, content)}</g>`

const notice = (id: string, half: number, height: number, content: string) =>
  `<svg id="${id}" class="drawn" hidden="" viewBox="${-half} 0 ${2 * half} ${height}" ` +
  `style="width:calc(${2 * half}px * var(--s))">${mat(half, height)}${content}</svg>`

const LEVEL_UP = notice(
  'mes-levelup',
  330,
  150,
  use('star', 'translate(-236 74)rotate(-12)scale(1.3)') +
    use('star', 'translate(236 74)rotate(12)scale(1.3)') +
    lines('Level Up', 92, 104, LINE),
)

/** Visible notices are stacked, at the top or the bottom of the screen, away from the hero. */
function drawNotices(name: string, notices: Record<string, string>, first = '') {
  const all = Object.entries(notices).map(([id, text]) => {
    const half = 24 + 13 * Math.max(...text.split('\n').map((line) => line.length))
    return notice(id, half, heightOf(text), lines(text, 52, 79, LINE))
  })
  return `<div id="${name}" class="notices">${first}${all.join('')}</div>`
}

function drawSpeech({ face, at, half, isMirrored, bubbles }: Speech): string {
  const place = (half - 96) * (isMirrored ? 1 : -1)
  const speaker = `<g transform="translate(${place} -62)scale(1.6)">${faces[face]}</g>`
  const all = bubbles.map(({ id, text, gives }) => {
    const height = heightOf(text) + 11
    const area = `<rect id="btn-${id}" class="hit" x="${-half - 24}" y="-24" width="${2 * half + 48}" height="${height + 48}"/>`
    const tag = gives ? drawTag(gives, height) : ''
    return message(id, at, tag + mat(half, height) + speaker + lines(text, 52, 90, LINE) + area)
  })
  return all.join('')
}

export const drawMessages = () =>
  drawNotices('notices', notices, LEVEL_UP) + layer('messages', speeches.map(drawSpeech).join(''), ' id="messages"')

/** Notices in the menu. They hang from the merchant's awning and cover neither his goods nor the player's items. */
export const drawMenuMessages = () => drawNotices('menu-notices', menuNotices)
