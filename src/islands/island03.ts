import type { Island } from './island'
import { flower, stone, tree } from './things'

export const island03: Island = {
  number: 3,
  natureSound: 'beach-sound',
  things: [
    tree(4),
    tree(6),
    tree(7),
    tree(8),
    tree(9),
    tree(10),
    stone(10, { loot: 'stons10_1_' }),
    stone(8, { loot: 'stons8_2_' }),
    stone(9),
    flower('yellowFlower', 1, 'flower-head', [1240, 221]),
  ],
  doors: [
    { name: 'door 1-2', hit: 'btn-door1-2_1_', to: 1, slot: 'bottomRight' },
    { name: 'door 2-1', hit: 'btn-door2-1', to: 4, slot: 'right' },
    { name: 'door 3-1', hit: 'btn-door3-1_1_', to: 2, slot: 'left' },
    { name: 'door 7-1', hit: 'btn-door7-1_1_', to: 7, slot: 'topLeft' },
    { name: 'door 8-1', hit: 'btn-door8-1_1_', to: 8, slot: 'topRight' },
  ],
  walls: [
    {
      name: 'shore',
      boxes: [
        { x: [-3, -1.2], y: [-7, -4.3], push: ['Bottom', 'Right'] },
        { x: [94.5, 97], y: [-7, -4.3], push: ['Left', 'Bottom'] },
        { x: [94.5, 97], y: [89.2, 92], push: ['Left', 'Top'] },
        { x: [-3, -1.2], y: [89.2, 92], push: ['Right', 'Top'] },
        { x: [-3, -1.2], y: [-7, 92], push: ['Right'] },
        { x: [-3, 97], y: [-7, -4.3], push: ['Bottom'] },
        { x: [94.5, 97], y: [-7, 92], push: ['Left'] },
        { x: [-3, 97], y: [89.2, 92], push: ['Top'] },
      ],
    },
    {
      name: 'stone 9',
      boxes: [
        { x: [52, 55], y: [74.5, 84.5], push: ['Left'] },
        { x: [52.5, 58], y: [74, 80], push: ['Top'] },
        { x: [56, 58.5], y: [74.5, 84.5], push: ['Right'] },
        { x: [52.5, 58], y: [82, 85], push: ['Bottom'] },
      ],
      take: { x: [52, 58.5], y: [74, 85] },
    },
    {
      name: 'stone 10',
      boxes: [
        { x: [25, 28], y: [70.5, 78.9], push: ['Left'] },
        { x: [26, 35], y: [69.5, 72], push: ['Top'] },
        { x: [33, 35.5], y: [70.5, 78.9], push: ['Right'] },
        { x: [26, 35], y: [76, 79.4], push: ['Bottom'] },
      ],
      take: { x: [25, 35.5], y: [69.5, 79.4] },
    },
    {
      name: 'stone 8',
      boxes: [
        { x: [13.4, 17], y: [89.2, 92], push: ['Left', 'Top'] },
        { x: [18, 21.4], y: [89.2, 92], push: ['Top', 'Right'] },
        { x: [13.4, 17], y: [80.4, 92], push: ['Left'] },
        { x: [14.4, 20.4], y: [79.4, 82], push: ['Top'] },
        { x: [18, 21.4], y: [80.4, 92], push: ['Right'] },
      ],
      take: { x: [13.4, 21.4], y: [79.4, 92] },
    },
    {
      name: 'tree 6',
      boxes: [
        { x: [69.5, 72], y: [45.6, 60.4], push: ['Left'] },
        { x: [70.5, 81], y: [44.6, 47], push: ['Top'] },
        { x: [79, 82], y: [45.6, 60.4], push: ['Right'] },
        { x: [70.5, 81], y: [58, 61.4], push: ['Bottom'] },
      ],
      take: { x: [69.5, 82], y: [44.6, 61.4] },
    },
    {
      name: 'tree 8',
      boxes: [
        { x: [80.2, 83], y: [4.6, 18], push: ['Left'] },
        { x: [80.7, 92.5], y: [4.1, 7], push: ['Top'] },
        { x: [90, 93], y: [4.6, 18], push: ['Right'] },
        { x: [80.7, 92.5], y: [15, 18.5], push: ['Bottom'] },
      ],
      take: { x: [80.2, 93], y: [4.1, 18.5] },
    },
    {
      name: 'tree 10',
      boxes: [
        { x: [62.2, 65], y: [19.5, 35], push: ['Left'] },
        { x: [62.7, 73.8], y: [19, 22], push: ['Top'] },
        { x: [71, 74.3], y: [19.5, 35], push: ['Right'] },
        { x: [62.7, 73.8], y: [32, 35.5], push: ['Bottom'] },
      ],
      take: { x: [62.2, 74.3], y: [19, 35.5] },
    },
    {
      name: 'tree 9',
      boxes: [
        { x: [41.4, 44], y: [23.8, 36.2], push: ['Left'] },
        { x: [41.9, 51.5], y: [23.3, 26], push: ['Top'] },
        { x: [49, 52], y: [23.8, 36.2], push: ['Right'] },
        { x: [41.9, 51.5], y: [34, 36.7], push: ['Bottom'] },
      ],
      take: { x: [41.4, 52], y: [23.3, 36.7] },
    },
    {
      name: 'tree 4',
      boxes: [
        { x: [24.4, 27], y: [5.8, 19], push: ['Left'] },
        { x: [24.9, 33.8], y: [5.3, 8], push: ['Top'] },
        { x: [31, 34.3], y: [5.8, 19], push: ['Right'] },
        { x: [24.9, 33.8], y: [17, 19.5], push: ['Bottom'] },
      ],
      take: { x: [24.4, 34.3], y: [5.3, 19.5] },
    },
    {
      name: 'tree 7',
      boxes: [
        { x: [1, 4], y: [13.2, 25.7], push: ['Left'] },
        { x: [1.5, 10.5], y: [12.7, 15], push: ['Top'] },
        { x: [8, 11], y: [13.2, 25.7], push: ['Right'] },
        { x: [1.5, 10.5], y: [23, 26.2], push: ['Bottom'] },
      ],
      take: { x: [1, 11], y: [12.7, 26.2] },
    },
    {
      name: 'flower 1',
      boxes: [
        { x: [47.8, 50], y: [1, 11], push: ['Left'] },
        { x: [48.3, 56], y: [0.5, 3], push: ['Top'] },
        { x: [53, 56.5], y: [1, 11], push: ['Right'] },
        { x: [48.3, 56], y: [9, 11.5], push: ['Bottom'] },
      ],
      take: { x: [47.8, 56.5], y: [0.5, 11.5] },
    },
    { name: 'door 1-2', boxes: [{ x: [64.5, 80.5], y: [80.9, 92], push: [] }] },
    { name: 'door 2-1', boxes: [{ x: [88, 97], y: [32.8, 54], push: [] }] },
    { name: 'door 8-1', boxes: [{ x: [65, 80.5], y: [-7, 5], push: [] }] },
    { name: 'door 7-1', boxes: [{ x: [15.2, 31], y: [-7, 5], push: [] }] },
    { name: 'door 3-1', boxes: [{ x: [-3, 5.4], y: [32.8, 54], push: [] }] },
  ],
}
