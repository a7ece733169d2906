import { HEIGHT, type Point, WIDTH } from '../../platform/units'
import { COLUMNS, type Field, MARGIN, ROWS, distance, toPicture } from './field'

/**
 * Smooth outlines around all areas below `level`, as the `d` of an SVG path. They have a point every `gap` units: a
 * larger gap makes them smoother. Outlines shorter than `smallest` are left out.
 */
export function contour(field: Field, level: number, { gap = 84, smallest = 420 } = {}): string {
  const isAtRim = (i: number) =>
    i < COLUMNS || i >= COLUMNS * (ROWS - 1) || i % COLUMNS === 0 || i % COLUMNS === COLUMNS - 1
  const heights = field.map((value, i) => (isAtRim(i) ? 1 : value - level)) // closes all outlines inside the grid
  return ringsOf(heights)
    .filter((ring) => lengthOf(ring) >= smallest)
    .map((ring) => smoothPath(withoutHidden(evenPoints(ring, gap))))
    .join('')
}

/** Finds the rings (closed outlines) around all areas below 0, with the marching squares algorithm. */
function ringsOf(field: Field): Point[][] {
  // In each square of the grid, an outline enters through one side and exits through another. Maps the entry side to
  // the point where the outline crosses it, and to the exit side, through which it enters the next square.
  const entries = new Map<number, { point: Point; exit: number }>()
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
        entries.set(sideOf(corner(last), corner(last + 1)), {
          point: crossing(field, corner(last), corner(last + 1)),
          exit: sideOf(corner(k), corner(k + 1)),
        })
      }
    }
  const rings: Point[][] = []
  for (const [first] of entries) {
    const ring: Point[] = []
    let side = first
    while (entries.has(side)) {
      const { point, exit } = entries.get(side)!
      entries.delete(side)
      ring.push(point)
      side = exit
    }
    rings.push(ring)
  }
  return rings
}

/** A unique number for the side between two neighbouring grid points. */
const sideOf = (a: number, b: number) => 2 * Math.min(a, b) + (Math.abs(a - b) === 1 ? 0 : 1)

/** The point between two neighbouring grid points where the field is 0. */
function crossing(field: Field, a: number, b: number): Point {
  const share = field[a]! / (field[a]! - field[b]!)
  const along = (from: number, to: number) => from + (to - from) * share
  return toPicture(along(a % COLUMNS, b % COLUMNS), along(Math.floor(a / COLUMNS), Math.floor(b / COLUMNS)))
}

const distanceBetween = (a: Point, b: Point) => distance(a[0] - b[0], a[1] - b[1])
const lengthOf = (ring: Point[]) => ring.reduce((sum, point, i) => sum + distanceBetween(ring.at(i - 1)!, point), 0)

/** Resamples an outline with a point about every `gap` units. */
function evenPoints(ring: Point[], gap: number): Point[] {
  const whole = lengthOf(ring)
  const count = Math.max(5, Math.round(whole / gap))
  const points: Point[] = []
  const nextAt = () => (points.length * whole) / count // how far along the outline the next point is
  let walked = 0
  ring.forEach((to, i) => {
    const from = ring.at(i - 1)!
    const length = distanceBetween(from, to)
    while (points.length < count && nextAt() < walked + length) {
      const share = (nextAt() - walked) / length
      points.push([from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share])
    }
    walked += length
  })
  return points
}

// No display shows what is further than this from the picture. There, outlines need only their corners.
const HIDDEN = MARGIN - 70
const hiddenSides = ([x, y]: Point) => [x < -HIDDEN, x > WIDTH + HIDDEN, y < -HIDDEN, y > HEIGHT + HIDDEN]
const isHidden = (point: Point) => hiddenSides(point).includes(true)

function withoutHidden(ring: Point[]): Point[] {
  const points: Point[] = []
  ring.forEach((point, i) => {
    const before = hiddenSides(points.at(-1) ?? ring.at(-1)!)
    const after = hiddenSides(ring[(i + 1) % ring.length]!)
    if (!hiddenSides(point).some((isHidden, side) => isHidden && before[side] && after[side])) points.push(point)
  })
  return points
}

/** A smooth closed path through the points. Rounded relative coordinates keep it short. */
function smoothPath(ring: Point[]): string {
  if (ring.length < 3) return ''
  const at = (i: number) => ring.at(i % ring.length)!
  let [x, y] = at(0).map(Math.round) as [number, number]
  let path = `M${x} ${y}`
  for (let i = 0; i < ring.length; i++) {
    const [from, to] = [at(i), at(i + 1)]
    const [endX, endY] = to.map(Math.round) as [number, number]
    if (isHidden(from) && isHidden(to)) path += `L${endX} ${endY}`
    else {
      const leave = controlPoint(at(i - 1), from, to)
      const arrive = controlPoint(at(i + 2), to, from)
      const curve = [leave[0] - x, leave[1] - y, arrive[0] - x, arrive[1] - y, endX - x, endY - y]
      path += 'c' + curve.map(Math.round).join(' ').replace(/ -/g, '-')
    }
    x = endX
    y = endY
  }
  return path + 'z'
}

/** The first control point of the curve from `here` to `after`: about a third of the way, for a smooth corner. */
function controlPoint(before: Point, here: Point, after: Point): Point {
  const share = distanceBetween(here, after) / (distanceBetween(here, after) + distanceBetween(before, here) || 1) / 3
  return [here[0] + (after[0] - before[0]) * share, here[1] + (after[1] - before[1]) * share]
}
