/*
 * Defines an island whose shore descends in steps towards the right, with its doors, stones and
 * creatures in one table and its look in another. The helpers turn each obstacle row into boxes
 * and ids before `defineIsland` gets the table.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { stone, walker } from './things'

/**
 * `firstPlace` lies within the zone of the left door, and to the right of the shore strip that
 * ends at -1.8, so the shore doesn't push a hero who stands there. Stone 95 begins with 25, 25 and
 * thus has no top box; its upper end lies in the strip from 25 to 28, which pushes down. The given
 * `picture` and `loot` replace the default ids: turtle 25 would otherwise get `turtle25`, without
 * the `_1_`.
 */
export const island = defineIsland({
  number: 28,
  natureSound: 'beach-sound',
  firstPlace: { x: 0.5, y: 43.1, rotate: 90 },
  doors: [
    door('58-2', 24, 'bottomLeft', { x: [15.2, 30], y: [81.7, 94] }),
    door('59-2', 25, 'bottomRight', { x: [65.7, 80.5], y: [81.7, 94] }),
    door('61-2', 27, 'left', { x: [-5, 5], y: [32.8, 53.5] }, 'btn-door61-2_2_'),
  ],
  obstacles: [
    stone(91, { x: [1.5, 4, 4, 6.8], y: [77.3, 80, 85, 88.3] }),
    stone(94, { x: [3.8, 6, 7, 9.4], y: [16, 19, 22, 25.5] }),
    stone(96, { x: [17.4, 20, 21, 23.6], y: [31.5, 35, 40, 43.4] }),
    stone(92, { x: [49, 51, 52, 54], y: [77, 80, 83, 86.6] }),
    stone(95, { x: [51.2, 54, 55, 58], y: [25, 25, 31, 34] }),
    stone(93, { x: [80.7, 83, 84, 86], y: [64.2, 67, 72, 75.5] }),
    walker('bigTurtle', 25, { x: 10, y: 70, picture: 'turtle25_1_', loot: 'shell25_1_' }),
    walker('bigTurtle', 26, { x: 40, y: 60, picture: 'turtle26_1_', loot: 'shell26_1_' }),
    walker('bigTurtle', 27, { x: 65, y: 40, picture: 'turtle27_1_', loot: 'shell27_1_' }),
    walker('bigCrab', 41, { x: 15, y: 25, picture: 'crab41_1_', loot: 'claws41_1_' }),
    walker('bigCrab', 42, { x: 70, y: 75, picture: 'crab42_1_', loot: 'claws42_1_' }),
  ],
  shore: [
    { x: [-5, -1.8], y: [11, 13.7], push: ['Bottom', 'Right'] },
    { x: [21.8, 25], y: [11, 13.7], push: ['Left', 'Bottom'] },
    { x: [75.1, 78], y: [25, 28], push: ['Left', 'Bottom'] },
    { x: [88, 91], y: [57, 59.5], push: ['Left', 'Bottom'] },
    { x: [88, 91], y: [90.6, 94], push: ['Left', 'Top'] },
    { x: [-5, -1.8], y: [90.6, 94], push: ['Right', 'Top'] },
    { x: [-5, -1.8], y: [11, 94], push: ['Right'] },
    { x: [-5, 25], y: [11, 13.7], push: ['Bottom'] },
    { x: [21.8, 25], y: [11, 27.5], push: ['Left'] },
    { x: [22.3, 78], y: [25, 28], push: ['Bottom'] },
    { x: [75.1, 78], y: [25, 59], push: ['Left'] },
    { x: [75.6, 91], y: [57, 59.5], push: ['Bottom'] },
    { x: [88, 91], y: [57, 94], push: ['Left'] },
    { x: [-5, 91], y: [90.6, 94], push: ['Top'] },
  ],
})

/**
 * These numbers are in units of the picture, so they can't be compared directly with the
 * percentages of the stones above.
 */
export const scenery: Scenery = {
  region: 'ash',
  map: [1462, 202],
  landmarks: [['giant-nest', 1370, 1110]],
}
