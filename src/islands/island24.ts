/*
 * Describes island 24, where a hermit merchant sits beside a hut in the top left corner, behind a
 * row of stones. Hut and hermit are written as plain obstacle objects because they carry fields of
 * their own, such as house, talk and merchant. The stones, the talking point and the trail in
 * scenery are all placed around that corner, so moving one calls for a look at the others.
 */
import { defineIsland, door } from './island'
import { walkerKinds } from './kinds'
import type { Scenery } from './scenery'
import { flower, stone, tree, walker } from './things'
import { boxesOf } from './walls'

/**
 * Stones 68, 69, 63, 64 and 66 overlap one after the other, from the top edge at y -8 round to the
 * hut, and close off the hermit's corner; shifting one can open a gap. His talkAt, (25, 19),
 * therefore lies outside the row, whose stones reach x 22. His boxes extend to x 13.6, past the
 * hut's 9.5. The numbers differ by purpose: he is hermit 2 in name and looks but merchant 4 in
 * talk. The bottom edge is y 89 on the left and 94 from x 48, so it takes two strips.
 */
export const island = defineIsland({
  number: 24,
  natureSound: 'jungle-sound',
  doors: [
    door('52-2', 23, 'left', { x: [-5, 5], y: [33.8, 54.4] }, 'btn-door52-2_3_'),
    door('58-1', 28, 'topRight', { x: [65, 80], y: [-8, 4.3] }),
    door('53-1', 25, 'right', { x: [88.2, 98], y: [33.3, 53.5] }),
    door('48-2', 20, 'bottomRight', { x: [66.7, 81.7], y: [81.2, 94] }),
  ],
  controls: { 'control-menu': [104, 600] }, // clear of the hermit and his hut
  obstacles: [
    stone(66, { x: [6.8, 10, 12, 15], y: [11.5, 15, 16, 19.5] }),
    stone(64, { x: [12.7, 16, 17, 19.4], y: [11.2, 14, 16, 19.4] }),
    stone(68, { x: [16.4, 19, 20, 22], y: [-8, -8, -1, 2] }),
    stone(69, { x: [16.5, 19, 19, 21.8], y: [-0.8, 2, 5, 8.8] }),
    stone(63, { x: [16, 18, 19, 21.5], y: [5.7, 9, 12, 15.3] }),
    stone(70, { x: [56.9, 60, 61, 64], y: [1, 4, 6, 9.1] }),
    stone(65, { x: [87.4, 90, 90, 92.7], y: [19.7, 23, 27, 30], picture: 'cliff65_1_', loot: 'stons65_1_' }),
    stone(71, { x: [92, 95, 98, 98], y: [64.3, 67, 72, 74.9] }),
    tree(177, { x: [-0.7, 2, 4, 7.4], y: [59, 62, 66, 69.6] }),
    tree(175, { x: [15.5, 19, 21, 24], y: [73.4, 76, 80, 83] }),
    tree(176, {
      boxes: [
        { x: [53.2, 56], y: [73.3, 82.7], push: ['Left'] },
        { x: [53.7, 60.8], y: [73.8, 77], push: ['Top'] },
        { x: [58, 61.3], y: [73.3, 82.7], push: ['Right'] },
        { x: [53.7, 60.8], y: [80, 83.2], push: ['Bottom'] },
      ],
      take: { x: [53.2, 61.3], y: [73.8, 83.2] },
    }),
    flower('purpleFlower', 49, {
      x: [34.4, 38, 44, 47.5],
      y: [61, 64, 77, 80],
      head: 'flower-head_43_',
      pivot: [989, 1290],
    }),
    {
      name: 'hut 7',
      boxes: boxesOf({ x: [-5, -5, 6, 9.5], y: [-8, -8, 12, 15.2] }),
      house: ['hut', 112, 176, { size: 1.1, style: '--thatch:#b06f3a;--thatch-lit:#cf8f4c;--curtain:#ffc414' }],
    },
    {
      name: 'hermit 2',
      boxes: boxesOf({ x: [-5, -5, 13, 13.6], y: [0.5, 4, 8, 11.7] }),
      talk: 'talk-merchant4',
      talkAt: { x: 25, y: 19 },
      drawing: { looks: 'hermit-2', at: [300, 205] },
      merchant: 4,
    },
    walker('bigTurtle', 18, { x: 50, y: 20, avoid: walkerKinds.turtle.touch }),
    walker('bigCrab', 32, { x: 80, y: 30 }),
    walker('bigCrab', 33, { x: 20, y: 30 }),
  ],
  shore: [
    { x: [-5, -1.8], y: [-8, -5], push: ['Bottom', 'Right'] },
    { x: [95, 98], y: [-8, -5], push: ['Left', 'Bottom'] },
    { x: [95, 98], y: [91, 94], push: ['Left', 'Top'] },
    { x: [48, 51.3], y: [91, 94], push: ['Right', 'Top'] },
    { x: [-5, -1.8], y: [85.5, 89], push: ['Right', 'Top'] },
    { x: [-5, -1.8], y: [-8, 89], push: ['Right'] },
    { x: [-5, 98], y: [-8, -5], push: ['Bottom'] },
    { x: [95, 98], y: [-8, 94], push: ['Left'] },
    { x: [48, 98], y: [91, 94], push: ['Top'] },
    { x: [48, 51.3], y: [90.5, 94], push: ['Right'] },
    { x: [-5, 50.8], y: [85.5, 89], push: ['Top'] },
    { x: [48, 51.3], y: [86, 94], push: ['Right'] },
  ],
})

/**
 * The short trail sets its own width, 60, which the trail on island 19 leaves out. It runs from
 * (250, 290) to (390, 240), close to where the hermit is drawn at (300, 205), so it should move
 * with him.
 */
export const scenery: Scenery = {
  region: 'moor',
  map: [1287, 414],
  landmarks: [
    ['labyrinth', 1470, 920],
    ['begun-labyrinth', 850, 560, { size: 0.8 }],
  ],
  trails: [
    {
      width: 60,
      points: [
        [250, 290],
        [390, 240],
      ],
    },
  ],
}
