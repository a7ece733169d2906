import type { NatureSound } from '../platform/phone'
import type { Thing } from './things'

/** Everything that makes an island. Places are in percent of the island's picture, from its left and upper edge. */
export interface Island {
  number: number
  natureSound: NatureSound
  /** Stones, trees and creatures, in the order in which they wake. */
  things: Thing[]
  /** What holds the character, in the order in which it is tested. Creatures are held by all of it but the doors. */
  walls: Wall[]
  /** Walls with other bounds for those who walk backwards. */
  wallsBackwards?: Wall[]
  /** Walls with other bounds for some of the creatures. */
  wallsOfCreatures?: { creatures: string[]; walls: Wall[] }[]
  doors: Door[]
  /** The merchants who trade here, by their numbers. */
  merchants?: number[]
  /** Where the character stands when no place is stored. */
  firstPlace?: Place & { rotate: number }
  /** The villagers' talks that begin here, each at stage 1. */
  talks?: ('flagTalkMerchant1' | 'flagTalkMerchant2' | 'flagTalkWarriors')[]
  /** Nobody dies here, and who arrives dying can walk. */
  peaceful?: boolean
  /** Starting one of these does not free the arm from its swing. */
  swingOutlasts?: ('walk' | 'turn')[]
  /** The character heals for the first time one interval after the arrival. */
  healsLater?: boolean
}

export interface Place {
  x: number
  y: number
}
/** Bounds are strict: who stands on one is outside. */
export interface Zone {
  x: [from: number, to: number]
  y: [from: number, to: number]
}
export type Side = 'Left' | 'Top' | 'Right' | 'Bottom'
export interface Box extends Zone {
  /** The sides to which it pushes, in their order. */
  push: Side[]
}

/**
 * Boxes that belong together: the first one that holds the character acts. `name` says whose they are: 'shore',
 * 'stone 5', 'turtle 1', 'elder', 'door 3-2'. Turtles and crabs bring the boxes of their kind, which move with them.
 */
export interface Wall {
  name: string
  boxes?: Box[]
  /** Where the loot can be taken. */
  take?: Zone
}

export type Slot = 'topLeft' | 'topRight' | 'left' | 'right' | 'bottomLeft' | 'bottomRight'
export interface Door {
  /** Two ends make a pair: 'door 3-2' is end 2 of pair 3, and its button is `door3-2`. */
  name: string
  hit: string
  to: number
  slot: Slot
}
