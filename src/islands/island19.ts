/*
 * Describes island 19, where a flower holds three warriors captive. That flower is listed as an
 * obstacle and also named as the captor, and the warriors are an obstacle of their own with a
 * talk, a stage and speeches. The two exports are tied by strings and by count: the speech ids
 * must match the bubbles in scenery, and three trembling entries go with three captive positions.
 * The single door leads to island 23.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { flower, tree } from './things'
import { boxesOf } from './walls'

/**
 * Kept in a constant so that captives and obstacles share one object and not two equal copies,
 * which would differ by identity and could drift apart. It has to stand above island, since a
 * const cannot be read before its own line has run. Its pivot, 1847 and 1279, is repeated as the
 * creeping-roots position in scenery, so the two move together.
 */
const captor = flower('blueFlower', 53, {
  x: [71.6, 75, 84, 87.7],
  y: [59, 62, 76, 79.2],
  head: 'flower-head_50_',
  pivot: [1847, 1279],
})
/**
 * The two ids in a trembling pair may differ, as spear2_1_ and spear2 do, so one cannot stand in
 * for the other. The arm numbers run down while the warriors run up: warrior 1 has 11 and warrior
 * 3 has 9. This land spans y -7 to 91, which is why the door starts at -7 and the warriors' boxes
 * have 91 twice. Their talkAt lies outside those boxes, at x 62 against a left side of 69.
 */
export const island = defineIsland({
  number: 19,
  natureSound: 'jungle-sound',
  captives: {
    captor,
    trembling: [
      {
        left: ['left_x5F_arm_11_', 'left-arm-warrior1'],
        right: ['right_x5F_arm_11_', 'right-arm-warrior1'],
        spear: ['spear1', 'spear1'],
      },
      {
        left: ['left_x5F_arm_10_', 'left-arm-warrior2'],
        right: ['right_x5F_arm_10_', 'right-arm-warrior2'],
        spear: ['spear2_1_', 'spear2'],
      },
      {
        left: ['left_x5F_arm_9_', 'left-arm-warrior3'],
        right: ['right_x5F_arm_9_', 'right-arm-warrior3'],
        spear: ['spear3', 'spear3'],
      },
    ],
  },
  controls: { 'control-left': [2110, 1515] }, // clear of the captives
  doors: [door('47-1', 23, 'topLeft', { x: [15, 30], y: [-7, 4.3] }, 'btn-door47-1')],
  obstacles: [
    tree(152, { x: [3.6, 7, 9, 12.7], y: [75.3, 79, 83, 86.4] }),
    tree(157, { x: [7.8, 11, 13, 16.9], y: [7.6, 11, 14, 17.3] }),
    tree(159, { x: [13.5, 18, 19, 22.3], y: [30.2, 33, 38, 41.3] }),
    tree(154, { x: [32.2, 35, 38, 40.9], y: [49.4, 53, 57, 60] }),
    tree(149, { x: [35.3, 39, 40, 43.4], y: [-3.2, 0, 3, 6.4] }),
    tree(153, { x: [39.6, 43, 44, 47.7], y: [72.1, 75, 79, 82.7] }),
    tree(150, { x: [45.3, 48, 50, 53], y: [38.7, 42, 46, 49.6] }),
    tree(158, { x: [52.9, 56, 58, 61], y: [14, 17, 22, 25.6] }),
    tree(156, { x: [55, 58, 60, 63], y: [55, 58, 63, 66.5] }),
    tree(160, { x: [58.1, 61, 62, 65.8], y: [-7, -7, 1, 4.4] }),
    tree(151, { x: [63, 66, 67, 70.6], y: [34.7, 38, 42, 45.3] }),
    tree(161, { x: [73.8, 77, 78, 81.2], y: [0.6, 4, 7, 10.7] }),
    tree(155, { x: [79.1, 82, 84, 87.8], y: [42.4, 46, 48, 52.8] }),
    flower('purpleFlower', 51, {
      x: [12, 15, 22, 25.5],
      y: [52.7, 56, 68, 71.5],
      head: 'flower-head_39_',
      pivot: [492, 1148],
    }),
    flower('purpleFlower', 52, {
      x: [33.4, 37, 44, 47],
      y: [16, 19, 31, 34.5],
      head: 'flower-head_40_',
      pivot: [967, 536],
    }),
    captor,
    flower('purpleFlower', 50, {
      x: [76.7, 80, 87, 90],
      y: [15.8, 19, 31, 34.5],
      head: 'flower-head_58_',
      pivot: [1927, 533],
    }),
    {
      name: 'warriors',
      boxes: boxesOf({ x: [69, 72, 88, 91], y: [77, 80, 91, 91] }),
      talk: 'talk-warriors',
      talkAt: { x: 62, y: 89 },
      drawing: 'captives',
      stage: 'flagTalkWarriors',
      goneAt: 3,
      speeches: { ids: ['mes1-warriors', 'mes2-warriors'], zone: { x: [7, 62], y: [35, 65] } },
    },
  ],
  shore: [
    { x: [-3, 0.5], y: [-7, -4], push: ['Bottom', 'Right'] },
    { x: [93.6, 97], y: [-7, -4], push: ['Left', 'Bottom'] },
    { x: [93.6, 97], y: [88, 91], push: ['Left', 'Top'] },
    { x: [-3, 0.5], y: [88, 91], push: ['Right', 'Top'] },
    { x: [-3, 0.5], y: [-7, 91], push: ['Right'] },
    { x: [-3, 97], y: [-7, -4], push: ['Bottom'] },
    { x: [93.6, 97], y: [-7, 91], push: ['Left'] },
    { x: [-3, 97], y: [88, 91], push: ['Top'] },
  ],
})

/**
 * Line breaks in the bubble text are set by hand, so new wording needs its own. Both speeches have
 * the same position and would cover each other if shown together. The trail ends at (1790, 1190),
 * just short of the captor's pivot, and so leads the eye to the flower.
 */
export const scenery: Scenery = {
  region: 'gloom',
  map: [1112, 626],
  woods: { leaves: ['#22483f', '#376a58', '#6c9a7c'], grass: '#6c9a70' },
  landmarks: [['creeping-roots', 1847, 1279]],
  captives: [
    [1832, 1580, -4],
    [1690, 1562, 8],
    [1966, 1562, -10],
  ],
  trails: [
    {
      points: [
        [1440, 900],
        [1560, 1010],
        [1690, 1080],
        [1790, 1190],
      ],
    },
  ],
  speeches: [
    {
      face: 'afraid warrior',
      at: [840, 870],
      half: 505,
      isMirrored: true,
      bubbles: [
        { id: 'mes1-warriors', text: 'Help us! This flower does not let us go\nhome. Kill it and we will be free' },
      ],
    },
    {
      face: 'calm warrior',
      at: [840, 870],
      half: 505,
      isMirrored: true,
      bubbles: [
        { id: 'mes2-warriors', text: 'Thank you, you saved us! We return to\nour village. Come and visit us there' },
      ],
    },
  ],
}
