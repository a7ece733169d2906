import type { Model, Part } from '../../platform/figures/model'
import type { Point } from '../../platform/units'
import { define } from '../drawings'
import { areaOf } from './bounds'
import { readShapes } from './shapes'

interface Looks {
  /** The drawings that hold its parts. */
  drawings: readonly string[]
  /** The point of the drawing about which the figure turns. */
  pivot: Point
  /** How long a unit of the drawing is in those of the island's picture. */
  size: number
  /** How wide its lines are, in units of the drawing. */
  line: number
  colours?: Record<string, string>
  /** The colour in which it flashes when it is hit, if that isn't white. */
  flash?: string
}

/** Makes the model of a figure. `pictures` has the markup of each of its parts' pictures. */
export function model(looks: Looks, middle: Point, pictures: Record<string, string>, whole: Part): Model {
  const { drawings, pivot, size, line, colours, flash = '#fff' } = looks
  const shapesIn = readShapes(define(drawings))
  const style = { stroke: '#2a1b2e', 'stroke-width': String(line), ...colours }
  const place = `scale(${size})translate(${-pivot[0]} ${-pivot[1]})`
  const draw = (markup: string) => {
    const shapes = shapesIn(`<g transform="${place}">${markup}</g>`, style)
    return { area: areaOf(shapes), shapes }
  }
  return {
    middle,
    pictures: Object.fromEntries(Object.entries(pictures).map(([name, markup]) => [name, draw(markup)])),
    whole: { name: 'whole', ...whole },
    flash,
  }
}

/** A bite for which somebody draws back a little, and then goes forth by a length. */
export const lunge = ([x, y]: Point, length: number): Part['bite'] => [
  { x: (-x * length) / 4, y: (-y * length) / 4 },
  { x: x * length, y: y * length },
]

/**
 * A figure on an island, as the game knows it: the ids of its parts, one within the other. The page shows none of them;
 * they say what is to be drawn.
 */
export const named = (name: string, id: string, inside = '', attributes = '') =>
  `<i id="${id}" class="${name}"${attributes}>${inside}</i>`
