import type { Island } from '../islands/island'
import type { Person } from '../islands/people'
import type { Flower, Thing, Walker } from '../islands/things'
import type { Place, Zone } from '../islands/walls'
import type { Cover } from '../layout/controls'
import type { Phone, Timer } from '../platform/phone'
import type { Deal, Item, List, Merchant, Tool } from '../items'
import { keyOf, type RecordName, type Records } from './records'
import type { Solid } from './walls'

/** An open island: all that its handlers read and change. What is not in `records` ends with it. */
export interface Visit {
  island: Island
  phone: Phone
  records: Records
  /** The creatures by their names, such as 'turtle 1'. */
  creatures: Map<string, Creature>
  /** What holds the character who walks forwards, and who walks backwards. */
  barriers: { forwards: Barrier[]; backwards: Barrier[] }
  /** The controls and speech bubbles that fade while he is beneath them. */
  covers: Cover[]
  /** The things whose attack buttons show, and where those of turtles and crabs stand. */
  attackable: Map<Thing, Place | undefined>
  /** False while the island opens: until the character has a place, no creature touches him. */
  arrived: boolean
  /** A walk or a turn is held. */
  moveFlag: boolean
  rotateFlag: boolean
  moveTimer?: Timer
  rotateTimer?: Timer
  /** The next step of the character's regeneration. */
  regCharInterval?: Timer
  /** The end of the game, once the character has died. */
  deathTimer?: Timer
  /** The arm is busy with a swing: no other attack can start. */
  activeCharAnimAtak: boolean
  /** He has just been spoken to. */
  listens: boolean
  /** The tool that is chosen, whether or not one of its kind is worn. */
  tool: Tool
  menu: Menu
}

/** What the character menu is about to do. */
interface Menu {
  list: List
  /** The merchants to whom one can sell, since he has talked to them. */
  merchants: Set<Merchant>
  chosen?: Choice
  dialog?: Dialog
}
/** What a player has touched, and the buttons that have come up for it. */
export interface Choice {
  item: Item
  among: 'carried' | 'worn' | 'goods'
  entry: string
  buttons: string[]
}
/** What he is asked to confirm. */
export interface Dialog {
  item: Item
  deal: Deal
  count: number
}

/** A wall of the island with whom or what it belongs to. */
export interface Barrier extends Solid {
  name: string
  creature?: Creature
  take?: Zone
  person?: Person
  /** The button of a person or a door, shown while the character stands there. */
  button?: string
  /** Where its buttons stand, unless it moves. */
  place?: Place
}

/** What a creature is up to. Every visit starts it anew. */
export interface CreatureOf<Kind extends Flower | Walker> {
  thing: Kind
  /** True while it roams (a flower: is calm), false while it bites. */
  roams: boolean
  x: number
  y: number
  /** Degrees, clockwise: of a turtle or crab, or of a flower's head. */
  rotate: number
  /** How many more ticks it goes on as it does, and in which direction. */
  stepCount: number
  direction: number
  /** Until its next tick, in ms. */
  delay: number
  /** What holds a turtle or crab. */
  solids: Solid[]
  /** The control that covers it. */
  control?: string
  /** The island opened with the character on top of it. For some seconds it spares him, unless he leaves or hits it. */
  unaware: boolean
}
export type Creature = CreatureOf<Flower> | CreatureOf<Walker>

/** Answers a touch. It is given the id of the element that the finger hit. */
export type Handler = (visit: Visit, id: string) => void

/** Stores records as they are now. */
export function save({ phone, records, island }: Visit, ...names: RecordName[]) {
  for (const name of names) phone.store.set(keyOf(name, island.number), JSON.stringify(records[name]))
}

export const healthOf = ({ records }: Visit, thing: Thing) => records.objHealthLoc[thing.healthField]!
export const isAlive = (visit: Visit, thing: Thing) => healthOf(visit, thing) > 0

/**
 * Where nothing bites one gets well again even from death. Who arrives with nothing left has the first step of his
 * regeneration before it counts, and while he lies there, no food helps him.
 */
export const isDying = ({ arrived, creatures, deathTimer, records }: Visit) =>
  creatures.size > 0 && arrived && (deathTimer !== undefined || records.objHealthChar.healthNumber <= 0)

/** What covers an island, each also those before it. */
export const pages = ['game-menu', 'game-map', 'game-options']

const MESSAGE_TIME = 3000
const HIGH = 40 // a message at the top could cover the character there, and whom he fights

/** Tells the player something for a while. Who repeats it does not prolong it. */
export function showNotice({ phone, records }: Visit, ...show: ((on: boolean) => void)[]) {
  phone.pictures.mark('notices', 'below', records.obj.y < HIGH)
  for (const each of show) each(true)
  phone.clock.after(MESSAGE_TIME, () => {
    for (const each of show) each(false)
  })
}
