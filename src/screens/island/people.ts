import { warriors } from '../../islands/warriors'
import { drawing } from '../drawings'
import { place } from '../stage'
import type { Person, Village, Warrior } from './village'

/** The parts of each person, the lowest first. Some of them always move a little. */
const PARTS: Record<Person['looks'], string[]> = {
  'tribe-elder': ['body', 'head', 'staff'],
  'tribe-girl': ['body', 'arm', 'head'],
  'hermit-1': ['body', 'head'],
  'hermit-2': ['body', 'bucket'],
  fire: ['stones', 'flame', 'front'],
}

export function drawPeople({ people, captives, returned }: Village): string {
  const drawings: string[] = people.map(({ looks }) => looks)
  if (captives.length || returned.length) drawings.push('warrior')
  const definitions = drawings.map((name) => drawing(`people/${name}`).defs.replaceAll('\n', ''))
  return [
    `<svg width="0" height="0"><defs>${definitions.join('')}</defs></svg>`,
    ...captives.map((warrior, i) => drawWarrior(i + 1, warrior, true)),
    ...returned.map((warrior, i) => drawWarrior(i + 1, warrior, false)),
    ...people.map(drawPerson),
  ].join('')
}

/** Each part is a picture of its own, so that it can move without being painted again. */
const partsOf =
  (person: string) =>
  (part: string, inside = `<use href="#${person}-${part}"/>`) =>
    `<svg class="${part}" viewBox="0 0 100 100">${inside}</svg>`

function drawPerson({ looks, x, y }: Person): string {
  const part = partsOf(looks)
  const parts = PARTS[looks].map((name) => part(name)).join('')
  return `<div class="standing person ${looks}" style="${place(x, y)}">${parts}</div>`
}

// The same drawing for all three, each with his own crest and cloth.
const CLOTHS = ['#d9483b', '#ffc414', '#ff8a2a']

/** A captive trembles as long as his arms and his spear carry the classes for it. */
function drawWarrior(n: number, { x, y, turn = 0 }: Warrior, isCaptive: boolean): string {
  const { left, right, spear } = warriors[n - 1]!
  const part = partsOf('warrior')
  const trembling = ([id, look]: typeof left, body: string) =>
    isCaptive ? `<div id="${id}" class="${look}">${body}</div>` : `<div>${body}</div>`
  const heldSpear = part('right') + trembling(spear, part('spear')) + part('grip')
  const face = ['head', `crest${n}`, 'band', 'calm', 'afraid'].map((name) => `<use href="#warrior-${name}"/>`).join('')
  return (
    `<div id="warrior${n}${isCaptive ? '"' : '-2" hidden=""'} class="standing person" ` +
    `style="${place(x, y)};rotate:${turn}deg;--a:${CLOTHS[n - 1]}">${part('body')}` +
    trembling(left, part('left')) +
    trembling(right, heldSpear) +
    `${part('face', face)}</div>`
  )
}
