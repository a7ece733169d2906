/*
 * Lays out an island whose left side is stepped both at the top and at the bottom, with six
 * walkers and five stones. The doors are all on the right half, because the land does not reach
 * the left corners. `scenery` adds the map position and one landmark.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { stone, walker } from './things'

/**
 * Stone 32 has y [27, 27, 32, 35.4]. The doubled value is 27 and not the outermost -8, because at
 * x 17.6 to 25.4 the land begins at y 27; a doubled number follows the nearest stretch of shore.
 * The outline has twelve sides and eight corner boxes, the four inward turns having none. `loot`
 * is written out because its ending varies: stone 30 has 'stons30_3_', stone 28 'stons28_1_'.
 */
export const island = defineIsland({
  number: 11,
  natureSound: 'beach-sound',
  doors: [
    door('32-1', 17, 'topRight', { x: [63.5, 78], y: [-8, 4.5] }),
    door('27-1', 12, 'right', { x: [88, 98], y: [29.2, 50] }),
    door('17-2', 6, 'bottomRight', { x: [65, 80.4], y: [81.2, 94] }),
  ],
  obstacles: [
    stone(30, { x: [11.4, 14, 16, 19.6], y: [52, 55, 57, 60.7], loot: 'stons30_3_' }),
    stone(32, { x: [17.6, 21, 22, 25.4], y: [27, 27, 32, 35.4] }),
    stone(31, { x: [52.3, 55, 56, 58.6], y: [-0.6, 3, 7, 10.4] }),
    stone(28, { x: [54.9, 57, 58, 60.5], y: [34.4, 37, 41, 44.5], loot: 'stons28_1_' }),
    stone(29, { x: [56.5, 59, 60, 62.4], y: [73.7, 77, 80, 83.4] }),
    walker('turtle', 7, { x: 40, y: 70, picture: 'turtle7_1_', loot: 'small-shell7_1_' }),
    walker('turtle', 8, { x: 70, y: 50, picture: 'turtle8_1_', loot: 'small-shell8_1_' }),
    walker('turtle', 9, { x: 40, y: 40, picture: 'turtle9_1_', loot: 'small-shell9_1_' }),
    walker('crab', 3, { x: 30, y: 20 }),
    walker('crab', 4, { x: 50, y: 30, loot: 'small-claws1_2_' }),
    walker('crab', 5, { x: 70, y: 30 }),
  ],
  shore: [
    { x: [5, 8.2], y: [27, 30], push: ['Bottom', 'Right'] },
    { x: [22, 25.5], y: [3, 6.5], push: ['Right', 'Bottom'] },
    { x: [47, 50], y: [-8, -5], push: ['Right', 'Bottom'] },
    { x: [95.1, 98], y: [-8, -5], push: ['Left', 'Bottom'] },
    { x: [95.1, 98], y: [90.7, 94], push: ['Left', 'Top'] },
    { x: [53, 56.2], y: [90.7, 94], push: ['Right', 'Top'] },
    { x: [32, 35.1], y: [82, 85], push: ['Right', 'Top'] },
    { x: [5, 8.2], y: [62, 65], push: ['Right', 'Top'] },
    { x: [5, 8.2], y: [27, 65], push: ['Right'] },
    { x: [2, 25], y: [27, 30], push: ['Bottom'] },
    { x: [22, 25.5], y: [3, 29.5], push: ['Right'] },
    { x: [22, 49.5], y: [3, 6.5], push: ['Bottom'] },
    { x: [47, 50], y: [-8, 6], push: ['Right'] },
    { x: [47, 98], y: [-8, -5], push: ['Bottom'] },
    { x: [95.1, 98], y: [-8, 94], push: ['Left'] },
    { x: [53, 98], y: [90.7, 94], push: ['Top'] },
    { x: [53, 56.2], y: [82.5, 94], push: ['Right'] },
    { x: [32, 55.7], y: [82, 85], push: ['Top'] },
    { x: [32, 35.1], y: [62.5, 85], push: ['Right'] },
    { x: [5, 34.6], y: [62, 65], push: ['Top'] },
  ],
})

/**
 * Island 12, to the right, is 329 away on the map, slightly less than the 350 between islands 12
 * and 13.
 */
export const scenery: Scenery = {
  region: 'coast',
  map: [258, 838],
  landmarks: [['crab-patterns', 1330, 1110]],
}
