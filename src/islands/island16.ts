/*
 * Sets out island 16, a beach with stones, turtles and crabs, as input for defineIsland plus a
 * scenery record. Stones occupy areas, whereas walkers are given one point each, in the same units
 * as the shore. Numbers tie the data to ids: crab 6 has the picture crab6_1_ and the loot
 * small-claws6_1_, so renumbering a walker means renaming its strings as well.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { stone, walker } from './things'

/**
 * The right side of the land is a staircase. Its top edge runs at y -8 as far as x 44, at 2 as far
 * as 74 and at 13 as far as 94; further down the land narrows to 83, 67 and 47. A step is made of
 * a corner box, a vertical strip and a horizontal one, so all three move together. Stone 35 ends
 * at y 74 twice because the land ends there below it. Walker points must stay inside this outline:
 * (60, 75) is on land, since the bottom edge at that x is 88.
 */
export const island = defineIsland({
  number: 16,
  natureSound: 'beach-sound',
  doors: [
    door('26-2', 10, 'bottomLeft', { x: [15.3, 30.2], y: [81.5, 94] }),
    door('31-2', 15, 'left', { x: [-5, 5], y: [29.5, 49.7] }, 'btn-door31-2'),
    door('41-1', 21, 'topLeft', { x: [16.2, 31.2], y: [-8, 4.5] }),
  ],
  obstacles: [
    stone(38, { x: [13.2, 16, 17, 20], y: [47.8, 51, 57, 60.3] }),
    stone(34, {
      boxes: [
        { x: [34.4, 37], y: [65.6, 75], push: ['Left'] },
        { x: [34.9, 39.7], y: [65.1, 68], push: ['Top'] },
        { x: [38, 40.2], y: [65.5, 75], push: ['Right'] },
        { x: [34.9, 39.7], y: [72, 75.5], push: ['Bottom'] },
      ],
      loot: 'stons34_1_',
    }),
    stone(33, { x: [35.5, 38, 39, 42.5], y: [4.6, 8, 10, 13.7] }),
    stone(36, { x: [54.5, 57, 58, 61.5], y: [35.8, 39, 42, 45] }),
    stone(35, { x: [68.3, 72, 73, 76], y: [64.6, 68, 74, 74] }),
    stone(37, { x: [83.5, 86, 87, 89.3], y: [31.5, 34, 39, 42], loot: 'stons37_1_' }),
    walker('turtle', 10, { x: 60, y: 75, picture: 'turtle10_1_', loot: 'small-shell10_1_' }),
    walker('turtle', 11, { x: 40, y: 50, picture: 'turtle11_1_', loot: 'small-shell11_1_' }),
    walker('turtle', 12, { x: 60, y: 30, picture: 'turtle12_1_', loot: 'small-shell12_1_' }),
    walker('crab', 6, { x: 20, y: 70, picture: 'crab6_1_', loot: 'small-claws6_1_' }),
    walker('crab', 7, { x: 20, y: 20, picture: 'crab7_1_', loot: 'small-claws7_1_' }),
    walker('crab', 8, { x: 40, y: 30, picture: 'crab8_1_', loot: 'small-claws8_1_' }),
  ],
  shore: [
    { x: [-5, -1.8], y: [-8, -4.6], push: ['Bottom', 'Right'] },
    { x: [40.4, 44], y: [-8, -4.6], push: ['Left', 'Bottom'] },
    { x: [70.6, 74], y: [2, 4.8], push: ['Left', 'Bottom'] },
    { x: [91, 94], y: [13, 16.5], push: ['Left', 'Bottom'] },
    { x: [91, 94], y: [43, 46], push: ['Left', 'Top'] },
    { x: [79.3, 83], y: [70.7, 74], push: ['Left', 'Top'] },
    { x: [63.5, 67], y: [84.5, 88], push: ['Left', 'Top'] },
    { x: [43.7, 47], y: [90.7, 94], push: ['Left', 'Top'] },
    { x: [-5, -1.8], y: [90.7, 94], push: ['Right', 'Top'] },
    { x: [-5, -1.8], y: [-8, 94], push: ['Right'] },
    { x: [-5, 44], y: [-8, -4.6], push: ['Bottom'] },
    { x: [40.4, 44], y: [-8, 4.3], push: ['Left'] },
    { x: [40.9, 74], y: [2, 4.8], push: ['Bottom'] },
    { x: [70.6, 74], y: [2, 16], push: ['Left'] },
    { x: [71.1, 94], y: [13, 16.5], push: ['Bottom'] },
    { x: [91, 94], y: [13, 46], push: ['Left'] },
    { x: [79.8, 94], y: [43, 46], push: ['Top'] },
    { x: [79.3, 83], y: [43.5, 74], push: ['Left'] },
    { x: [64, 83], y: [70.7, 74], push: ['Top'] },
    { x: [63.5, 67], y: [71.2, 88], push: ['Left'] },
    { x: [44.2, 67], y: [84.5, 88], push: ['Top'] },
    { x: [43.7, 47], y: [85, 94], push: ['Left'] },
    { x: [-5, 47], y: [90.7, 94], push: ['Top'] },
  ],
})

/**
 * The map point is 329 from island 15, not the 350 found between 14 and 15, so positions cannot be
 * worked out from a fixed step.
 */
export const scenery: Scenery = {
  region: 'coast',
  map: [1966, 838],
  landmarks: [['sos', 590, 770]],
}
