/*
 * Gives island 18 its doors, solid things, shoreline and colours. The right edge of the land is at
 * x 94, not at 98 as on island 17, and no door opens on that side. Both the shore strips and tree
 * 146, which has x 94 twice, rest on that value, so they have to change together.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { flower, stone, tree } from './things'

/**
 * Head ids cannot be worked out from the flower number: flower 42 has flower-head_45_ while flower
 * 39 has flower-head_38_, so each is written out. A door's area reaches further inland than the
 * shore strip under it. The left door covers x -5 to 5 and the strip only -5 to -1.8, so someone
 * walking left is in the door before the strip can push back.
 */
export const island = defineIsland({
  number: 18,
  natureSound: 'jungle-sound',
  doors: [
    door('34-2', 12, 'bottomLeft', { x: [15, 30], y: [81.4, 94] }),
    door('35-2', 13, 'bottomRight', { x: [66, 81], y: [81.4, 94] }),
    door('42-2', 17, 'left', { x: [-5, 5], y: [32.4, 52.7] }),
    door('45-1', 22, 'topLeft', { x: [15.3, 30.1], y: [-8, 4.2] }),
    door('46-1', 23, 'topRight', { x: [64.7, 79.2], y: [-8, 4.2] }),
  ],
  obstacles: [
    stone(46, { x: [33.7, 37, 38, 41.8], y: [-4.4, -1, 1, 4.1], loot: 'stons46_2_' }),
    tree(148, { x: [4.5, 8, 9, 12.7], y: [76, 79, 83, 86.7] }),
    tree(140, { x: [27, 30, 33, 36.4], y: [38.2, 42, 45, 48.8] }),
    tree(144, { x: [30.3, 33, 35, 38.5], y: [16.7, 20, 24, 27.7] }),
    tree(147, { x: [33.6, 37, 38, 41.8], y: [65, 68, 71, 74.7] }),
    tree(141, { x: [54, 57, 59, 62.6], y: [16.6, 20, 23, 26.2] }),
    tree(145, { x: [64.9, 68, 70, 73], y: [56.5, 60, 64, 67.5] }),
    tree(142, { x: [75.6, 79, 81, 84.2], y: [8, 11, 15, 18.6] }),
    tree(146, { x: [84, 87, 94, 94], y: [63.2, 67, 70, 73.3] }),
    flower('redFlower', 42, {
      x: [11.3, 15, 18, 21],
      y: [54.7, 58, 63, 66.5],
      head: 'flower-head_45_',
      pivot: [437, 1131],
    }),
    flower('purpleFlower', 39, {
      x: [49.3, 53, 59, 62.6],
      y: [37, 40, 51, 55.7],
      head: 'flower-head_38_',
      pivot: [1316, 889],
    }),
    flower('redFlower', 41, {
      x: [50, 53, 56, 59.5],
      y: [74.4, 78, 83, 86],
      head: 'flower-head_44_',
      pivot: [1302, 1456],
    }),
    flower('redFlower', 43, {
      x: [74.6, 78, 81, 84],
      y: [28.7, 32, 37, 40.3],
      head: 'flower-head_46_',
      pivot: [1844, 692],
    }),
  ],
  shore: [
    { x: [-5, -1.8], y: [-8, -4.5], push: ['Bottom', 'Right'] },
    { x: [91, 94], y: [-8, -4.5], push: ['Left', 'Bottom'] },
    { x: [91, 94], y: [90.6, 94], push: ['Left', 'Top'] },
    { x: [-5, -1.8], y: [90.6, 94], push: ['Right', 'Top'] },
    { x: [-5, -1.8], y: [-8, 94], push: ['Right'] },
    { x: [-5, 94], y: [-8, -4.5], push: ['Bottom'] },
    { x: [91, 94], y: [-8, 94], push: ['Left'] },
    { x: [-5, 94], y: [90.6, 94], push: ['Top'] },
  ],
})

/**
 * This point is 350 to the right of island 17 and level with it, matching the door between the
 * two.
 */
export const scenery: Scenery = {
  region: 'gloom',
  map: [762, 626],
  woods: { leaves: ['#1f5a4a', '#2f7d60', '#6fae74'], grass: '#7daf65' },
  landmarks: [['snake-skin', 450, 470]],
}
