import { drawing } from '../drawings'
import type { Point } from '../stage'

/**
 * What moves is a figure, built of parts. Each part is a picture of its own, so that it can turn without being painted
 * again. `pivot` is the point of the drawing about which the figure turns.
 */
export const partsOf =
  (figure: string, [x, y]: Point) =>
  (part: string, { id = '', inside = `<use href="#${figure}-${part}"/>` } = {}) =>
    `<svg ${id ? `id="${id}"` : `class="${part}"`} viewBox="${x} ${y} 100 100">${inside}</svg>`

/** The parts of some drawings, to be put into a layer once. What drawings have in common is in there once, too. */
export function definitions(names: string[]): string {
  const parts = new Set(
    names.flatMap((name) =>
      drawing(name)
        .defs.trim()
        .split(/\n(?=<\w+ id=)/),
    ),
  )
  return `<svg width="0" height="0"><defs>${[...parts].join('').replaceAll('\n', '')}</defs></svg>`
}
