import type { Island } from '../../islands/island'
import { drawing } from '../drawings'
import { sceneryOf } from '../scenery'
import { openArt, stand } from './art'
import { drawFootprints, drawGround, housesOf, surveyGround } from './ground'
import { dataUrlOf, drawImage } from './image'
import { drawLandmarks } from './landmarks'
import { drawPeople } from './people'
import { recolour } from './regions'
import { scatter } from './scatter'
import { drawLoot, drawThings, type ThingSpot, thingSpots, treeOf } from './things'

/** Ground, loot, trees, stones and people of an island. The ground is slow to draw, so tests leave it out. */
export function drawIsland(island: Island, withoutGround = false): string {
  const things = thingSpots(island)
  const layers = [
    withoutGround ? '' : drawScenery(island, things),
    layer('loot', drawLoot(things)),
    layer('things', drawThings(things), treesOf(island, things)),
    layer('people', drawPeople(island)),
  ]
  return layers.join('')
}

const layer = (name: string, body: string, style = '') =>
  `<div class="layer ${name}"${style && ` style="${style}"`}>${body}</div>`

/** CSS variables with the drawings of trees and falling leaves, in the island's colours. style/things.css uses them. */
function treesOf(island: Island, things: ThingSpot[]): string {
  const names = new Set(things.flatMap(({ thing }) => (thing.kind === 'tree' ? [treeOf(thing), 'leaves'] : [])))
  return [...names]
    .map((name) => {
      const { defs, body, viewBox } = drawing(name)
      const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox.join(' ')}"><defs>${defs}</defs>${body}</svg>`
      return `--${name}:url(&quot;${dataUrlOf(recolour(svg, sceneryOf(island)))}&quot;)`
    })
    .join(';')
}

/** Everything that never changes: the ground with its decorations, rocks, the rim and houses. */
function drawScenery(island: Island, things: ThingSpot[]): string {
  const art = openArt()
  const ground = surveyGround(island, things)
  const { flat, solid } = scatter(island, ground, art)
  const houses = housesOf(island).map(([name, ...place]) => stand([`people/${name}`, ...place], art))
  const drawn = [
    drawGround(ground, island.number),
    drawFootprints(ground, art),
    drawLandmarks(ground.flat, art),
    flat,
    solid,
    drawLandmarks(ground.afloat, art),
    ...houses,
  ]
  return drawImage('ground', recolour(art.definitions() + drawn.join(''), sceneryOf(island)))
}
