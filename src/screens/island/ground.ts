import { type Island, slots } from '../../islands/island'
import type { Standing } from '../../islands/scenery'
import { HEIGHT, heroToPicture, WIDTH } from '../../platform/units'
import { sceneryOf } from '../scenery'
import type { Art } from './art'
import { contour } from './contour'
import { type Field, MARGIN, makeField, soften, swell, valueAt } from './field'
import { distanceToLand, landOutline } from './land'
import { type Landmark, landmarksOf } from './landmarks'
import { peopleOf } from './people'
import { colour, regions } from './regions'
import type { Spot, ThingSpot } from './things'
import { type Exit, exitsOf, findTrails, trailFields } from './trails'

/** Everything that shapes the ground of an island. Fields hold signed distances to an edge, negative inside. */
export interface Ground {
  land: Field
  grass: Field
  /** Paths, and the sandy parts of them. */
  path: Field
  sand: Field
  exits: Exit[]
  /** Landmarks on land and in the sea. */
  flat: Landmark[]
  afloat: Landmark[]
  /** Spots where no small decorations may be. */
  taken: Spot[]
}

/** All houses of an island, including those that the hero collides with. */
export const housesOf = (island: Island): Standing[] => [
  ...(sceneryOf(island).houses ?? []),
  ...island.obstacles.flatMap((obstacle) => ('house' in obstacle ? [obstacle.house] : [])),
]

/** The distance to the coast, negative on land. All outlines of the shore follow it. */
export const landOf = (island: Island): Field =>
  soften(makeField(distanceToLand(landOutline(island.shore, sceneryOf(island).yards ?? []))), 4)

export function surveyGround(island: Island, things: ThingSpot[]): Ground {
  const scenery = sceneryOf(island)
  const { captives = [], returned = [], trails = [] } = scenery
  const land = landOf(island)
  const region = regions[scenery.region]
  if (!region) throw new Error(`There is no region "${scenery.region}".`)

  for (const { name, slot } of island.doors) {
    const { x, y } = slots[slot].arrival
    if (valueAt(land, ...heroToPicture(x, y)) > 0)
      throw new Error(`There is no land where the hero arrives at ${name}.`)
  }

  const landmarks = landmarksOf(scenery)
  const isAfloat = ({ x, y }: Landmark) => valueAt(land, x, y) > 0
  const [main] = landmarks // paths lead to it
  const exits = exitsOf(island)
  const goal = main && !isAfloat(main) ? main : undefined
  const { path, sand } = trailFields([...findTrails(exits, goal, land, things), ...trails], exits)
  const settled = [
    ...housesOf(island).map(([, x, y]) => [x, y] as const),
    ...peopleOf(island).map(({ at }) => at),
    ...[...captives, ...returned].map(([x, y]) => [x, y] as const),
  ]
  return {
    land,
    grass: makeField((x, y, i) => land[i]! + region.beach + 30 * swell(x, y, 5)),
    path,
    sand,
    exits,
    flat: landmarks.filter((landmark) => !isAfloat(landmark)),
    afloat: landmarks.filter(isAfloat),
    taken: [...things, ...landmarks, ...settled.map(([x, y]) => ({ x, y, halfWidth: 80, halfHeight: 80 }))],
  }
}

const FOAM = '#f6fdf1'
const shape = (outline: string, fill: string, more = '') => `<path d="${outline}" fill="${fill}"${more}/>`

/** Sea, beach, grass and paths. `phase` varies the patches in the grass. */
export function drawGround({ land, grass, path, sand }: Ground, phase: number): string {
  const swelling = (height: number, phase: number) => makeField((x, y, i) => land[i]! + height * swell(x, y, phase))
  const coast = swelling(9, 3)
  // Paths are gaps in the grass. They show the trodden turf below it, and this has gaps that show the sand.
  const turf = contour(
    makeField((_x, _y, i) => Math.max(grass[i]!, -sand[i]!)),
    0,
    { gap: 70, smallest: 340 },
  )
  const meadow = makeField((x, y, i) => Math.max(grass[i]! - 3, -path[i]! - 8 * swell(x * 2, y * 2, 4)))
  const patches = makeField((x, y, i) =>
    Math.max(grass[i]! + 60, 50 - path[i]!, 70 - 130 * swell(x * 0.8, y * 1.2, phase)),
  )
  return [
    shape(`M${-MARGIN} ${-MARGIN}H${WIDTH + MARGIN}V${HEIGHT + MARGIN}H${-MARGIN}z`, colour('deep')),
    shape(contour(swelling(34, 1), 225, { gap: 130 }), colour('shoal')),
    shape(contour(swelling(20, 2), 125, { gap: 110 }), colour('shallow')),
    shape(
      contour(coast, 96),
      'none',
      ` stroke="${FOAM}" stroke-width="9" stroke-linecap="round" stroke-dasharray="150 90 60 120"`,
    ),
    shape(contour(coast, 56), colour('wet'), ` stroke="${FOAM}" stroke-width="32" stroke-linejoin="round"`),
    shape(contour(coast, 32), colour('sand')),
    shape(turf, colour('lip'), ' transform="translate(0 12)"'),
    shape(turf, colour('trail')),
    shape(contour(meadow, 0, { gap: 76, smallest: 200 }), colour('grass')),
    shape(contour(patches, 0, { gap: 100, smallest: 300 }), colour('patch')),
  ].join('')
}

/** Footprints that lead to the exits. */
export const drawFootprints = ({ exits }: Ground, art: Art) =>
  exits
    .map(({ x, y, inwards: [dx, dy] }) => {
      const turn = dx ? -90 * dx : 90 - 90 * dy
      return art.copy('small/footprints', `transform="translate(${Math.round(x)} ${Math.round(y)})rotate(${turn})"`)
    })
    .join('')
