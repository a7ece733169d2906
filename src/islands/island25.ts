/*
 * Describes an island as plain data in two exports: what the hero meets, and how the ground looks.
 * `stone` and `walker` expand short rows into things with ids, health and boxes, which go to
 * `defineIsland` with the doors and the shore. Walls and creatures are placed in percent, the
 * landmark in units of the picture.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { stone, walker } from './things'

/**
 * Of the shore boxes that contain the hero, the first one counts, so the corners with two pushes
 * come before the long strips. At (-3, -6) the first row pushes him down and right; after the
 * strips, it would lose to the one that pushes only right. Stone 73 ends in 87, 87, so it gets no
 * right box: the shore covers that side.
 */
export const island = defineIsland({
  number: 25,
  natureSound: 'beach-sound',
  doors: [
    door('49-2', 20, 'bottomLeft', { x: [14.8, 29.8], y: [81.5, 94] }),
    door('50-2', 21, 'bottomRight', { x: [65.5, 80.5], y: [81.5, 94] }),
    door('53-2', 24, 'left', { x: [-5, 5], y: [33, 53.2] }),
    door('59-1', 28, 'topLeft', { x: [15.8, 30.6], y: [-8, 4.3] }),
  ],
  obstacles: [
    stone(74, { x: [7.8, 10, 11, 14], y: [-1.4, 2, 5, 8.6] }),
    stone(75, { x: [10.8, 13, 14, 16.3], y: [37.4, 41, 44, 47.5] }),
    stone(77, { x: [32.7, 36, 37, 40.5], y: [54.5, 58, 60, 62.8] }),
    stone(76, { x: [35.8, 38, 39, 41.2], y: [3.2, 6, 10, 13.5] }),
    stone(72, { x: [68.7, 72, 73, 75.8], y: [35, 38, 40, 43.4] }),
    stone(73, { x: [79.5, 83, 87, 87], y: [69.2, 72, 79, 82.2] }),
    walker('bigTurtle', 15, { x: 20, y: 20, picture: 'turtle15_1_', loot: 'shell15_1_' }),
    walker('bigCrab', 24, { x: 20, y: 70, picture: 'crab24_1_', loot: 'claws24_1_' }),
    walker('bigCrab', 25, { x: 60, y: 70, picture: 'crab25_1_', loot: 'claws25_1_' }),
    walker('bigCrab', 27, { x: 40, y: 50, picture: 'crab27_1_', loot: 'claws27_1_' }),
    walker('bigCrab', 28, { x: 60, y: 30, picture: 'crab28_1_', loot: 'claws28_1_' }),
  ],
  shore: [
    { x: [-5, -1.8], y: [-8, -5], push: ['Bottom', 'Right'] },
    { x: [38, 41], y: [-8, -5], push: ['Left', 'Bottom'] },
    { x: [70, 73], y: [2, 4.8], push: ['Left', 'Bottom'] },
    { x: [83.4, 87], y: [31, 34.7], push: ['Left', 'Bottom'] },
    { x: [83.4, 87], y: [90.8, 94], push: ['Left', 'Top'] },
    { x: [-5, -1.8], y: [90.8, 94], push: ['Right', 'Top'] },
    { x: [-5, -1.8], y: [-8, 94], push: ['Right'] },
    { x: [-5, 41], y: [-8, -5], push: ['Bottom'] },
    { x: [38, 41], y: [-8, 4.3], push: ['Left'] },
    { x: [38.5, 73], y: [2, 4.8], push: ['Bottom'] },
    { x: [70, 73], y: [2, 34.2], push: ['Left'] },
    { x: [70.5, 87], y: [31, 34.7], push: ['Bottom'] },
    { x: [83.4, 87], y: [31, 94], push: ['Left'] },
    { x: [-5, 87], y: [90.8, 94], push: ['Top'] },
  ],
})

/**
 * The map place is 175 to the right of island 28's and 212 below it, which fits the door at the
 * top left.
 */
export const scenery: Scenery = {
  region: 'moor',
  map: [1637, 414],
  landmarks: [['hexagons', 1050, 590]],
}
