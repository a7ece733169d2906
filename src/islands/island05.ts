/*
 * Lays out an island that narrows in two steps towards the lower left, plus its look. The shore
 * lists its corners first and then the strips that join them, going round the land in the same
 * direction both times.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { stone, tree, walker } from './things'

/**
 * On the right the land ends at x 97 down to y 32, at x 77 down to y 65 and at x 45 down to y 84.
 * Shifting one of these steps means changing the corner box and the strips beside it, which repeat
 * the same numbers.
 */
export const island = defineIsland({
  number: 5,
  natureSound: 'beach-sound',
  healsLater: true,
  doors: [
    door('4-2', 4, 'left', { x: [-5, 5.4], y: [32, 54.1] }),
    door('11-1', 9, 'topLeft', { x: [15.4, 31.3], y: [-7, 5] }),
    door('12-1', 10, 'topRight', { x: [63.6, 79.4], y: [-7, 5] }),
  ],
  obstacles: [
    stone(15, { x: [3.8, 7, 7, 10.2], y: [62.7, 66, 72, 75.3] }),
    stone(18, { x: [27.4, 31, 33, 36.6], y: [66.4, 70, 72, 75.6] }),
    stone(17, { x: [62.1, 66, 68, 71.9], y: [17.9, 21, 24, 27.6] }),
    stone(16, { x: [81.8, 85, 86, 89], y: [7.8, 11, 17, 20.3], loot: 'stons16_1_' }),
    tree(18, { x: [-5, -5, 3, 6.9], y: [9.9, 13, 18, 21.3] }),
    tree(19, { x: [35.8, 39, 42, 45.4], y: [-2.3, 1, 6, 9.2] }),
    walker('turtle', 2, { x: 60, y: 60 }),
  ],
  shore: [
    { x: [93.2, 97], y: [-7, -3.8], push: ['Bottom', 'Left'] },
    { x: [93.2, 97], y: [28.7, 32], push: ['Left', 'Top'] },
    { x: [73.6, 77], y: [62, 65], push: ['Left', 'Top'] },
    { x: [41.9, 45], y: [80.6, 84], push: ['Left', 'Top'] },
    { x: [-5, -1.3], y: [80.6, 84], push: ['Right', 'Top'] },
    { x: [-5, -1.3], y: [-7, -3.8], push: ['Right', 'Bottom'] },
    { x: [-5, 97], y: [-7, -3.8], push: ['Bottom'] },
    { x: [93.2, 97], y: [-7, 32], push: ['Left'] },
    { x: [74.1, 97], y: [28.7, 32], push: ['Top'] },
    { x: [73.6, 77], y: [29.2, 62.5], push: ['Left'] },
    { x: [42.4, 77], y: [62, 65], push: ['Top'] },
    { x: [41.9, 45], y: [62.5, 84], push: ['Left'] },
    { x: [-5, 45], y: [80.6, 84], push: ['Top'] },
    { x: [-5, -1.3], y: [-7, 84], push: ['Right'] },
  ],
})

/**
 * The two top doors lead to islands 9 and 10, whose map x of 1462 and 1812 lies 175 to either side
 * of 1637.
 */
export const scenery: Scenery = {
  region: 'south',
  map: [1637, 1262],
  landmarks: [['turtle-nest', 900, 760]],
}
