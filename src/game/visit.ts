import type { Island } from '../islands/island'
import type { Person } from '../islands/people'
import type { Flower, Thing, Walker } from '../islands/things'
import type { Place, Zone } from '../islands/walls'
import type { Cover } from '../layout/controls'
import type { Phone, Timer } from '../platform/phone'
import type { Deal, Item, List, Merchant, Tool } from '../items'
import { keyOf, type RecordName, type Records } from './records'
import type { Solid } from './walls'

/** The state of the open island. Only `records` is saved; the rest is lost when the hero leaves. */
export interface Visit {
  island: Island
  phone: Phone
  records: Records
  /** By name, such as 'turtle 1'. */
  creatures: Map<string, Creature>
  /** The hero's obstacles. A few differ when he walks backwards. */
  barriers: { forwards: Barrier[]; backwards: Barrier[] }
  /** The controls and speech bubbles that fade while they cover the hero. */
  covers: Cover[]
  /** The things whose attack buttons are visible, with the place of the buttons for turtles and crabs. */
  attackable: Map<Thing, Place | undefined>
  /** False while the island opens. Creatures ignore the hero until he has arrived. */
  arrived: boolean
  /** The player holds a walk button, or a turn button. */
  moveFlag: boolean
  rotateFlag: boolean
  moveTimer?: Timer
  rotateTimer?: Timer
  /** The hero's next regeneration. */
  regCharInterval?: Timer
  /** Set once the hero has died. Ends the game. */
  deathTimer?: Timer
  /** The hero swings his arm. No other attack can start. */
  activeCharAnimAtak: boolean
  /** True for a moment after a speech bubble appears, to ignore a double tap on the talk button. */
  talkCooldown: boolean
  /** The kind of tool in use, even if the hero has put none on. */
  tool: Tool
  menu: Menu
}

/** The state of the hero's menu. */
interface Menu {
  list: List
  /** The merchants that the hero trades with. Opening the bag ends all trade. */
  merchants: Set<Merchant>
  chosen?: Choice
  dialog?: Dialog
}
/** The selected item in the menu, and the buttons beside it. */
export interface Choice {
  item: Item
  among: 'carried' | 'worn' | 'goods'
  entry: string
  buttons: string[]
}
/** A dialog that asks the player to confirm a deal. */
export interface Dialog {
  item: Item
  deal: Deal
  count: number
}

/** A `Wall` on the open island, doors included, with the thing, creature or person that it belongs to. */
export interface Barrier extends Solid {
  name: string
  creature?: Creature
  take?: Zone
  person?: Person
  /** The button of a person or a door, visible while the hero is there. */
  button?: string
  /** The place of its buttons, unless it moves. */
  place?: Place
}

/** The state of a creature. It is reset on each visit. */
export interface CreatureOf<Kind extends Flower | Walker> {
  thing: Kind
  /** False while it fights. */
  roams: boolean
  x: number
  y: number
  /** The rotation of a turtle or crab, or of a flower's head, in degrees clockwise. */
  rotate: number
  /** For how many more ticks it keeps its direction. */
  stepCount: number
  direction: number
  /** Time until its next tick, in ms. */
  delay: number
  /** The obstacles of a turtle or crab. */
  solids: Solid[]
  /** The control that covers it. */
  control?: string
  /** The hero arrived on top of this creature. It ignores him for some seconds, or until he leaves or hits it. */
  unaware: boolean
}
export type Creature = CreatureOf<Flower> | CreatureOf<Walker>

/** Handles a touch on an element or its children. `id` is the innermost element that the finger hit. */
export type Handler = (visit: Visit, id: string) => void

export function save({ phone, records, island }: Visit, ...names: RecordName[]) {
  for (const name of names) phone.store.set(keyOf(name, island.number), JSON.stringify(records[name]))
}

export const healthOf = ({ records }: Visit, thing: Thing) => records.objHealthLoc[thing.healthField]!
export const isAlive = (visit: Visit, thing: Thing) => healthOf(visit, thing) > 0

/**
 * Whether the hero is dead. Without health he dies only on islands with creatures; on others he recovers. On most
 * islands, he also regenerates once on arrival, before this matters. Once his death has begun, eating can't save him.
 */
export const isDying = ({ arrived, creatures, deathTimer, records }: Visit) =>
  creatures.size > 0 && arrived && (deathTimer !== undefined || records.objHealthChar.healthNumber <= 0)

/** The full-screen pages of an island, from the lowest to the topmost. */
export const pages = ['game-menu', 'game-map', 'game-options']

const NOTICE_TIME = 3000 // ms
const TOP_AREA = 40 // percent of the island's height, where a notice at the top could cover the hero and his fight

/** Shows a notice for a while. Repeating it does not prolong it. */
export function showNotice({ phone, records }: Visit, ...show: ((on: boolean) => void)[]) {
  phone.pictures.mark('notices', 'below', records.obj.y < TOP_AREA)
  for (const each of show) each(true)
  phone.clock.after(NOTICE_TIME, () => {
    for (const each of show) each(false)
  })
}
