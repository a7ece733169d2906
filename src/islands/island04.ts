/*
 * Lays out an island whose lower right part is cut away, together with its place on the map. The
 * shore runs along six sides, and the doors sit at the left, right and top edges. Several
 * obstacles touch the edge of the land and repeat its coordinate.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { flower, stone, tree } from './things'

/**
 * Stone 13 has x [-5, -5, 0, 3.2]: the doubled -5 is the left edge of the land, so that side has
 * no width of its own. Stone 11 does the same at the bottom with 94. Six sides need just five
 * double-push corners, because at the inward turn near x 48, y 83 the two strips meet without one.
 */
export const island = defineIsland({
  number: 4,
  natureSound: 'beach-sound',
  doors: [
    door('2-2', 3, 'left', { x: [-5, 5.2], y: [32, 53.6] }),
    door('4-1', 5, 'right', { x: [88, 98], y: [33.2, 53.8] }),
    door('9-1', 8, 'topLeft', { x: [16.5, 32.6], y: [-7, 4.7] }),
    door('10-1', 9, 'topRight', { x: [64.1, 80.3], y: [-7, 4.7] }),
  ],
  obstacles: [
    stone(13, { x: [-5, -5, 0, 3.2], y: [73.4, 76, 83, 86.9], loot: 'stons13_1_' }),
    stone(11, { x: [29.4, 33, 35, 38.8], y: [84.5, 88, 94, 94], loot: 'stons11_2_' }),
    stone(14, { x: [55.9, 59, 60, 63.2], y: [53, 56, 62, 65.2], loot: 'stons14_1_' }),
    stone(12, { x: [81.8, 85, 89, 92], y: [67, 70, 75, 77.9], loot: 'stons12_1_' }),
    tree(11, { x: [-5, -5, 4, 7.4], y: [7, 10, 16, 19.8] }),
    tree(14, { x: [7.8, 11, 15, 18.7], y: [44.2, 48, 53, 56.6] }),
    tree(17, { x: [19.1, 23, 26, 29], y: [19.1, 23, 29, 32.7] }),
    tree(13, { x: [41.5, 45, 48, 51.5], y: [-7, -7, 1, 4.1] }),
    tree(12, { x: [46.3, 50, 53, 56], y: [15.8, 19, 27, 30.7] }),
    tree(16, { x: [86.3, 91, 98, 98], y: [2.8, 6, 13, 16.7] }),
    flower('yellowFlower', 2, {
      x: [70.7, 74, 76, 79.6],
      y: [17.8, 21, 26, 29.3],
      down: 270,
      head: 'flower-head_1_',
      pivot: [1750, 511],
    }),
  ],
  shore: [
    { x: [94.5, 98], y: [-7, -4], push: ['Bottom', 'Left'] },
    { x: [94.5, 98], y: [79.4, 83], push: ['Left', 'Top'] },
    { x: [44.6, 48], y: [90.3, 94], push: ['Left', 'Top'] },
    { x: [-5, -1.2], y: [90.3, 94], push: ['Right', 'Top'] },
    { x: [-5, -1.2], y: [-7, -4], push: ['Right', 'Bottom'] },
    { x: [-5, 98], y: [-7, -4], push: ['Bottom'] },
    { x: [94.5, 98], y: [-7, 83], push: ['Left'] },
    { x: [45.1, 97], y: [79.4, 83], push: ['Top'] },
    { x: [44.6, 48], y: [79.9, 94], push: ['Left'] },
    { x: [-5, 48], y: [90.3, 94], push: ['Top'] },
    { x: [-5, -1.2], y: [-7, 94], push: ['Right'] },
  ],
})

/**
 * Landmark positions use much larger numbers than the island grid, as the flower's `pivot` does.
 */
export const scenery: Scenery = {
  region: 'south',
  map: [1287, 1262],
  landmarks: [['cold-campfire', 900, 1040]],
}
