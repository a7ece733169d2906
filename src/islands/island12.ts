/*
 * Lays out a rectangular island in the deep jungle with a door to each of six neighbours, then
 * sets its colours. Trees and flowers stand between the doors, and the shore closes the four
 * sides. Each flower carries both a box on the island grid and a pivot on the larger drawing
 * scale, and the two have to agree.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { flower, tree } from './things'

/**
 * Flower 17 is centred on x 24.45 and pivots at 627, flower 31 on 72 and at 1678: 47.55 grid steps
 * make 1051, about 22 each. Use the same ratio when shifting a flower. The red flowers differ in
 * their options, as 17 and 18 name a `picture` and 19 does not. Trees 77 and 79 end at the right
 * edge with a doubled 98, tree 88 at the bottom with 94.
 */
export const island = defineIsland({
  number: 12,
  natureSound: 'jungle-sound',
  doors: [
    door('33-1', 17, 'topLeft', { x: [15.6, 30.5], y: [-8, 4.3] }),
    door('34-1', 18, 'topRight', { x: [65, 79.9], y: [-8, 4.3] }),
    door('27-2', 11, 'left', { x: [-5, 5], y: [29.3, 49.9] }),
    door('28-1', 13, 'right', { x: [88.2, 98], y: [29.1, 49.7] }),
    door('18-2', 6, 'bottomLeft', { x: [15, 29.8], y: [81.6, 94] }),
    door('19-2', 7, 'bottomRight', { x: [66.3, 81.2], y: [81.6, 94] }),
  ],
  obstacles: [
    tree(81, { x: [3, 6, 9, 12.5], y: [6.7, 10, 15, 18.7] }),
    tree(84, { x: [4, 7, 11, 14.1], y: [66.7, 70, 76, 79] }),
    tree(78, { x: [18.8, 22, 25, 28.4], y: [28.3, 32, 38, 41.3] }),
    tree(85, { x: [33, 36, 39, 42.6], y: [65.2, 69, 73, 76.8] }),
    tree(82, { x: [41.3, 44, 48, 51], y: [38.2, 42, 46, 49.7] }),
    tree(80, { x: [43.7, 47, 49, 52.4], y: [-0.6, 3, 8, 11.3] }),
    tree(88, { x: [50.5, 54, 56, 59.1], y: [81.9, 85, 94, 94] }),
    tree(86, { x: [52.2, 56, 58, 61.3], y: [55.2, 59, 64, 67.2] }),
    tree(83, { x: [65.7, 69, 71, 74.8], y: [29.3, 33, 37, 40.3] }),
    tree(87, { x: [77.3, 81, 83, 86.5], y: [45.6, 49, 54, 57.1] }),
    tree(77, { x: [87, 90, 98, 98], y: [1.5, 5, 9, 12.5] }),
    tree(79, { x: [86.6, 90, 98, 98], y: [69.6, 73, 77, 81.5] }),
    flower('redFlower', 17, {
      x: [19.5, 23, 26, 29.4],
      y: [50.7, 54, 60, 63.3],
      picture: 'flower17_1_',
      head: 'flower-head_16_',
      pivot: [627, 1067],
    }),
    flower('yellowFlower', 32, {
      x: [26.3, 30, 31, 34.9],
      y: [9.4, 13, 17, 20.1],
      head: 'flower-head_31_',
      pivot: [760, 362],
    }),
    flower('redFlower', 18, {
      x: [47.6, 51, 54, 57],
      y: [18, 21, 27, 29.8],
      picture: 'flower18_1_',
      head: 'flower-head_17_',
      pivot: [1242, 518],
    }),
    flower('yellowFlower', 31, {
      x: [68, 71, 73, 76],
      y: [63.2, 66, 70, 73.2],
      head: 'flower-head_30_',
      pivot: [1678, 1255],
    }),
    flower('redFlower', 19, {
      x: [71.3, 75, 77, 80],
      y: [11.3, 15, 20, 23.4],
      head: 'flower-head_18_',
      pivot: [1777, 405],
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
 * One row of islands is 212 above the next on the map: 838 here, 1050 for islands 6 and 7 behind
 * the bottom doors.
 */
export const scenery: Scenery = {
  region: 'deep jungle',
  map: [587, 838],
  woods: { leaves: ['#2f5a52', '#55857a', '#9cc2ae'], grass: '#a3c98f' },
  landmarks: [['stone-circle', 848, 847]],
}
