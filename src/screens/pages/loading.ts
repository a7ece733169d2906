import { drawing } from '../drawings'
import { at, layer, part } from './pieces'

/** The loading screen: the hero paddles to the next island. */
export function drawLoading() {
  const { defs, body } = drawing('pages/paddler')
  const paddler = `<defs>${defs}</defs>` + at(1130, 800, `<g transform="rotate(52)">${body}</g>`)
  return (
    '<div id="game-loading" class="layer page game-loading">' +
    layer('', drawing('pages/loading').body) +
    `${part('paddler', [560, 60, 1140, 1480], paddler)}</div>`
  )
}
