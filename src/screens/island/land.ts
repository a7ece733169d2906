import type { Zone } from '../../islands/walls'
import { HEIGHT, heroToPicture, type Point, WIDTH } from '../../platform/units'
import { distance } from './field'

/**
 * The outline of the land inside the walls of the shore: the corners of the area that the hero's centre can reach,
 * clockwise. `yards` are additional land behind the walls.
 */
export function landOutline(walls: Zone[], yards: Zone[]): Point[] {
  // The edges of all walls split the picture into cells. The largest enclosed group of free cells is the land.
  const cuts = (axis: 'x' | 'y') =>
    [...new Set([...walls, ...yards].flatMap((zone) => zone[axis]))].sort((a, b) => a - b)
  const xs = cuts('x')
  const ys = cuts('y')
  const columns = xs.length - 1
  const rows = ys.length - 1
  const cells = Array.from({ length: columns * rows }, (_, i) => {
    const column = i % columns
    const row = Math.floor(i / columns)
    const [left, right, top, bottom] = [xs[column]!, xs[column + 1]!, ys[row]!, ys[row + 1]!]
    return {
      x: (left + right) / 2,
      y: (top + bottom) / 2,
      area: (right - left) * (bottom - top),
      isAtRim: column === 0 || column === columns - 1 || row === 0 || row === rows - 1,
    }
  })
  const isIn = (zones: Zone[], i: number) => {
    const { x, y } = cells[i]!
    return zones.some((zone) => x > zone.x[0] && x < zone.x[1] && y > zone.y[0] && y < zone.y[1])
  }
  const neighbours = (i: number) => [i - columns, i + 1, i + columns, i - 1] // above, right, below, left

  let land: Set<number> | undefined
  let largest = 0
  const free = new Set(cells.map((_, i) => i).filter((i) => !isIn(walls, i)))
  for (const first of free) {
    const group = new Set([first])
    for (const i of group) {
      free.delete(i)
      for (const next of neighbours(i)) if (free.has(next)) group.add(next)
    }
    const members = [...group].map((i) => cells[i]!)
    const area = members.reduce((sum, cell) => sum + cell.area, 0)
    if (area <= largest || members.some((cell) => cell.isAtRim)) continue
    land = group
    largest = area
  }
  if (!land) throw new Error('The walls of the shore do not enclose any land.')
  for (let i = 0; i < cells.length; i++) if (isIn(yards, i)) land.add(i)
  return outlineOf(land, neighbours, columns).map(([column, row]) => heroToPicture(xs[column]!, ys[row]!))
}

/** Joins the outer sides of the cells to an outline, clockwise. */
function outlineOf(cells: Set<number>, neighbours: (i: number) => number[], columns: number): Point[] {
  const ends = new Map<number, number>()
  for (const i of cells) {
    const corner = i + Math.floor(i / columns) // a row has one corner more than it has cells
    const square = [corner, corner + 1, corner + columns + 2, corner + columns + 1]
    neighbours(i).forEach((next, side) => {
      if (!cells.has(next)) ends.set(square[side]!, square[(side + 1) % 4]!)
    })
  }
  const [first] = ends.keys()
  const path: Point[] = []
  let at = first!
  do {
    path.push([at % (columns + 1), Math.floor(at / (columns + 1))])
    at = ends.get(at)!
  } while (at !== first)
  return path.filter(([x, y], i) => {
    const before = path.at(i - 1)!
    const after = path[(i + 1) % path.length]!
    const isStraight = (before[0] === x && x === after[0]) || (before[1] === y && y === after[1])
    return !isStraight
  })
}

/** A side of the outline: its x if it is vertical, or else its y, and the direction (1 or -1) away from the land. */
interface Side {
  isVertical: boolean
  at: number
  outwards: number
}
const sidesOf = (corners: Point[]): Side[] =>
  corners.map(([x, y], i) => {
    const [nextX, nextY] = corners[(i + 1) % corners.length]!
    return x === nextX
      ? { isVertical: true, at: x, outwards: Math.sign(nextY - y) }
      : { isVertical: false, at: y, outwards: Math.sign(x - nextX) }
  })
const cornersOf = (sides: Side[]): Point[] =>
  sides.map(({ isVertical, at }, i) => {
    const before = sides.at(i - 1)!.at
    return isVertical ? [at, before] : [before, at]
  })

const NEAR_EDGE = 107
const FAR_OUT = 500

/**
 * Returns a function that measures how far a point is from the coast, negative on land. Land that ends close to the
 * picture's edge continues beyond it, so that it gets no beach there.
 */
export function distanceToLand(outline: Point[]): (x: number, y: number) => number {
  const corners = cornersOf(
    sidesOf(outline).map((side) => {
      const end = side.isVertical ? WIDTH : HEIGHT
      if (side.outwards < 0 && side.at < NEAR_EDGE) return { ...side, at: -FAR_OUT }
      if (side.outwards > 0 && side.at > end - NEAR_EDGE) return { ...side, at: end + FAR_OUT }
      return side
    }),
  )
  const sides = corners.map(([x, y], i) => {
    const [nextX, nextY] = corners[(i + 1) % corners.length]!
    return { left: Math.min(x, nextX), right: Math.max(x, nextX), top: Math.min(y, nextY), bottom: Math.max(y, nextY) }
  })
  return (x, y) => {
    let nearest = Infinity
    let isInside = false
    for (const { left, right, top, bottom } of sides) {
      const outsideX = Math.max(left - x, 0, x - right)
      const outsideY = Math.max(top - y, 0, y - bottom)
      nearest = Math.min(nearest, distance(outsideX, outsideY))
      if (top <= y && y < bottom && x < left) isInside = !isInside // each vertical side to the right toggles it
    }
    return isInside ? -nearest : nearest
  }
}
