import { withHyphens } from '../items'
import { heroToPicture } from '../platform/units'
import {
  type FlowerKind,
  flowerKinds,
  kinds,
  type RootedKind,
  type ThingKind,
  type WalkerKind,
  walkerKinds,
} from './kinds'
import { type Box, boxesOf, hullOf, type Outline, type Wall, type Zone } from './walls'

/** The ids of a thing's elements. */
interface Ids {
  /** The part that disappears when the thing is destroyed. The loot stays. */
  picture: string
  loot: string
  attackHit: string
  takeHit: string
}

/** Something that the hero can attack. */
interface AnyThing extends Ids, Wall {
  kind: ThingKind
  n: number
  health: number
  /** Its name in the ids of its buttons: 'stone5'. */
  word: string
  /** Its field in `objHealthLoc`, and in `objFlagTakeLoc`, which says whether its loot is still there. */
  healthField: string
  takeField: string
  take: Zone
}
/** A stone or tree. */
export interface Rooted extends AnyThing {
  kind: RootedKind
}
export interface Flower extends AnyThing {
  kind: FlowerKind
  /** The id of its head, and the point about which the head turns, in the 2224 x 1668 picture. */
  head: string
  pivot: [x: number, y: number]
  /** The head's rotation when it bites downwards. */
  down: number
}
/** A turtle or crab. */
export interface Walker extends AnyThing {
  kind: WalkerKind
  /** The id of the element that walks and turns: the creature with its loot. */
  whole: string
  /** Where it starts. Its boxes and its take zone are relative to its place. */
  x: number
  y: number
  /** The boxes that stop other creatures. */
  avoid: Box[]
  /** A shore of its own, if it can't go as far as the hero. */
  shore?: Box[]
}
export type Thing = Rooted | Flower | Walker

export const isThing = (wall: Wall): wall is Thing => 'health' in wall
export const isFlower = (thing: Thing): thing is Flower => 'head' in thing
export const isWalker = (thing: Thing): thing is Walker => 'whole' in thing

const FAMILIES = {
  stone: { field: 'Cliff', picture: 'cliff', loot: 'stons' },
  tree: { field: 'Tree', picture: 'tree', loot: 'wood' },
  flower: { field: 'Flower', picture: 'flower' },
  turtle: { field: 'Turtle', picture: 'turtle' },
  crab: { field: 'Crab', picture: 'crab' },
}

/** The usual names and ids of a thing. An island's table can override them. */
function defaults(kind: ThingKind, n: number) {
  const { family, health, loot } = kinds[kind]
  const names: { field: string; picture: string; loot?: string } = FAMILIES[family]
  const word = family + n
  return {
    name: `${family} ${n}`,
    n,
    health,
    word,
    healthField: `health${names.field}${n}`,
    takeField: `${family}Flag${n}`,
    picture: names.picture + n,
    loot: (names.loot ?? withHyphens(loot)) + n,
    attackHit: `btn-atak-${word}`,
    takeHit: `btn-take-${word}`,
  }
}

/** The walls of a thing: an outline, or a list of boxes. The hero can take its loot inside them, unless `take` differs. */
type Walls = Outline | { boxes: Box[]; boxesBackwards?: Box[]; take?: Zone }
type Overrides = Partial<Ids & { health: number }>

/** Where the hero's middle is in the 2224 x 1668 picture when his place is the middle of a zone. */
function middleOf({ x, y }: Zone): Flower['pivot'] {
  const middle = heroToPicture((x[0] + x[1]) / 2, (y[0] + y[1]) / 2)
  return [Math.round(middle[0]), Math.round(middle[1])]
}

/** Turns an outline into boxes, and adds the usual zone for taking loot. */
function withBoxes<Given extends object>(given: Walls & Given) {
  if ('boxes' in given) return { take: hullOf(given.boxes), ...given }
  const { x, y, ...overrides } = given
  const boxes = boxesOf({ x, y })
  return { boxes, take: hullOf(boxes), ...overrides }
}

const rooted =
  (kind: RootedKind) =>
  (n: number, given: Walls & Overrides): Rooted => ({ kind, ...defaults(kind, n), ...withBoxes(given) })
export const stone = rooted('stone')
export const tree = rooted('tree')

export function flower(
  kind: FlowerKind,
  n: number,
  given: Walls & Overrides & Partial<Pick<Flower, 'head' | 'pivot' | 'down'>>,
) {
  const own = withBoxes(given)
  const head = { head: `head-flower${n}`, pivot: middleOf(own.take), down: flowerKinds[kind].heads.Bottom }
  return { kind, ...defaults(kind, n), ...head, ...own } satisfies Flower
}

type Start = Pick<Walker, 'x' | 'y'> & Partial<Pick<Walker, 'avoid' | 'shore' | 'take'>>
export function walker(kind: WalkerKind, n: number, given: Start & Overrides): Walker {
  const { family, touch, avoid, take } = walkerKinds[kind]
  return { kind, whole: `${family}_${n}`, ...defaults(kind, n), boxes: touch, avoid, take, ...given }
}
