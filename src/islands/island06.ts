/*
 * Lays out an island with a second, tighter shoreline for one of its walkers. The outline in
 * `shore` belongs to the island, while `crabShore` is handed over with the crab alone. Both trace
 * the same stepped shape, so a change to the coast has to be made in both lists.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { stone, tree, walker } from './things'
import { type Box } from './walls'

/**
 * The left-hand edges sit further inland than in the island's `shore`: 3 instead of 0, 20 instead
 * of 16 and 51 instead of 48. The remaining edges agree in both lists, so the crab loses a strip 3
 * to 4 wide along the left side of the land.
 */
const crabShore: Box[] = [
  { x: [94.8, 98], y: [-7, -4], push: ['Bottom', 'Left'] },
  { x: [94.8, 98], y: [89.8, 93], push: ['Left', 'Top'] },
  { x: [51, 54.5], y: [89.8, 93], push: ['Right', 'Top'] },
  { x: [20, 23.3], y: [68.7, 72], push: ['Right', 'Top'] },
  { x: [3, 6.5], y: [40.9, 44], push: ['Right', 'Top'] },
  { x: [3, 6.5], y: [-7, -4], push: ['Right', 'Bottom'] },
  { x: [3, 98], y: [-7, -4], push: ['Bottom'] },
  { x: [94.8, 98], y: [-7, 93], push: ['Left'] },
  { x: [51, 98], y: [89.8, 93], push: ['Top'] },
  { x: [51, 54.5], y: [69.2, 93], push: ['Right'] },
  { x: [20, 54], y: [68.7, 72], push: ['Top'] },
  { x: [20, 23.3], y: [41.4, 72], push: ['Right'] },
  { x: [3, 22.8], y: [40.9, 44], push: ['Top'] },
  { x: [3, 6.5], y: [-7, 44], push: ['Right'] },
]
/**
 * The turtles name no `shore`. Tree 21 ends in a doubled 98, the right edge of the land. The eight
 * sides of the shore have six corner boxes; the inward turns near x 19, y 41 and x 51, y 69 have
 * none.
 */
export const island = defineIsland({
  number: 6,
  natureSound: 'beach-sound',
  doors: [
    door('17-1', 11, 'topLeft', { x: [15, 30.8], y: [-7, 5.6] }),
    door('18-1', 12, 'topRight', { x: [64.4, 80], y: [-7, 5] }),
    door('5-2', 2, 'bottomRight', { x: [66, 81.5], y: [80.8, 93] }, 'btn-door5-2'),
    door('13-1', 7, 'right', { x: [88, 98], y: [29.7, 51.5] }),
  ],
  obstacles: [
    stone(20, { x: [12.4, 16, 17, 20.1], y: [10.3, 12, 21, 24.2], loot: 'stons20_1_' }),
    stone(19, { x: [11.9, 15, 17, 20.8], y: [30, 33, 37, 40] }),
    stone(22, { x: [55.8, 59, 59, 62.9], y: [68.3, 72, 77, 80.5], loot: 'stons22_1_' }),
    stone(21, { x: [85, 88, 88, 91.8], y: [66.9, 70, 74, 77.8] }),
    tree(20, { x: [66, 69, 73, 76.7], y: [9.6, 13, 20, 23] }),
    tree(21, { x: [85.7, 89, 98, 98], y: [8.2, 12, 18, 21.2] }),
    walker('turtle', 3, { x: 40, y: 60 }),
    walker('turtle', 4, { x: 60, y: 50 }),
    walker('crab', 1, { x: 40, y: 20, shore: crabShore }),
  ],
  shore: [
    { x: [94.8, 98], y: [-7, -4], push: ['Bottom', 'Left'] },
    { x: [94.8, 98], y: [89.8, 93], push: ['Left', 'Top'] },
    { x: [48, 51.3], y: [89.8, 93], push: ['Right', 'Top'] },
    { x: [16, 19.3], y: [68.7, 72], push: ['Right', 'Top'] },
    { x: [0, 3], y: [40.9, 44], push: ['Right', 'Top'] },
    { x: [0, 3], y: [-7, -4], push: ['Right', 'Bottom'] },
    { x: [0, 98], y: [-7, -4], push: ['Bottom'] },
    { x: [94.8, 98], y: [-7, 93], push: ['Left'] },
    { x: [48, 98], y: [89.8, 93], push: ['Top'] },
    { x: [48, 51.3], y: [69.2, 93], push: ['Right'] },
    { x: [16, 50.8], y: [68.7, 72], push: ['Top'] },
    { x: [16, 19.3], y: [41.4, 72], push: ['Right'] },
    { x: [0, 18.8], y: [40.9, 44], push: ['Top'] },
    { x: [0, 3], y: [-7, 44], push: ['Right'] },
  ],
})

/**
 * A landmark's third entry is optional and can hold `size`, `turn` or both; the reef sets just the
 * size.
 */
export const scenery: Scenery = {
  region: 'coast',
  map: [412, 1050],
  landmarks: [
    ['stone-ship', 1090, 800, { size: 0.9, turn: -12 }],
    ['coral-reef', 760, 1530, { size: 0.9 }],
  ],
}
