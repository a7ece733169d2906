import type { Point } from '../units'

/** How to draw a kind of figure. Lengths are in units of the island's picture, relative to the figure's pivot. */
export interface Model {
  /** The pivot, relative to the figure's place on the island. */
  middle: Point
  /** The pictures of its parts, and `chips`, which fly off when it is hit. */
  pictures: Record<string, Picture>
  whole: Part
  /** The colour in which it flashes when it is hit. */
  flash: string
}

/** A part of a figure: a picture, and the child parts that move with it. */
export interface Part {
  /** Islands use this name to give the part an id. */
  name?: string
  picture?: string
  parts?: Part[]
  /** Its pose while nothing moves. */
  rest?: Partial<Pose>
  /** The pivot of this part. */
  joint?: Point
  /** While the figure `walks`, the part swings this far to both sides. Each swing takes `ms`. */
  stride?: { y?: number; turn?: number; ms: number }
  /** The two poses of a bite: drawing back, then striking. */
  bite?: [back: Partial<Pose>, forth: Partial<Pose>]
  /** The size of the ring around it, relative to its lowest picture. 1 by default. */
  ring?: number
  /** The direction in which it moves back during a fight. */
  retreat?: Point
}

export interface Pose {
  x: number
  y: number
  /** In degrees. */
  turn: number
  /** The scale. -1 mirrors the picture. */
  width: number
  height: number
  opacity: number
}

export interface Picture {
  /** Its bounding box: left, top, width and height. */
  area: [number, number, number, number]
  /** From the lowest to the topmost. */
  shapes: Shape[]
}

/** A path with everything that is drawn along it, in order: lines with a width, and fills without one. */
export interface Shape {
  path: string
  inks: [colour: string, line?: number][]
  matrix: Matrix
}
export type Matrix = [number, number, number, number, number, number]
