import type { Island } from '../../islands/island'
import type { Trail } from '../../islands/scenery'
import { clamp, HEIGHT, heroToPicture, type Point, WIDTH } from '../../platform/units'
import { type Field, distance, makeField, swell, valueAt } from './field'
import { type ThingSpot, type Spot, distanceToSpots } from './things'

/** An exit at the picture's edge, and the direction that leads inwards. */
export interface Exit {
  x: number
  y: number
  inwards: Point
}

export const exitsOf = (island: Island): Exit[] =>
  island.doors.map(({ boxes, slot }) => {
    const { x, y } = boxes[0]!
    const [middleX, middleY] = heroToPicture((x[0] + x[1]) / 2, (y[0] + y[1]) / 2)
    if (slot === 'left') return { x: 0, y: middleY, inwards: [1, 0] }
    if (slot === 'right') return { x: WIDTH, y: middleY, inwards: [-1, 0] }
    return slot.startsWith('top') ? { x: middleX, y: 0, inwards: [0, 1] } : { x: middleX, y: HEIGHT, inwards: [0, -1] }
  })

// The grid for finding paths
const STEP = 40
const COLUMNS = Math.ceil(WIDTH / STEP)
const ROWS = Math.ceil(HEIGHT / STEP)
const middleOf = (cell: number): Point => [((cell % COLUMNS) + 0.5) * STEP, (Math.floor(cell / COLUMNS) + 0.5) * STEP]
const cellAt = ([x, y]: Point) =>
  clamp(0, Math.floor(x / STEP), COLUMNS - 1) + COLUMNS * clamp(0, Math.floor(y / STEP), ROWS - 1)

/**
 * Connects the exits and the main landmark with paths. They avoid trees, stones, water and flowers that bite. Each path
 * ends where it meets an existing one.
 */
export function findTrails(exits: Exit[], landmark: Spot | undefined, land: Field, things: ThingSpot[]): Trail[] {
  const effort = effortsOf(land, things)
  const entrances = exits.map(({ x, y, inwards: [dx, dy] }) => {
    const inside = (far: number): Point => [x + dx * far, y + dy * far]
    return [inside(-90), inside(0), inside(100), middleOf(cellAt(inside(200)))]
  })
  const trails: Trail[] = entrances.map((points) => ({ points }))
  const [first, ...others] = [
    ...(landmark ? [cellAt([landmark.x, landmark.y])] : []),
    ...entrances.map((entrance) => cellAt(entrance[3]!)),
  ]
  // Paths end below the landmark. Half its size, because it doesn't stretch with the display as the ground does.
  const core = landmark && { ...landmark, halfWidth: landmark.halfWidth / 2, halfHeight: landmark.halfHeight / 2 }
  const isOutside = ([x, y]: Point) => !core || distanceToSpots([core], x, y) > 0
  const joined = new Set([first!])
  const open = new Set(others)
  while (open.size) {
    const path = cheapestPath(joined, open, effort)
    if (!path) break
    open.delete(path[0]!)
    for (const cell of path) joined.add(cell)
    trails.push({ points: roundCorners(path.map(middleOf).filter(isOutside)) })
  }
  return trails
}

/** The cost of crossing each cell of the grid. Paths can't cross cells that cost Infinity. */
const effortsOf = (land: Field, things: ThingSpot[]) =>
  Array.from({ length: COLUMNS * ROWS }, (_, cell) => {
    const [x, y] = middleOf(cell)
    const toCoast = -valueAt(land, x, y)
    if (toCoast < 60) return Infinity
    const wandering = 0.35 * Math.sin(x * 0.013 + y * 0.007) * Math.sin(y * 0.011 - x * 0.005)
    let effort = 1 + wandering + 60 / toCoast
    for (const thing of things) {
      const room = distance(x - thing.x, y - thing.y) - thing.reach
      if (room < 0) return Infinity
      if (room < 90) effort += (90 - room) / 30
    }
    return effort
  })

/** The cheapest path between any open cell and any joined one. */
function cheapestPath(joined: Set<number>, open: Set<number>, effort: number[]): number[] | undefined {
  const costs = new Map([...joined].map((cell) => [cell, 0]))
  const cameFrom = new Map<number, number>()
  const costOf = (cell: number) => costs.get(cell) ?? Infinity
  const reached = [...joined]
  // The loop adds cells to `reached` until no path gets cheaper.
  for (const cell of reached) {
    const column = cell % COLUMNS
    const row = Math.floor(cell / COLUMNS)
    for (let y = Math.max(0, row - 1); y <= Math.min(row + 1, ROWS - 1); y++)
      for (let x = Math.max(0, column - 1); x <= Math.min(column + 1, COLUMNS - 1); x++) {
        const next = x + COLUMNS * y
        const cost = costOf(cell) + effort[next]! * (x === column || y === row ? 1 : Math.SQRT2)
        if (cost >= costOf(next)) continue
        costs.set(next, cost)
        cameFrom.set(next, cell)
        reached.push(next)
      }
  }
  const end = [...open].reduce((best, cell) => (costOf(cell) < costOf(best) ? cell : best))
  if (!costs.has(end)) return undefined
  const path = []
  for (let cell: number | undefined = end; cell !== undefined; cell = cameFrom.get(cell)) path.push(cell)
  return path
}

/** Smooths a path, then keeps every third point. */
function roundCorners(path: Point[]): Point[] {
  for (let round = 0; round < 6; round++)
    path = path.map((point, i) => {
      const before = path[i - 1]
      const after = path[i + 1]
      if (!before || !after) return point
      return [(before[0] + 2 * point[0] + after[0]) / 4, (before[1] + 2 * point[1] + after[1]) / 4]
    })
  return path.filter((_, i) => i % 3 === 0 || i === path.length - 1)
}

/**
 * The distances to all paths, and to their sandy parts: near the exits, and wherever a path has a width of its own. They
 * are negative inside.
 */
export function trailFields(trails: Trail[], exits: Exit[]): { path: Field; sand: Field } {
  const pieces = trails.flatMap(({ points, width }) =>
    points.slice(1).map((to, i) => ({ from: points[i]!, to, width })),
  )
  const toExit = (x: number, y: number) => Math.min(...exits.map((exit) => distance(exit.x - x, exit.y - y)))
  const isNearExit = ([x, y]: Point) => toExit(x, y) < 270
  const sandy = pieces.filter(({ from, to, width }) => width || (isNearExit(from) && isNearExit(to)))
  return {
    path: distancesTo(pieces, (x, y) => 42 + 48 * Math.max(0, 1 - toExit(x, y) / 420)),
    sand: distancesTo(sandy, (x, y) => 84 - 0.1 * toExit(x, y) + 8 * swell(x * 2, y * 2, 1)),
  }
}

const FAR = 100 // no outline needs greater distances
type Piece = { from: Point; to: Point; width?: number }
const distancesTo = (pieces: Piece[], usualWidth: (x: number, y: number) => number) =>
  makeField((x, y) => {
    const usual = usualWidth(x, y)
    let nearest = FAR
    for (const { from, to, width = usual } of pieces) {
      const [dx, dy] = [to[0] - from[0], to[1] - from[1]]
      const along = clamp(0, ((x - from[0]) * dx + (y - from[1]) * dy) / (dx * dx + dy * dy || 1), 1)
      nearest = Math.min(nearest, distance(x - from[0] - dx * along, y - from[1] - dy * along) - width)
    }
    return nearest
  })
