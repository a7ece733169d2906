import { islands } from '../../islands'
import { define, drawing } from '../drawings'
import { at, layer, lines, part, use } from './pieces'

// The start screen is seen before the stylesheet and the game are there: it brings what it needs to look right.
const style = `<style>
[hidden]{display:none!important}
#game-start-window,#game-start-window .layer{position:absolute;inset:0;width:100%;height:100%}
#game-start-window{font-family:'Lilita One',sans-serif}
.u{transform:scale(var(--ux),var(--uy))}
.part{position:absolute}
.drawn{overflow:visible;stroke:#2a1b2e;stroke-width:12px;stroke-linejoin:round;stroke-linecap:round;paint-order:stroke}
.ink{fill:#2a1b2e;stroke:none}
.pale{fill:#fff4dc;stroke-width:.24em}
.call{--call:#ffd83d}
.dull{--side:#96592f;--face:#c98d50;--grain:#b97f45}
.mid{text-anchor:middle}
.hit{fill:transparent;stroke:none}
</style>`

const area = (id: string) => `<path id="${id}" class="hit" d="M-350-120H350V120H-350z"/>`

// All look alike, and only one of them ever shows.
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
    1480, // clear of all that one touches on an island
    1480,
    `<g id="sw-newgame" hidden="" transform="scale(.75)">${area('btn-sw-newgame')}` +
      `<g class="dull">${use('plank')}${lines('RESET\nPROGRESS', 84, -12, 86, 'pale')}</g></g>`,
  )

/** The title over the archipelago, and the ways to get there. */
export function drawStart() {
  const { defs, body } = drawing('pages/start')
  const flower = (content: string) => at(2224, 1230, content)
  const jaw = (mirror: string) =>
    flower(
      '<g transform="translate(-360 -370)rotate(-10)scale(2.7)" stroke-width="5.5" style="--b:#e5304a;--c:#ffb09a">' +
        `${use('f-jaw', `${mirror}translate(0 -8)rotate(20)`)}</g>`,
    )
  return (
    `<div id="game-start-window" class="layer page">${style}` +
    layer('', `<defs>${defs}</defs>${body}`.replaceAll('\n', '')) +
    part('bobs', [250, 580, 500, 320], at(500, 862, drawing('pages/start-turtle').body)) +
    part('nods', [1624, 430, 600, 800], flower(drawing('pages/start-flower').body), jaw('scale(1 -1)'), jaw('')) +
    layer('', at(2224, 1230, use('thicket', 'scale(-1 1)')) + buttons) +
    '</div>'
  )
}
