import type { ItemKey } from '../items'
import type { Point } from '../platform/units'
import type { Zone } from './walls'

/**
 * A piece of scenery: its drawing, the place of its middle, and changes to the drawing. Landmarks are in
 * `src/screens/art/places`, houses in `src/screens/art/people`.
 */
export type Standing = [drawing: string, x: number, y: number, more?: { size?: number; turn?: number; style?: string }]

export type RegionName = 'south' | 'coast' | 'jungle' | 'deep jungle' | 'gloom' | 'heath' | 'moor' | 'ash'

/** How an island looks, apart from its walls. Only the build needs this. Places are in units of the island's picture. */
export interface Scenery {
  region: RegionName
  /**
   * The island's middle on the map page. Neighbours in a row are about 350 apart. The rows are 212 apart, and every
   * other one is shifted by 175.
   */
  map: Point
  /** Each jungle island has colours of its own, for its trees and its grass. */
  woods?: { leaves: [shade: string, base: string, light: string]; grass: string }
  /** Each island has its own landmark. On land it must be flat, as the hero walks over it. Paths lead to the first. */
  landmarks: [Standing, ...Standing[]]
  /** Houses and objects that the hero can't reach, from back to front. */
  houses?: Standing[]
  fire?: Point
  /** The places of the three warriors as captives, and back in the village. */
  captives?: Warrior[]
  returned?: Warrior[]
  /** Land behind the walls of the shore, in percent. The hero can't enter it, but it is drawn as land, not as sea. */
  yards?: Zone[]
  /** More paths, besides those between the doors and the first landmark. */
  trails?: Trail[]
  speeches?: Speech[]
}

export type Warrior = [x: number, y: number, turn?: number]

export interface Trail {
  points: Point[]
  /** Half the width of the path, if it isn't the usual one. Such a path is sandy. */
  width?: number
}

/** The speech bubbles of a person. Each stays until the player touches it. */
export interface Speech {
  face: 'girl-head' | 'elder-head' | 'afraid warrior' | 'calm warrior'
  /** The middle of the bubble's upper edge, and half its width. */
  at: Point
  half: number
  /** The speaker's head is at the right end of the bubble, not at the left. */
  isMirrored?: boolean
  bubbles: { id: string; text: string; gives?: ItemKey[] }[]
}
