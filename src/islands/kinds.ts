import type { LootKey, Tool } from '../items'
import { type Box, boxesOf, hullOf, type Outline, type Side, type Zone } from './walls'

/** A kind of thing that the hero can attack. */
interface Kind {
  family: 'stone' | 'tree' | 'flower' | 'turtle' | 'crab'
  /** The name on its health panel. */
  label: string
  health: number
  /** The tool that does full damage. */
  tool: Tool
  experience: number
  loot: LootKey
  amount: number
  /** How close the hero gets to its middle, in percent of the island's width. */
  reach: number
}

interface CreatureRow extends Kind {
  /** The health up to which it heals. */
  cap: number
  damage: number
  /** Time from one bite to the next, in ms. */
  bitePeriod: number
  /** Time from the start of a bite until it hurts, in ms. */
  biteDelay: number
}

interface FlowerRow extends CreatureRow {
  /** The head's rotation when it bites to a side, in degrees. */
  heads: Record<Side, number>
  /**
   * Its head doesn't look around, but turns back to the front after a fight. The value is the time between its ticks
   * until its first fight, in ms. After that, the time is `bitePeriod`.
   */
  waits?: number
  drawing: {
    /** The name of the file in art/creatures, without "-flower". */
    name: string
    colours?: Record<string, string>
    mouths: [x: number, y: number, turn: number, size: number][]
    /** The direction in which the drawn head looks. */
    ahead: [x: number, y: number]
  }
}

export interface WalkerRow extends CreatureRow {
  /** A third of the longest step, in percent of the island. */
  speed: number
  /** The sprite's rotation when it faces right. */
  right: number
  /** The boxes around it that stop the hero, and those that stop other creatures. */
  touch: Box[]
  avoid: Box[]
  /** Where the hero can take its loot, relative to the creature's place. */
  take: Zone
  /** The boxes around the hero in which it notices him. */
  notice: Box[]
  drawing: {
    /** The name of the file in art/creatures. */
    name: 'turtle' | 'big-turtle' | 'crab' | 'big-crab'
    /** The pivot, relative to the creature's place, in units of the island's picture. */
    middle: [x: number, y: number]
    size: number
    /** Width of its lines, in units of the drawing. */
    line: number
    /** The colour of the chips that fly off it when it is hit. */
    chip: string
  }
}

const flower = { family: 'flower', tool: 'ex', amount: 1, bitePeriod: 2000, biteDelay: 1700 } as const
const facingLeft = { Left: 0, Top: 90, Right: 180, Bottom: 280 }

const rooted = {
  stone: {
    family: 'stone',
    label: 'stone',
    health: 200,
    tool: 'hack',
    experience: 10,
    loot: 'stone',
    amount: 4,
    reach: 4.5,
  },
  tree: { family: 'tree', label: 'tree', health: 100, tool: 'ex', experience: 5, loot: 'wood', amount: 2, reach: 5.5 },
} satisfies Record<string, Kind>

/** The weakest first. */
const flowers = {
  yellowFlower: {
    ...flower,
    label: 'yellow flower',
    health: 20,
    cap: 20,
    damage: 11,
    experience: 40,
    loot: 'yellowFlower',
    reach: 4.5,
    heads: facingLeft,
    drawing: { name: 'yellow', mouths: [[0, 0, 0, 1]], ahead: [-1, 0] },
  },
  redFlower: {
    ...flower,
    label: 'red flower',
    health: 40,
    cap: 40,
    damage: 20,
    experience: 100,
    loot: 'redFlower',
    reach: 5,
    heads: facingLeft,
    drawing: {
      name: 'red',
      colours: { '--a': '#ff6a55', '--b': '#d61f45', '--c': '#ff9a8c' },
      mouths: [[0, 0, 0, 1]],
      ahead: [-1, 0],
    },
  },
  purpleFlower: {
    ...flower,
    label: 'purple flower',
    health: 80,
    cap: 80,
    damage: 44,
    experience: 350,
    loot: 'purpleFlower',
    reach: 7,
    heads: facingLeft,
    drawing: {
      name: 'purple',
      colours: { '--a': '#c06bf0', '--b': '#8f3fd0', '--c': '#d9a0ff' },
      mouths: [
        [-46, -81, 30, 0.68],
        [-45, 85, -27, 0.68],
        [-20, 0, 0, 0.95],
      ],
      ahead: [-1, 0],
    },
  },
  blueFlower: {
    ...flower,
    label: 'blue flower',
    health: 140,
    cap: 140,
    damage: 100,
    experience: 1400,
    loot: 'blueFlower',
    reach: 8,
    heads: { Left: 90, Top: 180, Right: 270, Bottom: 0 },
    waits: 2000,
    drawing: {
      name: 'blue',
      colours: { '--a': '#58b8ff', '--b': '#2b6be6', '--c': '#8fd0ff' },
      mouths: [
        [-104, 8, -74, 0.85],
        [102, 8, -109, 0.85],
        [0, 12, -90, 1.25],
      ],
      ahead: [0, 1],
    },
  },
} satisfies Record<string, FlowerRow>

/** The boxes and zones of a turtle or crab, relative to its place. */
function bounds(touch: Outline, notice: Outline) {
  const boxes = boxesOf(touch)
  const take = hullOf(boxes)
  return { touch: boxes, avoid: boxes, take, notice: boxesOf(notice), reach: (take.x[1] - take.x[0]) / 2 }
}

const turtle = { family: 'turtle', tool: 'hack', speed: 0.04, bitePeriod: 1000, biteDelay: 850 } as const
const bigTurtle = bounds({ x: [-4.8, 0, 0, 7.5], y: [-8, 0, 0, 10] }, { x: [-8, 0, 0, 5], y: [-10.5, 0, 0, 8.5] })

const crab = { family: 'crab', tool: 'hack', speed: 0.08, bitePeriod: 750, biteDelay: 640, right: 90 } as const
const smallCrab = bounds({ x: [-3.5, 0, 0, 5], y: [-8, 0, 0, 3.5] }, { x: [-5, 0, 0, 3.5], y: [-3.5, 0, 0, 8] })

const walkers = {
  turtle: {
    ...turtle,
    ...bounds({ x: [-4, 0, 0, 5.4], y: [-7.5, 0, 0, 6.2] }, { x: [-5.5, 0, 0, 4], y: [-7, 0, 0, 8] }),
    label: 'turtle',
    health: 45,
    cap: 45,
    damage: 7,
    experience: 30,
    loot: 'smallShell',
    amount: 1,
    right: 0,
    drawing: { name: 'turtle', middle: [97, 105], size: 1.167, line: 10, chip: '#e4802c' },
  },
  bigTurtle: {
    ...turtle,
    ...bigTurtle,
    label: 'big turtle',
    health: 220,
    cap: 220,
    damage: 32,
    experience: 300,
    loot: 'shell',
    amount: 1,
    right: 90,
    drawing: { name: 'big-turtle', middle: [112, 133], size: 1.2, line: 10, chip: '#e4802c' },
  },
  bossTurtle: {
    ...turtle,
    ...bounds({ x: [-4.8, 0, 0, 10.5], y: [-8, 0, 0, 14.5] }, { x: [-11, 0, 0, 5], y: [-14.5, 0, 0, 8] }),
    avoid: bigTurtle.touch,
    label: 'boss turtle',
    health: 460,
    cap: 220,
    damage: 70,
    experience: 1400,
    loot: 'shell',
    amount: 2,
    right: 90,
    drawing: { name: 'big-turtle', middle: [145, 170], size: 1.5, line: 8, chip: '#8d2a4b' },
  },
  crab: {
    ...crab,
    ...smallCrab,
    label: 'crab',
    health: 30,
    cap: 30,
    damage: 7,
    experience: 45,
    loot: 'smallClaws',
    amount: 1,
    drawing: { name: 'crab', middle: [98, 79], size: 1.189, line: 9.5, chip: '#ee3f34' },
  },
  bigCrab: {
    ...crab,
    ...smallCrab,
    label: 'big crab',
    health: 140,
    cap: 140,
    damage: 30,
    experience: 400,
    loot: 'claws',
    amount: 1,
    drawing: { name: 'big-crab', middle: [98, 79], size: 1.2, line: 9.5, chip: '#ee3f34' },
  },
  bossCrab: {
    ...crab,
    ...bounds({ x: [-3, 0, 0, 8], y: [-8, 0, 0, 7] }, { x: [-8.5, 0, 0, 3], y: [-7.5, 0, 0, 8] }),
    avoid: smallCrab.touch,
    take: { x: [-3, 7.5], y: [-8, 7] },
    label: 'boss crab',
    health: 250,
    cap: 140,
    damage: 64,
    experience: 1400,
    loot: 'claws',
    amount: 2,
    drawing: { name: 'big-crab', middle: [137, 108], size: 1.5, line: 8, chip: '#ee3f34' },
  },
} satisfies Record<string, WalkerRow>

export type RootedKind = keyof typeof rooted
export type FlowerKind = keyof typeof flowers
export type WalkerKind = keyof typeof walkers
export type ThingKind = RootedKind | FlowerKind | WalkerKind

export const flowerKinds: Record<FlowerKind, FlowerRow> = flowers
export const walkerKinds: Record<WalkerKind, WalkerRow> = walkers
export const creatureKinds: Record<FlowerKind | WalkerKind, CreatureRow> = { ...flowers, ...walkers }
export const kinds: Record<ThingKind, Kind> = { ...rooted, ...creatureKinds }
