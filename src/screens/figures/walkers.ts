import type { Model, Part } from '../../platform/figures/model'
import { type WalkerKind, walkerKinds, type WalkerRow } from '../../islands/kinds'
import type { Walker } from '../../islands/things'
import type { Point } from '../../platform/units'
import { lunge, model, placeholder } from './figure'

type Limb = 'arm' | 'leg' | 'middle-leg' | 'outer-legs' | 'claw' | 'finger' | 'thumb'

interface Anatomy {
  /** In units of the drawing. */
  pivot: Point
  /** Where limbs join the body, relative to the pivot. */
  joints: Partial<Record<Limb, Point>>
  /** The direction in which the drawing faces. */
  ahead: Point
}

const anatomies: Record<WalkerRow['drawing']['name'], Anatomy> = {
  turtle: { pivot: [83, 90], joints: { arm: [41, -27], leg: [-41, -18] }, ahead: [1, 0] },
  'big-turtle': { pivot: [90.5, 98], joints: { arm: [-40, -39], leg: [-37, 72] }, ahead: [0, -1] },
  crab: {
    pivot: [82, 66],
    joints: { 'middle-leg': [22, 19], 'outer-legs': [22, 19], claw: [27, 0], finger: [37, -41], thumb: [29, -36] },
    ahead: [0, -1],
  },
  'big-crab': {
    pivot: [90, 64],
    joints: { 'middle-leg': [22, 27], 'outer-legs': [22, 27], claw: [28, 7], finger: [39, -35], thumb: [28, -28] },
    ahead: [0, -1],
  },
}

// A boss is the drawing of the big creature with horns and other colours.
const BOSS = {
  '--boss': 'inline',
  '--unless-boss': 'none',
  '--boss-rim': '#4a1d47',
  '--boss-shell': '#8d2a4b',
  '--boss-light': '#ff8a2b',
  '--boss-skin': '#12707c',
  '--boss-shine': '#35b3a4',
}

const LUNGE = 30 // units of the island's picture
const PADDLE = { turn: 20, ms: 400 }
const SCUTTLE = { turn: 13, ms: 160 }

const snap = (open: number, shut: number): Part['bite'] => [{ turn: open }, { turn: shut }]

/** A turtle or crab: its body, and its loot below it. */
export function walkerModel(kind: WalkerKind): Model {
  const { name: drawing, middle, size, line, chip } = walkerKinds[kind].drawing
  const { pivot, joints, ahead } = anatomies[drawing]
  const isBoss = kind.startsWith('boss')
  const isCrab = walkerKinds[kind].family === 'crab'
  const drawings = [`creatures/${drawing}`, 'chips']
  if (isBoss) drawings.push(`creatures/${drawing.replace('big', 'boss')}`)

  const chips = `<g transform="translate(${pivot.join(' ')})"><use href="#chips"/></g>`
  const pictures: Record<string, string> = { chips }
  const jointOf = (limb: Limb) => joints[limb]?.map((length) => length * size) as Part['joint']
  function part(name: string, more: Part = {}): Part {
    pictures[name] = `<use href="#${drawing}-${name}"/>`
    return { picture: name, joint: jointOf(name as Limb), ...more }
  }
  /** One pair of limbs moves forward while the other moves back. */
  const limb = (name: Limb, { turn, ms }: typeof PADDLE, direction: number) =>
    part(name, { stride: { turn: turn * direction, ms } })
  const side = (direction: number): Part[] =>
    isCrab
      ? [
          limb('middle-leg', SCUTTLE, direction),
          limb('outer-legs', SCUTTLE, -direction),
          {
            joint: jointOf('claw'),
            bite: snap(16, -9),
            parts: [part('forearm'), part('thumb', { bite: snap(-24, 14) }), part('finger', { bite: snap(15, -9) })],
          },
        ]
      : [limb('leg', PADDLE, -direction), limb('arm', PADDLE, direction)]
  // The drawing of the small turtle faces right, all others face up.
  const mirrored = ahead[0] ? { height: -1 } : { width: -1 }

  const body: Part = {
    name: 'body',
    ring: isCrab ? 1.45 : 1.15,
    bite: lunge(ahead, LUNGE),
    parts: [
      part('under'),
      ...side(1),
      { rest: mirrored, parts: side(-1) },
      ...(isCrab ? [] : [part('head', { bite: lunge(ahead, 0.75 * LUNGE) })]),
      part('shell'),
    ],
  }
  const whole: Part = { retreat: [-ahead[0], -ahead[1]], parts: [part('loot', { name: 'loot' }), body] }
  const colours = { '--chip': chip, ...(isBoss && BOSS) }
  return model({ drawings, pivot, size, line, colours }, middle, pictures, whole)
}

export const drawWalker = ({ kind, whole, picture, loot, x, y }: Walker): string =>
  placeholder(kind, whole, placeholder('loot', loot) + placeholder('body', picture), ` data-place="${x} ${y}"`)
