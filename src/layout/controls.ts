import type { Control, Island } from '../islands/island'
import type { Place, Zone } from '../islands/walls'
import { HEIGHT, HERO_MIDDLE, type Point, WIDTH } from '../platform/units'

/** The fixed controls that lie over every island: their middles, in units of the 2224 x 1668 picture. */
export const controls: Record<Control, Point> = {
  'control-menu': [104, 118],
  'control-options': [2118, 112],
  'control-forwards': [390, 1250],
  'control-backwards': [390, 1520],
  'control-left': [1868, 1515],
  'control-right': [2110, 1195],
  'control-tool': [100, 1300],
  'control-food': [100, 1030],
}

/** Puts an island's number into the ids of its controls, in the place of `{n}`. On the first island they have none. */
export const numbered = (ids: string, island: number) => ids.replaceAll('{n}', island === 1 ? '' : String(island))

/** Something that lies over an island, and the places at which the character is beneath it or about to be. */
export interface Cover {
  id: string
  zone: Zone
  /** Of a control: the place at which the character is right beneath it. */
  middle?: Place
}

const LABEL = 13 // of the menu button, to its right

const controlCover = ([id, [x, y]]: [string, Point]): Cover => {
  const middle = { x: (100 * (x - HERO_MIDDLE[0])) / WIDTH, y: (100 * (y - HERO_MIDDLE[1])) / HEIGHT }
  const right = middle.x + (id === 'control-menu' ? LABEL : 7)
  return { id, zone: { x: [middle.x - 7, right], y: [middle.y - 13, middle.y + 13] }, middle }
}

export const coversOf = ({ people, controls: own }: Island): Cover[] => [
  ...Object.entries({ ...controls, ...own }).map(controlCover),
  ...people.flatMap(({ speeches }) => speeches?.ids.map((id) => ({ id, zone: speeches.zone })) ?? []),
]
