import { holds } from '../src/game/walls'
import type { Island } from '../src/islands/island'
import type { Place, Zone } from '../src/islands/walls'

/** A button, and how long to hold it. */
export interface Move {
  button: 'forwards' | 'left' | 'right'
  ms: number
}
type Pose = Place & { rotate: number }

const CELL = 0.5
const MAX_MOVES_WITHOUT_PROGRESS = 4
const MAX_DETOURS = 20
const MARGIN = 12 // the hero's place is the corner of his picture, which can lie outside the island's
const COLUMNS = (100 + 2 * MARGIN) / CELL
const cellOf = ({ x, y }: Place) => Math.round((x + MARGIN) / CELL) + COLUMNS * Math.round((y + MARGIN) / CELL)
const placeOf = (cell: number) => ({
  x: (cell % COLUMNS) * CELL - MARGIN,
  y: Math.floor(cell / COLUMNS) * CELL - MARGIN,
})

/** Everything solid that stands still and has not been destroyed. */
function obstacles(island: Island, isDestroyed: (name: string) => boolean): Zone[] {
  const walls = island.walls.filter(({ name }) => !/^(door|turtle|crab)/.test(name) && !isDestroyed(name))
  return [...walls.flatMap(({ boxes }) => boxes), ...(island.shoreBackwards ?? [])]
}

/** The shortest ways to a goal: for each cell the next one, and how many steps are left. Both are -1 without a way. */
interface Routes {
  next: Int32Array
  distance: Int32Array
}

const NEIGHBOURS = [1, -1, COLUMNS, -COLUMNS, COLUMNS + 1, COLUMNS - 1, 1 - COLUMNS, -1 - COLUMNS]
const isInside = ({ x, y }: Place) => x > 1 - MARGIN && x < 100 && y > 1 - MARGIN && y < 100

function findRoutes(island: Island, goal: Zone, isDestroyed: (name: string) => boolean, clearance: number): Routes {
  const isFree = new Uint8Array(COLUMNS * COLUMNS).fill(1)
  for (const { x, y } of obstacles(island, isDestroyed))
    forEachCell({ x: [x[0] - clearance, x[1] + clearance], y: [y[0] - clearance, y[1] + clearance] }, (cell) => {
      isFree[cell] = 0
    })
  const next = new Int32Array(COLUMNS * COLUMNS).fill(-1)
  const distance = new Int32Array(COLUMNS * COLUMNS).fill(-1)
  const queue: number[] = []
  forEachCell({ x: [goal.x[0] + 1, goal.x[1] - 1], y: [goal.y[0] + 1, goal.y[1] - 1] }, (cell) => {
    if (!isFree[cell]) return
    next[cell] = cell
    distance[cell] = 0
    queue.push(cell)
  })
  for (const cell of queue)
    for (const step of NEIGHBOURS) {
      const neighbour = cell + step
      if (!isFree[neighbour] || distance[neighbour] !== -1 || !isInside(placeOf(neighbour))) continue
      next[neighbour] = cell
      distance[neighbour] = distance[cell]! + 1
      queue.push(neighbour)
    }
  return { next, distance }
}

function forEachCell(zone: Zone, call: (cell: number) => void) {
  const first = cellOf({ x: Math.max(1 - MARGIN, zone.x[0]), y: Math.max(1 - MARGIN, zone.y[0]) })
  const last = cellOf({ x: Math.min(100, zone.x[1]), y: Math.min(100, zone.y[1]) })
  const width = (last % COLUMNS) - (first % COLUMNS)
  for (let row = first; row <= last; row += COLUMNS)
    for (let cell = row; cell <= row + width; cell++) if (holds(zone, placeOf(cell))) call(cell)
}

/** Returns a function that tells whether a place of the island can be reached from `start`. */
export function reachable(island: Island, start: Place): (place: Place) => boolean {
  const goal: Zone = { x: [start.x - 2, start.x + 2], y: [start.y - 2, start.y + 2] }
  const { distance } = findRoutes(island, goal, () => false, 0)
  const offsets = [-CELL / 2, CELL / 2] // a place at a wall has free cells on one side only
  return ({ x, y }) => offsets.some((dx) => offsets.some((dy) => distance[cellOf({ x: x + dx, y: y + dy })]! >= 0))
}

/** The number of 15-degree turns from one heading to another, the short way round. Turns to the left are negative. */
export const turnsTo = (heading: number, from: number) => (((((heading - from) / 15) % 24) + 36) % 24) - 12

/**
 * Finds the way into a zone. It yields the buttons to hold, and takes the hero's new place and heading after each.
 * Returns whether he got there.
 */
export function* findWay(
  island: Island,
  goal: Zone,
  isDestroyed: (name: string) => boolean = () => false,
): Generator<Move, boolean, Pose> {
  let place = yield { button: 'forwards', ms: 50 } // the buttons of a place show only after a step
  let detours = 0
  for (const clearance of [0.8, 0.3, 0]) {
    const { next, distance } = findRoutes(island, goal, isDestroyed, clearance)
    let shortest = Infinity
    let movesLeft = MAX_MOVES_WITHOUT_PROGRESS
    while (detours < MAX_DETOURS) {
      if (holds(goal, place)) return true
      let cell = nearestRoute(distance, cellOf(place))
      if (cell === undefined) break
      const remaining = distance[cell]!
      if (remaining < shortest) {
        shortest = remaining
        movesLeft = MAX_MOVES_WITHOUT_PROGRESS
      } else if (--movesLeft < 0) {
        // a creature blocks the way: walk around it
        place = yield { button: ++detours % 3 ? 'left' : 'right', ms: 80 * 6 }
        place = yield { button: 'forwards', ms: 700 }
        shortest = Infinity
        continue
      }
      for (let step = 0; step < 5; step++) cell = next[cell]!
      const { x, y } = placeOf(cell)
      const heading = Math.round((Math.atan2((x - place.x) / 0.75, place.y - y) * 180) / Math.PI / 15) * 15
      const turns = turnsTo(heading, place.rotate)
      if (turns) place = yield { button: turns > 0 ? 'right' : 'left', ms: 80 * Math.abs(turns) }
      place = yield { button: 'forwards', ms: remaining < 6 ? 50 : 150 }
    }
  }
  return holds(goal, place)
}

/** The closest cell from which the goal can be reached. */
function nearestRoute(distance: Int32Array, cell: number): number | undefined {
  for (let radius = 0; radius < 8; radius++)
    for (let dy = -radius; dy <= radius; dy++)
      for (let dx = -radius; dx <= radius; dx++)
        if (distance[cell + dx + COLUMNS * dy]! >= 0) return cell + dx + COLUMNS * dy
  return undefined
}
