import { islands } from '../../islands'
import { define, drawing } from '../drawings'
import { at, layer, lines, part, use } from './pieces'

const area = (id: string) => `<path id="${id}" class="hit" d="M-350-120H350V120H-350z"/>`

// One button for each island, of which at most one is visible.
const continueOn = islands
  .map(({ number }) => `<g id="sw-continue${number}" hidden="">${area(`btn-sw-continue${number}`)}${use('go-on')}</g>`)
  .join('')

const buttons =
  `<defs>${define(['pages/plank'])}<g id="go-on" class="call">${use('plank')}${lines('CONTINUE', 102, 32, 0)}</g></defs>` +
  at(
    1112,
    1480,
    '<text id="loading-text" class="pale mid" y="34" font-size="110">LOADING</text>' +
      `<g id="sw-start" hidden="">${area('btn-sw-start')}<g class="call">${use('plank')}${lines('START', 124, 34, 0)}</g></g>`,
  ) +
  `<g id="locations">${at(720, 1480, continueOn)}</g>` +
  at(
    1480, // away from all buttons of an island
    1480,
    `<g id="sw-newgame" hidden="" transform="scale(.75)">${area('btn-sw-newgame')}` +
      `<g class="dull">${use('plank')}${lines('RESET\nPROGRESS', 84, -12, 86, 'pale')}</g></g>`,
  )

/** The start screen: title, islands and buttons. */
export function drawStart() {
  const { defs, body } = drawing('pages/start')
  const flower = (content: string) => at(2224, 1230, content)
  const jaw = (mirror: string) =>
    flower(
      '<g transform="translate(-360 -370)rotate(-10)scale(2.7)" stroke-width="5.5" style="--b:#e5304a;--c:#ffb09a">' +
        `${use('f-jaw', `${mirror}translate(0 -8)rotate(20)`)}</g>`,
    )
  return (
    `<div id="game-start-window" class="layer page">` +
    layer('', `<defs>${defs}</defs>${body}`.replaceAll('\n', '')) +
    part('bobs', [250, 580, 500, 320], at(500, 862, drawing('pages/start-turtle').body)) +
    part('nods', [1624, 430, 600, 800], flower(drawing('pages/start-flower').body), jaw('scale(1 -1)'), jaw('')) +
    layer('', at(2224, 1230, use('thicket', 'scale(-1 1)')) + buttons) +
    '</div>'
  )
}
