import type { Island } from '../../islands/island'
import { type Flower, isFlower, isWalker, type Rooted, type Thing } from '../../islands/things'
import { clamp, heroToPicture, place } from '../../platform/units'
import { distance } from './field'

/** The centre and half the size of something on the ground. */
export interface Spot {
  x: number
  y: number
  halfWidth: number
  halfHeight: number
}
/** A tree, a stone or a flower. */
export interface ThingSpot extends Spot {
  thing: Rooted | Flower
  /** The distance from the centre at which it stops or bites the hero. */
  reach: number
}

const BODY = 45 // the hero's radius
const USUAL_TAKE = { tree: [222, 208], stone: [170, 196] } as const // the size of the zone in which loot can be taken

/** Trees, stones and flowers, with sizes from their collision boxes. */
export const thingSpots = (island: Island): ThingSpot[] =>
  island.things.filter((thing) => !isWalker(thing)).map(measure)

function measure(thing: Rooted | Flower): ThingSpot {
  const { take, boxes } = thing
  let [left, top] = heroToPicture(take.x[0], take.y[0])
  let [right, bottom] = heroToPicture(take.x[1], take.y[1])
  if (isFlower(thing)) {
    const [x, y] = thing.pivot
    return { thing, x, y, halfWidth: 55, halfHeight: 55, reach: Math.max(right - left, bottom - top) / 2 }
  }
  // At the coast, the zone extends over the water. There, the size is the usual one, measured from the side on land.
  const [width, height] = USUAL_TAKE[thing.kind]
  const free = new Set(boxes.flatMap(({ push }) => push))
  if (!free.has('Right')) right = left + width
  else if (!free.has('Left')) left = right - width
  if (!free.has('Bottom')) bottom = top + height
  else if (!free.has('Top')) top = bottom - height
  const halfWidth = (right - left) / 2 - BODY
  const halfHeight = (bottom - top) / 2 - BODY
  const reach = Math.max(halfWidth, halfHeight) + BODY
  return { thing, x: (left + right) / 2, y: (top + bottom) / 2, halfWidth, halfHeight, reach }
}

/** The distance from a point to the edge of the nearest spot, negative inside. */
export function distanceToSpots(spots: Spot[], x: number, y: number): number {
  let nearest = Infinity
  for (const spot of spots) {
    const [dx, dy] = [x - spot.x, y - spot.y]
    const share = distance(dx / spot.halfWidth, dy / spot.halfHeight)
    nearest = Math.min(nearest, share ? distance(dx, dy) * (1 - 1 / share) : -spot.halfWidth)
  }
  return nearest
}

/** Trees and stones, the lower ones in front. Each is an element of its own, so that it can shake and fall. */
export const drawThings = (things: ThingSpot[]) =>
  things
    .filter(({ thing }) => !isFlower(thing))
    .sort((a, b) => a.y - b.y)
    .map((spot) => {
      const { picture, kind } = spot.thing
      return kind === 'tree'
        ? drawStill(picture, spot, ...lookOfTree(spot))
        : drawStill(picture, spot, ...lookOfStone(spot))
    })
    .join('')

const LOOT = { stone: 'stones', tree: 'wood' } as Record<string, string>

/** Loot exists from the start, below each thing, and becomes visible when the thing is gone. */
export const drawLoot = (things: ThingSpot[]) =>
  things
    .map((spot) => {
      const { loot, kind } = spot.thing
      return drawStill(loot, spot, `remains loot-${LOOT[kind] ?? kind}`)
    })
    .join('')

/** The drawings are in style/things.css. */
function drawStill(id: string, { x, y }: ThingSpot, looks: string, width = 1, height = width): string {
  const sizes = (width === 1 ? '' : `;--size:${width}`) + (height === width ? '' : `;--height:${height}`)
  return `<div id="${id}" class="standing ${looks}" style="${place(x, y)}${sizes}"></div>`
}

// Rounds to 0.05, which keeps the markup short.
const scale = (size: number) => Math.round(clamp(0.7, size, 1.4) * 20) / 20

type Look = [drawing: string, width: number, height?: number]

/** The drawing of a tree. */
export const treeOf = ({ n }: Thing) => `tree-${(n % 3) + 1}`

const lookOfTree = ({ thing, halfWidth, halfHeight }: ThingSpot): Look => [
  `tree ${treeOf(thing)}`,
  scale(((halfWidth + halfHeight) / 2 + 22) / 76),
]

/** Drawings with half their widths and heights. The proportions of the collision box decide which one is used. */
const STONES = { flat: ['stone-1', 65, 45], upright: ['stone-2', 43, 68], pair: ['stone-3', 60, 53] } as const

function lookOfStone({ halfWidth, halfHeight }: ThingSpot): Look {
  const shape = halfWidth / halfHeight
  const [stone, width, height] = shape > 1.15 ? STONES.flat : shape < 0.78 ? STONES.upright : STONES.pair
  return [`stone ${stone}`, scale((halfWidth + 2) / width), scale((halfHeight + 2) / height)]
}
