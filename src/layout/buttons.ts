import type { Island, Slot } from '../islands/island'
import { kinds, walkerKinds } from '../islands/kinds'
import { isThing, isWalker, type Thing, type Walker } from '../islands/things'
import type { Place, Wall, Zone } from '../islands/walls'
import { clamp, HEIGHT, HERO_MIDDLE, WIDTH } from '../platform/units'

/** From the hero's place, the upper left of his sprite, to his middle, in percent of the island. */
const HERO: Place = { x: (100 * HERO_MIDDLE[0]) / WIDTH, y: (100 * HERO_MIDDLE[1]) / HEIGHT }
export const middleOfHero = ({ x, y }: Place) => [x + HERO.x, y + HERO.y] as const

// All numbers below are in percent of the island's width or height.
const GAP = 8 // from a thing's edge to its buttons: half the hero and half a button
const PANEL = 10 // height of the health panel above a button

const doorButtons: Record<Slot, Place> = {
  topLeft: { x: 42, y: 9 },
  topRight: { x: 61, y: 9 },
  left: { x: 16, y: 48 },
  right: { x: 85, y: 48 },
  bottomLeft: { x: 42, y: 91 },
  bottomRight: { x: 61, y: 91 },
}

/** The width that the fixed controls leave free, in rows from the top down to `bottom`. */
const freeRows = [
  { bottom: 27, x: [27, 84] },
  { bottom: 55, x: [8, 92] },
  { bottom: 75, x: [29, 84] },
  { bottom: 100, x: [29, 73] },
] as const
const HIGHEST = 15
const LOWEST = 92

/** The nearest place at which a button is clear of the controls. */
function clearOfControls(x: number, y: number): Place {
  const height = clamp(HIGHEST, y, LOWEST)
  const [left, right] = freeRows.find(({ bottom }) => height <= bottom)!.x
  return { x: clamp(left, x, right), y: height }
}

/** The least distance between two buttons with their health panels. */
const BUTTON: Place = { x: 11, y: 21 }
/** The least distance from a button to the middle of a thing or creature. */
const BODY: Place = { x: 6, y: 12 }

/** Displays are wide, so a vertical percent counts half. */
const distance = (a: Place, b: Place) => Math.abs(a.x - b.x) + Math.abs(a.y - b.y) / 2

const FARTHEST: Place = { x: 24, y: 36 }
/** Offsets to try, nearest first. x points away from the thing. */
const offsets: Place[] = []
for (let y = -FARTHEST.y; y <= FARTHEST.y; y += 3) for (let x = 0; x <= FARTHEST.x; x += 2) offsets.push({ x, y })
offsets.sort((a, b) => distance(a, { x: 0, y: 0 }) - distance(b, { x: 0, y: 0 }))
const DETOUR = 8 // how far the buttons may be from the best place to keep clear of other things

/**
 * Places the buttons of a thing beside its middle: towards the middle of the island, with room for the hero in between.
 * If other buttons are in the way, it takes the nearest place that is clear of them, and if possible also of `bodies`,
 * the middles of other things.
 */
export function beside({ kind }: Thing, { x, y }: Place, buttons: Place[], bodies: Place[]): Place {
  const away = x < 50 ? 1 : -1
  const best = clearOfControls(x + away * (kinds[kind].reach + GAP), y + PANEL / 2)
  let nearest: Place | undefined
  for (const offset of offsets) {
    const place = clearOfControls(best.x + away * offset.x, best.y + offset.y)
    if ((place.x - best.x) * away < 0 || !isFree(place, buttons)) continue
    nearest ??= place
    if (distance(place, best) > DETOUR) break
    if (bodies.every((body) => isApart(place, body, BODY))) return place
  }
  return nearest ?? best
}
const isApart = (a: Place, b: Place, least: Place) => Math.abs(a.x - b.x) >= least.x || Math.abs(a.y - b.y) >= least.y

/** Whether a button at this place is clear of other buttons. */
export const isFree = (place: Place, buttons: Place[]) => buttons.every((other) => isApart(place, other, BUTTON))

/** The middle of a turtle or crab, from the upper left of its sprite. */
export function middleOf({ kind }: Walker, { x, y }: Place): Place {
  const [right, down] = walkerKinds[kind].drawing.middle
  return { x: x + (100 * right) / WIDTH, y: y + (100 * down) / HEIGHT }
}

const STEP = 1 // about the hero's longest step
/** Whether two zones overlap or are less than a step apart. */
const meet = (a: Zone, b: Zone) =>
  (['x', 'y'] as const).every((axis) => a[axis][0] < b[axis][1] + STEP && b[axis][0] < a[axis][1] + STEP)
const zonesOf = ({ boxes, take }: Wall) => (take ? [take] : boxes)

/** Whether the hero reaches a thing, person or door from his place, or would with one more step. */
export function isNear(wall: Wall & { origin?: Place }, hero: Place): boolean {
  const x = hero.x - (wall.origin?.x ?? 0)
  const y = hero.y - (wall.origin?.y ?? 0)
  return zonesOf(wall).some((zone) => meet(zone, { x: [x, x], y: [y, y] }))
}

/** The places of all buttons that don't move. Buttons that can be visible at the same time don't overlap. */
export function fixedButtons({ walls, doors, people }: Island): Map<Wall, Place> {
  const places = new Map<Wall, Place>(people.map((person) => [person, person.talkAt]))
  for (const door of doors) places.set(door, doorButtons[door.slot])
  const standing = walls.filter((wall) => !isThing(wall) || !isWalker(wall))
  const things = standing.filter(isThing).map((thing) => {
    const { x, y } = thing.take
    return { thing, x: (x[0] + x[1]) / 2 + HERO.x, y: (y[0] + y[1]) / 2 + HERO.y }
  })
  things.sort((a, b) => a.y - b.y)
  for (const middle of things) {
    const { thing } = middle
    const near = standing.filter((wall) => zonesOf(wall).some((zone) => meet(zone, thing.take)))
    const buttons = near.flatMap((wall) => places.get(wall) ?? [])
    const bodies = things.filter((other) => other !== middle)
    places.set(thing, beside(thing, middle, buttons, bodies))
  }
  return places
}
