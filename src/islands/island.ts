import type { NatureSound } from '../platform/phone'
import type { Point } from '../platform/units'
import type { House, Person } from './people'
import { isThing, type Thing } from './things'
import type { Box, Place, Wall, Zone } from './walls'

/**
 * Everything on an island that matters for play. Places are in percent of the island's picture. Collision
 * boxes and the hero's places refer to the upper left corner of his sprite. His visible middle is 3.6 further right and
 * 7 further down.
 */
interface IslandTable {
  number: number
  natureSound: NatureSound
  /**
   * The walls along the coast. Four are enough, but they must enclose the land. Each makes a beach, except near the edge
   * of the picture, where the land goes on beyond it.
   */
  shore: Box[]
  /** The shore for a hero who walks backwards, if it differs. */
  shoreBackwards?: Box[]
  /** Things, creatures, people and houses, in the order in which collisions are handled. */
  obstacles: (Thing | Person | House)[]
  doors: Door[]
  /** Other places for fixed controls that would cover a person here, in units of the 2224 x 1668 picture. */
  controls?: Partial<Record<Control, Point>>
  captives?: Captives
  /** The hero's place if none is saved. */
  firstPlace?: Place & { rotate: number }
  /**
   * Starting to walk or turn lets the hero attack again at once, except for the moves listed here. Only islands 1, 2
   * and 5 use this or `healsLater`.
   */
  swingOutlasts?: ('walk' | 'turn')[]
  /** The hero's first regeneration comes after one interval, not right on arrival. */
  healsLater?: boolean
}

export type Control = `control-${'menu' | 'options' | 'forwards' | 'backwards' | 'left' | 'right' | 'tool' | 'food'}`

/** The three warriors, captives until their captor dies. */
export interface Captives {
  captor: Thing
  /** The parts of each warrior that tremble, and the look that makes them do so. */
  trembling: Record<'left' | 'right' | 'spear', [id: string, look: string]>[]
}

export interface Island extends IslandTable {
  things: Thing[]
  people: Person[]
  /** Shore, obstacles and doors, in the order in which collisions are handled. */
  walls: Wall[]
}

export const defineIsland = (table: IslandTable): Island => ({
  ...table,
  things: table.obstacles.filter(isThing),
  people: table.obstacles.filter((obstacle) => 'talk' in obstacle),
  walls: [
    { name: 'shore', boxes: table.shore, boxesBackwards: table.shoreBackwards },
    ...table.obstacles,
    ...table.doors,
  ],
})

/** Where on the island's edge a door is. */
export type Slot = 'topLeft' | 'topRight' | 'left' | 'right' | 'bottomLeft' | 'bottomRight'

/** The usual zone of a door in each slot, where the hero arrives through it, and the slot at the other end. */
export const slots: Record<Slot, Zone & { arrival: Place; opposite: Slot }> = {
  topLeft: { x: [15, 30.5], y: [-7, 4.6], arrival: { x: 22.3, y: -1.8 }, opposite: 'bottomRight' },
  topRight: { x: [65, 80.5], y: [-7, 4.6], arrival: { x: 72.5, y: -1.8 }, opposite: 'bottomLeft' },
  left: { x: [-5, 5], y: [29.5, 50], arrival: { x: 0.5, y: 43.1 }, opposite: 'right' },
  right: { x: [88, 98], y: [29.5, 50], arrival: { x: 93, y: 43.1 }, opposite: 'left' },
  bottomLeft: { x: [15, 30.5], y: [81.2, 94], arrival: { x: 22.3, y: 88 }, opposite: 'topRight' },
  bottomRight: { x: [67, 82.2], y: [81.2, 94], arrival: { x: 72.5, y: 88 }, opposite: 'topLeft' },
}

/** A way to another island. It leads to the opposite edge there. */
export interface Door extends Wall {
  button: string
  hit: string
  to: number
  slot: Slot
}

/** Doors come in pairs: door 3-1 on one island and door 3-2 on the other lead to each other. */
export const door = (
  end: `${number}-${1 | 2}`,
  to: number,
  slot: Slot,
  { x, y }: Zone = slots[slot],
  hit = `btn-door${end}_1_`,
): Door => ({ name: `door ${end}`, boxes: [{ x, y, push: [] }], button: `door${end}`, hit, to, slot })
