import type { Island } from '../../islands/island'
import { openArt, stand } from './art'
import { HEIGHT, WIDTH } from './field'
import { drawFootprints, drawGround, surveyGround } from './ground'
import { drawPeople } from './people'
import { drawPlaces } from './places'
import { recolour } from './regions'
import { scatter } from './scatter'
import { drawLoot, drawThings, rootedThings } from './things'
import { villageOf } from './village'

/**
 * The picture of an island without its creatures: ground, loot, things and people. `bare` leaves out all that takes long
 * to draw and holds no element of the game.
 */
export function drawIsland(island: Island, bare = false): string {
  const art = openArt()
  const things = rootedThings(island)
  const village = villageOf(island.number)
  const loot = picture(' loot', drawLoot(things, art))
  const people = drawPeople(village, art)
  const standing = drawThings(things, art)
  if (bare) return loot + layer('things', standing) + layer('people', people)

  const ground = surveyGround(island, things)
  const { flat, solid } = scatter(island.number, ground, art)
  const lying = drawGround(ground, island.number) + drawFootprints(ground, art) + drawPlaces(ground.flat, art) + flat
  const houses = village.houses.map(([name, ...place]) => stand([`people/${name}`, ...place], art)).join('')
  const scenery = picture('', solid + drawPlaces(ground.afloat, art) + houses)
  const markup = [
    picture(' ground', art.definitions() + lying),
    loot,
    layer('things', scenery + standing),
    layer('people', people),
  ]
  return recolour(markup.join(''), island.number)
}

const layer = (name: string, body: string) => `<div class="layer ${name}">${body}</div>`
const picture = (name: string, body: string) =>
  `<svg class="layer${name}" viewBox="0 0 ${WIDTH} ${HEIGHT}" preserveAspectRatio="none">${body}</svg>`
