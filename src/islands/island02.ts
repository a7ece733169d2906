import type { Island } from './island'
import { stone, tree, walker } from './things'

export const island02: Island = {
  number: 2,
  natureSound: 'beach-sound',
  swingOutlasts: ['walk'],
  things: [tree(1), tree(2), tree(3), stone(4), stone(5, { loot: 'stons5_1_' }), stone(6), walker('turtle', 1, 50, 50)],
  doors: [
    { name: 'door 3-2', hit: 'btn-door3-2_1_', to: 3, slot: 'right' },
    { name: 'door 5-1', hit: 'btn-door5-1_1_', to: 6, slot: 'topLeft' },
    { name: 'door 6-1', hit: 'btn-door6-1_1_', to: 7, slot: 'topRight' },
  ],
  walls: [
    {
      name: 'shore',
      boxes: [
        { x: [94.6, 97], y: [-7, -4], push: ['Bottom', 'Left'] },
        { x: [94.6, 97], y: [88.7, 91], push: ['Left', 'Top'] },
        { x: [56, 62.595], y: [88.7, 91], push: ['Right', 'Top'] },
        { x: [14, 17], y: [70.7, 74], push: ['Right', 'Top'] },
        { x: [-2, 1], y: [25.7, 29], push: ['Right', 'Top'] },
        { x: [-2, 1], y: [-7, -4], push: ['Right', 'Bottom'] },
        { x: [0.5, 97], y: [-7, -4], push: ['Bottom'] },
        { x: [94.6, 97], y: [-7, 91], push: ['Left'] },
        { x: [59, 97], y: [88.7, 91], push: ['Top'] },
        { x: [56, 59], y: [71.2, 91], push: ['Right'] },
        { x: [16.5, 58.5], y: [70.7, 74], push: ['Top'] },
        { x: [14, 17], y: [26.2, 74], push: ['Right'] },
        { x: [0.5, 16.5], y: [25.7, 29], push: ['Top'] },
        { x: [-2, 1], y: [-7, 29], push: ['Right'] },
      ],
    },
    {
      name: 'stone 5',
      boxes: [
        { x: [94.6, 97], y: [70, 73], push: ['Left', 'Top'] },
        { x: [94.6, 97], y: [77, 80], push: ['Left', 'Bottom'] },
        { x: [87.7, 91], y: [70.5, 79.5], push: ['Left'] },
        { x: [88.2, 97], y: [70, 73], push: ['Top'] },
        { x: [88.2, 97], y: [77, 80], push: ['Bottom'] },
      ],
      take: { x: [87.7, 97], y: [68, 78] },
    },
    {
      name: 'stone 4',
      boxes: [
        { x: [59.2, 62], y: [50.9, 63.3], push: ['Left'] },
        { x: [59.7, 66], y: [50.4, 53], push: ['Top'] },
        { x: [63, 66.5], y: [50.9, 63.3], push: ['Right'] },
        { x: [59.7, 66], y: [61, 63.8], push: ['Bottom'] },
      ],
      take: { x: [59.2, 66.5], y: [50.4, 63.8] },
    },
    {
      name: 'stone 6',
      boxes: [
        { x: [10.5, 13], y: [9.7, 21.3], push: ['Left'] },
        { x: [11, 17.1], y: [9.2, 13], push: ['Top'] },
        { x: [14, 17.6], y: [9.7, 21.3], push: ['Right'] },
        { x: [11, 17.1], y: [18, 21.8], push: ['Bottom'] },
      ],
      take: { x: [10.5, 17.6], y: [9.2, 21.8] },
    },
    {
      name: 'tree 1',
      boxes: [
        { x: [56.3, 60], y: [1, 12.5], push: ['Left'] },
        { x: [56.8, 64.8], y: [0.5, 4], push: ['Top'] },
        { x: [62, 65.3], y: [1, 12.5], push: ['Right'] },
        { x: [56.8, 64.8], y: [10, 13], push: ['Bottom'] },
      ],
      take: { x: [56.3, 65.3], y: [0.5, 13] },
    },
    {
      name: 'tree 2',
      boxes: [
        { x: [70, 73], y: [12.5, 25.5], push: ['Left'] },
        { x: [70.5, 79.2], y: [12, 15], push: ['Top'] },
        { x: [76, 79.7], y: [12.5, 25.5], push: ['Right'] },
        { x: [70.5, 79.2], y: [23, 26], push: ['Bottom'] },
      ],
      take: { x: [70, 79.7], y: [12, 26] },
    },
    {
      name: 'tree 3',
      boxes: [
        { x: [86.3, 90], y: [5.5, 18.9], push: ['Left'] },
        { x: [86.8, 97], y: [5, 8], push: ['Top'] },
        { x: [86.8, 97], y: [16, 19.4], push: ['Bottom'] },
      ],
      take: { x: [86.3, 97], y: [5, 19.4] },
    },
    { name: 'turtle 1', take: { x: [-4, 4.9], y: [-7.5, 6.2] } },
    { name: 'door 3-2', boxes: [{ x: [87.8, 97], y: [32.8, 53.6], push: [] }] },
    { name: 'door 6-1', boxes: [{ x: [64.4, 80], y: [-7, 5], push: [] }] },
    { name: 'door 5-1', boxes: [{ x: [16.1, 31.6], y: [-7, 5], push: [] }] },
  ],
}
