export type FlowerKind = 'yellowFlower' | 'redFlower' | 'purpleFlower' | 'blueFlower'
export type TurtleKind = 'turtle' | 'bigTurtle' | 'bossTurtle'
export type CrabKind = 'crab' | 'bigCrab' | 'bossCrab'
export type ThingKind = 'stone' | 'tree' | FlowerKind | TurtleKind | CrabKind

/** The elements of a thing's pictures. */
interface Ids {
  /** What goes when the thing is destroyed: a stone, a tree, a flower, the body of a turtle or crab. */
  picture: string
  /** What it leaves. */
  loot: string
  attackHit: string
  takeHit: string
}

/** What can be broken, felled or fought. */
interface AnyThing extends Ids {
  /** The name by which walls know it, 'stone 5', and the one in the ids of its buttons, 'stone5'. */
  name: string
  button: string
  /** The fields of `objHealthLoc` and `objFlagTakeLoc` that hold its health, and whether its loot still lies there. */
  healthField: string
  takeField: string
  n: number
  health: number
}
export interface ResourceNode extends AnyThing {
  kind: 'stone' | 'tree'
}
export interface Flower extends AnyThing {
  kind: FlowerKind
  head: string
  /** The point of the 2224 x 1668 picture about which the head turns. */
  pivot: [x: number, y: number]
  /** The head's rotation when it bites downwards. */
  down: number
}
export interface Walker extends AnyThing {
  kind: TurtleKind | CrabKind
  /** The whole creature with its loot, the element that walks and turns. */
  whole: string
  x: number
  y: number
}
export type Thing = ResourceNode | Flower | Walker

export const isFlower = (thing: Thing): thing is Flower => 'head' in thing
export const isWalker = (thing: Thing): thing is Walker => 'whole' in thing

const FAMILIES = { stone: 'Cliff', tree: 'Tree', flower: 'Flower', turtle: 'Turtle', crab: 'Crab' }

/** A thing with the ids that the pictures give it. Where a drawing has another one, the table names it. */
function named(
  family: keyof typeof FAMILIES,
  n: number,
  health: number,
  pictures: Pick<Ids, 'picture' | 'loot'>,
  other: Partial<Ids>,
) {
  const button = family + n
  return {
    name: `${family} ${n}`,
    button,
    healthField: `health${FAMILIES[family]}${n}`,
    takeField: `${family}Flag${n}`,
    n,
    health,
    attackHit: `btn-atak-${button}`,
    takeHit: `btn-take-${button}`,
    ...pictures,
    ...other,
  }
}

export const stone = (n: number, other: Partial<Ids & { health: number }> = {}): ResourceNode => ({
  kind: 'stone',
  ...named('stone', n, 200, { picture: `cliff${n}`, loot: `stons${n}` }, other),
})

export const tree = (n: number, other: Partial<Ids> = {}): ResourceNode => ({
  kind: 'tree',
  ...named('tree', n, 100, { picture: `tree${n}`, loot: `wood${n}` }, other),
})

const FLOWERS = { yellowFlower: 20, redFlower: 40, purpleFlower: 80, blueFlower: 140 }
export function flower(
  kind: FlowerKind,
  n: number,
  head: string,
  pivot: [number, number],
  other: Partial<Ids> = {},
): Flower {
  const loot = kind.replace('Flower', '-flower') + n
  const down = kind === 'blueFlower' ? 0 : n < 8 ? 270 : 280
  return { kind, head, pivot, down, ...named('flower', n, FLOWERS[kind], { picture: `flower${n}`, loot }, other) }
}

const WALKERS = {
  turtle: { health: 45, loot: 'small-shell' },
  bigTurtle: { health: 220, loot: 'shell' },
  bossTurtle: { health: 460, loot: 'shell' },
  crab: { health: 30, loot: 'small-claws' },
  bigCrab: { health: 140, loot: 'claws' },
  bossCrab: { health: 250, loot: 'claws' },
}
export function walker(kind: TurtleKind | CrabKind, n: number, x: number, y: number, other: Partial<Ids> = {}): Walker {
  const family = /crab/i.test(kind) ? 'crab' : 'turtle'
  const { health, loot } = WALKERS[kind]
  const pictures = { picture: family + n, loot: loot + n }
  return { kind, x, y, whole: `${family}_${n}`, ...named(family, n, health, pictures, other) }
}
