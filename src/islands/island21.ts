/*
 * Defines island 21, a beach whose land widens downwards in steps on the right, together with its
 * scenery. Stones, a tree, a turtle and crabs of two sizes share it. Walker points are hand-picked
 * to lie on land and outside the stones, and they need checking again whenever the outline or a
 * stone moves.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { stone, tree, walker } from './things'

/**
 * The right edge is at x 40 from y -8, at 78 from y 7 and at 93 from y 53. BigCrab 11 at (70, 30)
 * therefore starts 4.2 units from the strip that begins at 74.2. Stone 49 has x 29 twice in the
 * middle, so its left and right parts meet with no gap between them. Tree 173 starts its side
 * strips at y 75.5 but its Top strip at 74, which leaves a point such as (2, 75) in Top alone.
 */
export const island = defineIsland({
  number: 21,
  natureSound: 'beach-sound',
  doors: [
    door('40-2', 15, 'bottomLeft', { x: [16, 31], y: [81.5, 94] }),
    door('41-2', 16, 'bottomRight', { x: [66.3, 81], y: [81.4, 94] }),
    door('43-2', 20, 'left', { x: [-5, 4.9], y: [32.3, 52.5] }),
    door('50-1', 25, 'topLeft', { x: [15.5, 30.6], y: [-8, 4.5] }),
  ],
  obstacles: [
    tree(173, {
      boxes: [
        { x: [0.3, 4], y: [75.5, 83.8], push: ['Left'] },
        { x: [0.8, 8.3], y: [74, 77], push: ['Top'] },
        { x: [5, 8.8], y: [75.5, 83.8], push: ['Right'] },
        { x: [0.8, 8.3], y: [81, 84.3], push: ['Bottom'] },
      ],
    }),
    stone(48, { x: [6.2, 9, 10, 13.5], y: [1, 4, 6, 9.3], loot: 'stons48_1_' }),
    stone(49, { x: [26.2, 29, 29, 31.8], y: [34.9, 38, 44, 47.2], loot: 'stons49_1_' }),
    stone(51, { x: [44, 47, 50, 53.2], y: [78, 81, 84, 87] }),
    stone(50, { x: [46.5, 50, 51, 54.5], y: [14.2, 17, 19, 22.5] }),
    stone(53, { x: [59.5, 62, 63, 65.2], y: [41.6, 45, 49, 52.6] }),
    stone(52, { x: [80, 83, 84, 87], y: [68, 71, 73, 76.4] }),
    walker('turtle', 13, { x: 70, y: 70, picture: 'turtle13_1_', loot: 'small-shell13_1_' }),
    walker('crab', 15, { x: 30, y: 70, picture: 'crab15_1_', loot: 'small-claws15_1_' }),
    walker('crab', 16, { x: 50, y: 50, picture: 'crab16_1_', loot: 'small-claws16_1_' }),
    walker('bigCrab', 10, { x: 20, y: 20, picture: 'crab10_1_', loot: 'claws10_1_' }),
    walker('bigCrab', 11, { x: 70, y: 30, picture: 'crab11_1_', loot: 'claws11_1_' }),
  ],
  shore: [
    { x: [-5, -1.8], y: [-8, -4.6], push: ['Bottom', 'Right'] },
    { x: [36.5, 40], y: [-8, -4.6], push: ['Left', 'Bottom'] },
    { x: [74.2, 78], y: [7, 10.8], push: ['Left', 'Bottom'] },
    { x: [90, 93], y: [53, 56], push: ['Left', 'Bottom'] },
    { x: [90, 93], y: [90.6, 94], push: ['Left', 'Top'] },
    { x: [-5, -1.8], y: [90.6, 94], push: ['Right', 'Top'] },
    { x: [-5, -1.8], y: [-8, 94], push: ['Right'] },
    { x: [-5, 40], y: [-8, -4.6], push: ['Bottom'] },
    { x: [36.5, 40], y: [-8, 10.3], push: ['Left'] },
    { x: [37, 78], y: [7, 10.8], push: ['Bottom'] },
    { x: [74.2, 78], y: [7, 55.5], push: ['Left'] },
    { x: [74.7, 93], y: [53, 56], push: ['Bottom'] },
    { x: [90, 93], y: [53, 94], push: ['Left'] },
    { x: [-5, 93], y: [90.6, 94], push: ['Top'] },
  ],
})

/**
 * The map point is 350 to the right of island 20, in line with door 43 between them.
 */
export const scenery: Scenery = {
  region: 'heath',
  map: [1812, 626],
  landmarks: [['giant-feather', 1110, 650]],
}
