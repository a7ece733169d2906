import type { Walker } from '../../islands/things'
import { place } from '../island/things'
import { partsOf, type Point } from './figure'

interface Look {
  drawing: string
  /** The point of the drawing about which it turns, and how far that is from the creature's place on the island. */
  pivot: Point
  middle: Point
  size: number
  line: number
  /** The drawing with the horns of a boss. */
  horns?: string
}

const looks: Record<Walker['kind'], Look> = {
  turtle: { drawing: 'turtle', pivot: [83, 90], middle: [97, 105], size: 1.167, line: 10 },
  bigTurtle: { drawing: 'big-turtle', pivot: [90.5, 98], middle: [112, 133], size: 1.2, line: 10 },
  bossTurtle: {
    drawing: 'big-turtle',
    pivot: [90.5, 98],
    middle: [145, 170],
    size: 1.5,
    line: 8,
    horns: 'boss-turtle',
  },
  crab: { drawing: 'crab', pivot: [82, 66], middle: [98, 79], size: 1.189, line: 9.5 },
  bigCrab: { drawing: 'big-crab', pivot: [90, 64], middle: [98, 79], size: 1.2, line: 9.5 },
  bossCrab: { drawing: 'big-crab', pivot: [90, 64], middle: [137, 108], size: 1.5, line: 8, horns: 'boss-crab' },
}
const BOSS =
  ';--boss:inline;--unless-boss:none;--boss-rim:#4a1d47;--boss-shell:#8d2a4b;--boss-light:#ff8a2b;--boss-skin:#12707c;--boss-shine:#35b3a4'

export function drawingsOf({ kind }: Walker): string[] {
  const { drawing, horns } = looks[kind]
  return horns ? [drawing, horns] : [drawing]
}

/** A turtle or crab at its start place: its loot, and its body upon it. */
export function drawWalker({ kind, whole, picture, loot, x, y }: Walker): string {
  const { drawing, pivot, middle, size, line, horns } = looks[kind]
  const part = partsOf(drawing, pivot)
  const isCrab = drawing.endsWith('crab')
  const side = isCrab
    ? `${part('middle-leg')}${part('outer-legs')}<div class="claw">${part('arm')}${part('thumb')}${part('finger')}</div>`
    : part('leg') + part('arm')
  const sides = `<div>${side}</div><div class="mirrored">${side}</div>`
  const style = `translate:${x}cqw ${y}cqh;${place(...middle)};--size:${size};stroke-width:${line}${horns ? BOSS : ''}`
  return (
    `<div id="${whole}" class="figure walker ${drawing}" style="${style}">${part('loot', { id: loot })}` +
    `<div id="${picture}" class="body">${part('under')}${sides}${isCrab ? '' : part('head')}${part('shell')}</div></div>`
  )
}
