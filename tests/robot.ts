import { holds } from '../src/game/walls'
import type { Island, Zone } from '../src/islands/island'

/** A button that the robot holds for a while, as a player would. */
export interface Move {
  button: 'forwards' | 'left' | 'right'
  ms: number
}
export interface Place {
  x: number
  y: number
  rotate: number
}
interface Point {
  x: number
  y: number
}

const CELL = 0.5
const MARGIN = 12 // the character's corner can be a little outside the picture
const SIDE = (100 + 2 * MARGIN) / CELL
const cellOf = ({ x, y }: Point) => Math.round((x + MARGIN) / CELL) + SIDE * Math.round((y + MARGIN) / CELL)
const middleOf = (cell: number) => ({ x: (cell % SIDE) * CELL - MARGIN, y: Math.floor(cell / SIDE) * CELL - MARGIN })

/** What the robot keeps away from: all that is solid and stands still, less what has been destroyed. */
function obstacles(island: Island, isGone: (name: string) => boolean): Zone[] {
  const shoreBackwards = (island.wallsBackwards ?? []).filter(({ name }) => name === 'shore')
  const walls = [...island.walls, ...shoreBackwards]
  return walls
    .filter(({ name }) => !/^(door|turtle|crab)/.test(name) && !isGone(name))
    .flatMap(({ boxes = [] }) => boxes)
}

/** For each place from which the goal can be reached: the next one on the way. */
function routes(island: Island, goal: Zone, isGone: (name: string) => boolean, clearance: number): Map<number, number> {
  const boxes = obstacles(island, isGone).map(({ x, y }): Zone => ({
    x: [x[0] - clearance, x[1] + clearance],
    y: [y[0] - clearance, y[1] + clearance],
  }))
  const isFree = (cell: number) => !boxes.some((box) => holds(box, middleOf(cell)))
  const inner: Zone = { x: [goal.x[0] + 1, goal.x[1] - 1], y: [goal.y[0] + 1, goal.y[1] - 1] } // not just its edge
  const next = new Map<number, number>()
  const queue: number[] = []
  for (let cell = 0; cell < SIDE * SIDE; cell++)
    if (holds(inner, middleOf(cell)) && isFree(cell)) {
      next.set(cell, cell)
      queue.push(cell)
    }
  for (const cell of queue)
    for (const neighbour of [1, -1, SIDE, -SIDE, SIDE + 1, SIDE - 1, 1 - SIDE, -1 - SIDE].map((step) => cell + step)) {
      const { x, y } = middleOf(neighbour)
      if (next.has(neighbour) || x < -MARGIN + 1 || x > 100 || y < -MARGIN + 1 || y > 100 || !isFree(neighbour))
        continue
      next.set(neighbour, cell)
      queue.push(neighbour)
    }
  return next
}

/** All places of an island that can be reached from one of them, up to the walls. */
export function reachable(island: Island, from: Point): (place: Point) => boolean {
  const cells = routes(island, { x: [from.x - 2, from.x + 2], y: [from.y - 2, from.y + 2] }, () => false, 0)
  const beside = [0, CELL]
  return ({ x, y }) =>
    beside.some((dx) => beside.some((dy) => cells.has(cellOf({ x: x + dx - CELL / 2, y: y + dy - CELL / 2 }))))
}

/**
 * Finds the way into a zone by the buttons alone. It yields one move after another and wants to know the place that each
 * led to. Returns whether it got there.
 */
export function* walkInto(
  island: Island,
  goal: Zone,
  isGone: (name: string) => boolean = () => false,
): Generator<Move, boolean, Place> {
  let place = yield { button: 'forwards', ms: 50 } // what one can do there shows with a step
  for (const clearance of [0.8, 0.3, 0]) {
    const next = routes(island, goal, isGone, clearance)
    for (let tries = 0; tries < 400; tries++) {
      if (holds(goal, place)) return true
      let cell = nearest(next, cellOf(place))
      if (cell === undefined) break
      for (let ahead = 0; ahead < 5; ahead++) cell = next.get(cell)!
      const { x, y } = middleOf(cell)
      const heading = Math.round((Math.atan2((x - place.x) / 0.75, place.y - y) * 180) / Math.PI / 15) * 15
      const turns = (((((heading - place.rotate) / 15) % 24) + 36) % 24) - 12
      if (turns) place = yield { button: turns > 0 ? 'right' : 'left', ms: 80 * Math.abs(turns) }
      const before = place
      place = yield { button: 'forwards', ms: 150 }
      if (Math.abs(place.x - before.x) + Math.abs(place.y - before.y) > 0.3) continue
      yield { button: tries % 3 ? 'left' : 'right', ms: 80 * 6 } // a creature stands in the way: round it
      place = yield { button: 'forwards', ms: 900 }
    }
  }
  return holds(goal, place)
}

/** The closest cell from which there is a way. */
function nearest(next: Map<number, number>, cell: number): number | undefined {
  for (let far = 0; far < 8; far++)
    for (let dy = -far; dy <= far; dy++)
      for (let dx = -far; dx <= far; dx++) if (next.has(cell + dx + SIDE * dy)) return cell + dx + SIDE * dy
  return undefined
}
