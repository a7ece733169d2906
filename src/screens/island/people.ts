import type { Captives, Island } from '../../islands/island'
import type { Person } from '../../islands/people'
import type { Warrior } from '../../islands/scenery'
import { place, type Point } from '../../platform/units'
import { drawing } from '../drawings'
import { sceneryOf } from '../scenery'

/** The parts of each person, the lowest first. style/people.css animates some of them. */
const PARTS: Record<Exclude<Person['drawing'], string>['looks'] | 'fire', string[]> = {
  'tribe-elder': ['body', 'head', 'staff'],
  'tribe-girl': ['body', 'arm', 'head'],
  'hermit-1': ['body', 'head'],
  'hermit-2': ['body', 'bucket'],
  fire: ['stones', 'flame', 'front'],
}

interface Drawn {
  looks: keyof typeof PARTS
  at: Point
}

/** The villagers and hermits of an island, and the village fire. */
export const peopleOf = (island: Island): Drawn[] => {
  const { fire } = sceneryOf(island)
  const people = island.people.flatMap(({ drawing }) => (drawing === 'captives' ? [] : [drawing]))
  return fire ? [...people, { looks: 'fire', at: fire }] : people
}

export function drawPeople(island: Island): string {
  const people = peopleOf(island)
  const { captives = [], returned = [] } = sceneryOf(island)
  const drawings: string[] = people.map(({ looks }) => looks)
  if (captives.length || returned.length) drawings.push('warrior')
  const definitions = drawings.map((name) => drawing(`people/${name}`).defs.replaceAll('\n', ''))
  return [
    `<svg width="0" height="0"><defs>${definitions.join('')}</defs></svg>`,
    ...captives.map((warrior, i) => drawWarrior(i + 1, warrior, island.captives?.trembling[i])),
    ...returned.map((warrior, i) => drawWarrior(i + 1, warrior)),
    ...people.map(drawPerson),
  ].join('')
}

/** Each part is an `<svg>` of its own, so that animations never repaint it. */
const partsOf =
  (person: string) =>
  (part: string, inside = `<use href="#${person}-${part}"/>`) =>
    `<svg class="${part}" viewBox="0 0 100 100">${inside}</svg>`

function drawPerson({ looks, at: [x, y] }: Drawn): string {
  const part = partsOf(looks)
  const parts = PARTS[looks].map((name) => part(name)).join('')
  return `<div class="standing person ${looks}" style="${place(x, y)}">${parts}</div>`
}

// The three warriors share a drawing, but differ in the colour of their loincloths and in their crests.
const LOINCLOTHS = ['#d9483b', '#ffc414', '#ff8a2a']

/** `trembling` holds the ids and CSS classes that make the arms and the spear of a captive tremble. */
function drawWarrior(n: number, [x, y, turn = 0]: Warrior, trembling?: Captives['trembling'][number]): string {
  const part = partsOf('warrior')
  const limb = (name: 'left' | 'right' | 'spear', body: string) => {
    const [id, look] = trembling?.[name] ?? []
    return id ? `<div id="${id}" class="${look}">${body}</div>` : `<div>${body}</div>`
  }
  const heldSpear = part('right') + limb('spear', part('spear')) + part('grip')
  const face = ['head', `crest${n}`, 'band', 'calm', 'afraid'].map((name) => `<use href="#warrior-${name}"/>`).join('')
  return (
    `<div id="warrior${n}${trembling ? '"' : '-2" hidden=""'} class="standing person" ` +
    `style="${place(x, y)};rotate:${turn}deg;--a:${LOINCLOTHS[n - 1]}">${part('body')}` +
    limb('left', part('left')) +
    limb('right', heldSpear) +
    `${part('face', face)}</div>`
  )
}
