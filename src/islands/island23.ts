/*
 * Builds island 23, which has six doors and a fenced-off yard let into its bottom edge. The yard
 * exists twice, as shore boxes that keep walkers out and as a yards entry in scenery, and nothing
 * in this code ties the two together. Whoever moves it has to change both, along with the idol
 * house that stands there.
 */
import { defineIsland, door } from './island'
import { walkerKinds } from './kinds'
import type { Scenery } from './scenery'
import { flower, stone, tree, walker } from './things'

/**
 * The last three shore strips surround the yard and push away from it, unlike the outer edge,
 * which pushes inland. Left covers x 42.5 to 46, Right covers 47 to 50.5 and Top covers y 78.5 to
 * 82, so someone coming from above is turned back there. The two corner boxes at the yard's foot
 * add a push to Top where its sides meet the bottom edge. Stone 59 has y -8 twice since it stands
 * against the top edge.
 */
export const island = defineIsland({
  number: 23,
  natureSound: 'jungle-sound',
  doors: [
    door('46-2', 18, 'bottomLeft', { x: [14.5, 29.7], y: [81.2, 94] }),
    door('47-2', 19, 'bottomRight', { x: [65, 80], y: [81.2, 94] }),
    door('51-2', 22, 'left', { x: [-5, 5], y: [32.7, 53.3] }, 'btn-door51-2'),
    door('52-1', 24, 'right', { x: [88.2, 98], y: [33.7, 54.2] }, 'btn-door52-1'),
    door('55-1', 26, 'topLeft', { x: [15.7, 30.6], y: [-8, 4.3] }),
    door('56-1', 27, 'topRight', { x: [65.2, 80.5], y: [-8, 4.3] }),
  ],
  obstacles: [
    stone(61, { x: [1.8, 4, 5, 7.5], y: [60, 63, 67, 70.5] }),
    stone(62, { x: [2.5, 5, 6, 8], y: [6.7, 10, 13, 16.7] }),
    stone(59, { x: [37.5, 40, 40, 42.5], y: [-8, -8, -2, 1.4] }),
    stone(60, { x: [86.1, 89, 89, 92.2], y: [6.8, 10, 13, 16.5] }),
    tree(174, { x: [29.2, 33, 34, 37.8], y: [68.5, 72, 76, 79] }),
    flower('purpleFlower', 47, {
      x: [57.2, 60, 67, 70.5],
      y: [63, 66, 78, 81.7],
      head: 'flower-head_20_',
      pivot: [1498, 1322],
    }),
    flower('purpleFlower', 48, {
      x: [74, 77, 81, 84.4],
      y: [62.9, 66, 78, 81],
      head: 'flower-head_42_',
      pivot: [1871, 1314],
    }),
    walker('bigTurtle', 17, {
      x: 50,
      y: 20,
      picture: 'turtle17_1_',
      loot: 'shell17_1_',
      avoid: walkerKinds.turtle.touch,
    }),
    walker('bigCrab', 30, { x: 20, y: 20, picture: 'crab30_1_', loot: 'claws30_1_' }),
    walker('bigCrab', 31, { x: 80, y: 30, picture: 'crab31_1_', loot: 'claws31_1_' }),
  ],
  shore: [
    { x: [-5, -1.8], y: [-8, -4.8], push: ['Bottom', 'Right'] },
    { x: [95, 98], y: [-8, -4.8], push: ['Left', 'Bottom'] },
    { x: [95, 98], y: [90.7, 94], push: ['Left', 'Top'] },
    { x: [-5, -1.8], y: [90.7, 94], push: ['Right', 'Top'] },
    { x: [42.5, 46], y: [90.7, 94], push: ['Left', 'Top'] },
    { x: [47, 50.5], y: [90.7, 94], push: ['Right', 'Top'] },
    { x: [-5, -1.8], y: [-8, 94], push: ['Right'] },
    { x: [-5, 98], y: [-8, -4.8], push: ['Bottom'] },
    { x: [95, 98], y: [-8, 94], push: ['Left'] },
    { x: [-5, 98], y: [90.7, 94], push: ['Top'] },
    { x: [42.5, 46], y: [79, 94], push: ['Left'] },
    { x: [43, 50], y: [78.5, 82], push: ['Top'] },
    { x: [47, 50.5], y: [79, 94], push: ['Right'] },
  ],
})

/**
 * The yard spans the same x as the shore strips, 42.5 to 50.5, but starts at y 78, half a unit
 * above the Top strip. The house position is in the larger drawing units, hence 1115 and not a
 * value near 46.
 */
export const scenery: Scenery = {
  region: 'moor',
  map: [937, 414],
  landmarks: [['earth-drawing', 960, 880]],
  houses: [['idol', 1115, 1570]],
  yards: [{ x: [42.5, 50.5], y: [78, 94] }],
}
