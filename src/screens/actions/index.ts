import { fixedButtons } from '../../layout/buttons'
import type { Island } from '../../islands/island'
import type { Place } from '../../islands/walls'
import { kinds } from '../../islands/kinds'
import type { Thing } from '../../islands/things'
import { layer, use } from '../pages/pieces'

// The buttons of turtles and crabs have no fixed place: the game places them when they appear.
const hiddenAt = (place?: Place) =>
  `hidden=""${place ? ` style="translate:${Math.round(place.x)}% ${Math.round(place.y)}%"` : ''}`

const button = (id: string, hit: string, face: string, place?: Place) =>
  `<g id="${id}" ${hiddenAt(place)}><circle id="${hit}" class="hit" r="118" style="fill:url(#${face})"/></g>`

function thingButtons(thing: Thing, place?: Place) {
  const { word } = thing
  return (
    button(`atak-${word}`, thing.attackHit, `attack-${kinds[thing.kind].tool}`, place) +
    button(`take-${word}`, thing.takeHit, 'take-loot', place) +
    `<g id="block-${word}" ${hiddenAt(place)}><g><g transform="translate(0 -130)">${use(`panel-${thing.kind}`)}` +
    `<path id="progress-${word}" pathLength="100" d="M-80 25H80"/></g></g></g>`
  )
}

/** The buttons to attack, take, leave and talk. Each appears when the hero is close enough. */
export function drawActions(island: Island): string {
  const places = fixedButtons(island)
  const buttons = [
    ...island.things.map((thing) => thingButtons(thing, places.get(thing))),
    ...island.doors.map((door) => button(door.button, door.hit, `leave-${door.slot}`, places.get(door))),
    ...island.people.map(({ talk, talkAt }) => button(talk, `btn-${talk}`, 'talk-to', talkAt)),
  ]
  return layer('actions', buttons.join(''))
}
