import { type Control, controls } from '../../islands/controls'
import { drawing } from '../drawings'
import { at, layer, roundButton, use } from './pieces'

const LARGE = { size: 0.9, reach: 118 }
const SMALL = { size: 0.86, reach: 104 }

// Blinks on a button that calls for a touch.
const ring = '<circle class="flash" r="108" fill="none" stroke="#ffd83d" stroke-width="14"/>'

const menu =
  '<g id="game-btn-menu"><path class="hit" d="M-110-110H320V110H-110z"/><g transform="scale(.86)">' +
  drawing('pages/label').body +
  use('disc') +
  use('backpack', 'translate(0 -2)') +
  ring +
  `<g class="flash">${use('star', 'translate(66 -66)rotate(10)scale(1.1)')}</g>` +
  use('i-heart', 'translate(150 0)scale(1.1)') +
  '<text id="btn-menu4" class="ink" x="192" y="28" font-size="84">40</text></g></g>'

// The game puts the island's number in the place of `{n}` (islands/controls.ts).
const walk = (way: 'top' | 'bottom', turn = '') =>
  roundButton({ ...LARGE, id: `joystik-${way}{n}`, face: use('walk-arrow', turn) })

const turn = (hit: string, mirror = '') => roundButton({ ...LARGE, hit, face: use('turn-arrow', mirror) })

const choose = (tool: 'ex' | 'hack', isHidden: boolean) =>
  roundButton({
    ...SMALL,
    id: `${tool}-choice`,
    hit: `btn-${tool}-choice`,
    face: use(`i-${tool}1`, 'scale(1.24)') + ring,
    isHidden,
  })

const eat = (food: string) =>
  roundButton({
    ...SMALL,
    id: `${food}-use`,
    hit: `btn-${food}-use`,
    face: use(`i-${food}`, 'translate(-6 -4)scale(.98)') + use('i-heart', 'translate(58 50)scale(.86)'),
    isHidden: true,
  })

const control = (name: Control, content: string) => `<g id="${name}">${at(...controls[name], content)}</g>`

/** What is always at hand, where it covers the least of the islands. `drawings` are those that all layers use. */
export const drawButtons = (drawings: string) =>
  layer(
    'controls',
    `<defs>${drawings}</defs>` +
      control('control-menu', menu) +
      control('control-options', roundButton({ id: 'game-btn-options', size: 0.74, reach: 104, face: use('gear') })) +
      `<g id="joystik-move{n}">` +
      control('control-forwards', walk('top')) +
      control('control-backwards', walk('bottom', 'rotate(180)')) +
      '</g><g id="joystik-rotate">' +
      control('control-left', turn('btn-left')) +
      control('control-right', turn('btn-right_1_', 'scale(-1 1)')) +
      '</g>' +
      `<g id="game-btns-choice-weapons">${control('control-tool', choose('ex', false) + choose('hack', true))}</g>` +
      `<g id="game-btns-use-food">${control('control-food', ['banana', 'coconut', 'pineapple'].map(eat).join(''))}</g>`,
  )
