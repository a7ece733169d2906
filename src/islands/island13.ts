/*
 * Lays out a deep jungle island that has a merchant and a hut besides its trees and flowers. Those
 * two are written as plain objects, since they carry fields such as `house` and `merchant`, and
 * they call `boxesOf` themselves to turn their four-number outline into boxes. The drawing
 * positions of hut, hermit and trail share the larger scale, so the three have to be moved
 * together.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { flower, tree } from './things'
import { boxesOf } from './walls'

/**
 * The land's top edge is at y -8 up to x 44 and at y 0 beyond it, so the hut and tree 100 double 0
 * at the top. The hut also doubles 98 on the right. The hermit's x ends in a doubled 87, the hut's
 * inner left edge, and its y range of 7.6 to 19 lies within the hut's, so the hut closes that
 * side. `talkAt` is 3.5 left of the hermit, level with its lower edge. The 3 in `talk` and in
 * `merchant` should stay the same. `style` sets two CSS custom properties.
 */
export const island = defineIsland({
  number: 13,
  natureSound: 'jungle-sound',
  doors: [
    door('35-1', 18, 'topLeft', { x: [15.8, 31.2], y: [-8, 4.6] }),
    door('28-2', 12, 'left', { x: [-5, 5.3], y: [29.2, 50] }),
    door('29-1', 14, 'right', { x: [88, 98], y: [29, 50] }),
    door('20-2', 7, 'bottomLeft', { x: [15, 30.3], y: [80.8, 94] }),
    door('21-2', 8, 'bottomRight', { x: [67, 82.2], y: [80.8, 94] }),
  ],
  obstacles: [
    tree(95, { x: [-5, -5, 1, 4.5], y: [7.5, 11, 18, 21] }),
    tree(98, { x: [4.5, 8, 11, 14.2], y: [70.9, 74, 79, 82.4] }),
    tree(89, { x: [5.5, 9, 11, 14.6], y: [48.5, 52, 57, 60] }),
    tree(97, { x: [16.5, 20, 22, 25.7], y: [31.2, 34, 39, 42.3] }),
    tree(90, { x: [29, 32, 35, 38.1], y: [73.9, 77, 83, 85.9] }),
    tree(91, { x: [30.5, 34, 36, 39.5], y: [2.3, 6, 11, 13.9] }),
    tree(92, { x: [43.7, 47, 50, 53.4], y: [44.6, 48, 52, 55.6] }),
    tree(93, { x: [49.5, 53, 55, 58.6], y: [8.1, 11, 15, 18.7] }),
    tree(99, { x: [55, 58, 61, 64.6], y: [81.1, 84, 91, 94] }),
    tree(100, { x: [70.5, 74, 76, 79], y: [0, 0, 6, 9.6] }),
    tree(101, { x: [56.2, 59, 62, 65.6], y: [27.3, 31, 36, 38.9] }),
    tree(102, { x: [59.9, 63, 65, 68.8], y: [56, 59, 64, 67.7] }),
    tree(94, { x: [70, 73, 76, 78.8], y: [7, 10, 15, 18.5] }),
    tree(96, { x: [70.2, 73, 75, 78.8], y: [16.3, 19, 24, 27.3] }),
    tree(107, { x: [73, 76, 79, 82], y: [37.9, 41, 46, 49] }),
    tree(108, { x: [77, 80, 83, 86.5], y: [18, 21, 25, 27.7] }),
    tree(104, { x: [86.5, 90, 91, 94.6], y: [78.2, 81, 86, 89.2] }),
    tree(105, { x: [88.5, 92, 98, 98], y: [49.4, 53, 57, 60.5] }),
    flower('redFlower', 22, {
      x: [13, 16, 19, 22.5],
      y: [10.4, 14, 19, 22.2],
      head: 'flower-head_21_',
      pivot: [477, 389],
    }),
    flower('yellowFlower', 33, {
      x: [25.8, 29, 30, 33.7],
      y: [52.5, 56, 59, 62.3],
      head: 'flower-head_32_',
      pivot: [741, 1072],
    }),
    flower('redFlower', 20, {
      x: [33.5, 37, 40, 43],
      y: [24.3, 28, 33, 36],
      head: 'flower-head_19_',
      pivot: [934, 621],
    }),
    flower('yellowFlower', 34, {
      x: [47.2, 51, 52, 55.2],
      y: [66.5, 70, 73, 76.5],
      head: 'flower-head_33_',
      pivot: [1220, 1310],
    }),
    flower('redFlower', 23, {
      x: [75.1, 78, 81, 84.7],
      y: [62.7, 66, 71, 74.5],
      head: 'flower-head_22_',
      pivot: [1861, 1263],
    }),
    {
      name: 'hut 6',
      boxes: boxesOf({ x: [83.4, 87, 98, 98], y: [0, 0, 19, 22.7] }),
      house: ['hut', 2125, 308, { size: 1.1, style: '--thatch:#b06f3a;--thatch-lit:#cf8f4c' }],
    },
    {
      name: 'hermit 1',
      boxes: boxesOf({ x: [78.5, 82, 87, 87], y: [7.6, 10, 16, 19] }),
      talk: 'talk-merchant3',
      talkAt: { x: 75, y: 19 },
      drawing: { looks: 'hermit-1', at: [1922, 281] },
      merchant: 3,
    },
  ],
  shore: [
    { x: [-5, -1.5], y: [-8, -5], push: ['Bottom', 'Right'] },
    { x: [41.2, 44], y: [-8, -5], push: ['Left', 'Bottom'] },
    { x: [95, 98], y: [0, 2.7], push: ['Left', 'Bottom'] },
    { x: [95, 98], y: [90.5, 94], push: ['Left', 'Top'] },
    { x: [-5, -1.5], y: [90.5, 94], push: ['Right', 'Top'] },
    { x: [-5, -1.5], y: [-8, 94], push: ['Right'] },
    { x: [-5, 44], y: [-8, -5], push: ['Bottom'] },
    { x: [41.2, 44], y: [-8, 2.2], push: ['Left'] },
    { x: [41.7, 98], y: [0, 2.7], push: ['Bottom'] },
    { x: [95, 98], y: [0, 94], push: ['Left'] },
    { x: [-5, 98], y: [90.5, 94], push: ['Top'] },
  ],
})

/**
 * The trail starts at [2100, 440], a little below the hut at 2125, 308, and runs down and to the
 * left to [1990, 720]. Its points are on the drawing scale, not the island grid, and they have to
 * follow if the hut is moved.
 */
export const scenery: Scenery = {
  region: 'deep jungle',
  map: [937, 838],
  landmarks: [['garden', 1550, 910, { size: 0.75 }]],
  trails: [
    {
      width: 50,
      points: [
        [2100, 440],
        [2065, 560],
        [1990, 720],
      ],
    },
  ],
}
