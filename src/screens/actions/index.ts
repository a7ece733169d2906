import { beside } from '../../islands/beside'
import type { Island, Slot } from '../../islands/island'
import { isWalker, type Thing } from '../../islands/things'
import { rootedThings } from '../island/things'
import { layer, use } from '../pages/pieces'

/** In percent of the picture. */
interface Place {
  x: number
  y: number
}

/** Whom one can talk to, by the names of the walls. */
const talks: Record<string, Place & { button: string }> = {
  'tribe girl': { button: 'merchant1', x: 43, y: 34 },
  elder: { button: 'merchant2', x: 38, y: 19 },
  'hermit 1': { button: 'merchant3', x: 75, y: 19 },
  'hermit 2': { button: 'merchant4', x: 25, y: 19 },
  warriors: { button: 'warriors', x: 55, y: 89 },
}
const ways: Record<Slot, Place> = {
  topLeft: { x: 42, y: 9 },
  topRight: { x: 61, y: 9 },
  left: { x: 16, y: 48 },
  right: { x: 85, y: 48 },
  bottomLeft: { x: 42, y: 91 },
  bottomRight: { x: 61, y: 91 },
}

const placed = ({ x, y }: Place) => `hidden="" style="translate:${Math.round(x)}% ${Math.round(y)}%"`

const button = (id: string, hit: string, face: string, place: Place) =>
  `<g id="${id}" ${placed(place)}><circle id="${hit}" class="hit" r="118" style="fill:url(#${face})"/></g>`

const isCut = ({ kind }: Thing) => kind === 'tree' || kind.endsWith('Flower')

function thingButtons(thing: Thing, { button: place, panel }: ReturnType<typeof beside>) {
  const name = thing.name.replace(' ', '')
  return (
    button(`atak-${name}`, thing.attackHit, isCut(thing) ? 'attack-ex' : 'attack-hack', place) +
    button(`take-${name}`, thing.takeHit, 'take-loot', place) +
    `<g id="block-${name}" class="block-${name}" ${placed(panel)}>${use(`panel-${thing.kind}`)}` +
    `<path id="progress-${name}" class="progress-${name}" pathLength="100" d="M-80 25H80"/></g>`
  )
}

const WIDTH = 11 // of a button or its panel
const isNear = (a: Place, b: Place, height: number) => Math.abs(a.x - b.x) < WIDTH && Math.abs(a.y - b.y) < height

/** Where the character reaches two things at once, or a thing and a way out, their buttons stand beside each other. */
function rootedButtons(island: Island): string[] {
  const others = island.doors.map(({ slot }) => ({ thing: ways[slot], button: ways[slot] }))
  return rootedThings(island).map(({ thing, x, y }) => {
    const middle = { x: x / 22.24, y: y / 16.68 }
    const { button, panel } = beside(middle.x, middle.y, thing.kind)
    const inwards = middle.x < button.x ? WIDTH : -WIDTH
    for (const other of others)
      if (isNear(other.thing, middle, 11) && isNear(other.button, button, 21))
        button.x = panel.x = other.button.x + inwards
    others.push({ thing: middle, button })
    return thingButtons(thing, { button, panel })
  })
}

/** What the character can do on an island, each button beside what it is for. It shows when he is there. */
export function drawActions(island: Island): string {
  const buttons = [
    ...rootedButtons(island),
    ...island.things.filter(isWalker).map((thing) => thingButtons(thing, beside(thing.x, thing.y, thing.kind))),
    ...island.doors.map(({ name, hit, slot }) => button(name.replace(' ', ''), hit, `leave-${slot}`, ways[slot])),
  ]
  for (const { name } of island.walls) {
    const talk = talks[name]
    if (talk) buttons.push(button(`talk-${talk.button}`, `btn-talk-${talk.button}`, 'talk-to', talk))
  }
  return layer('actions', buttons.join(''))
}
