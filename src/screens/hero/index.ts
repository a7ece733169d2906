import { definitions, partsOf } from '../creatures/figure'
import { place } from '../stage'

// The shaft and the head's colours: stone, bronze, iron, gold, diamond.
const METALS = [
  ['#d3954f', ''],
  ['#d3954f', '--a:#d97b3c;--b:#a04a22;--c:#ffb27c'],
  ['#b5773f', '--a:#c3d2e4;--b:#7488a8;--c:#fff'],
  ['#a8552f', '--a:#ffc928;--b:#e0861a;--c:#fff3a6'],
  ['#6a3f9c', '--a:#56dcea;--b:#1d9cc6;--c:#e6ffff'],
] as const

const toolsOf = (family: 'ex' | 'hack', head: 'ax' | 'pick') =>
  METALS.map(
    ([shaft, colours], i) =>
      `<g id="${family}${i + 1}" hidden="" style="${colours}"><path d="M-7-84H7L8-14H-8z" fill="${shaft}"/>` +
      `<use href="#hero-${head}"/><use href="#hero-binding${i + 1}"/></g>`,
  ).join('')

const TOOLS = toolsOf('ex', 'ax') + toolsOf('hack', 'pick')

/** The hero, with all the tools that he can hold. His place is the corner from which he turns 81 and 116 units away. */
export function drawHero(): string {
  const part = partsOf('hero', [307, 441])
  const use = (name: string) => `<use href="#hero-${name}"/>`
  const mirrored = (inside: string) => `<g transform="matrix(-1 0 0 1 614 0)">${inside}</g>`
  const tools = `<g transform="translate(489 376)rotate(22)scale(2.6)" stroke-width="15">${TOOLS}</g>`
  const alive = [
    part('shadow'),
    part('', { id: 'left_x5F_leg', inside: use('leg') }),
    part('', { id: 'right_x5F_leg', inside: mirrored(use('leg')) }),
    part('body'),
    part('', { id: 'left_x5F_arm', inside: mirrored(use('arm') + use('hand')) }),
    part('', { id: 'right_x5F_arm', inside: use('arm') + tools + use('hand') }),
    part('head'),
  ]
  return (
    `<div class="layer hero">${definitions(['hero'])}` +
    `<div id="game-char" class="figure" style="${place(81, 116)};--size:0.28;stroke-width:40">` +
    `<div id="alive-char">${alive.join('')}</div><div id="dead-char" hidden="">${part('dead')}</div></div></div>`
  )
}
