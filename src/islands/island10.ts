/*
 * Lays out an island whose lower right side falls back in three steps, with three walkers on it
 * and its own map entry. There is no door on the right or at the bottom right, where the land is
 * cut away. No obstacle repeats an edge of the land.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { flower, stone, tree, walker } from './things'

/**
 * The right-hand side ends at x 96, then 91, 73 and 47 as y grows. That makes ten sides with seven
 * corner boxes, since the three inward turns have none. Turtle 5 starts at y 80, just 4.2 above
 * the strip that begins at y 84.2, so raising that strip could put the start inside it.
 */
export const island = defineIsland({
  number: 10,
  natureSound: 'beach-sound',
  doors: [
    door('12-2', 5, 'bottomLeft', { x: [13.8, 29.2], y: [81.4, 94] }),
    door('16-2', 9, 'left', { x: [-5, 5], y: [30, 50.5] }),
    door('25-1', 15, 'topLeft', { x: [16.5, 31.4], y: [-8, 4.6] }),
    door('26-1', 16, 'topRight', { x: [65, 80.4], y: [-8, 4.6] }),
  ],
  obstacles: [
    stone(26, { x: [39, 42, 43, 45.8], y: [70, 73, 80, 83.7] }),
    stone(25, { x: [73.7, 77, 80, 83.2], y: [59, 62, 65, 68.2], loot: 'stons25_1_' }),
    stone(24, { x: [83.2, 86, 87, 89.2], y: [-1, 2, 6, 9.6] }),
    tree(76, { x: [0.8, 4, 7, 10.8], y: [53, 56, 63, 66.4] }),
    tree(74, { x: [21.4, 25, 28, 31.2], y: [27, 30, 36, 39.2] }),
    tree(75, { x: [32.9, 36, 39, 42.5], y: [2.3, 6, 10, 13.7] }),
    flower('yellowFlower', 13, {
      x: [6.6, 10, 12, 15.2],
      y: [7.8, 11, 15, 18.5],
      picture: 'flower13_1_',
      head: 'flower-head_12_',
      pivot: [320, 335],
    }),
    walker('turtle', 5, { x: 60, y: 80, picture: 'turtle5_1_', loot: 'small-shell5_1_' }),
    walker('turtle', 6, { x: 70, y: 50, picture: 'turtle6_1_', loot: 'small-shell6_1_' }),
    walker('crab', 2, { x: 40, y: 20, picture: 'crab2_1_', loot: 'small-claws2_1_' }),
  ],
  shore: [
    { x: [-5, -1.8], y: [-8, -4.3], push: ['Bottom', 'Right'] },
    { x: [93, 96], y: [-8, -4.3], push: ['Left', 'Bottom'] },
    { x: [93, 96], y: [29, 32], push: ['Left', 'Top'] },
    { x: [87.2, 91], y: [70.2, 74], push: ['Left', 'Top'] },
    { x: [70, 73], y: [84.2, 88], push: ['Left', 'Top'] },
    { x: [43.2, 47], y: [90.4, 94], push: ['Left', 'Top'] },
    { x: [-5, -1.8], y: [90.4, 94], push: ['Right', 'Top'] },
    { x: [-5, -1.8], y: [-8, 94], push: ['Right'] },
    { x: [-5, 96], y: [-8, -4.3], push: ['Bottom'] },
    { x: [93, 96], y: [-8, 32], push: ['Left'] },
    { x: [87.7, 96], y: [29, 32], push: ['Top'] },
    { x: [87.2, 91], y: [29.5, 74], push: ['Left'] },
    { x: [70.5, 91], y: [70.2, 74], push: ['Top'] },
    { x: [70, 73], y: [70.7, 88], push: ['Left'] },
    { x: [43.7, 73], y: [84.2, 88], push: ['Top'] },
    { x: [43.2, 47], y: [84.7, 94], push: ['Left'] },
    { x: [-5, 47], y: [90.4, 94], push: ['Top'] },
  ],
})

/**
 * At x 1812 this is 350 past island 9, the neighbour behind the left door.
 */
export const scenery: Scenery = {
  region: 'coast',
  map: [1812, 1050],
  landmarks: [['noughts-and-crosses', 1180, 880]],
}
