import type { Island } from './island'
import { flower, stone, tree, walker } from './things'

export const island23: Island = {
  number: 23,
  natureSound: 'jungle-sound',
  things: [
    tree(174),
    stone(59),
    stone(60),
    stone(61),
    stone(62),
    flower('purpleFlower', 47, 'flower-head_20_', [1498, 1322]),
    flower('purpleFlower', 48, 'flower-head_42_', [1871, 1314]),
    walker('bigTurtle', 17, 50, 20, { picture: 'turtle17_1_', loot: 'shell17_1_' }),
    walker('bigCrab', 30, 20, 20, { picture: 'crab30_1_', loot: 'claws30_1_' }),
    walker('bigCrab', 31, 80, 30, { picture: 'crab31_1_', loot: 'claws31_1_' }),
  ],
  doors: [
    { name: 'door 46-2', hit: 'btn-door46-2_1_', to: 18, slot: 'bottomLeft' },
    { name: 'door 47-2', hit: 'btn-door47-2_1_', to: 19, slot: 'bottomRight' },
    { name: 'door 51-2', hit: 'btn-door51-2', to: 22, slot: 'left' },
    { name: 'door 52-1', hit: 'btn-door52-1', to: 24, slot: 'right' },
    { name: 'door 55-1', hit: 'btn-door55-1_1_', to: 26, slot: 'topLeft' },
    { name: 'door 56-1', hit: 'btn-door56-1_1_', to: 27, slot: 'topRight' },
  ],
  walls: [
    {
      name: 'shore',
      boxes: [
        { x: [-5, -1.8], y: [-8, -4.8], push: ['Bottom', 'Right'] },
        { x: [95, 98], y: [-8, -4.8], push: ['Left', 'Bottom'] },
        { x: [95, 98], y: [90.7, 94], push: ['Left', 'Top'] },
        { x: [-5, -1.8], y: [90.7, 94], push: ['Right', 'Top'] },
        { x: [42.5, 46], y: [90.7, 94], push: ['Left', 'Top'] },
        { x: [47, 50.5], y: [90.7, 94], push: ['Right', 'Top'] },
        { x: [-5, -1.8], y: [-8, 94], push: ['Right'] },
        { x: [-5, 98], y: [-8, -4.8], push: ['Bottom'] },
        { x: [95, 98], y: [-8, 94], push: ['Left'] },
        { x: [-5, 98], y: [90.7, 94], push: ['Top'] },
        { x: [42.5, 46], y: [79, 94], push: ['Left'] },
        { x: [43, 50], y: [78.5, 82], push: ['Top'] },
        { x: [47, 50.5], y: [79, 94], push: ['Right'] },
      ],
    },
    {
      name: 'stone 61',
      boxes: [
        { x: [1.8, 4], y: [60.5, 70], push: ['Left'] },
        { x: [2.3, 7], y: [60, 63], push: ['Top'] },
        { x: [5, 7.5], y: [60.5, 70], push: ['Right'] },
        { x: [2.3, 7], y: [67, 70.5], push: ['Bottom'] },
      ],
      take: { x: [1.8, 7.5], y: [60, 70.5] },
    },
    {
      name: 'stone 62',
      boxes: [
        { x: [2.5, 5], y: [7.2, 16.2], push: ['Left'] },
        { x: [3, 7.5], y: [6.7, 10], push: ['Top'] },
        { x: [6, 8], y: [7.2, 16.2], push: ['Right'] },
        { x: [3, 7.5], y: [13, 16.7], push: ['Bottom'] },
      ],
      take: { x: [2.5, 8], y: [6.7, 16.7] },
    },
    {
      name: 'stone 59',
      boxes: [
        { x: [37.5, 40], y: [-8, 0.9], push: ['Left'] },
        { x: [40, 42.5], y: [-8, 0.9], push: ['Right'] },
        { x: [38, 42], y: [-2, 1.4], push: ['Bottom'] },
      ],
      take: { x: [37.5, 42.5], y: [-8, 1.4] },
    },
    {
      name: 'stone 60',
      boxes: [
        { x: [86.1, 89], y: [7.3, 16], push: ['Left'] },
        { x: [86.6, 91.7], y: [6.8, 10], push: ['Top'] },
        { x: [89, 92.2], y: [7.3, 16], push: ['Right'] },
        { x: [86.6, 91.7], y: [13, 16.5], push: ['Bottom'] },
      ],
      take: { x: [86.1, 92.2], y: [6.8, 16.5] },
    },
    {
      name: 'tree 174',
      boxes: [
        { x: [29.2, 33], y: [69, 78.5], push: ['Left'] },
        { x: [29.7, 37.3], y: [68.5, 72], push: ['Top'] },
        { x: [34, 37.8], y: [69, 78.5], push: ['Right'] },
        { x: [29.7, 37.3], y: [76, 79], push: ['Bottom'] },
      ],
      take: { x: [29.2, 37.8], y: [68.5, 79] },
    },
    {
      name: 'flower 47',
      boxes: [
        { x: [57.2, 60], y: [63.5, 81.2], push: ['Left'] },
        { x: [57.7, 70], y: [63, 66], push: ['Top'] },
        { x: [67, 70.5], y: [63.5, 81.2], push: ['Right'] },
        { x: [57.7, 70], y: [78, 81.7], push: ['Bottom'] },
      ],
      take: { x: [57.2, 70.5], y: [63, 81.7] },
    },
    {
      name: 'flower 48',
      boxes: [
        { x: [74, 77], y: [63.4, 80.5], push: ['Left'] },
        { x: [74.5, 83.9], y: [62.9, 66], push: ['Top'] },
        { x: [81, 84.4], y: [63.4, 80.5], push: ['Right'] },
        { x: [74.5, 83.9], y: [78, 81], push: ['Bottom'] },
      ],
      take: { x: [74, 84.4], y: [62.9, 81] },
    },
    { name: 'turtle 17' },
    { name: 'crab 30' },
    { name: 'crab 31' },
    { name: 'door 51-2', boxes: [{ x: [-5, 5], y: [32.7, 53.3], push: [] }] },
    { name: 'door 55-1', boxes: [{ x: [15.7, 30.6], y: [-8, 4.3], push: [] }] },
    { name: 'door 56-1', boxes: [{ x: [65.2, 80.5], y: [-8, 4.3], push: [] }] },
    { name: 'door 52-1', boxes: [{ x: [88.2, 98], y: [33.7, 54.2], push: [] }] },
    { name: 'door 47-2', boxes: [{ x: [65, 80], y: [81.2, 94], push: [] }] },
    { name: 'door 46-2', boxes: [{ x: [14.5, 29.7], y: [81.2, 94], push: [] }] },
  ],
  wallsOfCreatures: [
    {
      creatures: ['crab 30', 'crab 31'],
      walls: [
        {
          name: 'turtle 17',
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
