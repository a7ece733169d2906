/*
 * Lays out a rectangular jungle island with a door to each of six neighbours, filled with trees
 * and flowers. The trees are listed by their left edge and not by number, so one is found by its
 * position. Walls and doors use the island grid, while flower pivots and landmarks use a larger
 * scale.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { flower, tree } from './things'

/**
 * A flower's box and `pivot` have to move together. Flower 3 is centred on x 28.25 and pivots at
 * 709, flower 5 on 67.75 and at 1587, so 39.5 grid steps make 878, about 22 each. The number in
 * `head` is one below the flower's own: flower 14 has 'flower-head_13_'. The hand-written boxes
 * are staggered by about half a step, so at the very edge of flower 3, from x 24 to 24.5, the left
 * push acts alone.
 */
export const island = defineIsland({
  number: 7,
  natureSound: 'jungle-sound',
  doors: [
    door('13-2', 6, 'left', { x: [-5, 5.4], y: [30.5, 51.5] }),
    door('14-1', 8, 'right', { x: [88, 98], y: [30.5, 51.5] }),
    door('19-1', 12, 'topLeft', { x: [16, 31.5], y: [-7, 4.8] }),
    door('20-1', 13, 'topRight', { x: [64.8, 80.3], y: [-7, 4.8] }),
    door('6-2', 2, 'bottomLeft', { x: [15, 30.2], y: [81.2, 94] }, 'btn-door6-2'),
    door('7-2', 3, 'bottomRight', { x: [65.5, 80.7], y: [81.2, 94] }),
  ],
  obstacles: [
    tree(23, { x: [-5, -5, 4, 7], y: [6.4, 10, 17, 20] }),
    tree(30, { x: [3, 6, 11, 14], y: [67.8, 71, 78, 81] }),
    tree(24, { x: [13.7, 17, 22, 25], y: [32.1, 36, 42, 45] }),
    tree(22, { x: [16.2, 20, 23, 26], y: [8, 11, 18, 21.1] }),
    tree(32, { x: [30.7, 34, 36, 39.7], y: [72.7, 76, 83, 86.8] }),
    tree(25, { x: [39, 42, 46, 49], y: [32.5, 36, 42, 45.3] }),
    tree(33, { x: [47.5, 51, 54, 57.5], y: [54.3, 58, 64, 67.4] }),
    tree(31, { x: [48.4, 52, 56, 59.8], y: [80.8, 84, 91, 94] }),
    tree(29, { x: [51.5, 55, 58, 61.5], y: [-7, -7, 1, 4] }),
    tree(26, { x: [56.2, 60, 63, 66.8], y: [14.5, 18, 25, 28.5] }),
    tree(34, { x: [64.4, 68, 70, 73.7], y: [63.5, 67, 73, 76.8] }),
    tree(35, { x: [76.6, 80, 83, 86.2], y: [20.3, 24, 29, 32.9] }),
    tree(28, { x: [80.4, 84, 89, 91], y: [48, 51, 57, 60.7] }),
    tree(37, { x: [81.7, 85, 89, 92], y: [74.2, 78, 85, 88.2] }),
    flower('yellowFlower', 3, {
      boxes: [
        { x: [24, 27], y: [54.7, 64.5], push: ['Left'] },
        { x: [24.5, 32], y: [54.2, 58], push: ['Top'] },
        { x: [29, 32.5], y: [54.7, 64.5], push: ['Right'] },
        { x: [24.4, 32], y: [62, 65], push: ['Bottom'] },
      ],
      down: 270,
      head: 'flower-head_2_',
      pivot: [709, 1108],
    }),
    flower('redFlower', 14, {
      x: [39.5, 43, 46, 49.2],
      y: [9, 12, 18, 21.5],
      picture: 'flower14_1_',
      head: 'flower-head_13_',
      pivot: [1066, 373],
    }),
    flower('yellowFlower', 5, {
      boxes: [
        { x: [63.5, 67], y: [39.8, 49.7], push: ['Left'] },
        { x: [64, 71.5], y: [39.5, 43], push: ['Top'] },
        { x: [69, 72], y: [39.8, 49.7], push: ['Right'] },
        { x: [64, 71.5], y: [47, 50.2], push: ['Bottom'] },
      ],
      down: 270,
      head: 'flower-head_4_',
      pivot: [1587, 863],
    }),
    flower('yellowFlower', 4, {
      x: [83.2, 87, 89, 92],
      y: [1.9, 5, 10, 13.3],
      down: 270,
      head: 'flower-head_3_',
      pivot: [2028, 243],
    }),
  ],
  shore: [
    { x: [-5, -1.3], y: [-7, -3.9], push: ['Bottom', 'Right'] },
    { x: [94.7, 98], y: [-7, -3.9], push: ['Left', 'Bottom'] },
    { x: [94.7, 98], y: [90.2, 94], push: ['Left', 'Top'] },
    { x: [-5, -1.3], y: [90.2, 94], push: ['Right', 'Top'] },
    { x: [-5, -1.3], y: [-7, 94], push: ['Right'] },
    { x: [-5, 98], y: [-7, -3.9], push: ['Bottom'] },
    { x: [94.7, 98], y: [-7, 94], push: ['Left'] },
    { x: [-5, 98], y: [90.2, 94], push: ['Top'] },
  ],
})

/**
 * The leaf colours run from dark to light, an order that islands 8, 9 and 12 keep as well.
 */
export const scenery: Scenery = {
  region: 'jungle',
  map: [762, 1050],
  woods: { leaves: ['#146048', '#1f8a55', '#62bd58'], grass: '#9ccb66' },
  landmarks: [['mushroom-ring', 810, 570, { size: 0.95 }]],
}
