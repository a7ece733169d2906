import { HEIGHT, type Point, WIDTH } from '../../platform/units'
import { COLUMNS, type Field, MARGIN, ROWS, distance, toPicture } from './field'

/**
 * The soft line round everything below `level`, as the `d` of an SVG path, with a point every `gap` units: fewer
 * points, calmer line. Rings shorter than `smallest` are left out.
 */
export function contour(field: Field, level: number, { gap = 84, smallest = 420 } = {}): string {
  const isAtRim = (i: number) =>
    i < COLUMNS || i >= COLUMNS * (ROWS - 1) || i % COLUMNS === 0 || i % COLUMNS === COLUMNS - 1
  const heights = field.map((value, i) => (isAtRim(i) ? 1 : value - level)) // so that no line runs off the grid
  return ringsOf(heights)
    .filter((ring) => lengthOf(ring) >= smallest)
    .map((ring) => softLine(withoutHidden(evenPoints(ring, gap))))
    .join('')
}

/** The rings of points round everything below 0, found by marching squares. */
function ringsOf(field: Field): Point[][] {
  // In each square of the grid a line comes in over one side and leaves over another. Each way out is kept under the
  // side at which the line came in, in the next square.
  const exits = new Map<number, { point: Point; next: number }>()
  for (let row = 0; row < ROWS - 1; row++)
    for (let column = 0; column < COLUMNS - 1; column++) {
      const i = column + COLUMNS * row
      const corners = [i, i + 1, i + 1 + COLUMNS, i + COLUMNS]
      const corner = (k: number) => corners[k % 4]!
      const isInside = (k: number) => field[corner(k)]! < 0
      for (let k = 0; k < 4; k++) {
        if (isInside(k) || !isInside(k + 1)) continue
        let last = k + 1
        while (isInside(last + 1)) last++
        exits.set(sideOf(corner(last), corner(last + 1)), {
          point: crossing(field, corner(last), corner(last + 1)),
          next: sideOf(corner(k), corner(k + 1)),
        })
      }
    }
  const rings: Point[][] = []
  for (const [first] of exits) {
    const ring: Point[] = []
    for (let side = first, exit = exits.get(side); exit; exit = exits.get(side)) {
      exits.delete(side)
      ring.push(exit.point)
      side = exit.next
    }
    rings.push(ring)
  }
  return rings
}

/** A number for the side between two neighbours of the grid. */
const sideOf = (a: number, b: number) => 2 * Math.min(a, b) + (Math.abs(a - b) === 1 ? 0 : 1)

function crossing(field: Field, a: number, b: number): Point {
  const share = field[a]! / (field[a]! - field[b]!)
  const along = (from: number, to: number) => from + (to - from) * share
  return toPicture(along(a % COLUMNS, b % COLUMNS), along(Math.floor(a / COLUMNS), Math.floor(b / COLUMNS)))
}

const apart = (a: Point, b: Point) => distance(a[0] - b[0], a[1] - b[1])
const lengthOf = (ring: Point[]) => ring.reduce((sum, point, i) => sum + apart(ring.at(i - 1)!, point), 0)

/** The same ring with a point about every `gap` units. */
function evenPoints(ring: Point[], gap: number): Point[] {
  const whole = lengthOf(ring)
  const count = Math.max(5, Math.round(whole / gap))
  const points: Point[] = []
  let run = 0
  ring.forEach((to, i) => {
    const from = ring.at(i - 1)!
    const length = apart(from, to)
    for (let at = 0; points.length < count && (at = (points.length * whole) / count) < run + length;) {
      const share = (at - run) / length
      points.push([from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share])
    }
    run += length
  })
  return points
}

// Where no display reaches only corners are needed.
const HIDDEN = MARGIN - 70
const beyond = ([x, y]: Point) => [x < -HIDDEN, x > WIDTH + HIDDEN, y < -HIDDEN, y > HEIGHT + HIDDEN]
const isBeyond = (point: Point) => beyond(point).includes(true)
function withoutHidden(ring: Point[]): Point[] {
  const points: Point[] = []
  ring.forEach((point, i) => {
    const before = beyond(points.at(-1) ?? ring.at(-1)!)
    const after = beyond(ring[(i + 1) % ring.length]!)
    if (!beyond(point).some((is, side) => is && before[side] && after[side])) points.push(point)
  })
  return points
}

/** A soft closed line through the points, in whole numbers, each counted from the last so that they stay short. */
function softLine(ring: Point[]): string {
  if (ring.length < 3) return ''
  const at = (i: number) => ring.at(i % ring.length)!
  let [x, y] = at(0).map(Math.round) as [number, number]
  let path = `M${x} ${y}`
  for (let i = 0; i < ring.length; i++) {
    const [from, to] = [at(i), at(i + 1)]
    const [endX, endY] = to.map(Math.round) as [number, number]
    if (isBeyond(from) && isBeyond(to)) path += `L${endX} ${endY}`
    else {
      const leave = bend(at(i - 1), from, to)
      const arrive = bend(at(i + 2), to, from)
      const curve = [leave[0] - x, leave[1] - y, arrive[0] - x, arrive[1] - y, endX - x, endY - y]
      path += 'c' + curve.map(Math.round).join(' ').replace(/ -/g, '-')
    }
    x = endX
    y = endY
  }
  return path + 'z'
}

/** Where the line that comes from `before` heads at `here`; the pull is weaker where the next stretch is much longer. */
function bend(before: Point, here: Point, after: Point): Point {
  const share = apart(here, after) / (apart(here, after) + apart(before, here) || 1) / 3
  return [here[0] + (after[0] - before[0]) * share, here[1] + (after[1] - before[1]) * share]
}
