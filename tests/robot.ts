import { holds } from '../src/game/walls'
import type { Island } from '../src/islands/island'
import type { Place, Zone } from '../src/islands/walls'

/** A button that the robot holds for a while, as a player would. */
export interface Move {
  button: 'forwards' | 'left' | 'right'
  ms: number
}
type Pose = Place & { rotate: number }

const CELL = 0.5
const PATIENCE = 4 // moves without getting closer
const MOST_DETOURS = 20
const MARGIN = 12 // the character's corner can be a little outside the picture
const SIDE = (100 + 2 * MARGIN) / CELL
const cellOf = ({ x, y }: Place) => Math.round((x + MARGIN) / CELL) + SIDE * Math.round((y + MARGIN) / CELL)
const middleOf = (cell: number) => ({ x: (cell % SIDE) * CELL - MARGIN, y: Math.floor(cell / SIDE) * CELL - MARGIN })

/** What the robot keeps away from: all that is solid and stands still, less what has been destroyed. */
function obstacles(island: Island, isGone: (name: string) => boolean): Zone[] {
  const walls = island.walls.filter(({ name }) => !/^(door|turtle|crab)/.test(name) && !isGone(name))
  return [...walls.flatMap(({ boxes }) => boxes), ...(island.shoreBackwards ?? [])]
}

/** The ways to a goal from everywhere: for each cell the next one and the steps that are left, or -1. */
interface Routes {
  next: Int32Array
  left: Int32Array
}

const NEIGHBOURS = [1, -1, SIDE, -SIDE, SIDE + 1, SIDE - 1, 1 - SIDE, -1 - SIDE]
const isInside = ({ x, y }: Place) => x > 1 - MARGIN && x < 100 && y > 1 - MARGIN && y < 100

function routes(island: Island, goal: Zone, isGone: (name: string) => boolean, clearance: number): Routes {
  const isFree = new Uint8Array(SIDE * SIDE).fill(1)
  for (const { x, y } of obstacles(island, isGone))
    forCells({ x: [x[0] - clearance, x[1] + clearance], y: [y[0] - clearance, y[1] + clearance] }, (cell) => {
      isFree[cell] = 0
    })
  const next = new Int32Array(SIDE * SIDE).fill(-1)
  const left = new Int32Array(SIDE * SIDE).fill(-1)
  const queue: number[] = []
  forCells({ x: [goal.x[0] + 1, goal.x[1] - 1], y: [goal.y[0] + 1, goal.y[1] - 1] }, (cell) => {
    if (!isFree[cell]) return
    next[cell] = cell
    left[cell] = 0
    queue.push(cell)
  })
  for (const cell of queue)
    for (const step of NEIGHBOURS) {
      const neighbour = cell + step
      if (!isFree[neighbour] || left[neighbour] !== -1 || !isInside(middleOf(neighbour))) continue
      next[neighbour] = cell
      left[neighbour] = left[cell]! + 1
      queue.push(neighbour)
    }
  return { next, left }
}

/** Calls for each cell whose middle lies in the zone. */
function forCells(zone: Zone, call: (cell: number) => void) {
  const first = cellOf({ x: Math.max(1 - MARGIN, zone.x[0]), y: Math.max(1 - MARGIN, zone.y[0]) })
  const last = cellOf({ x: Math.min(100, zone.x[1]), y: Math.min(100, zone.y[1]) })
  const width = (last % SIDE) - (first % SIDE)
  for (let row = first; row <= last; row += SIDE)
    for (let cell = row; cell <= row + width; cell++) if (holds(zone, middleOf(cell))) call(cell)
}

/** All places of an island that can be reached from one of them, up to the walls. */
export function reachable(island: Island, from: Place): (place: Place) => boolean {
  const { left } = routes(island, { x: [from.x - 2, from.x + 2], y: [from.y - 2, from.y + 2] }, () => false, 0)
  const beside = [0, CELL]
  return ({ x, y }) =>
    beside.some((dx) => beside.some((dy) => left[cellOf({ x: x + dx - CELL / 2, y: y + dy - CELL / 2 })]! >= 0))
}

/** How many turns of 15 degrees lead from one heading to another, the short way; to the left they are negative. */
export const turnsTo = (heading: number, from: number) => (((((heading - from) / 15) % 24) + 36) % 24) - 12

/**
 * Finds the way into a zone by the buttons alone. It yields one move after another and wants to know the place that each
 * led to. Returns whether it got there.
 */
export function* walkInto(
  island: Island,
  goal: Zone,
  isGone: (name: string) => boolean = () => false,
): Generator<Move, boolean, Pose> {
  let place = yield { button: 'forwards', ms: 50 } // what one can do there shows with a step
  let detours = 0
  for (const clearance of [0.8, 0.3, 0]) {
    const { next, left } = routes(island, goal, isGone, clearance)
    let closest = Infinity
    let patience = PATIENCE
    while (detours < MOST_DETOURS) {
      if (holds(goal, place)) return true
      let cell = nearest(left, cellOf(place))
      if (cell === undefined) break
      const far = left[cell]!
      if (far < closest) {
        closest = far
        patience = PATIENCE
      } else if (--patience < 0) {
        // a creature stands in the way: round it
        place = yield { button: ++detours % 3 ? 'left' : 'right', ms: 80 * 6 }
        place = yield { button: 'forwards', ms: 700 }
        closest = Infinity
        continue
      }
      for (let ahead = 0; ahead < 5; ahead++) cell = next[cell]!
      const { x, y } = middleOf(cell)
      const heading = Math.round((Math.atan2((x - place.x) / 0.75, place.y - y) * 180) / Math.PI / 15) * 15
      const turns = turnsTo(heading, place.rotate)
      if (turns) place = yield { button: turns > 0 ? 'right' : 'left', ms: 80 * Math.abs(turns) }
      place = yield { button: 'forwards', ms: far < 6 ? 50 : 150 }
    }
  }
  return holds(goal, place)
}

/** The closest cell from which there is a way. */
function nearest(left: Int32Array, cell: number): number | undefined {
  for (let far = 0; far < 8; far++)
    for (let dy = -far; dy <= far; dy++)
      for (let dx = -far; dx <= far; dx++) if (left[cell + dx + SIDE * dy]! >= 0) return cell + dx + SIDE * dy
  return undefined
}
