import type { ItemKey } from '../items'
import type { Point } from '../platform/units'
import type { Zone } from './walls'

/** Something that stands on an island: its drawing in art, the place of its middle, and how it differs from the drawing. */
export type Standing = [drawing: string, x: number, y: number, more?: { size?: number; turn?: number; style?: string }]

export type RegionName = 'south' | 'coast' | 'jungle' | 'deep jungle' | 'gloom' | 'heath' | 'moor' | 'ash'

/** How an island looks, apart from what its walls tell. Only the build needs it. Places are in units of the picture. */
export interface Scenery {
  region: RegionName
  /** The island's middle on the map page. */
  map: Point
  /** The colours that set an island of the jungle apart: of the trees, from shade to light, and of the grass. */
  woods?: { leaves: [shade: string, base: string, light: string]; grass: string }
  /** What the island is remembered by. On land it lies flat, as the character walks over it; paths lead to the first. */
  landmarks: Standing[]
  /** Houses and things that stand where nobody can walk, the lower ones in front. */
  houses?: Standing[]
  fire?: Point
  /** The three warriors where they are held captive, and where they stand once they are home. */
  captives?: Warrior[]
  returned?: Warrior[]
  /** Land behind the walls of the shore, in percent as these. It is filled, so that nobody runs into thin air. */
  yards?: Zone[]
  /** Paths besides those that join the doors and the landmark. */
  trails?: Trail[]
  speeches?: Speech[]
}

export type Warrior = [x: number, y: number, turn?: number]

/** A worn line, with half its width where that isn't the usual one. */
export interface Trail {
  points: Point[]
  width?: number
}

/** What a person says. A bubble stays until it is touched. */
export interface Speech {
  face: 'girl-head' | 'elder-head' | 'afraid warrior' | 'calm warrior'
  /** The middle of the bubble's upper edge, and half its width. */
  at: Point
  half: number
  /** The speaker looks over the right end, not over the left one. */
  isMirrored?: boolean
  bubbles: { id: string; text: string; gives?: ItemKey[] }[]
}
