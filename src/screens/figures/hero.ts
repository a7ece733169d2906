import type { Model, Part } from '../../platform/figures/model'
import { HERO_MIDDLE } from '../../platform/units'
import { model, named } from './figure'

// The shaft and the head's colours: stone, bronze, iron, gold, diamond.
const METALS = [
  ['#d3954f', ''],
  ['#d3954f', '--a:#d97b3c;--b:#a04a22;--c:#ffb27c'],
  ['#b5773f', '--a:#c3d2e4;--b:#7488a8;--c:#fff'],
  ['#a8552f', '--a:#ffc928;--b:#e0861a;--c:#fff3a6'],
  ['#6a3f9c', '--a:#56dcea;--b:#1d9cc6;--c:#e6ffff'],
] as const

const toolsOf = (family: 'ex' | 'hack', head: 'ax' | 'pick') =>
  METALS.map(([shaft, colours], i): [id: string, markup: string] => [
    family + (i + 1),
    `<g transform="translate(489 376)rotate(22)scale(2.6)" stroke-width="15" style="${colours}">` +
      `<path d="M-7-84H7L8-14H-8z" fill="${shaft}"/><use href="#hero-${head}"/><use href="#hero-binding${i + 1}"/></g>`,
  ])
const tools = Object.fromEntries([...toolsOf('ex', 'ax'), ...toolsOf('hack', 'pick')])

const STEP = 300 // ms

/** The hero, with all the tools that he can hold. */
export function heroModel(): Model {
  const pictures = Object.fromEntries(
    ['shadow', 'leg', 'body', 'arm', 'hand', 'head', 'dead'].map((name) => [name, `<use href="#hero-${name}"/>`]),
  )
  const leg = (way: number): Part => ({ picture: 'leg', stride: { y: 36 * way, ms: STEP } })
  const arm = (more: Part, held: Part[] = []): Part => ({
    ...more,
    joint: [27, -1],
    stride: { turn: -14, ms: STEP },
    parts: [{ picture: 'arm' }, ...held, { picture: 'hand' }],
  })
  const mirrored = (part: Part): Part => ({ rest: { width: -1 }, parts: [part] })
  const alive: Part = {
    name: 'alive',
    stride: { turn: 5, ms: STEP },
    parts: [
      { picture: 'shadow' },
      leg(1),
      mirrored(leg(-1)),
      { picture: 'body' },
      mirrored(arm({})),
      arm(
        { name: 'arm' },
        Object.keys(tools).map((name) => ({ name, picture: name })),
      ),
      { picture: 'head' },
    ],
  }
  const looks = { drawings: ['hero'], pivot: [307, 441], size: 0.28, line: 40 } as const
  return model(looks, HERO_MIDDLE, { ...pictures, ...tools }, { parts: [alive, { name: 'dead', picture: 'dead' }] })
}

/** He comes without a tool, and alive. */
export function drawHero(): string {
  const hidden = (name: string, id = name) => named(name, id, '', ' hidden=""')
  const hand = Object.keys(tools).map((tool) => hidden(tool))
  const alive = named('alive', 'alive-char', named('arm', 'right_x5F_arm', hand.join('')))
  return named('hero', 'game-char', alive + hidden('dead', 'dead-char'), ' data-place="0 0"')
}
