export interface Place {
  x: number
  y: number
}
/** Its edges are not part of it. */
export interface Zone {
  x: [from: number, to: number]
  y: [from: number, to: number]
}
export type Side = 'Left' | 'Top' | 'Right' | 'Bottom'
export interface Box extends Zone {
  /** The sides to which it pushes, in this order. */
  push: Side[]
}

/**
 * A row of an island's table with the collision boxes of an obstacle. If several contain the hero, only the first one
 * counts. On the open island, a wall becomes a `Barrier`.
 */
export interface Wall {
  /** Unique on its island: 'shore', 'stone 5', 'turtle 1', 'elder', 'door 3-2'. */
  name: string
  boxes: Box[]
  /** The boxes for a hero who walks backwards, if they differ. */
  boxesBackwards?: Box[]
  /** Where the hero can take its loot. */
  take?: Zone
}

type Edges = readonly [outer: number, inner: number, inner: number, outer: number]
/**
 * A thing with one box on each side. `x` lists where the left box begins and ends, then the same for the right box. If
 * the two edges of a side are equal, it has no box.
 */
export interface Outline {
  x: Edges
  y: Edges
}

const CORNER = 0.5 // boxes end before the corners, so that the hero doesn't get stuck there
const round = (percent: number) => Math.round(percent * 100) / 100

export function boxesOf({ x: [left, innerLeft, innerRight, right], y: [top, innerTop, innerBottom, bottom] }: Outline) {
  const has = {
    Left: left !== innerLeft,
    Top: top !== innerTop,
    Right: right !== innerRight,
    Bottom: bottom !== innerBottom,
  }
  const x: Zone['x'] = [round(left + (has.Left ? CORNER : 0)), round(right - (has.Right ? CORNER : 0))]
  const y: Zone['y'] = [round(top + (has.Top ? CORNER : 0)), round(bottom - (has.Bottom ? CORNER : 0))]
  const boxes: Box[] = [
    { x: [left, innerLeft], y, push: ['Left'] },
    { x, y: [top, innerTop], push: ['Top'] },
    { x: [innerRight, right], y, push: ['Right'] },
    { x, y: [innerBottom, bottom], push: ['Bottom'] },
  ]
  return boxes.filter(({ push: [side] }) => has[side!])
}

/** The bounding box of all boxes. */
export const hullOf = (boxes: Box[]): Zone => ({
  x: [Math.min(...boxes.map(({ x }) => x[0])), Math.max(...boxes.map(({ x }) => x[1]))],
  y: [Math.min(...boxes.map(({ y }) => y[0])), Math.max(...boxes.map(({ y }) => y[1]))],
})
