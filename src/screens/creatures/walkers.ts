import type { Walker } from '../../islands/things'
import { place, type Point } from '../stage'
import { partsOf } from './figure'

interface Look {
  drawing: keyof typeof pivots
  /** From the creature's place on the island to the point about which it turns. */
  middle: Point
  size: number
  line: number
}

const looks: Record<Walker['kind'], Look> = {
  turtle: { drawing: 'turtle', middle: [97, 105], size: 1.167, line: 10 },
  bigTurtle: { drawing: 'big-turtle', middle: [112, 133], size: 1.2, line: 10 },
  bossTurtle: { drawing: 'big-turtle', middle: [145, 170], size: 1.5, line: 8 },
  crab: { drawing: 'crab', middle: [98, 79], size: 1.189, line: 9.5 },
  bigCrab: { drawing: 'big-crab', middle: [98, 79], size: 1.2, line: 9.5 },
  bossCrab: { drawing: 'big-crab', middle: [137, 108], size: 1.5, line: 8 },
}
/** The points of the drawings about which they turn. */
const pivots = { turtle: [83, 90], 'big-turtle': [90.5, 98], crab: [82, 66], 'big-crab': [90, 64] } satisfies Record<
  string,
  Point
>

// A boss is the big drawing with horns and in other colours.
const isBoss = ({ kind }: Walker) => kind.startsWith('boss')
const BOSS =
  ';--boss:inline;--unless-boss:none;--boss-rim:#4a1d47;--boss-shell:#8d2a4b;--boss-light:#ff8a2b;--boss-skin:#12707c;--boss-shine:#35b3a4'

export function drawingsOf(walker: Walker): string[] {
  const { drawing } = looks[walker.kind]
  return isBoss(walker) ? [drawing, drawing.replace('big', 'boss')] : [drawing]
}

/** A turtle or crab at its start place: its loot, and its body upon it. */
export function drawWalker(walker: Walker): string {
  const { kind, whole, picture, loot, x, y } = walker
  const { drawing, middle, size, line } = looks[kind]
  const part = partsOf(drawing, pivots[drawing])
  const isCrab = drawing.endsWith('crab')
  const side = isCrab
    ? `${part('middle-leg')}${part('outer-legs')}<div class="claw">${part('forearm')}${part('thumb')}${part('finger')}</div>`
    : part('leg') + part('arm')
  const sides = `<div>${side}</div><div class="mirrored">${side}</div>`
  const style = `translate:${x}cqw ${y}cqh;${place(...middle)};--size:${size};stroke-width:${line}${isBoss(walker) ? BOSS : ''}`
  return (
    `<div id="${whole}" class="figure walker ${drawing}" style="${style}">${part('loot', { id: loot })}` +
    `<div id="${picture}" class="body">${part('under')}${sides}${isCrab ? '' : part('head')}${part('shell')}</div></div>`
  )
}
