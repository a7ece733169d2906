import type { Island } from './island'
import { flower, stone, tree, walker } from './things'

export const island24: Island = {
  number: 24,
  natureSound: 'jungle-sound',
  merchants: [4],
  things: [
    tree(175),
    tree(176),
    tree(177),
    stone(63),
    stone(64),
    stone(65, { picture: 'cliff65_1_', loot: 'stons65_1_' }),
    stone(66),
    stone(68),
    stone(69),
    stone(70),
    stone(71),
    flower('purpleFlower', 49, 'flower-head_43_', [989, 1290]),
    walker('bigTurtle', 18, 50, 20),
    walker('bigCrab', 32, 80, 30),
    walker('bigCrab', 33, 20, 30),
  ],
  doors: [
    { name: 'door 52-2', hit: 'btn-door52-2_3_', to: 23, slot: 'left' },
    { name: 'door 58-1', hit: 'btn-door58-1_1_', to: 28, slot: 'topRight' },
    { name: 'door 53-1', hit: 'btn-door53-1_1_', to: 25, slot: 'right' },
    { name: 'door 48-2', hit: 'btn-door48-2_1_', to: 20, slot: 'bottomRight' },
  ],
  walls: [
    {
      name: 'shore',
      boxes: [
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
    },
    {
      name: 'stone 66',
      boxes: [
        { x: [6.8, 10], y: [12, 19], push: ['Left'] },
        { x: [7.3, 14.5], y: [11.5, 15], push: ['Top'] },
        { x: [12, 15], y: [12, 19], push: ['Right'] },
        { x: [7.3, 14.5], y: [16, 19.5], push: ['Bottom'] },
      ],
      take: { x: [6.8, 15], y: [11.5, 19.5] },
    },
    {
      name: 'stone 64',
      boxes: [
        { x: [12.7, 16], y: [11.7, 18.9], push: ['Left'] },
        { x: [13.2, 18.9], y: [11.2, 14], push: ['Top'] },
        { x: [17, 19.4], y: [11.7, 18.9], push: ['Right'] },
        { x: [13.2, 18.9], y: [16, 19.4], push: ['Bottom'] },
      ],
      take: { x: [12.7, 19.4], y: [11.2, 19.4] },
    },
    {
      name: 'stone 68',
      boxes: [
        { x: [16.4, 19], y: [-8, 1.5], push: ['Left'] },
        { x: [20, 22], y: [-8, 1.5], push: ['Right'] },
        { x: [16.9, 21.5], y: [-1, 2], push: ['Bottom'] },
      ],
      take: { x: [16.4, 22], y: [-8, 2] },
    },
    {
      name: 'stone 69',
      boxes: [
        { x: [16.5, 19], y: [-0.3, 8.3], push: ['Left'] },
        { x: [17, 21.3], y: [-0.8, 2], push: ['Top'] },
        { x: [19, 21.8], y: [-0.3, 8.3], push: ['Right'] },
        { x: [17, 21.3], y: [5, 8.8], push: ['Bottom'] },
      ],
      take: { x: [16.5, 21.8], y: [-0.8, 8.8] },
    },
    {
      name: 'stone 63',
      boxes: [
        { x: [16, 18], y: [6.2, 14.8], push: ['Left'] },
        { x: [16.5, 21], y: [5.7, 9], push: ['Top'] },
        { x: [19, 21.5], y: [6.2, 14.8], push: ['Right'] },
        { x: [16.5, 21], y: [12, 15.3], push: ['Bottom'] },
      ],
      take: { x: [16, 21.5], y: [5.7, 15.3] },
    },
    {
      name: 'stone 70',
      boxes: [
        { x: [56.9, 60], y: [1.5, 8.6], push: ['Left'] },
        { x: [57.4, 63.5], y: [1, 4], push: ['Top'] },
        { x: [61, 64], y: [1.5, 8.6], push: ['Right'] },
        { x: [57.4, 63.5], y: [6, 9.1], push: ['Bottom'] },
      ],
      take: { x: [56.9, 64], y: [1, 9.1] },
    },
    {
      name: 'stone 65',
      boxes: [
        { x: [87.4, 90], y: [20.2, 29.5], push: ['Left'] },
        { x: [87.9, 92.2], y: [19.7, 23], push: ['Top'] },
        { x: [90, 92.7], y: [20.2, 29.5], push: ['Right'] },
        { x: [87.9, 92.2], y: [27, 30], push: ['Bottom'] },
      ],
      take: { x: [87.4, 92.7], y: [19.7, 30] },
    },
    {
      name: 'stone 71',
      boxes: [
        { x: [92, 95], y: [64.8, 74.4], push: ['Left'] },
        { x: [92.5, 98], y: [64.3, 67], push: ['Top'] },
        { x: [92.5, 98], y: [72, 74.9], push: ['Bottom'] },
      ],
      take: { x: [92, 98], y: [64.3, 74.9] },
    },
    {
      name: 'tree 177',
      boxes: [
        { x: [-0.7, 2], y: [59.5, 69.1], push: ['Left'] },
        { x: [-0.2, 6.9], y: [59, 62], push: ['Top'] },
        { x: [4, 7.4], y: [59.5, 69.1], push: ['Right'] },
        { x: [-0.2, 6.9], y: [66, 69.6], push: ['Bottom'] },
      ],
      take: { x: [-0.7, 7.4], y: [59, 69.6] },
    },
    {
      name: 'tree 175',
      boxes: [
        { x: [15.5, 19], y: [73.9, 82.5], push: ['Left'] },
        { x: [16, 23.5], y: [73.4, 76], push: ['Top'] },
        { x: [21, 24], y: [73.9, 82.5], push: ['Right'] },
        { x: [16, 23.5], y: [80, 83], push: ['Bottom'] },
      ],
      take: { x: [15.5, 24], y: [73.4, 83] },
    },
    {
      name: 'tree 176',
      boxes: [
        { x: [53.2, 56], y: [73.3, 82.7], push: ['Left'] },
        { x: [53.7, 60.8], y: [73.8, 77], push: ['Top'] },
        { x: [58, 61.3], y: [73.3, 82.7], push: ['Right'] },
        { x: [53.7, 60.8], y: [80, 83.2], push: ['Bottom'] },
      ],
      take: { x: [53.2, 61.3], y: [73.8, 83.2] },
    },
    {
      name: 'flower 49',
      boxes: [
        { x: [34.4, 38], y: [61.5, 79.5], push: ['Left'] },
        { x: [34.9, 47], y: [61, 64], push: ['Top'] },
        { x: [44, 47.5], y: [61.5, 79.5], push: ['Right'] },
        { x: [34.9, 47], y: [77, 80], push: ['Bottom'] },
      ],
      take: { x: [34.4, 47.5], y: [61, 80] },
    },
    {
      name: 'hut 7',
      boxes: [
        { x: [6, 9.5], y: [-8, 14.7], push: ['Right'] },
        { x: [-5, 9], y: [12, 15.2], push: ['Bottom'] },
      ],
    },
    {
      name: 'hermit 2',
      boxes: [
        { x: [-5, 13.1], y: [0.5, 4], push: ['Top'] },
        { x: [13, 13.6], y: [1, 11.2], push: ['Right'] },
        { x: [-5, 13.1], y: [8, 11.7], push: ['Bottom'] },
      ],
    },
    { name: 'turtle 18' },
    { name: 'crab 32' },
    { name: 'crab 33' },
    { name: 'door 52-2', boxes: [{ x: [-5, 5], y: [33.8, 54.4], push: [] }] },
    { name: 'door 58-1', boxes: [{ x: [65, 80], y: [-8, 4.3], push: [] }] },
    { name: 'door 53-1', boxes: [{ x: [88.2, 98], y: [33.3, 53.5], push: [] }] },
    { name: 'door 48-2', boxes: [{ x: [66.7, 81.7], y: [81.2, 94], push: [] }] },
  ],
  wallsOfCreatures: [
    {
      creatures: ['crab 32', 'crab 33'],
      walls: [
        {
          name: 'turtle 18',
          boxes: [
            { x: [-4, 0], y: [-7, 5.7], push: ['Left'] },
            { x: [-3.5, 4.9], y: [-7.5, 0], push: ['Top'] },
            { x: [0, 5.4], y: [-7, 5.7], push: ['Right'] },
            { x: [-3.5, 4.9], y: [0, 6.2], push: ['Bottom'] },
          ],
        },
      ],
    },
  ],
}
