import type { Picture, Shape } from '../../platform/figures/model'
import type { Point } from '../../platform/units'

/** How many numbers each command of an SVG path takes. */
const NUMBERS: Record<string, number> = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7 }

/** Points whose bounding box contains the path: ends of lines and control points of curves. */
function pointsAround(path: string): Point[] {
  const points: Point[] = []
  let start: Point = [0, 0]
  let [x, y] = start
  const addPoint = (to: Point) => points.push(([x, y] = to))
  for (const [, letter, list] of path.matchAll(/([a-z])([^a-z]*)/gi)) {
    const command = letter!.toLowerCase()
    const numbers = (list!.match(/-?(\d+\.?\d*|\.\d+)/g) ?? []).map(Number)
    const size = NUMBERS[command]
    if (size && numbers.length % size) throw new Error(`a number or a space is missing in "${letter}${list}"`)
    if (!size) [x, y] = start // the path is closed
    for (let i = 0; size && i < numbers.length; i += size) {
      const [left, top] = letter === command ? [x, y] : [0, 0]
      const step = numbers.slice(i, i + size)
      if (command === 'h') addPoint([left + step[0]!, y])
      else if (command === 'v') addPoint([x, top + step[0]!])
      else if (command === 'a') {
        const [rx, ry, , , , endX, endY] = step as [number, number, number, number, number, number, number]
        const [middleX, middleY] = [(x + left + endX) / 2, (y + top + endY) / 2]
        points.push([middleX - rx, middleY - ry], [middleX + rx, middleY + ry])
        addPoint([left + endX, top + endY])
      } else {
        if (command === 's' || command === 't') {
          const [controlX, controlY] = points.at(-2) ?? [x, y]
          points.push([2 * x - controlX, 2 * y - controlY]) // these curves mirror the last control point
        }
        for (let at = 0; at < size; at += 2) addPoint([left + step[at]!, top + step[at + 1]!])
      }
      if (command === 'm' && i === 0) start = [x, y]
    }
  }
  return points
}

/** The bounding box of shapes with their outlines: left, top, width and height. */
export function areaOf(shapes: Shape[]): Picture['area'] {
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity]
  for (const { path, inks, matrix } of shapes) {
    const [a, b, c, d, e, f] = matrix
    const halfLine = (Math.max(...inks.map(([, line = 0]) => line)) / 2) * Math.sqrt(Math.abs(a * d - b * c))
    for (const [x, y] of pointsAround(path)) {
      left = Math.min(left, a * x + c * y + e - halfLine)
      right = Math.max(right, a * x + c * y + e + halfLine)
      top = Math.min(top, b * x + d * y + f - halfLine)
      bottom = Math.max(bottom, b * x + d * y + f + halfLine)
    }
  }
  return [left, top, right - left, bottom - top]
}
