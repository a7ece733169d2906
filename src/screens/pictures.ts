import { islands } from '../islands'
import { findOneWayDoor } from '../islands/doors'
import type { Island } from '../islands/island'
import { drawActions } from './actions'
import { drawFigures, figureModels } from './figures'
import { drawIsland } from './island'
import { drawMenu } from './menu'
import { drawControls } from './pages'
import { drawStart } from './pages/start'

export const startPicture = drawStart

/** What belongs to one island alone. `bare` leaves out the ground, which takes long to draw and holds no element. */
export const islandPicture = (island: Island, bare = false) =>
  drawIsland(island, bare) + drawFigures(island) + drawActions(island)

/** What lies over every island. */
export const controlsPicture = drawControls

/** The character menu, put in a moment after an island shows. */
export const menuPicture = drawMenu

/** All pictures of the game by their file names, drawn when the game is built. */
export function allPictures(): Record<string, string> {
  const fault = findOneWayDoor(islands)
  if (fault) throw new Error(fault)
  return {
    'start.html': startPicture(),
    'controls.html': controlsPicture(),
    'menu.html': menuPicture(),
    'figures.json': JSON.stringify(figureModels(), (_, value) =>
      typeof value === 'number' ? +value.toFixed(3) : value,
    ),
    ...Object.fromEntries(islands.map((island) => [`island${island.number}.html`, islandPicture(island)])),
  }
}
