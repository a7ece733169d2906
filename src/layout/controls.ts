import type { Control, Island } from '../islands/island'
import type { Place, Zone } from '../islands/walls'
import { pictureToHero, place, type Point } from '../platform/units'

/** The usual middles of the controls, in units of the 2224 x 1668 picture. An island can move them. */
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

/** Replaces `{n}` in the ids of controls by the island's number. Island 1 has ids without a number. */
export const numbered = (ids: string, island: number) => ids.replaceAll('{n}', island === 1 ? '' : String(island))

/** The markup of the controls for an island: `{n}` becomes its number, `{control-menu}` the place of that control. */
export const fitControls = (markup: string, { number, controls: own }: Island): string =>
  numbered(markup, number).replace(/{(control-\w+)}/g, (_, id: Control) => place(...(own?.[id] ?? controls[id])))

/** A control or speech bubble that can cover the hero. It does so, or soon will, while his place is in the zone. */
export interface Cover {
  id: string
  zone: Zone
  /** Only for controls: the place at which the hero is right beneath it. */
  middle?: Place
}

const LABEL = 13 // how far the menu button reaches to the right with its label, in percent

const controlCover = ([id, [x, y]]: [string, Point]): Cover => {
  const middle = pictureToHero(x, y)
  const right = middle.x + (id === 'control-menu' ? LABEL : 7)
  return { id, zone: { x: [middle.x - 7, right], y: [middle.y - 13, middle.y + 13] }, middle }
}

export const coversOf = ({ people, controls: own }: Island): Cover[] => [
  ...Object.entries({ ...controls, ...own }).map(controlCover),
  ...people.flatMap(({ speeches }) => speeches?.ids.map((id) => ({ id, zone: speeches.zone })) ?? []),
]
