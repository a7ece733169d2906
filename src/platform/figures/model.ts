import type { Point } from '../units'

/**
 * How a kind of figure is drawn. Lengths are in units of the island's picture, from the point about which the figure
 * turns.
 */
export interface Model {
  /** From its place on the island to that point. */
  middle: Point
  /** Those of its parts, and `chips`, which fly off it when it is hit. */
  pictures: Record<string, Picture>
  whole: Part
  /** The colour in which it flashes when it is hit. */
  flash: string
}

/** A part of a figure: its picture, and upon it the parts that move with it. */
export interface Part {
  /** By this name an island has ids for it. */
  name?: string
  picture?: string
  parts?: Part[]
  /** Where it lies when nothing moves. */
  rest?: Partial<Pose>
  /** The point about which it moves. */
  joint?: Point
  /** To where it swings while its figure has the look `walks`, and as far to the other side, in `ms` each. */
  stride?: { y?: number; turn?: number; ms: number }
  /** How it draws back before a bite, and how it strikes. */
  bite?: [back: Partial<Pose>, forth: Partial<Pose>]
  /** How much larger the ring around it is than its lowest picture, if that is smaller than the whole. */
  ring?: number
  /** The direction in which it gives way to whom it fights. */
  retreat?: Point
}

export interface Pose {
  x: number
  y: number
  /** In degrees. */
  turn: number
  /** 1 as it is drawn, -1 mirrored. */
  width: number
  height: number
  opacity: number
}

export interface Picture {
  /** What it covers: left, top, width and height. */
  area: [number, number, number, number]
  /** The lowest first. */
  shapes: Shape[]
}

/** A path, and what is drawn along it, one over the other: lines of a width, or colours that fill it. */
export interface Shape {
  path: string
  inks: [colour: string, line?: number][]
  matrix: Matrix
}
export type Matrix = [number, number, number, number, number, number]
