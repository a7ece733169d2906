import type { Island, Slot } from '../islands/island'
import { kinds, walkerKinds } from '../islands/kinds'
import { isThing, isWalker, type Thing, type Walker } from '../islands/things'
import type { Place, Wall, Zone } from '../islands/walls'
import { HEIGHT, HERO_MIDDLE, WIDTH } from '../platform/units'

const HERO: Place = { x: (100 * HERO_MIDDLE[0]) / WIDTH, y: (100 * HERO_MIDDLE[1]) / HEIGHT }
export const middleOfHero = ({ x, y }: Place) => [x + HERO.x, y + HERO.y] as const

const ROOM = 8 // half the character and half a button
const PANEL = 10 // the height of the health panel above it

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
 * The place for the buttons of a thing whose middle is given: on the side towards the middle of the island, with room
 * for the character between them. If other buttons are in the way, it is the nearest place that keeps clear of them, and
 * of `bodies` where possible.
 */
export function beside({ kind }: Thing, { x, y }: Place, buttons: Place[], bodies: Place[]): Place {
  const away = x < 50 ? 1 : -1
  const best = onDisplay(x + away * (kinds[kind].reach + ROOM), y + PANEL / 2)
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

/** The middle of a turtle or crab that is at a place. */
export function middleOf({ kind }: Walker, { x, y }: Place): Place {
  const [right, down] = walkerKinds[kind].drawing.middle
  return { x: x + (100 * right) / WIDTH, y: y + (100 * down) / HEIGHT }
}

const STEP = 1 // of the character
const meet = (a: Zone, b: Zone) =>
  (['x', 'y'] as const).every((axis) => a[axis][0] < b[axis][1] + STEP && b[axis][0] < a[axis][1] + STEP)
const zonesOf = ({ boxes, take }: Wall) => (take ? [take] : boxes)

/** Whether the character, at his place, reaches what a wall belongs to, or would with one more step. */
export function isNear(wall: Wall & { around?: Place }, who: Place): boolean {
  const x = who.x - (wall.around?.x ?? 0)
  const y = who.y - (wall.around?.y ?? 0)
  return zonesOf(wall).some((zone) => meet(zone, { x: [x, x], y: [y, y] }))
}

/** The places of all buttons that don't move. Those that can be reached from one place stand apart. */
export function fixedButtons({ walls, doors, people }: Island): Map<Wall, Place> {
  const places = new Map<Wall, Place>(people.map((person) => [person, person.talkAt]))
  for (const door of doors) places.set(door, exits[door.slot])
  const standing = walls.filter((wall) => !isThing(wall) || !isWalker(wall))
  const things = standing.filter(isThing).map((thing) => {
    const { x, y } = thing.take
    return { thing, x: (x[0] + x[1]) / 2 + HERO.x, y: (y[0] + y[1]) / 2 + HERO.y }
  })
  things.sort((a, b) => a.y - b.y)
  for (const one of things) {
    const near = standing.filter((other) => zonesOf(other).some((zone) => meet(zone, one.thing.take)))
    const buttons = near.flatMap((wall) => places.get(wall) ?? [])
    const bodies = things.filter((other) => other !== one)
    places.set(one.thing, beside(one.thing, one, buttons, bodies))
  }
  return places
}
