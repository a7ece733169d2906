import { islands } from '../islands'
import { findIslandFault } from '../islands/check'
import type { Island } from '../islands/island'
import { drawActions } from './actions'
import { drawFigures, figureModels } from './figures'
import { drawIsland } from './island'
import { drawMenu } from './menu'
import { drawControls } from './pages'
import { drawStart } from './pages/start'

export const startPicture = drawStart

/** One island. The ground is slow to draw and has no element that the game refers to, so tests leave it out. */
export const islandPicture = (island: Island, withoutGround = false) =>
  drawIsland(island, withoutGround) + drawFigures(island) + drawActions(island)

/** The controls, messages and pages that all islands share. */
export const controlsPicture = drawControls

/** The hero's menu and the map. The game adds them shortly after an island appears. */
export const menuPicture = drawMenu

/** All pictures of the game by file name. The build draws them. */
export function allPictures(): Record<string, string> {
  const fault = findIslandFault(islands)
  if (fault) throw new Error(fault)
  return {
    ...Object.fromEntries(islands.map((island) => [`island${island.number}.html`, drawOrExplain(island)])),
    'start.html': startPicture(),
    'controls.html': controlsPicture(),
    'menu.html': menuPicture(),
    'figures.json': JSON.stringify(figureModels(), (_, value) =>
      typeof value === 'number' ? +value.toFixed(3) : value,
    ),
  }
}

function drawOrExplain(island: Island): string {
  try {
    return islandPicture(island)
  } catch (error) {
    throw new Error(`Island ${island.number}: ${(error as Error).message}`, { cause: error })
  }
}
