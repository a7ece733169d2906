/*
 * Lays out a rectangular jungle island with six doors, then gives its colours and its spot on the
 * map. Everything that blocks is listed in `obstacles` and `shore`, and both must stay clear of
 * the door areas at the edges. Trees and flowers are each sorted by their left edge.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { flower, tree } from './things'

/**
 * The first and last number of an axis give the full extent, and the two between them lie inside
 * it: tree 66 reaches from x 1.8 to 11.4, with 5 and 8 as its inner edges. Tree 65 starts at y
 * -3.1, which leaves 1.4 to the top shore ending at -4.5, so it repeats no edge. Tree 68 does,
 * with 94 at the bottom, and tree 63 with 98 on the right.
 */
export const island = defineIsland({
  number: 9,
  natureSound: 'jungle-sound',
  doors: [
    door('10-2', 4, 'bottomLeft', { x: [15, 30.2], y: [81.2, 94] }),
    door('11-2', 5, 'bottomRight', { x: [65.5, 80.7], y: [81.2, 94] }),
    door('15-2', 8, 'left', { x: [-5, 5.4], y: [30.5, 51.5] }),
    door('16-1', 10, 'right', { x: [88, 98], y: [30.5, 51.5] }),
    door('23-1', 14, 'topLeft', { x: [16, 31.5], y: [-7, 4.8] }),
    door('24-1', 15, 'topRight', { x: [64.8, 80.3], y: [-7, 4.8] }),
  ],
  obstacles: [
    tree(66, { x: [1.8, 5, 8, 11.4], y: [70.6, 74, 79, 82.2] }),
    tree(62, { x: [4.2, 8, 10, 13.8], y: [42.8, 46, 52, 55.2] }),
    tree(65, { x: [5.2, 9, 11, 14.2], y: [-3.1, 0, 6, 9.4] }),
    tree(56, { x: [7.8, 11, 14, 17.4], y: [20, 23, 28, 31.2] }),
    tree(59, { x: [20.2, 24, 27, 30.6], y: [53, 56, 61, 64.5] }),
    tree(70, { x: [23.6, 27, 30, 33], y: [4, 7, 14, 17] }),
    tree(60, { x: [43.5, 47, 50, 53], y: [43.2, 47, 51, 54.6] }),
    tree(64, { x: [43.9, 47, 50, 53.5], y: [-1.5, 2, 8, 11.3] }),
    tree(57, { x: [50, 53, 56, 59.6], y: [19.2, 23, 27, 30.4] }),
    tree(68, { x: [54, 57, 61, 64.2], y: [80.2, 84, 94, 94] }),
    tree(69, { x: [60.8, 64, 67, 70], y: [57, 60, 67, 70] }),
    tree(61, { x: [65.3, 67, 71, 74.4], y: [33.6, 37, 42, 45.7] }),
    tree(67, { x: [76.2, 80, 82, 85.4], y: [16.4, 20, 25, 28] }),
    tree(71, { x: [84, 87, 90, 93.5], y: [72.2, 76, 81, 84.5] }),
    tree(63, { x: [88, 91, 98, 98], y: [0.2, 4, 9, 12.2] }),
    flower('redFlower', 16, {
      x: [27, 30, 34, 37],
      y: [26.7, 30, 36, 39.3],
      picture: 'flower16_1_',
      head: 'flower-head_15_',
      pivot: [791, 670],
    }),
    flower('yellowFlower', 11, {
      x: [37.2, 41, 43, 46.3],
      y: [68.9, 72, 76, 79.9],
      head: 'flower-head_10_',
      pivot: [1013, 1357],
    }),
    flower('yellowFlower', 12, {
      x: [63.2, 67, 69, 72],
      y: [4.7, 8, 12, 15.7],
      head: 'flower-head_11_',
      pivot: [1584, 288],
    }),
    flower('yellowFlower', 10, {
      x: [80.7, 84, 86, 89.4],
      y: [52.2, 56, 60, 63.3],
      head: 'flower-head_9_',
      pivot: [1973, 1080],
    }),
  ],
  shore: [
    { x: [-5, -2], y: [-7, -4.5], push: ['Bottom', 'Right'] },
    { x: [94.7, 98], y: [-7, -4.5], push: ['Left', 'Bottom'] },
    { x: [94.7, 98], y: [90.5, 94], push: ['Left', 'Top'] },
    { x: [-5, -2], y: [90.5, 94], push: ['Right', 'Top'] },
    { x: [-5, -2], y: [-7, 94], push: ['Right'] },
    { x: [-5, 98], y: [-7, -4.5], push: ['Bottom'] },
    { x: [94.7, 98], y: [-7, 94], push: ['Left'] },
    { x: [-5, 98], y: [90.5, 94], push: ['Top'] },
  ],
})

/**
 * Islands 4 and 5, below, have map x 1287 and 1637, so this one sits halfway between them at 1462.
 */
export const scenery: Scenery = {
  region: 'jungle',
  map: [1462, 1050],
  woods: { leaves: ['#2f6420', '#4f9130', '#a0cc4c'], grass: '#bcd957' },
  landmarks: [['clover', 1038, 565]],
}
