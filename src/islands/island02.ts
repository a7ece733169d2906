/*
 * Describes one island as plain data: `island` holds what blocks, what can be taken and where to
 * leave, and `scenery` holds the look. Doors, obstacles and shore share one grid whose y grows
 * downwards, so a top door spans y -7 to 5. Moving the land means moving all three together.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { stone, tree, walker } from './things'

/**
 * Doors come in pairs: '3-2' leads to island 3, whose '3-1' leads back. Stone 5 lies against the
 * right shore, so no box of it pushes right; its two corner boxes push left as the shore does, and
 * also up or down.
 */
export const island = defineIsland({
  number: 2,
  natureSound: 'beach-sound',
  swingOutlasts: ['walk'],
  doors: [
    door('3-2', 3, 'right', { x: [87.8, 97], y: [32.8, 53.6] }),
    door('5-1', 6, 'topLeft', { x: [16.1, 31.6], y: [-7, 5] }),
    door('6-1', 7, 'topRight', { x: [64.4, 80], y: [-7, 5] }),
  ],
  obstacles: [
    stone(5, {
      boxes: [
        { x: [94.6, 97], y: [70, 73], push: ['Left', 'Top'] },
        { x: [94.6, 97], y: [77, 80], push: ['Left', 'Bottom'] },
        { x: [87.7, 91], y: [70.5, 79.5], push: ['Left'] },
        { x: [88.2, 97], y: [70, 73], push: ['Top'] },
        { x: [88.2, 97], y: [77, 80], push: ['Bottom'] },
      ],
      take: { x: [87.7, 97], y: [68, 78] },
      loot: 'stons5_1_',
    }),
    stone(4, { x: [59.2, 62, 63, 66.5], y: [50.4, 53, 61, 63.8] }),
    stone(6, { x: [10.5, 13, 14, 17.6], y: [9.2, 13, 18, 21.8] }),
    tree(1, { x: [56.3, 60, 62, 65.3], y: [0.5, 4, 10, 13] }),
    tree(2, { x: [70, 73, 76, 79.7], y: [12, 15, 23, 26] }),
    tree(3, { x: [86.3, 90, 97, 97], y: [5, 8, 16, 19.4] }),
    walker('turtle', 1, { x: 50, y: 50, take: { x: [-4, 4.9], y: [-7.5, 6.2] } }),
  ],
  shore: [
    { x: [94.6, 97], y: [-7, -4], push: ['Bottom', 'Left'] },
    { x: [94.6, 97], y: [88.7, 91], push: ['Left', 'Top'] },
    { x: [56, 62.595], y: [88.7, 91], push: ['Right', 'Top'] },
    { x: [14, 17], y: [70.7, 74], push: ['Right', 'Top'] },
    { x: [-2, 1], y: [25.7, 29], push: ['Right', 'Top'] },
    { x: [-2, 1], y: [-7, -4], push: ['Right', 'Bottom'] },
    { x: [0.5, 97], y: [-7, -4], push: ['Bottom'] },
    { x: [94.6, 97], y: [-7, 91], push: ['Left'] },
    { x: [59, 97], y: [88.7, 91], push: ['Top'] },
    { x: [56, 59], y: [71.2, 91], push: ['Right'] },
    { x: [16.5, 58.5], y: [70.7, 74], push: ['Top'] },
    { x: [14, 17], y: [26.2, 74], push: ['Right'] },
    { x: [0.5, 16.5], y: [25.7, 29], push: ['Top'] },
    { x: [-2, 1], y: [-7, 29], push: ['Right'] },
  ],
})

/**
 * `map` has a scale of its own: island 3, the right-hand neighbour, stands 350 further along.
 */
export const scenery: Scenery = {
  region: 'south',
  map: [587, 1262],
  landmarks: [['shell-spiral', 790, 700]],
}
