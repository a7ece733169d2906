import type { Box, Place, Side, Zone } from '../islands/walls'
import type { Thing } from '../islands/things'

export type Step = readonly [x: number, y: number]

/** Collision boxes with a position. Those of a `Barrier` stop the hero, all others stop a turtle or crab. */
export interface Solid {
  name?: string
  boxes: Box[]
  /** The place of a creature or of the hero, if the boxes move with him. They are relative to it. */
  origin?: Place
  thing?: Thing
  /** The bounding box of all boxes, for a quick first test. */
  hull?: Zone
}

/** Whether a zone contains a place. The zone is relative to `origin`. */
export function holds({ x, y }: Zone, place: Place, origin?: Place): boolean {
  const left = origin ? place.x - origin.x : place.x
  if (left <= x[0] || left >= x[1]) return false
  const top = origin ? place.y - origin.y : place.y
  return top > y[0] && top < y[1]
}

/** The first box that contains a place. This is a hot path: it runs a million times in an hour of play. */
export function boxAt({ boxes, origin, hull }: Solid, place: Place): Box | undefined {
  if (hull && !holds(hull, place, origin)) return undefined
  for (const box of boxes) if (holds(box, place, origin)) return box
  return undefined
}

/** The side of a solid at which a place is. Boxes overlap at the corners: there, the nearest edge decides. */
export function sideAt({ boxes, origin }: Solid, place: Place): Side | undefined {
  const x = place.x - (origin?.x ?? 0)
  const y = place.y - (origin?.y ?? 0)
  const depth: Record<Side, (box: Box) => number> = {
    Left: (box) => x - box.x[0],
    Top: (box) => y - box.y[0],
    Right: (box) => box.x[1] - x,
    Bottom: (box) => box.y[1] - y,
  }
  return boxes
    .filter((box) => holds(box, place, origin))
    .map((box) => ({ side: box.push[0]!, depth: depth[box.push[0]!](box) }))
    .sort((a, b) => a.depth - b.depth)[0]?.side
}

/** Takes back the part of a step that leads into a wall. The wall on the Left side of a thing pushes to the left. */
export function bypass(walker: Place, [stepX, stepY]: Step, side: Side) {
  if (side === 'Left' && stepX > 0) walker.x -= stepX
  if (side === 'Right' && stepX < 0) walker.x -= stepX
  if (side === 'Top' && stepY > 0) walker.y -= stepY
  if (side === 'Bottom' && stepY < 0) walker.y -= stepY
}

/**
 * Takes back a step that leads into a box from outside: only its vertical part if that is enough, or its horizontal part,
 * or all of it. `bypass` alone fails at corners, and with steps that are longer than the box is deep.
 */
export function keepOut(walker: Place, before: Place, solids: Solid[]) {
  const isEntered = ({ boxes, origin, hull }: Solid, place: Place) =>
    (!hull || holds(hull, place, origin)) &&
    boxes.some((box) => box.push.length > 0 && holds(box, place, origin) && !holds(box, before, origin))
  if (!solids.some((solid) => isEntered(solid, walker))) return
  const closed = solids.filter((solid) => !isStuckIn(solid, before))
  const isFree = (place: Place) => !closed.some((solid) => isEntered(solid, place))
  const { x, y } = walker
  const places = [
    { x, y },
    { x, y: before.y },
    { x: before.x, y },
  ]
  Object.assign(walker, places.find(isFree) ?? before)
}

/** Whether a place is in the sea, or in the middle of a thing, between its boxes. From there, the way out stays open. */
function isStuckIn({ name, thing, boxes, origin }: Solid, place: Place): boolean {
  if (name === 'shore') return !isAshore(boxes, place)
  const x = place.x - (origin?.x ?? 0)
  const y = place.y - (origin?.y ?? 0)
  const isBehind: Record<Side, (box: Box) => boolean> = {
    Left: (box) => x >= box.x[1],
    Top: (box) => y >= box.y[1],
    Right: (box) => x <= box.x[0],
    Bottom: (box) => y <= box.y[0],
  }
  return thing !== undefined && boxes.every((box) => box.push.every((side) => isBehind[side](box)))
}

/** Whether a place is on land. There, the nearest wall of the shore to the left or right pushes back towards it. */
function isAshore(shore: Box[], { x, y }: Place): boolean {
  const beside = shore.filter((box) => box.y[0] < y && y < box.y[1])
  const left = Math.max(...beside.map((box) => box.x[1]).filter((edge) => edge <= x))
  const right = Math.min(...beside.map((box) => box.x[0]).filter((edge) => edge >= x))
  return beside.some(
    ({ x: [from, to], push }) =>
      (from < x && x < to) || (to === left && push.includes('Right')) || (from === right && push.includes('Left')),
  )
}
