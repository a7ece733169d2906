import { above, fixedButtons } from '../../islands/beside'
import type { Island } from '../../islands/island'
import type { Thing } from '../../islands/things'
import { layer, use } from '../pages/pieces'

/** In percent of the picture. */
interface Place {
  x: number
  y: number
}

/** Whom one can talk to, by the names of the walls. */
const talks: Record<string, string> = {
  'tribe girl': 'merchant1',
  elder: 'merchant2',
  'hermit 1': 'merchant3',
  'hermit 2': 'merchant4',
  warriors: 'warriors',
}

// Turtles and crabs take their buttons with them: those get their places when they show.
const placed = (place?: Place) =>
  `hidden=""${place ? ` style="translate:${Math.round(place.x)}% ${Math.round(place.y)}%"` : ''}`

const button = (id: string, hit: string, face: string, place?: Place) =>
  `<g id="${id}" ${placed(place)}><circle id="${hit}" class="hit" r="118" style="fill:url(#${face})"/></g>`

const isCut = ({ kind }: Thing) => kind === 'tree' || kind.endsWith('Flower')

function thingButtons(thing: Thing, place?: Place) {
  const name = thing.button
  return (
    button(`atak-${name}`, thing.attackHit, isCut(thing) ? 'attack-ex' : 'attack-hack', place) +
    button(`take-${name}`, thing.takeHit, 'take-loot', place) +
    `<g id="block-${name}" class="block-${name}" ${placed(place && above(place))}>${use(`panel-${thing.kind}`)}` +
    `<path id="progress-${name}" class="progress-${name}" pathLength="100" d="M-80 25H80"/></g>`
  )
}

/** What the character can do on an island, each button beside what it is for. It shows when he is there. */
export function drawActions(island: Island): string {
  const places = fixedButtons(island)
  const buttons = [
    ...island.things.map((thing) => thingButtons(thing, places.get(thing.name))),
    ...island.doors.map(({ name, hit, slot }) => button(name.replace(' ', ''), hit, `leave-${slot}`, places.get(name))),
  ]
  for (const { name } of island.walls) {
    const talk = talks[name]
    if (talk) buttons.push(button(`talk-${talk}`, `btn-talk-${talk}`, 'talk-to', places.get(name)))
  }
  return layer('actions', buttons.join(''))
}
