/*
 * Lays out a rectangular jungle island with six doors, and the tracks drawn across it. Trees and
 * flowers each run from left to right by their first x value, so their numbers appear out of
 * order. The landmarks in the second export carry no boxes, unlike the obstacles in the first.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { flower, tree } from './things'

/**
 * Things at the rim repeat the land's edge on the side facing the water: tree 46 on the left with
 * -5, tree 41 at the top with -7, tree 50 at the bottom with 94, and tree 44 and flower 9 on the
 * right with 98. If the shore moves, these doubled values must move along.
 */
export const island = defineIsland({
  number: 8,
  natureSound: 'jungle-sound',
  doors: [
    door('8-2', 3, 'bottomLeft', { x: [15, 30.2], y: [81.2, 94] }),
    door('9-2', 4, 'bottomRight', { x: [65.5, 80.7], y: [81.2, 94] }),
    door('14-2', 7, 'left', { x: [-5, 5.4], y: [30.5, 51.5] }),
    door('15-1', 9, 'right', { x: [88, 98], y: [30.5, 51.5] }),
    door('21-1', 13, 'topLeft', { x: [16, 31.5], y: [-7, 4.8] }),
    door('22-1', 14, 'topRight', { x: [64.8, 80.3], y: [-7, 4.8] }),
  ],
  obstacles: [
    tree(46, { x: [-5, -5, 3, 6.2], y: [1.8, 5, 11, 14.4] }),
    tree(48, { x: [3, 7, 10, 13], y: [75.8, 79, 83, 86.8] }),
    tree(53, { x: [12.8, 16, 19, 22], y: [35.6, 39, 45, 48] }),
    tree(49, { x: [21.8, 25, 29, 32.9], y: [58, 61, 66, 69] }),
    tree(45, { x: [28.5, 32, 35, 38.8], y: [22.3, 26, 30, 33.3] }),
    tree(47, { x: [32, 35, 39, 42.3], y: [77, 80, 86, 89.4] }),
    tree(55, { x: [33.2, 37, 40, 43], y: [2, 5, 11, 14] }),
    tree(51, { x: [37.8, 41, 44, 47.7], y: [39, 42, 48, 51] }),
    tree(40, { x: [47, 50, 54, 57], y: [60.4, 64, 69, 72] }),
    tree(43, { x: [53.5, 57, 60, 63.1], y: [19.6, 23, 28, 31.6] }),
    tree(50, { x: [56, 59, 63, 66], y: [82.5, 86, 94, 94] }),
    tree(54, { x: [69.5, 73, 76, 79], y: [56.5, 60, 64, 67.5] }),
    tree(42, { x: [71, 74, 77, 80], y: [9.8, 13, 18, 21.8] }),
    tree(38, { x: [76, 79, 82, 85.2], y: [33.4, 37, 41, 44.9] }),
    tree(41, { x: [80.4, 84, 87, 90], y: [-7, -7, 1, 4.5] }),
    tree(52, { x: [83.3, 87, 89, 92.2], y: [72.7, 76, 82, 85.2] }),
    tree(44, { x: [88.5, 92, 98, 98], y: [17, 20, 26, 29.5] }),
    flower('yellowFlower', 6, {
      x: [2, 5, 7, 10.5],
      y: [51.5, 55, 59, 62.5],
      down: 270,
      head: 'flower-head_5_',
      pivot: [218, 1066],
    }),
    flower('yellowFlower', 7, {
      x: [13.5, 17, 19, 22.2],
      y: [14.3, 18, 22, 25.2],
      down: 270,
      head: 'flower-head_6_',
      pivot: [480, 445],
    }),
    flower('redFlower', 15, {
      x: [52.8, 56, 59, 62.6],
      y: [-0.8, 3, 8, 11.5],
      picture: 'flower15_1_',
      head: 'flower-head_14_',
      pivot: [1369, 205],
    }),
    flower('yellowFlower', 8, {
      x: [58.3, 62, 64, 67],
      y: [40.5, 44, 48, 51.1],
      head: 'flower-head_7_',
      pivot: [1473, 882],
    }),
    flower('yellowFlower', 9, {
      x: [88.7, 92, 98, 98],
      y: [50.1, 54, 58, 61.2],
      head: 'flower-head_8_',
      pivot: [2146, 1045],
    }),
  ],
  shore: [
    { x: [-5, -2], y: [-7, -4.5], push: ['Bottom', 'Right'] },
    { x: [94.7, 98], y: [-7, -4.5], push: ['Left', 'Bottom'] },
    { x: [94.7, 98], y: [90.2, 94], push: ['Left', 'Top'] },
    { x: [-5, -2], y: [90.2, 94], push: ['Right', 'Top'] },
    { x: [-5, -2], y: [-7, 94], push: ['Right'] },
    { x: [-5, 98], y: [-7, -4.5], push: ['Bottom'] },
    { x: [94.7, 98], y: [-7, 94], push: ['Left'] },
    { x: [-5, 98], y: [90.2, 94], push: ['Top'] },
  ],
})

/**
 * Read from left to right, the footprints climb from [430, 1250] through [735, 870] to [1110,
 * 510]. The first step goes 305 across and 380 up, the second 375 across and 360 up, so the path
 * bends to the right, and `turn` follows it from 34 through 40 to 44. Moving one print means
 * adjusting its turn too.
 */
export const scenery: Scenery = {
  region: 'jungle',
  map: [1112, 1050],
  woods: { leaves: ['#0f5a4e', '#1b8068', '#5cbd96'], grass: '#8ed28a' },
  landmarks: [
    ['giant-footprint', 735, 870, { turn: 40 }],
    ['giant-footprint', 430, 1250, { turn: 34 }],
    ['giant-footprint', 1110, 510, { turn: 44 }],
  ],
}
