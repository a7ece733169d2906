import type { Island, Place, Slot, Wall, Zone } from './island'
import { isWalker, type ThingKind } from './things'

const HERO: Place = { x: 3.6, y: 7 } // from his place, the upper left corner, to his middle

/**
 * Where the character is stopped beside a thing, in percent of the island's width from its middle. What walks is known
 * by its upper left corner, from which `middle` leads to its middle.
 */
const things: Record<ThingKind, { reach: number; middle?: [x: number, y: number] }> = {
  stone: { reach: 4.5 },
  tree: { reach: 5.5 },
  yellowFlower: { reach: 4.5 },
  redFlower: { reach: 5 },
  purpleFlower: { reach: 7 },
  blueFlower: { reach: 8 },
  turtle: { reach: 4.7, middle: [4.4, 6.3] },
  bigTurtle: { reach: 6.2, middle: [5, 8] },
  bossTurtle: { reach: 7.7, middle: [6.5, 10.2] },
  crab: { reach: 4.3, middle: [4.4, 4.7] },
  bigCrab: { reach: 4.3, middle: [4.4, 4.7] },
  bossCrab: { reach: 5.5, middle: [6.2, 6.5] },
}
const ROOM = 8 // half the character and half a button
const PANEL = 10 // the height of the health panel above it

/** Whom one can talk to, by the names of their walls: the button for it and its place. */
export const people: Record<string, Place & { talk: string }> = {
  'tribe girl': { talk: 'talk-merchant1', x: 43, y: 34 },
  elder: { talk: 'talk-merchant2', x: 38, y: 19 },
  'hermit 1': { talk: 'talk-merchant3', x: 75, y: 19 },
  'hermit 2': { talk: 'talk-merchant4', x: 25, y: 19 },
  warriors: { talk: 'talk-warriors', x: 55, y: 89 },
}
const exits: Record<Slot, Place> = {
  topLeft: { x: 42, y: 9 },
  topRight: { x: 61, y: 9 },
  left: { x: 16, y: 48 },
  right: { x: 85, y: 48 },
  bottomLeft: { x: 42, y: 91 },
  bottomRight: { x: 61, y: 91 },
}

/** Between what a button may stand, down to a height: the fixed controls keep the corners. */
const free = [
  { to: 27, x: [27, 84] },
  { to: 55, x: [8, 92] },
  { to: 75, x: [29, 84] },
  { to: 100, x: [29, 73] },
] as const
const HIGHEST = 15
const LOWEST = 92

const within = (from: number, to: number, value: number) => Math.min(to, Math.max(from, value))

/** The nearest place at which a button is clear of the controls. */
function onDisplay(x: number, y: number): Place {
  const height = within(HIGHEST, LOWEST, y)
  const [left, right] = free.find(({ to }) => height <= to)!.x
  return { x: within(left, right, x), y: height }
}

/** The room of a button, with the health panel above it, and of a thing or creature. */
const BUTTON: Place = { x: 11, y: 21 }
const BODY: Place = { x: 6, y: 12 }

/** How far a place seems to be from another. */
const distance = (a: Place, b: Place) => Math.abs(a.x - b.x) + Math.abs(a.y - b.y) / 2

/** Ways from the best place to others, away from the thing and up or down: the shortest first. */
const STAY: Place = { x: 0, y: 0 }
const ways = Array.from({ length: 13 * 25 }, (_, i) => ({ x: 2 * (i % 13), y: 3 * Math.floor(i / 13) - 36 }))
ways.sort((a, b) => distance(a, STAY) - distance(b, STAY))
const DETOUR = 8 // so far it may be from the best place to leave free the bodies of others

/**
 * The place for a thing's buttons: on the side towards the middle of the island, with room for the character between
 * them. Where other buttons are in the way it is the nearest one that they leave free, and `bodies`, if there is one.
 */
export function beside(thing: Place, kind: ThingKind, buttons: Place[] = [], bodies: Place[] = []): Place {
  const { x, y } = middleOf(thing, kind)
  const away = x < 50 ? 1 : -1
  const best = onDisplay(x + away * (things[kind].reach + ROOM), y + PANEL / 2)
  let nearest: Place | undefined
  for (const way of ways) {
    const place = onDisplay(best.x + away * way.x, best.y + way.y)
    if ((place.x - best.x) * away < 0 || !isFree(place, buttons)) continue
    nearest ??= place
    if (distance(place, best) > DETOUR) break
    if (bodies.every((body) => isApart(place, body, BODY))) return place
  }
  return nearest ?? best
}
const isApart = (a: Place, b: Place, room: Place) => Math.abs(a.x - b.x) >= room.x || Math.abs(a.y - b.y) >= room.y

/** Whether a button can stand there beside the others. */
export const isFree = (place: Place, buttons: Place[]) => buttons.every((other) => isApart(place, other, BUTTON))

/** Where the middle of what walks is. */
export function middleOf({ x, y }: Place, kind: ThingKind): Place {
  const { middle = [0, 0] } = things[kind]
  return { x: x + middle[0], y: y + middle[1] }
}

const STEP = 1 // of the character
const meet = (a: Zone, b: Zone) =>
  (['x', 'y'] as const).every((axis) => a[axis][0] < b[axis][1] + STEP && b[axis][0] < a[axis][1] + STEP)
const zonesOf = ({ boxes = [], take }: Wall) => (take ? [take] : boxes)

/** Whether the character, at his place, reaches what a wall belongs to, or would with one more step. */
export function isNear(wall: Wall & { around?: Place }, who: Place): boolean {
  const x = who.x - (wall.around?.x ?? 0)
  const y = who.y - (wall.around?.y ?? 0)
  return zonesOf(wall).some((zone) => meet(zone, { x: [x, x], y: [y, y] }))
}

/** The places of all buttons that don't move, by the names of their walls. What is reached from one place stands apart. */
export function fixedButtons({ walls, doors, things }: Island): Map<string, Place> {
  const places = new Map<string, Place>(Object.entries(people))
  for (const { name, slot } of doors) places.set(name, exits[slot])
  const standing = walls.flatMap((wall) => {
    const thing = things.find(({ name }) => name === wall.name)
    if (!thing || isWalker(thing)) return []
    const { x, y } = wall.take!
    return { wall, kind: thing.kind, x: (x[0] + x[1]) / 2 + HERO.x, y: (y[0] + y[1]) / 2 + HERO.y }
  })
  standing.sort((a, b) => a.y - b.y)
  for (const one of standing) {
    const near = walls.filter((other) => zonesOf(other).some((zone) => meet(zone, one.wall.take!)))
    const buttons = near.flatMap(({ name }) => places.get(name) ?? [])
    const bodies = standing.filter((other) => other !== one)
    places.set(one.wall.name, beside(one, one.kind, buttons, bodies))
  }
  return places
}
