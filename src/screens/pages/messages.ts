import { at, layer, lines, use } from './pieces'

const LINE = 58

/** What the game tells for a while; it lets touches through. */
const notices = {
  'mes-overweight': 'I can not take more because I am\noverloaded',
  'mes-puton-ex': 'I need to take an ax for more damage',
  'mes-puton-pick': 'I need to take a pick for more damage',
}
const menuNotices = {
  'mes-enoughmoney': 'You do not have enough money',
  'mes-overweight-inmenu': 'I can not take more because of\noverweight',
}

/** What somebody says; it stays until it is touched. */
const girl = {
  'mes1-trader1':
    'Hello traveler, we need help! Our soldiers\nwent for hunting to the depth of the\n' +
    'island and did not return. Here, take a\nbanana and skirt of leaves and go to find\n' +
    'our soldiers, they need help! Also  you\ncan buy necessary things from me, look',
  'mes2-trader1': 'Thank you man, you returned our\nwarriors. Stay with us if you want. In my\nhut enough space =)',
}
const captives = { 'mes1-warriors': 'Help us! This flower does not let us go\nhome. Kill it and we will be free' }
const freed = { 'mes2-warriors': 'Thank you, you saved us! We return to\nour village. Come and visit us there' }
const elder = {
  'mes1-trader2':
    'Hello, we need stones. I give you a pick,\nand when you bring the <tspan fill="#3c7a1e">8 stones</tspan> you\'ll\n' +
    'get an ax. Remember that trees and\nflowers are better to be beaten with an\n' +
    'ax,  stones and armors- with a pick .\nAnd look what you can buy from me',
  'mes2-trader2': 'You do not have enough stones',
  'mes3-trader2': 'Thanks for the stones, get your ax',
}

/** A woven mat between two rods. It hangs down from its place. */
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

// The drawings come with the warriors' island: nowhere else do they speak.
const warrior = (look: 'afraid' | 'calm') =>
  '<g transform="translate(0 26)" stroke-width="11" style="--a:#d9483b">' +
  ['head', 'crest1', 'band', look].map((part) => use(`warrior-${part}`)).join('') +
  '</g>'

const heightOf = (text: string) => text.split('\n').length * LINE + 66

const message = (id: string, x: number, y: number, content: string) =>
  `<g id="${id}" hidden="">${at(x, y, content)}</g>`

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

/** Those that show at the same time hang one below the other: on an island where the character is not. */
function drawNotices(name: string, notices: Record<string, string>, first = '') {
  const all = Object.entries(notices).map(([id, text]) => {
    const half = 24 + 13 * Math.max(...text.split('\n').map((line) => line.length))
    return notice(id, half, heightOf(text), lines(text, 52, 79, LINE))
  })
  return `<div id="${name}" class="notices">${first}${all.join('')}</div>`
}

/** The speaker looks over an end of his speech: -1 is the left one. */
function drawSpeech(speeches: Record<string, string>, face: string, half: number, x: number, y: number, end = -1) {
  return Object.entries(speeches).map(([id, text]) => {
    const height = heightOf(text) + 11
    const area = `<rect id="btn-${id}" class="hit" x="${-half - 24}" y="-24" width="${2 * half + 48}" height="${height + 48}"/>`
    const speaker = `<g transform="translate(${end * (half - 96)} -62)scale(1.6)">${face}</g>`
    return message(id, x, y, mat(half, height) + speaker + lines(text, 52, 90, LINE) + area)
  })
}

export const drawMessages = () =>
  drawNotices('notices', notices, LEVEL_UP) +
  layer(
    'messages',
    [
      ...drawSpeech(girl, use('girl-head'), 505, 1112, 830),
      ...drawSpeech(captives, warrior('afraid'), 505, 1090, 1050, 1),
      ...drawSpeech(freed, warrior('calm'), 505, 1090, 1050, 1),
      ...drawSpeech(elder, use('elder-head'), 478, 1708, 250),
    ].join(''),
    ' id="messages"',
  )

/** These hang from a merchant's awning: his goods and the player's own things stay free. */
export const drawMenuMessages = () => drawNotices('menu-notices', menuNotices)
