import { HEIGHT, HERO_MIDDLE, WIDTH } from '../platform/units'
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

/** The elements of a thing's pictures. */
interface Ids {
  /** Disappears when the thing is destroyed: a stone, a tree, a flower, the body of a turtle or crab. */
  picture: string
  loot: string
  attackHit: string
  takeHit: string
}

/** Something that can be broken, felled or fought. */
interface AnyThing extends Ids, Wall {
  kind: ThingKind
  n: number
  health: number
  /** Its name in the ids of its buttons: 'stone5'. */
  button: string
  /** The fields of `objHealthLoc` and `objFlagTakeLoc` that hold its health, and whether its loot still lies there. */
  healthField: string
  takeField: string
  take: Zone
}
export interface Rooted extends AnyThing {
  kind: RootedKind
}
export interface Flower extends AnyThing {
  kind: FlowerKind
  /** The element of its head, and the point of the 2224 x 1668 picture about which it turns. */
  head: string
  pivot: [x: number, y: number]
  /** The head's rotation when it bites downwards. */
  down: number
}
export interface Walker extends AnyThing {
  kind: WalkerKind
  /** The whole creature with its loot: the element that walks and turns. */
  whole: string
  /** Where it starts. Its boxes and its take zone are seen from its place. */
  x: number
  y: number
  /** The boxes that stop other creatures. */
  avoid: Box[]
  /** The shore that stops it, if not that of the island. */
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

/** The usual ids of a thing. Where a drawing has others, the island's table names them. */
function named(kind: ThingKind, n: number) {
  const { family, health, loot } = kinds[kind]
  const names: { field: string; picture: string; loot?: string } = FAMILIES[family]
  const button = family + n
  return {
    name: `${family} ${n}`,
    n,
    health,
    button,
    healthField: `health${names.field}${n}`,
    takeField: `${family}Flag${n}`,
    picture: names.picture + n,
    loot: (names.loot ?? loot.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)) + n,
    attackHit: `btn-atak-${button}`,
    takeHit: `btn-take-${button}`,
  }
}

/** Four edges on each axis, or boxes of its own. Its loot can be taken wherever a box holds the character. */
type Walls = Outline | { boxes: Box[]; boxesBackwards?: Box[]; take?: Zone }
type Own = Partial<Ids & { health: number }>

/** The middle of a zone in the 2224 x 1668 picture, as the character's middle gets there. */
const middleOf = ({ x, y }: Zone): Flower['pivot'] => [
  Math.round(((x[0] + x[1]) / 200) * WIDTH + HERO_MIDDLE[0]),
  Math.round(((y[0] + y[1]) / 200) * HEIGHT + HERO_MIDDLE[1]),
]

function withWalls<Given extends object>(given: Walls & Given) {
  if ('boxes' in given) return { take: hullOf(given.boxes), ...given }
  const { x, y, ...own } = given
  const boxes = boxesOf({ x, y })
  return { boxes, take: hullOf(boxes), ...own }
}

const rooted =
  (kind: RootedKind) =>
  (n: number, own: Walls & Own): Rooted => ({ kind, ...named(kind, n), ...withWalls(own) })
export const stone = rooted('stone')
export const tree = rooted('tree')

export function flower(
  kind: FlowerKind,
  n: number,
  own: Walls & Own & Partial<Pick<Flower, 'head' | 'pivot' | 'down'>>,
) {
  const walls = withWalls(own)
  const usual = { head: `head-flower${n}`, pivot: middleOf(walls.take), down: flowerKinds[kind].heads.Bottom }
  return { kind, ...named(kind, n), ...usual, ...walls } satisfies Flower
}

type Start = Pick<Walker, 'x' | 'y'> & Partial<Pick<Walker, 'avoid' | 'shore' | 'take'>>
export function walker(kind: WalkerKind, n: number, own: Start & Own): Walker {
  const { family, touch, avoid, take } = walkerKinds[kind]
  return { kind, whole: `${family}_${n}`, ...named(kind, n), boxes: touch, avoid, take, ...own }
}
