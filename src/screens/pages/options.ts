import { drawing } from '../drawings'
import { at, layer, lines, use } from './pieces'

/** The hit area comes first, so that CSS can move the face after it. */
const button = (id: string, sign: string) =>
  `<g id="${id}"><circle id="btn-${id}" class="hit" r="118"/><g>${use('disc')}${use(`i-${sign}`, 'scale(1.2)')}</g></g>`

/** A row with the buttons and the value of a volume. */
const volume = (kind: 'nature' | 'effects', y: number) =>
  at(800, y, button(`volume-${kind}-minus`, 'minus')) +
  at(1010, y, use('i-speaker', 'scale(1.5)')) +
  at(1220, y, button(`volume-${kind}-plus`, 'plus')) +
  at(1450, y, `<text id="quantity-${kind}-volume" class="ink mid" y="34" font-size="96">1</text>`)

const exit =
  '<g id="exit-game"><rect id="btn-exit-game" class="hit" x="-230" y="-95" width="460" height="190"/>' +
  `<g>${drawing('pages/exit').body}${lines('EXIT\nGAME', 72, -20, 70)}</g></g>`

export const drawOptions = () =>
  layer(
    'page game-options',
    drawing('pages/options').body +
      at(1112, 290, lines('VOLUME OF NATURE\nSOUNDS', 72, 0, 72)) +
      volume('nature', 560) +
      at(1112, 850, lines('VOLUME EFFECTS', 72, 0, 72)) +
      volume('effects', 1030) +
      at(1112, 1340, exit) +
      at(1700, 150, button('exit-options', 'cross')),
    ' id="game-options" hidden=""',
  )
