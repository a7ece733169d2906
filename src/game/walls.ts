import type { Box, Place, Side, Zone } from '../islands/walls'
import type { Thing } from '../islands/things'

export type Step = readonly [x: number, y: number]

/** Boxes that stand still, or move with somebody; around a thing, or along a shore. */
export interface Solid {
  name?: string
  boxes: Box[]
  around?: Place
  thing?: Thing
  /** All its boxes lie in there: who is elsewhere need not be tested against each. */
  hull?: Zone
}

export function holds({ x, y }: Zone, who: Place, around?: Place): boolean {
  const left = around ? who.x - around.x : who.x
  if (left <= x[0] || left >= x[1]) return false
  const top = around ? who.y - around.y : who.y
  return top > y[0] && top < y[1]
}

/** The first box that holds somebody. Asked a million times in an hour of play. */
export function boxAt({ boxes, around, hull }: Solid, who: Place): Box | undefined {
  if (hull && !holds(hull, who, around)) return undefined
  for (const box of boxes) if (holds(box, who, around)) return box
  return undefined
}

/** The side of a solid on which somebody is: the one whose edge is nearest, as at its corners two boxes hold him. */
export function sideAt({ boxes, around }: Solid, who: Place): Side | undefined {
  const x = who.x - (around?.x ?? 0)
  const y = who.y - (around?.y ?? 0)
  const depth: Record<Side, (box: Box) => number> = {
    Left: (box) => x - box.x[0],
    Top: (box) => y - box.y[0],
    Right: (box) => box.x[1] - x,
    Bottom: (box) => box.y[1] - y,
  }
  return boxes
    .filter((box) => holds(box, who, around))
    .map((box) => ({ side: box.push[0]!, depth: depth[box.push[0]!](box) }))
    .sort((a, b) => a.depth - b.depth)[0]?.side
}

/** Takes back the part of a step that leads into a wall. A wall pushes to its own side: the Left box to the left. */
export function bypass(who: Place, [stepX, stepY]: Step, side: Side) {
  if (side === 'Left' ? stepX > 0 : side === 'Right' && stepX < 0) who.x -= stepX
  if (side === 'Top' ? stepY > 0 : side === 'Bottom' && stepY < 0) who.y -= stepY
}

/**
 * Nobody gets from outside a box into it: what led there is taken back, the part up or down first. Pushes alone let
 * through who comes in at a corner, or with a step longer than the box is deep.
 */
export function keepOut(who: Place, before: Place, solids: Solid[]) {
  const entered =
    (place: Place) =>
    ({ boxes, around, hull }: Solid) =>
      (!hull || holds(hull, place, around)) &&
      boxes.some((box) => box.push.length > 0 && holds(box, place, around) && !holds(box, before, around))
  if (!solids.some(entered(who))) return
  const closed = solids.filter((solid) => !isWithin(solid, before))
  const isFree = (place: Place) => !closed.some(entered(place))
  const { x, y } = who
  const places = [
    { x, y },
    { x, y: before.y },
    { x: before.x, y },
  ]
  Object.assign(who, places.find(isFree) ?? before)
}

// Who is in the middle of a thing, between its boxes, or in the sea must get out again.
function isWithin({ name, thing, boxes, around }: Solid, who: Place): boolean {
  if (name === 'shore') return !isAshore(boxes, who)
  const x = who.x - (around?.x ?? 0)
  const y = who.y - (around?.y ?? 0)
  const isBehind: Record<Side, (box: Box) => boolean> = {
    Left: (box) => x >= box.x[1],
    Top: (box) => y >= box.y[1],
    Right: (box) => x <= box.x[0],
    Bottom: (box) => y <= box.y[0],
  }
  return thing !== undefined && boxes.every((box) => box.push.every((side) => isBehind[side](box)))
}

/** Beside who is on land, to the left or to the right, the nearest wall of the shore pushes back to him. */
function isAshore(shore: Box[], { x, y }: Place): boolean {
  const beside = shore.filter((box) => box.y[0] < y && y < box.y[1])
  const left = Math.max(...beside.map((box) => box.x[1]).filter((edge) => edge <= x))
  const right = Math.min(...beside.map((box) => box.x[0]).filter((edge) => edge >= x))
  return beside.some(
    ({ x: [from, to], push }) =>
      (from < x && x < to) || (to === left && push.includes('Right')) || (from === right && push.includes('Left')),
  )
}
