import type { Zone } from './island'

/** The fixed controls that lie over every island: their middles, in units of the 2224 x 1668 picture. */
export const controls: Record<Control, [x: number, y: number]> = {
  'control-menu': [104, 118],
  'control-options': [2118, 112],
  'control-forwards': [390, 1250],
  'control-backwards': [390, 1520],
  'control-left': [1868, 1515],
  'control-right': [2110, 1195],
  'control-tool': [100, 1300],
  'control-food': [100, 1030],
}
export type Control = `control-${'menu' | 'options' | 'forwards' | 'backwards' | 'left' | 'right' | 'tool' | 'food'}`

/** Puts an island's number into the ids of its controls, in the place of `{n}`. On the first island they have none. */
export const numbered = (ids: string, island: number) => ids.replaceAll('{n}', island === 1 ? '' : String(island))

const LABEL = 13 // of the menu button, to its right

const aboutControls = (Object.keys(controls) as Control[]).map((control) => {
  const [x, y] = controls[control]
  const [left, top] = [(x - 81) / 22.24, (y - 116) / 16.68]
  const zone: Zone = { x: [left - 7, left + (control === 'control-menu' ? LABEL : 7)], y: [top - 13, top + 13] }
  return { cover: control as string, zone }
})

/** What is said stays until it is touched. Who listens stands beside it. */
const aboutSpeeches = [
  { speeches: ['mes1-trader1', 'mes2-trader1', 'mes1-warriors', 'mes2-warriors'], x: [19, 74], y: [36, 76] },
  { speeches: ['mes1-trader2', 'mes2-trader2', 'mes3-trader2'], x: [52, 97], y: [0, 50] },
].flatMap(({ speeches, ...zone }) => speeches.map((cover) => ({ cover, zone: zone as Zone })))

/** Where the character's upper left corner is while he is, or is about to get, beneath what lies over an island. */
export const beneath = [...aboutControls, ...aboutSpeeches]
