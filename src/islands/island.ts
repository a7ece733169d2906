import type { NatureSound } from '../platform/phone'
import type { Point } from '../platform/units'
import type { House, Person } from './people'
import { isThing, type Thing } from './things'
import type { Box, Place, Wall, Zone } from './walls'

/** Everything on an island that the rules know. Places are in percent of the island's picture, from its upper left. */
interface IslandTable {
  number: number
  natureSound: NatureSound
  /** The walls along the coast: they must enclose the land. */
  shore: Box[]
  /** The shore for a character who walks backwards, where it differs. */
  shoreBackwards?: Box[]
  /** All that stands or lives here, in the order in which it acts on the character. */
  obstacles: (Thing | Person | House)[]
  doors: Door[]
  /** Places of fixed controls that would cover somebody here, in units of the 2224 x 1668 picture. */
  controls?: Partial<Record<Control, Point>>
  captives?: Captives
  /** Where the character stands when no place is stored. */
  firstPlace?: Place & { rotate: number }
  /** Starting one of these does not free the arm from its swing. */
  swingOutlasts?: ('walk' | 'turn')[]
  /** The character heals for the first time one interval after the arrival. */
  healsLater?: boolean
}

export type Control = `control-${'menu' | 'options' | 'forwards' | 'backwards' | 'left' | 'right' | 'tool' | 'food'}`

/** The three warriors, held by a creature until it dies. */
export interface Captives {
  captor: Thing
  /** The elements of each that tremble, as long as they have this look. */
  trembling: Record<'left' | 'right' | 'spear', [id: string, look: string]>[]
}

export interface Island extends IslandTable {
  things: Thing[]
  people: Person[]
  /** Shore, obstacles and doors, in the order in which they act on the character. */
  walls: Wall[]
}

export const defineIsland = (table: IslandTable): Island => ({
  ...table,
  things: table.obstacles.filter(isThing),
  people: table.obstacles.filter((one) => 'talk' in one),
  walls: [
    { name: 'shore', boxes: table.shore, boxesBackwards: table.shoreBackwards },
    ...table.obstacles,
    ...table.doors,
  ],
})

/** The edge of the island at which a way out lies. */
export type Slot = 'topLeft' | 'topRight' | 'left' | 'right' | 'bottomLeft' | 'bottomRight'

/** A way out. It leads to the opposite edge of the next island. */
export interface Door extends Wall {
  button: string
  hit: string
  to: number
  slot: Slot
}

/** The two ends of a passage are doors 3-1 and 3-2. */
export const door = (
  end: `${number}-${1 | 2}`,
  to: number,
  slot: Slot,
  zone: Zone,
  hit = `btn-door${end}_1_`,
): Door => ({ name: `door ${end}`, boxes: [{ ...zone, push: [] }], button: `door${end}`, hit, to, slot })
