/*
 * Describes island 22, a beach with stones, big crabs and one big turtle, and its place on the
 * map. The upper left of the land is stepped, so its outline takes several strips on that side.
 * One walker setting is read from walkerKinds while the module loads, so that table must be ready
 * before this code runs.
 */
import { defineIsland, door } from './island'
import { walkerKinds } from './kinds'
import type { Scenery } from './scenery'
import { stone, walker } from './things'

/**
 * BigTurtle 16 takes avoid from the ordinary turtle's touch value and not from a literal, so an
 * edit to that kind reaches this island as well. Stone 56 writes out its strips: (45, 69) is in
 * both Left and Top, while (44.2, 69) is in Left only, as Top begins at x 44.5. The left edge is
 * at x 4 from y 30 down, at 20 from y 1 and at 51 from y -8.
 */
export const island = defineIsland({
  number: 22,
  natureSound: 'beach-sound',
  doors: [
    door('44-2', 17, 'bottomLeft', { x: [15.6, 30.7], y: [81.4, 94] }),
    door('45-2', 18, 'bottomRight', { x: [65.5, 80.3], y: [81.4, 94] }),
    door('51-1', 23, 'right', { x: [88.4, 98], y: [32.8, 53.4] }),
    door('54-1', 26, 'topRight', { x: [65, 80.4], y: [-8, 4.3] }),
  ],
  obstacles: [
    stone(54, { x: [11.5, 15, 15, 18], y: [74.3, 78, 81, 84.8] }),
    stone(55, { x: [15.8, 19, 21, 24.4], y: [37.6, 41, 43, 46], loot: 'stons55_2_' }),
    stone(58, { x: [27.2, 30, 31, 33.2], y: [7.4, 11, 15, 18.5], loot: 'stons58_1_' }),
    stone(56, {
      boxes: [
        { x: [44, 47], y: [67.4, 74.5], push: ['Left'] },
        { x: [44.5, 51.7], y: [66.9, 70], push: ['Top'] },
        { x: [49, 52.5], y: [67.4, 74.5], push: ['Right'] },
        { x: [44.5, 51.7], y: [72, 75], push: ['Bottom'] },
      ],
      loot: 'stons56_1_',
    }),
    stone(57, { x: [55.5, 59, 61, 64.5], y: [28, 31, 33, 36.6] }),
    walker('bigTurtle', 16, { x: 70, y: 70, avoid: walkerKinds.turtle.touch }),
    walker('bigCrab', 19, { x: 30, y: 70, picture: 'crab19_1_', loot: 'claws19_1_' }),
    walker('bigCrab', 20, { x: 60, y: 70, picture: 'crab20_1_', loot: 'claws20_1_' }),
    walker('bigCrab', 22, { x: 40, y: 40, picture: 'crab22_1_', loot: 'claws22_1_' }),
    walker('bigCrab', 23, { x: 70, y: 40, picture: 'crab23_1_', loot: 'claws23_1_' }),
  ],
  shore: [
    { x: [4, 7.7], y: [30, 33.6], push: ['Bottom', 'Right'] },
    { x: [20, 23.2], y: [1, 3.8], push: ['Right', 'Bottom'] },
    { x: [51, 54.8], y: [-8, -4.8], push: ['Right', 'Bottom'] },
    { x: [95, 98], y: [-8, -4.8], push: ['Left', 'Bottom'] },
    { x: [95, 98], y: [90.7, 94], push: ['Left', 'Top'] },
    { x: [4, 7.7], y: [90.7, 94], push: ['Right', 'Top'] },
    { x: [4, 7.7], y: [30, 94], push: ['Right'] },
    { x: [7.2, 22.7], y: [30, 33.6], push: ['Bottom'] },
    { x: [20, 23.2], y: [1, 33.1], push: ['Right'] },
    { x: [20, 54.3], y: [1, 3.8], push: ['Bottom'] },
    { x: [51, 54.8], y: [-8, 3.3], push: ['Right'] },
    { x: [51, 98], y: [-8, -4.8], push: ['Bottom'] },
    { x: [95, 98], y: [-8, 94], push: ['Left'] },
    { x: [7.2, 98], y: [90.7, 94], push: ['Top'] },
  ],
})

/**
 * An x of 587 is midway between islands 17 and 18, at 412 and 762, and the two bottom doors lead
 * to those islands.
 */
export const scenery: Scenery = {
  region: 'moor',
  map: [587, 414],
  landmarks: [['mud-pots', 1310, 950]],
}
