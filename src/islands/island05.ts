import type { Island } from './island'
import { stone, tree, walker } from './things'

export const island05: Island = {
  number: 5,
  natureSound: 'beach-sound',
  healsLater: true,
  things: [
    tree(18),
    tree(19),
    stone(15),
    stone(16, { loot: 'stons16_1_' }),
    stone(17),
    stone(18),
    walker('turtle', 2, 60, 60),
  ],
  doors: [
    { name: 'door 4-2', hit: 'btn-door4-2_1_', to: 4, slot: 'left' },
    { name: 'door 11-1', hit: 'btn-door11-1_1_', to: 9, slot: 'topLeft' },
    { name: 'door 12-1', hit: 'btn-door12-1_1_', to: 10, slot: 'topRight' },
  ],
  walls: [
    {
      name: 'shore',
      boxes: [
        { x: [93.2, 97], y: [-7, -3.8], push: ['Bottom', 'Left'] },
        { x: [93.2, 97], y: [28.7, 32], push: ['Left', 'Top'] },
        { x: [73.6, 77], y: [62, 65], push: ['Left', 'Top'] },
        { x: [41.9, 45], y: [80.6, 84], push: ['Left', 'Top'] },
        { x: [-5, -1.3], y: [80.6, 84], push: ['Right', 'Top'] },
        { x: [-5, -1.3], y: [-7, -3.8], push: ['Right', 'Bottom'] },
        { x: [-5, 97], y: [-7, -3.8], push: ['Bottom'] },
        { x: [93.2, 97], y: [-7, 32], push: ['Left'] },
        { x: [74.1, 97], y: [28.7, 32], push: ['Top'] },
        { x: [73.6, 77], y: [29.2, 62.5], push: ['Left'] },
        { x: [42.4, 77], y: [62, 65], push: ['Top'] },
        { x: [41.9, 45], y: [62.5, 84], push: ['Left'] },
        { x: [-5, 45], y: [80.6, 84], push: ['Top'] },
        { x: [-5, -1.3], y: [-7, 84], push: ['Right'] },
      ],
    },
    {
      name: 'stone 15',
      boxes: [
        { x: [3.8, 7], y: [63.2, 74.8], push: ['Left'] },
        { x: [4.3, 9.7], y: [62.7, 66], push: ['Top'] },
        { x: [7, 10.2], y: [63.2, 74.8], push: ['Right'] },
        { x: [4.3, 9.7], y: [72, 75.3], push: ['Bottom'] },
      ],
      take: { x: [3.8, 10.2], y: [62.7, 75.3] },
    },
    {
      name: 'stone 18',
      boxes: [
        { x: [27.4, 31], y: [66.9, 75.1], push: ['Left'] },
        { x: [27.9, 36.1], y: [66.4, 70], push: ['Top'] },
        { x: [33, 36.6], y: [66.9, 75.1], push: ['Right'] },
        { x: [27.9, 36.1], y: [72, 75.6], push: ['Bottom'] },
      ],
      take: { x: [27.4, 36.6], y: [66.4, 75.6] },
    },
    {
      name: 'stone 17',
      boxes: [
        { x: [62.1, 66], y: [18.4, 27.1], push: ['Left'] },
        { x: [62.6, 71.4], y: [17.9, 21], push: ['Top'] },
        { x: [68, 71.9], y: [18.4, 27.1], push: ['Right'] },
        { x: [62.6, 71.4], y: [24, 27.6], push: ['Bottom'] },
      ],
      take: { x: [62.1, 71.9], y: [17.9, 27.6] },
    },
    {
      name: 'stone 16',
      boxes: [
        { x: [81.8, 85], y: [8.3, 19.8], push: ['Left'] },
        { x: [82.3, 88.5], y: [7.8, 11], push: ['Top'] },
        { x: [86, 89], y: [8.3, 19.8], push: ['Right'] },
        { x: [82.3, 88.5], y: [17, 20.3], push: ['Bottom'] },
      ],
      take: { x: [81.8, 89], y: [7.8, 20.3] },
    },
    {
      name: 'tree 18',
      boxes: [
        { x: [-5, 6.4], y: [9.9, 13], push: ['Top'] },
        { x: [3, 6.9], y: [10.4, 20.8], push: ['Right'] },
        { x: [-5, 6.4], y: [18, 21.3], push: ['Bottom'] },
      ],
      take: { x: [-5, 6.9], y: [9.9, 21.3] },
    },
    {
      name: 'tree 19',
      boxes: [
        { x: [35.8, 39], y: [-1.8, 8.7], push: ['Left'] },
        { x: [36.3, 44.9], y: [-2.3, 1], push: ['Top'] },
        { x: [42, 45.4], y: [-1.8, 8.7], push: ['Right'] },
        { x: [36.3, 44.9], y: [6, 9.2], push: ['Bottom'] },
      ],
      take: { x: [35.8, 45.4], y: [-2.3, 9.2] },
    },
    { name: 'turtle 2' },
    { name: 'door 4-2', boxes: [{ x: [-5, 5.4], y: [32, 54.1], push: [] }] },
    { name: 'door 11-1', boxes: [{ x: [15.4, 31.3], y: [-7, 5], push: [] }] },
    { name: 'door 12-1', boxes: [{ x: [63.6, 79.4], y: [-7, 5], push: [] }] },
  ],
}
