/*
 * Lays out island 20 and its look, with trees, flowers and a stone inside a plain rectangular
 * shore. Sound and region are set separately: islands 18 and 19 share the region gloom but use
 * jungle-sound, while this one has beach-sound. Neither value can be derived from the other.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { flower, stone, tree } from './things'

/**
 * The left edge of the land is at x 0 here, so flower 40 has x 0 twice. Stone 47 does the same at
 * the right edge, 98, and tree 169 at the bottom edge, 94; moving an edge means moving these too.
 * Door pairs sit at opposite corners: 38-2 at the bottom left answers 38-1 at the top right of
 * island 14, and 39-2 at the bottom right answers 39-1 at the top left of 15.
 */
export const island = defineIsland({
  number: 20,
  natureSound: 'beach-sound',
  doors: [
    door('48-1', 24, 'topLeft', { x: [16.7, 31.6], y: [-8, 4.3] }),
    door('49-1', 25, 'topRight', { x: [64.7, 80], y: [-8, 4.3] }),
    door('43-1', 21, 'right', { x: [88.4, 98], y: [32.3, 53] }),
    door('38-2', 14, 'bottomLeft', { x: [15, 30], y: [81.4, 94] }),
    door('39-2', 15, 'bottomRight', { x: [66.8, 82], y: [81.4, 94] }),
  ],
  obstacles: [
    stone(47, { x: [90.8, 94, 98, 98], y: [8.6, 12, 16, 19.2] }),
    tree(168, { x: [2, 5, 8, 11], y: [74.7, 78, 81, 84.8] }),
    tree(162, { x: [14, 17, 19, 22.5], y: [25.7, 29, 32, 35.8] }),
    tree(163, { x: [32.7, 36, 37, 40.8], y: [60, 63, 69, 72] }),
    tree(170, {
      boxes: [
        { x: [34, 37], y: [32.5, 42.5], push: ['Left'] },
        { x: [34.4, 41.5], y: [32, 35], push: ['Top'] },
        { x: [39, 42], y: [32.5, 42.5], push: ['Right'] },
        { x: [34.4, 41.5], y: [40, 43], push: ['Bottom'] },
      ],
    }),
    tree(165, { x: [35.5, 39, 40, 43.2], y: [4.7, 8, 12, 15.6] }),
    tree(169, { x: [48.5, 52, 53, 56.5], y: [81, 84, 94, 94] }),
    tree(166, { x: [50.5, 54, 55, 58.5], y: [43, 46, 50, 53.4] }),
    tree(171, { x: [73.8, 77, 78, 81.5], y: [48, 51, 55, 58] }),
    tree(172, { x: [84, 87, 89, 92], y: [75.2, 78, 83, 86.7] }),
    flower('purpleFlower', 40, { x: [0, 0, 12, 15], y: [3, 6, 18, 21.8], head: 'flower-head_41_', pivot: [256, 320] }),
    flower('redFlower', 44, {
      x: [11.5, 15, 18, 20.9],
      y: [49, 52, 57, 60.5],
      head: 'flower-head_47_',
      pivot: [446, 1032],
    }),
    flower('redFlower', 45, {
      x: [52.7, 56, 59, 62.3],
      y: [18.5, 22, 27, 30],
      head: 'flower-head_48_',
      pivot: [1365, 522],
    }),
    flower('redFlower', 46, {
      x: [62, 65, 68, 71.4],
      y: [63.6, 67, 72, 75.2],
      head: 'flower-head_49_',
      pivot: [1570, 1275],
    }),
  ],
  shore: [
    { x: [0, 3], y: [-8, -4.5], push: ['Bottom', 'Right'] },
    { x: [94.8, 98], y: [-8, -4.5], push: ['Left', 'Bottom'] },
    { x: [94.8, 98], y: [90.6, 94], push: ['Left', 'Top'] },
    { x: [0, 3], y: [90.6, 94], push: ['Right', 'Top'] },
    { x: [0, 3], y: [-8, 94], push: ['Right'] },
    { x: [0, 98], y: [-8, -4.5], push: ['Bottom'] },
    { x: [94.8, 98], y: [-8, 94], push: ['Left'] },
    { x: [0, 98], y: [90.6, 94], push: ['Top'] },
  ],
})

/**
 * The x of 1462 is halfway between island 14 at 1287 and island 15 at 1637, 175 from each, which
 * fits the two bottom doors that lead to them.
 */
export const scenery: Scenery = {
  region: 'gloom',
  map: [1462, 626],
  woods: { leaves: ['#46602e', '#6a8740', '#a2b060'], grass: '#98af62' },
  landmarks: [['stone-face', 1790, 570]],
}
