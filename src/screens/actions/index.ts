import { fixedButtons, people } from '../../islands/buttonPlaces'
import type { Island, Place } from '../../islands/island'
import type { Thing } from '../../islands/things'
import { layer, use } from '../pages/pieces'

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
    `<g id="block-${name}" ${placed(place)}><g><g transform="translate(0 -130)">${use(`panel-${thing.kind}`)}` +
    `<path id="progress-${name}" pathLength="100" d="M-80 25H80"/></g></g></g>`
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
    const talk = people[name]?.talk
    if (talk) buttons.push(button(talk, `btn-${talk}`, 'talk-to', places.get(name)))
  }
  return layer('actions', buttons.join(''))
}
