/*
 * Gives an island its doors, stones, creatures and shore as one table for `defineIsland`, and its
 * look as a separate `scenery`, so that walls can change without the drawing and must be kept in
 * step with it by hand.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { stone, walker } from './things'

/**
 * Stone 78 repeats 37 as both inner edges, which keeps its left and right boxes and makes them
 * meet. At (35, 50) its left box (y from 48.9 to 57.9) and its top box (x from 34.8 to 38.8) both
 * contain the hero, and the left one counts because `boxesOf` lists it first. Turtle 24 doesn't
 * clash with crab 24 on island 25, as the ids begin with the family, but two turtles of different
 * kinds must not share a number.
 */
export const island = defineIsland({
  number: 26,
  natureSound: 'beach-sound',
  doors: [
    door('54-2', 22, 'bottomLeft', { x: [15.2, 30], y: [81.8, 94] }),
    door('55-2', 23, 'bottomRight', { x: [65.8, 80.5], y: [81.8, 94] }),
    door('60-1', 27, 'right', { x: [88.5, 98], y: [33, 53.5] }),
  ],
  obstacles: [
    stone(79, { x: [4.6, 7, 8, 10.3], y: [70.1, 73, 78, 80.7] }),
    stone(78, { x: [34.3, 37, 37, 39.3], y: [48.4, 51, 55, 58.4] }),
    stone(80, { x: [39, 42, 43, 45.7], y: [81, 84, 86, 89.2] }),
    stone(81, { x: [55.8, 59, 61, 64.2], y: [24.8, 28, 29, 32.8] }),
    stone(82, { x: [77.5, 80, 81, 83.5], y: [15.7, 19, 25, 28] }),
    walker('bigTurtle', 19, { x: 80, y: 70, picture: 'turtle19_1_', loot: 'shell19_1_' }),
    walker('bigTurtle', 20, { x: 50, y: 70, picture: 'turtle20_1_', loot: 'shell20_1_' }),
    walker('bigTurtle', 24, { x: 40, y: 35, picture: 'turtle24_1_', loot: 'shell24_1_' }),
    walker('bigCrab', 36, { x: 20, y: 70, picture: 'crab36_1_', loot: 'claws36_1_' }),
    walker('bigCrab', 37, { x: 80, y: 50, picture: 'crab37_1_', loot: 'claws37_1_' }),
  ],
  shore: [
    { x: [-2, 1.5], y: [57, 60.7], push: ['Bottom', 'Right'] },
    { x: [23, 25.8], y: [19, 22], push: ['Right', 'Bottom'] },
    { x: [66, 69.2], y: [8, 11.4], push: ['Right', 'Bottom'] },
    { x: [95, 98], y: [8, 11.4], push: ['Left', 'Bottom'] },
    { x: [95, 98], y: [90.6, 94], push: ['Left', 'Top'] },
    { x: [-2, 1.5], y: [90.6, 94], push: ['Right', 'Top'] },
    { x: [-2, 1.5], y: [57, 94], push: ['Right'] },
    { x: [-2, 25.3], y: [57, 60.7], push: ['Bottom'] },
    { x: [23, 25.8], y: [19, 60.2], push: ['Right'] },
    { x: [23, 68.7], y: [19, 22], push: ['Bottom'] },
    { x: [66, 69.2], y: [8, 21.5], push: ['Right'] },
    { x: [66, 98], y: [8, 11.4], push: ['Bottom'] },
    { x: [95, 98], y: [8, 94], push: ['Left'] },
    { x: [-2, 98], y: [90.6, 94], push: ['Top'] },
  ],
})

/**
 * Islands 26, 27 and 28 form one row of the map at y 202, with x going up by 350 from 762.
 */
export const scenery: Scenery = {
  region: 'ash',
  map: [762, 202],
  landmarks: [['whale-bones', 1350, 930]],
}
