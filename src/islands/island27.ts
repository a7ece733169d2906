/*
 * Sets up an island with two bosses and two versions of its shore. The rows for stones and bosses
 * pass through `stone` and `walker`, which fill in health, boxes and ids from the kind and number,
 * and the result goes to `defineIsland` with the doors. The look is exported separately, in units
 * of the picture instead of percent.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { stone, walker } from './things'

/**
 * `shoreBackwards` is for a hero who walks backwards, and moves the sides of the upper part about
 * 3 to the right. At (65, 0) `shore` pushes him left, but backwards that strip starts at 66.5 and
 * he is free; at (10, 0) it is the other way round. The other nine rows are equal in both lists,
 * so a change to one of them must be made twice. The bosses stop the hero with larger boxes than
 * other creatures: turtle 23 starts at x 70 and blocks him from 65.2 to 80.5, but the crab only up
 * to 77.5.
 */
export const island = defineIsland({
  number: 27,
  natureSound: 'beach-sound',
  doors: [
    door('56-2', 23, 'bottomLeft', { x: [15.3, 30.4], y: [81.5, 94] }),
    door('60-2', 26, 'left', { x: [-5, 5], y: [32.8, 53.2] }),
    door('61-1', 28, 'right', { x: [88.4, 98], y: [32.8, 53.2] }, 'btn-door61-2_1_'),
  ],
  obstacles: [
    stone(86, { x: [1, 3, 4, 6.4], y: [59, 62, 67, 69.8] }),
    stone(87, { x: [2.2, 5, 5, 7.9], y: [12.5, 16, 18, 21.5] }),
    stone(89, { x: [27, 30, 31, 34.6], y: [0.4, 4, 5, 8.5] }),
    stone(90, { x: [31.3, 34, 34, 37], y: [41.7, 45, 47, 50.8] }),
    stone(83, { x: [55.3, 58, 59, 62], y: [8.4, 12, 13, 16] }),
    stone(85, { x: [62, 65, 66, 68.9], y: [79, 82, 84, 87] }),
    stone(84, { x: [83, 86, 88, 90.8], y: [16.6, 20, 21, 24.2] }),
    stone(88, { x: [85.8, 88, 88, 91.3], y: [59.8, 63, 67, 70.7] }),
    walker('bossTurtle', 23, { x: 70, y: 50, picture: 'turtle23_1_', loot: 'shell23_1_' }),
    walker('bossCrab', 40, { x: 30, y: 30, picture: 'crab40_1_', loot: 'claws40_1_' }),
  ],
  shore: [
    { x: [-5, -1.8], y: [8, 11.5], push: ['Bottom', 'Right'] },
    { x: [5, 8.5], y: [-4, -1.2], push: ['Right', 'Bottom'] },
    { x: [63.4, 67], y: [-4, -1.2], push: ['Left', 'Bottom'] },
    { x: [95, 98], y: [10, 13.5], push: ['Left', 'Bottom'] },
    { x: [95, 98], y: [90.6, 94], push: ['Left', 'Top'] },
    { x: [-5, -1.8], y: [90.6, 94], push: ['Right', 'Top'] },
    { x: [-5, -1.8], y: [8, 94], push: ['Right'] },
    { x: [-5, 8], y: [8, 11.5], push: ['Bottom'] },
    { x: [5, 8.5], y: [-4, 11], push: ['Right'] },
    { x: [8, 70], y: [-4, -1.2], push: ['Bottom'] },
    { x: [63.4, 67], y: [-4, 13], push: ['Left'] },
    { x: [66.5, 98], y: [10, 13.5], push: ['Bottom'] },
    { x: [95, 98], y: [10, 94], push: ['Left'] },
    { x: [-5, 98], y: [90.6, 94], push: ['Top'] },
  ],
  shoreBackwards: [
    { x: [-5, -1.8], y: [8, 11.5], push: ['Bottom', 'Right'] },
    { x: [8, 11.7], y: [-4, -1.2], push: ['Right', 'Bottom'] },
    { x: [66.5, 70], y: [-4, -1.2], push: ['Left', 'Bottom'] },
    { x: [95, 98], y: [10, 13.5], push: ['Left', 'Bottom'] },
    { x: [95, 98], y: [90.6, 94], push: ['Left', 'Top'] },
    { x: [-5, -1.8], y: [90.6, 94], push: ['Right', 'Top'] },
    { x: [-5, -1.8], y: [8, 94], push: ['Right'] },
    { x: [-5, 11.2], y: [8, 11.5], push: ['Bottom'] },
    { x: [8, 11.7], y: [-4, 11], push: ['Right'] },
    { x: [8, 70], y: [-4, -1.2], push: ['Bottom'] },
    { x: [66.5, 70], y: [-4, 13], push: ['Left'] },
    { x: [66.5, 98], y: [10, 13.5], push: ['Bottom'] },
    { x: [95, 98], y: [10, 94], push: ['Left'] },
    { x: [-5, 98], y: [90.6, 94], push: ['Top'] },
  ],
})

/**
 * The landmark is flat ground for the hero, not a wall, so moving it changes the drawn paths but
 * no collisions.
 */
export const scenery: Scenery = {
  region: 'ash',
  map: [1112, 202],
  landmarks: [['duel-ground', 1150, 1080]],
}
