/*
 * Supplies the data for island 15: an object built by defineIsland when the module loads, and a
 * scenery record beside it. Doors link islands in pairs that share their first number: 30-1 on
 * island 14 names 15, and 30-2 here names 14. The half ending in -1 sits on the lower-numbered
 * island, so a changed link has to be edited at both ends. Obstacles give four numbers per axis
 * that never fall, except for one flower with its boxes written out.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { flower, tree } from './things'
import { boxesOf } from './walls'

/**
 * Flower 28 has two sets of boxes with different lower ends. In boxes the Bottom strip covers y 27
 * to 28, and take stops at 28 too, while boxesBackwards is built from numbers that run on to 30;
 * the point (61, 29) is thus outside every strip in boxes. Trees 127, 133 and 137 repeat a number
 * where they meet the edge of the land, such as x 98 and 98 for tree 137, which leaves no width on
 * that side.
 */
export const island = defineIsland({
  number: 15,
  natureSound: 'jungle-sound',
  doors: [
    door('24-2', 9, 'bottomLeft', { x: [15.8, 31], y: [81.6, 94] }),
    door('25-2', 10, 'bottomRight', { x: [66.2, 81.5], y: [81.6, 94] }),
    door('30-2', 14, 'left', { x: [-5, 4.8], y: [29.4, 49.6] }),
    door('31-1', 16, 'right', { x: [88.2, 98], y: [29.3, 49.7] }, 'btn-door31-1'),
    door('39-1', 20, 'topLeft', { x: [17, 31.8], y: [-8, 4] }),
    door('40-1', 21, 'topRight', { x: [66, 81], y: [-8, 4] }),
  ],
  obstacles: [
    tree(127, { x: [-5, -5, 3, 6.3], y: [8, 11, 15, 18.6] }),
    tree(130, { x: [3.5, 8, 9, 12], y: [75.5, 79, 83, 86] }),
    tree(132, { x: [5.5, 9, 11, 14.1], y: [49.5, 53, 56, 59.8] }),
    tree(135, { x: [32.7, 36, 39, 42], y: [16.1, 19, 23, 26.7] }),
    tree(136, { x: [35.1, 38, 40, 43.8], y: [60.3, 63, 68, 71.8] }),
    tree(133, { x: [38.2, 41, 44, 47.5], y: [83.3, 86, 94, 94] }),
    tree(128, { x: [39.4, 43, 45, 48], y: [39.2, 43, 46, 49.3] }),
    tree(129, { x: [48, 51, 53, 56.7], y: [-2.2, 1, 6, 9] }),
    tree(134, { x: [62.3, 66, 68, 71.5], y: [42.9, 46, 50, 53] }),
    tree(131, { x: [73.4, 77, 80, 83.3], y: [18.4, 22, 26, 29] }),
    tree(138, { x: [83.4, 87, 88, 91.6], y: [72.1, 75, 80, 83.2] }),
    tree(137, { x: [87, 90, 98, 98], y: [52, 55, 60, 63] }),
    flower('redFlower', 30, {
      x: [15.8, 19, 22, 25.3],
      y: [19.4, 23, 27, 30.8],
      head: 'flower-head_29_',
      pivot: [541, 538],
    }),
    flower('yellowFlower', 38, {
      x: [21.5, 25, 26, 29.3],
      y: [50.6, 53, 57, 60.1],
      head: 'flower-head_37_',
      pivot: [649, 1042],
    }),
    flower('redFlower', 29, {
      x: [53, 56, 59, 62.1],
      y: [66.7, 70, 75, 78],
      head: 'flower-head_28_',
      pivot: [1365, 1327],
    }),
    flower('redFlower', 28, {
      boxes: [
        { x: [57, 60], y: [19, 29.5], push: ['Left'] },
        { x: [57.5, 65.5], y: [18.5, 22], push: ['Top'] },
        { x: [63, 66], y: [19, 29.5], push: ['Right'] },
        { x: [57.5, 65.5], y: [27, 28], push: ['Bottom'] },
      ],
      boxesBackwards: boxesOf({ x: [57, 60, 63, 66], y: [18.5, 22, 27, 30] }),
      take: { x: [57, 66], y: [18.5, 28] },
      head: 'flower-head_27_',
      pivot: [1452, 521],
    }),
    flower('yellowFlower', 37, {
      x: [73.2, 76, 78, 81.1],
      y: [57.1, 60, 63, 66.7],
      head: 'flower-head_36_',
      pivot: [1798, 1152],
    }),
  ],
  shore: [
    { x: [-5, -1.8], y: [-8, -4.5], push: ['Bottom', 'Right'] },
    { x: [94.8, 98], y: [-8, -4.5], push: ['Left', 'Bottom'] },
    { x: [94.8, 98], y: [90.6, 94], push: ['Left', 'Top'] },
    { x: [-5, -1.8], y: [90.6, 94], push: ['Right', 'Top'] },
    { x: [-5, -1.8], y: [-8, 94], push: ['Right'] },
    { x: [-5, 98], y: [-8, -4.5], push: ['Bottom'] },
    { x: [94.8, 98], y: [-8, 94], push: ['Left'] },
    { x: [-5, 98], y: [90.6, 94], push: ['Top'] },
  ],
})

/**
 * Woods colours belong to the island and not to the region: island 14 is also deep jungle, yet has
 * other leaves and grass.
 */
export const scenery: Scenery = {
  region: 'deep jungle',
  map: [1637, 838],
  woods: { leaves: ['#6a3d2c', '#99603c', '#d09a5c'], grass: '#b2c278' },
  landmarks: [['ant-road', 1307, 898]],
}
