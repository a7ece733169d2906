/*
 * Describes island 14 as plain data in two exports. The island object goes through defineIsland
 * and holds the doors, the solid things and the edge of the land, while scenery holds how the
 * place is dressed. The two use different units: flower 24 has boxes at x 5.5 to 14.8 but its
 * pivot at x 308, on the larger scale that landmarks use. Moving something drawn therefore means
 * changing both sets of numbers by hand.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { flower, tree } from './things'

/**
 * Obstacle boxes push outwards and shore boxes push inwards, so a tree's left side says Left while
 * the land's left edge says Right. Tree 122 spells out its four strips, whose ends are inset by
 * about half a unit: the point (72, 37) lies in the Left strip alone, because Top starts at x
 * 72.3, while (73, 38) lies in both. In shore, the corner boxes with two pushes stand before the
 * long strips they overlap. The top edge changes from y -2 to y -8 at x 49, which is why it needs
 * two strips.
 */
export const island = defineIsland({
  number: 14,
  natureSound: 'jungle-sound',
  doors: [
    door('22-2', 8, 'bottomLeft', { x: [15.6, 31], y: [81.4, 94] }),
    door('23-2', 9, 'bottomRight', { x: [67, 82.3], y: [81.4, 94] }),
    door('29-2', 13, 'left', { x: [-5, 5], y: [29.3, 50] }),
    door('30-1', 15, 'right', { x: [88, 98], y: [29.5, 49.8] }),
    door('38-1', 20, 'topRight', { x: [65, 80], y: [-8, 4.1] }),
  ],
  obstacles: [
    tree(111, { x: [2.2, 5, 8, 11.3], y: [55.8, 59, 63, 66.4] }),
    tree(113, { x: [3.6, 7, 9, 12], y: [78.4, 82, 86, 89.4] }),
    tree(112, { x: [13.2, 16, 18, 21.4], y: [28, 31, 36, 39.5] }),
    tree(123, { x: [22.5, 26, 27, 30.8], y: [66, 69, 74, 77.8] }),
    tree(110, { x: [25.5, 29, 30, 33.7], y: [5.5, 9, 13, 16] }),
    tree(115, { x: [33.7, 37, 38, 42.8], y: [25.6, 29, 33, 36.6] }),
    tree(121, { x: [38.3, 41, 44, 47], y: [50.5, 54, 58, 61.6] }),
    tree(124, { x: [58.4, 62, 63, 66.1], y: [51.7, 55, 59, 62] }),
    tree(126, { x: [59.1, 62, 65, 68.2], y: [74.4, 78, 82, 85] }),
    tree(116, { x: [65.5, 69, 71, 74.1], y: [13.9, 17, 20, 23.5] }),
    tree(122, {
      boxes: [
        { x: [71.8, 75], y: [36.6, 46.1], push: ['Left'] },
        { x: [72.3, 80.3], y: [36, 39], push: ['Top'] },
        { x: [77, 80.8], y: [36.6, 46.1], push: ['Right'] },
        { x: [72.3, 80.3], y: [43, 46.6], push: ['Bottom'] },
      ],
    }),
    tree(117, { x: [82, 85, 87, 90], y: [18, 21, 26, 29.5] }),
    tree(114, { x: [84.3, 88, 90, 92.3], y: [-1.9, 1, 6, 9.5] }),
    tree(119, { x: [86.3, 90, 91, 94.6], y: [50.4, 54, 57, 60.5] }),
    tree(120, { x: [86.8, 90, 92, 94.9], y: [80, 83, 87, 90.7] }),
    flower('redFlower', 24, { x: [5.5, 9, 12, 14.8], y: [8, 11, 17, 20], head: 'flower-head_23_', pivot: [308, 350] }),
    flower('redFlower', 26, {
      x: [19.7, 23, 26, 29.3],
      y: [46, 49, 54, 57],
      head: 'flower-head_25_',
      pivot: [628, 980],
    }),
    flower('redFlower', 27, {
      x: [40.5, 43, 47, 50],
      y: [74.4, 78, 83, 85.9],
      head: 'flower-head_26_',
      pivot: [1089, 1454],
    }),
    flower('redFlower', 25, {
      x: [46.2, 49, 53, 56],
      y: [9.5, 13, 18, 21.1],
      head: 'flower-head_24_',
      pivot: [1221, 372],
    }),
    flower('yellowFlower', 36, {
      x: [53.7, 57, 59, 61.8],
      y: [33, 36, 40, 43.2],
      head: 'flower-head_35_',
      pivot: [1367, 752],
    }),
    flower('yellowFlower', 35, {
      x: [75, 78, 80, 83.1],
      y: [63.5, 67, 70, 73.4],
      head: 'flower-head_34_',
      pivot: [1842, 1260],
    }),
  ],
  shore: [
    { x: [-5, -1.8], y: [-2, 2.5], push: ['Bottom', 'Right'] },
    { x: [49, 52.8], y: [-8, -4.6], push: ['Right', 'Bottom'] },
    { x: [95, 98], y: [-8, -4.6], push: ['Left', 'Bottom'] },
    { x: [95, 98], y: [91, 94], push: ['Left', 'Top'] },
    { x: [-5, -1.8], y: [91, 94], push: ['Right', 'Top'] },
    { x: [-5, -1.8], y: [-2, 94], push: ['Right'] },
    { x: [-5, 52.3], y: [-2, 2.5], push: ['Bottom'] },
    { x: [49, 52.8], y: [-8, 2], push: ['Right'] },
    { x: [49, 98], y: [-8, -4.6], push: ['Bottom'] },
    { x: [95, 98], y: [-8, 94], push: ['Left'] },
    { x: [-5, 98], y: [91, 94], push: ['Top'] },
  ],
})

/**
 * The map point is level with island 15 and 350 to its left, which agrees with the right-hand door
 * leading there.
 */
export const scenery: Scenery = {
  region: 'deep jungle',
  map: [1287, 838],
  woods: { leaves: ['#4c5c20', '#76802e', '#b6b64c'], grass: '#cec967' },
  landmarks: [['sun-mosaic', 1250, 1210, { size: 0.78 }]],
}
