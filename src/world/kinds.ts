import type { LootKey, Tool } from '../game/items'
import type { Box, Side, Zone } from '../islands/island'
import type { CrabKind, FlowerKind, ThingKind, TurtleKind } from '../islands/things'

/** What breaking a thing takes and gives. */
interface Prey {
  /** The tool that does its full damage. */
  tool: Tool
  experience: number
  loot: LootKey
  amount: number
}

/** What a creature does to the character, and up to where it heals. */
interface Biter {
  damage: number
  cap: number
}

export const prey: Record<ThingKind, Prey> = {
  stone: { tool: 'hack', experience: 10, loot: 'stone', amount: 4 },
  tree: { tool: 'ex', experience: 5, loot: 'wood', amount: 2 },
  yellowFlower: { tool: 'ex', experience: 40, loot: 'yellowFlower', amount: 1 },
  redFlower: { tool: 'ex', experience: 100, loot: 'redFlower', amount: 1 },
  purpleFlower: { tool: 'ex', experience: 350, loot: 'purpleFlower', amount: 1 },
  blueFlower: { tool: 'ex', experience: 1400, loot: 'blueFlower', amount: 1 },
  turtle: { tool: 'hack', experience: 30, loot: 'smallShell', amount: 1 },
  bigTurtle: { tool: 'hack', experience: 300, loot: 'shell', amount: 1 },
  bossTurtle: { tool: 'hack', experience: 1400, loot: 'shell', amount: 2 },
  crab: { tool: 'hack', experience: 45, loot: 'smallClaws', amount: 1 },
  bigCrab: { tool: 'hack', experience: 400, loot: 'claws', amount: 1 },
  bossCrab: { tool: 'hack', experience: 1400, loot: 'claws', amount: 2 },
}

export const biters: Record<FlowerKind | TurtleKind | CrabKind, Biter> = {
  yellowFlower: { damage: 11, cap: 20 },
  redFlower: { damage: 20, cap: 40 },
  purpleFlower: { damage: 44, cap: 80 },
  blueFlower: { damage: 100, cap: 140 },
  turtle: { damage: 7, cap: 45 },
  bigTurtle: { damage: 32, cap: 220 },
  bossTurtle: { damage: 70, cap: 220 },
  crab: { damage: 7, cap: 30 },
  bigCrab: { damage: 30, cap: 140 },
  bossCrab: { damage: 64, cap: 140 },
}

/** Times in ms. The bite lands some time after the creature began it. */
export interface Rhythm {
  bitePeriod: number
  biteDelay: number
}
export const flowerRhythm: Rhythm = { bitePeriod: 2000, biteDelay: 1700 }
const turtleRhythm: Rhythm = { bitePeriod: 1000, biteDelay: 850 }
const crabRhythm: Rhythm = { bitePeriod: 750, biteDelay: 640 }

/** How a turtle or crab moves and how much room it takes. */
interface Gait extends Rhythm {
  /** Percent of the island that one unit of a step is long. */
  speed: number
  /** The rotation of its picture when it faces right. */
  right: number
  /** Boxes around it, for the character; where its loot can be taken; and for the other creatures. */
  touch: Box[]
  take: Zone
  avoid: Box[]
  /** Boxes around the character, for the creature. */
  reach: Box[]
}

/** Four boxes in a rectangle about somebody; each pushes to its own side. */
function around(left: number, right: number, top: number, bottom: number): Box[] {
  const corner = 0.5 // the sides end before the corners, so that nobody is caught there
  const x: Zone['x'] = [left + corner, right - corner]
  const y: Zone['y'] = [top + corner, bottom - corner]
  return [
    { x: [left, 0], y, push: ['Left'] },
    { x, y: [top, 0], push: ['Top'] },
    { x: [0, right], y, push: ['Right'] },
    { x, y: [0, bottom], push: ['Bottom'] },
  ]
}

const smallTurtle = around(-4, 5.4, -7.5, 6.2)
const bigTurtle = around(-4.8, 7.5, -8, 10)
const crab = around(-3.5, 5, -8, 3.5)

const turtleGait = { ...turtleRhythm, speed: 0.04, right: 90 }
const crabGait: Gait = {
  ...crabRhythm,
  speed: 0.08,
  right: 90,
  touch: crab,
  take: { x: [-3.5, 5], y: [-8, 3.5] },
  avoid: crab,
  reach: around(-5, 3.5, -3.5, 8),
}

export const gaits: Record<TurtleKind | CrabKind, Gait> = {
  turtle: {
    ...turtleGait,
    right: 0,
    touch: smallTurtle,
    take: { x: [-4, 5.4], y: [-7.5, 6.2] },
    avoid: smallTurtle,
    reach: around(-5.5, 4, -7, 8),
  },
  bigTurtle: {
    ...turtleGait,
    touch: bigTurtle,
    take: { x: [-4.8, 7.5], y: [-8, 10] },
    avoid: bigTurtle,
    reach: around(-8, 5, -10.5, 8.5),
  },
  bossTurtle: {
    ...turtleGait,
    touch: around(-4.8, 10.5, -8, 14.5),
    take: { x: [-4.8, 10.5], y: [-8, 14.5] },
    avoid: bigTurtle,
    reach: around(-11, 5, -14.5, 8),
  },
  crab: crabGait,
  bigCrab: crabGait,
  bossCrab: {
    ...crabGait,
    touch: around(-3, 8, -8, 7),
    take: { x: [-3, 7.5], y: [-8, 7] },
    reach: around(-8.5, 3, -7.5, 8),
  },
}

/** The rotation of a flower's head that bites to a side; downwards it is the flower's own. */
export const headPoses = (kind: FlowerKind): Record<Exclude<Side, 'Bottom'>, number> =>
  kind === 'blueFlower' ? { Left: 90, Top: 180, Right: 270 } : { Left: 0, Top: 90, Right: 180 }
