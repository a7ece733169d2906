/*
 * Holds the layout and the look of island 17, whose land is cut away in steps at the upper left.
 * Crabs of both sizes draw on one run of numbers: bigCrab 14 uses the picture crab14_1_, so a
 * small crab with that number would ask for the same id. Loot ids do keep the sizes apart, with
 * claws for the big ones and small-claws for the others.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { stone, tree, walker } from './things'

/**
 * The left edge depends on the height: it is at x -3 from y 51 down, at 4 from y 15, at 23 from y
 * -2 and at 55 from y -8. Strips overlap where two steps meet, so the point (5, 52) is in one that
 * pushes Right and in one that pushes Bottom. Stone 41 has y 15 twice because the land begins
 * there. Crabs 17 and 18 give only a position, as picture and loot are optional.
 */
export const island = defineIsland({
  number: 17,
  natureSound: 'beach-sound',
  doors: [
    door('32-2', 11, 'bottomLeft', { x: [12.9, 28.2], y: [81.5, 94] }),
    door('33-2', 12, 'bottomRight', { x: [65.7, 81], y: [81.5, 94] }),
    door('42-1', 18, 'right', { x: [88.2, 98], y: [32, 52.6] }),
    door('44-1', 22, 'topRight', { x: [65.4, 81], y: [-8, 4.2] }),
  ],
  obstacles: [
    stone(42, { x: [1, 4, 5, 7.6], y: [70.2, 73, 80, 82.7], loot: 'stons42_1_' }),
    stone(41, { x: [13, 16, 17, 20.2], y: [15, 15, 21, 24.3], loot: 'stons41_1_' }),
    stone(39, { x: [17, 20, 22, 25.7], y: [46, 49, 51, 54.5], loot: 'stons39_1_' }),
    stone(45, { x: [45.6, 48, 49, 51.5], y: [35, 38, 42, 45.6] }),
    stone(44, { x: [50.3, 53, 54, 56.6], y: [65.7, 69, 74, 77.7], loot: 'stons44_1_' }),
    stone(40, { x: [53, 56, 57, 60.2], y: [3, 6, 8, 11.2] }),
    stone(43, { x: [85.2, 88, 89, 91], y: [5.6, 8, 13, 16.2], loot: 'stons43_1_' }),
    tree(139, { x: [86, 89, 91, 93.7], y: [73.8, 77, 82, 84.8] }),
    walker('turtle', 14, { x: 30, y: 70, picture: 'turtle14_1_', loot: 'small-shell14_1_' }),
    walker('crab', 17, { x: 40, y: 60 }),
    walker('crab', 18, { x: 70, y: 60 }),
    walker('bigCrab', 13, { x: 40, y: 30 }),
    walker('bigCrab', 14, { x: 70, y: 30, picture: 'crab14_1_', loot: 'claws14_1_' }),
  ],
  shore: [
    { x: [-3, 0], y: [51, 54.4], push: ['Bottom', 'Right'] },
    { x: [4, 7.7], y: [15, 17.9], push: ['Right', 'Bottom'] },
    { x: [23, 26], y: [-2, 1.1], push: ['Right', 'Bottom'] },
    { x: [55, 58], y: [-8, -4.8], push: ['Right', 'Bottom'] },
    { x: [95, 98], y: [-8, -4.8], push: ['Left', 'Bottom'] },
    { x: [95, 98], y: [90.7, 94], push: ['Left', 'Top'] },
    { x: [-3, 0], y: [90.7, 94], push: ['Right', 'Top'] },
    { x: [-3, 0], y: [51, 94], push: ['Right'] },
    { x: [-3, 7.2], y: [51, 54.4], push: ['Bottom'] },
    { x: [4, 7.7], y: [15, 53.9], push: ['Right'] },
    { x: [4, 25.5], y: [15, 17.9], push: ['Bottom'] },
    { x: [23, 26], y: [-2, 17.4], push: ['Right'] },
    { x: [23, 57.5], y: [-2, 1.1], push: ['Bottom'] },
    { x: [55, 58], y: [-8, 0.6], push: ['Right'] },
    { x: [55, 98], y: [-8, -4.8], push: ['Bottom'] },
    { x: [95, 98], y: [-8, 94], push: ['Left'] },
    { x: [-3, 98], y: [90.7, 94], push: ['Top'] },
  ],
})

/**
 * Tree 139 stands on this island although woods is left out, so that entry is not required
 * wherever there are trees.
 */
export const scenery: Scenery = {
  region: 'heath',
  map: [412, 626],
  landmarks: [['ammonite', 1410, 860, { size: 0.95 }]],
}
