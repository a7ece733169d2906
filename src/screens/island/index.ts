import type { Island } from '../../islands/island'
import { sceneryOf } from '../scenery'
import { openArt, stand } from './art'
import { drawFootprints, drawGround, housesOf, surveyGround } from './ground'
import { drawImage } from './image'
import { drawPeople } from './people'
import { drawPlaces } from './places'
import { recolour } from './regions'
import { scatter } from './scatter'
import { drawLoot, drawThings, type Rooted, rootedThings } from './things'

/**
 * The picture of an island without its creatures: ground, loot, things and people. `bare` leaves out the ground, which
 * takes long to draw and holds no element of the game.
 */
export function drawIsland(island: Island, bare = false): string {
  const things = rootedThings(island)
  const layers = [
    bare ? '' : drawScenery(island, things),
    layer('loot', drawLoot(things)),
    layer('things', drawThings(things)),
    layer('people', drawPeople(island)),
  ]
  return layers.join('')
}

const layer = (name: string, body: string) => `<div class="layer ${name}">${body}</div>`

/** All that never changes: the ground with what lies about, rocks, the rim and houses. */
function drawScenery(island: Island, things: Rooted[]): string {
  const art = openArt()
  const { region } = sceneryOf(island)
  const ground = surveyGround(island, things)
  const { flat, solid } = scatter(island, ground, art)
  const houses = housesOf(island).map(([name, ...place]) => stand([`people/${name}`, ...place], art))
  const drawn = [
    drawGround(ground, island.number),
    drawFootprints(ground, art),
    drawPlaces(ground.flat, art),
    flat,
    solid,
    drawPlaces(ground.afloat, art),
    ...houses,
  ]
  return drawImage('ground', recolour(art.definitions() + drawn.join(''), region))
}
