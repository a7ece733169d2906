import type { Slot } from '../../islands/island'
import { kinds } from '../../islands/kinds'
import { use } from '../pages/pieces'

/** The direction of the arrow to each exit, in degrees clockwise from straight up. */
const exits: Record<Slot, number> = {
  topLeft: -32,
  topRight: 32,
  left: -90,
  right: 90,
  bottomLeft: -148,
  bottomRight: 148,
}

// Hit areas are filled with these patterns. Copies of the drawings would add a thousand elements to an island.
const face = (id: string, content: string) =>
  `<pattern id="${id}" width="1" height="1" viewBox="-131 -131 262 262">${use('disc')}${content}</pattern>`
const attack = (tool: string) => face(`attack-${tool}`, use('attack') + use(`i-${tool}1`, 'translate(2 2)scale(.96)'))

/** A plank with the name of a thing and an empty health bar. */
function panel(kind: string, name: string) {
  const w = name.length > 6 ? 145 : 112
  return (
    `<g id="panel-${kind}">` +
    `<path d="M${-w}-46Q0-54 ${w}-44 ${w - 8}-8 ${w + 2} 44 0 50 ${2 - w} 46 ${8 - w} 4 ${-w}-46z" fill="#d3954f"/>` +
    `<path d="M${4 - w}-42H${w - 6}L${w - 10}-8 ${w - 4} 24H${4 - w}l4-20z" fill="#efbe7e" stroke="none"/>` +
    `<text class="ink mid" y="-6" font-size="44">${name}</text>` +
    '<path d="M-80 25H80" stroke-width="30"/><path d="M-80 25H80" stroke="#5b4560" stroke-width="15"/></g>'
  )
}

/** The faces of all action buttons. They are part of the controls, so that the islands need not repeat them. */
export const drawFaces = () =>
  attack('ex') +
  attack('hack') +
  face('take-loot', use('take')) +
  face('talk-to', use('talk')) +
  Object.entries(exits)
    .map(([slot, turn]) => face(`leave-${slot}`, use('leave') + use('out-arrow', `rotate(${turn})`)))
    .join('') +
  Object.entries(kinds)
    .map(([kind, { label }]) => panel(kind, label))
    .join('')
