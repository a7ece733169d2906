/*
 * Picks random places for decorations and returns their markup in two layers. Each kind has a test
 * on the distance fields of the ground, and one spot finder serves all kinds, so that later ones
 * keep away from earlier ones. The rim is made differently, by walking along the four edges. All
 * steps draw from one random sequence seeded with the island's number, so adding, removing or
 * reordering a draw changes everything after it.
 */
import { seeded } from '../../game/random'
import type { Island } from '../../islands/island'
import { controls } from '../../layout/controls'
import { HEIGHT, type Point, WIDTH } from '../../platform/units'
import { sceneryOf } from '../scenery'
import { type Art, stand } from './art'
import { distance, valueAt } from './field'
import type { Ground } from './ground'
import { regions } from './regions'
import { distanceToSpots } from './things'

/** These decorations are rotated at random, the others stay upright. */
const LYING = ['bone', 'crack', 'driftwood', 'grit', 'leaf', 'shell', 'starfish', 'thorns']

/** Random decorations: `flat` ones on grass, sand and sea, and `solid` ones, which are rocks in the sea and the rim. */
export function scatter(island: Island, ground: Ground, art: Art): { flat: string; solid: string } {
  const { land, grass, path, taken } = ground
  const region = regions[sceneryOf(island).region]
  const random = seeded(island.number * 7 + 3)
  const findSpots = spotFinder(random)

  const isFree = (x: number, y: number, margin: number) => distanceToSpots(taken, x, y) > margin
  const isInside = (x: number, y: number, margin: number) => Math.min(x, WIDTH - x, y, HEIGHT - y) > margin
  const shadows = region.shadow
    ? findSpots(1, 0, (x, y) => valueAt(land, x, y) > 290 && isInside(x, y, 100) && isFree(x, y, 100))
    : []
  const isOpen = (x: number, y: number) => Object.values(controls).every(([cx, cy]) => distance(cx - x, cy - y) > 210)
  const rocks = findSpots(3, 400, (x, y) => {
    const depth = valueAt(land, x, y)
    return depth > 180 && depth < 420 && isInside(x, y, 50) && isFree(x, y, 100) && isOpen(x, y)
  })

  // A name that is listed twice is twice as likely: with 'waves', 'waves' and 'wave', two copies
  // in three are 'waves'. The turn is drawn for upright ones as well, which then ignore it.
  function put(names: string[], count: number, gap: number, fits: Fits): string {
    const copies = findSpots(count, gap, fits).map(([x, y]) => {
      const name = names[Math.floor(random() * names.length)]!
      const turn = Math.round(random() * 360)
      const isLying = LYING.includes(name)
      return art.copy(
        `small/${name}`,
        isLying ? `transform="translate(${x} ${y})rotate(${turn})"` : `x="${x}" y="${y}"`,
      )
    })
    return copies.join('')
  }
  // The fields are negative inside, so this asks for a spot at least `margin` within the grass and
  // more than 30 outside the paths.
  const onGrass = (margin: number) => (x: number, y: number) =>
    valueAt(grass, x, y) < -margin && valueAt(path, x, y) > 30 && isFree(x, y, margin)
  const flat = [
    ...shadows.map(([x, y]) => art.copy(`small/${region.shadow}`, `x="${x}" y="${y}"`)),
    put(region.large, 7, 300, onGrass(60)),
    put(region.small, 34, 120, onGrass(40)),
    put(region.shore, 18, 120, (x, y) => valueAt(grass, x, y) > 64 && valueAt(land, x, y) < -8 && isFree(x, y, 20)),
    put(['waves', 'waves', 'wave'], 26, 130, (x, y) => valueAt(land, x, y) > 250 && isFree(x, y, 40)),
  ].join('')
  return {
    flat,
    solid: rocks.map(([x, y]) => stand(['sea-rock', x, y], art)).join('') + drawRim(ground, region.rim, random, art),
  }
}

/** The rim shows that the picture's edge is a wall: bushes on grass, rocks on sand, and gaps at the exits. */
function drawRim({ land, grass, exits }: Ground, bush: string, random: () => number, art: Art): string {
  // `along` runs along an edge and `beyond` points out of the picture on each side.
  const edges = [
    { length: WIDTH, at: (along: number, beyond: number) => [along, -beyond] as const },
    { length: HEIGHT, at: (along: number, beyond: number) => [-beyond, along] as const },
    { length: HEIGHT, at: (along: number, beyond: number) => [WIDTH + beyond, along] as const },
    { length: WIDTH, at: (along: number, beyond: number) => [along, HEIGHT + beyond] as const },
  ]
  const rim = []
  for (const { length, at } of edges)
    for (let along = random() * 40; along < length; along += 74 + random() * 30) {
      // The fields are read on the edge itself, but the drawing stands 4 to 18 outside it. The
      // size lies between 0.85 and 1.25, in steps of 0.05.
      const [x, y] = at(along, 0)
      const place = at(along, 4 + random() * 14)
      const size = Math.round((0.85 + random() * 0.4) * 20) / 20
      // Leaves out the sea, apart from a strip of 20 at the coast, and keeps 150 around every exit
      // open.
      if (valueAt(land, x, y) > 20 || exits.some((exit) => distance(exit.x - x, exit.y - y) < 150)) continue
      rim.push(stand([valueAt(grass, x, y) < 12 ? bush : 'rim-rock', ...place, { size }], art))
    }
  return rim.join('')
}

type Fits = (x: number, y: number) => boolean

/** Finds up to `count` random spots that fit, at least `gap` apart from each other and from all spots found before. */
function spotFinder(random: () => number) {
  // Shared by all calls of one finder. Only the gap of the current call counts, so a call with 120
  // may put a spot closer to an earlier one than the 300 that was asked for then.
  const taken: Point[] = []
  return (count: number, gap: number, fits: Fits): Point[] => {
    const before = taken.length
    // Gives up after 60 tries for each spot wanted, so 3 rocks get 180 tries. On a crowded or
    // small area the result is shorter than `count`, or empty.
    for (let tries = count * 60; tries && taken.length < before + count; tries--) {
      const x = Math.round(random() * WIDTH)
      const y = Math.round(random() * HEIGHT)
      if (fits(x, y) && taken.every((spot) => distance(spot[0] - x, spot[1] - y) >= gap)) taken.push([x, y])
    }
    return taken.slice(before)
  }
}
