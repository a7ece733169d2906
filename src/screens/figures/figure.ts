import type { Model, Part, Picture } from '../../platform/figures/model'
import type { Point } from '../../platform/units'
import { define } from '../drawings'
import { areaOf } from './bounds'
import { readShapes } from './shapes'

interface Looks {
  /** The files in `art` with the parts of the figure. */
  drawings: readonly string[]
  /** The pivot, in the drawing. */
  pivot: Point
  /** The scale from the drawing to the island's picture. */
  size: number
  /** The width of outlines, in units of the drawing. */
  line: number
  colours?: Record<string, string>
  /** The colour in which the figure flashes when it is hit. White by default. */
  flash?: string
}

/** Builds the model of a figure. `pictures` holds the markup for the pictures of its parts. */
export function model(looks: Looks, middle: Point, pictures: Record<string, string>, whole: Part): Model {
  const { drawings, pivot, size, line, colours, flash = '#fff' } = looks
  const shapesIn = readShapes(define(drawings))
  const style = { stroke: '#2a1b2e', 'stroke-width': String(line), ...colours }
  const place = `scale(${size})translate(${-pivot[0]} ${-pivot[1]})`
  function draw(name: string, markup: string): Picture {
    try {
      const shapes = shapesIn(`<g transform="${place}">${markup}</g>`, style)
      return { area: areaOf(shapes), shapes }
    } catch (error) {
      throw new Error(`The drawing of ${name}: ${(error as Error).message}`, { cause: error })
    }
  }
  return {
    middle,
    pictures: Object.fromEntries(Object.entries(pictures).map(([name, markup]) => [name, draw(name, markup)])),
    whole: { name: 'whole', ...whole },
    flash,
  }
}

/** A bite: a short move back, then one forward by `length`. */
export const lunge = ([x, y]: Point, length: number): Part['bite'] => [
  { x: (-x * length) / 4, y: (-y * length) / 4 },
  { x: x * length, y: y * length },
]

/**
 * An invisible element for a figure or one of its parts. The game refers to its id, and platform/figures draws the
 * figure on a canvas.
 */
export const placeholder = (name: string, id: string, inside = '', attributes = '') =>
  `<i id="${id}" class="${name}"${attributes}>${inside}</i>`
