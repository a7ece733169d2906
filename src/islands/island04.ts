import type { Island } from './island'
import { flower, stone, tree } from './things'

export const island04: Island = {
  number: 4,
  natureSound: 'beach-sound',
  things: [
    tree(11),
    tree(12),
    tree(13),
    tree(14),
    tree(16),
    tree(17),
    stone(11, { loot: 'stons11_2_' }),
    stone(12, { loot: 'stons12_1_' }),
    stone(13, { loot: 'stons13_1_' }),
    stone(14, { loot: 'stons14_1_' }),
    flower('yellowFlower', 2, 'flower-head_1_', [1750, 511]),
  ],
  doors: [
    { name: 'door 2-2', hit: 'btn-door2-2_1_', to: 3, slot: 'left' },
    { name: 'door 4-1', hit: 'btn-door4-1_1_', to: 5, slot: 'right' },
    { name: 'door 9-1', hit: 'btn-door9-1_1_', to: 8, slot: 'topLeft' },
    { name: 'door 10-1', hit: 'btn-door10-1_1_', to: 9, slot: 'topRight' },
  ],
  walls: [
    {
      name: 'shore',
      boxes: [
        { x: [94.5, 98], y: [-7, -4], push: ['Bottom', 'Left'] },
        { x: [94.5, 98], y: [79.4, 83], push: ['Left', 'Top'] },
        { x: [44.6, 48], y: [90.3, 94], push: ['Left', 'Top'] },
        { x: [-5, -1.2], y: [90.3, 94], push: ['Right', 'Top'] },
        { x: [-5, -1.2], y: [-7, -4], push: ['Right', 'Bottom'] },
        { x: [-5, 98], y: [-7, -4], push: ['Bottom'] },
        { x: [94.5, 98], y: [-7, 83], push: ['Left'] },
        { x: [45.1, 97], y: [79.4, 83], push: ['Top'] },
        { x: [44.6, 48], y: [79.9, 94], push: ['Left'] },
        { x: [-5, 48], y: [90.3, 94], push: ['Top'] },
        { x: [-5, -1.2], y: [-7, 94], push: ['Right'] },
      ],
    },
    {
      name: 'stone 13',
      boxes: [
        { x: [-5, 2.7], y: [73.4, 76], push: ['Top'] },
        { x: [0, 3.2], y: [73.9, 86.4], push: ['Right'] },
        { x: [-5, 2.7], y: [83, 86.9], push: ['Bottom'] },
      ],
      take: { x: [-5, 3.2], y: [73.4, 86.9] },
    },
    {
      name: 'stone 11',
      boxes: [
        { x: [29.4, 33], y: [85, 94], push: ['Left'] },
        { x: [29.9, 38.3], y: [84.5, 88], push: ['Top'] },
        { x: [35, 38.8], y: [85, 94], push: ['Right'] },
      ],
      take: { x: [29.4, 38.8], y: [84.5, 94] },
    },
    {
      name: 'stone 14',
      boxes: [
        { x: [55.9, 59], y: [53.5, 64.7], push: ['Left'] },
        { x: [56.4, 62.7], y: [53, 56], push: ['Top'] },
        { x: [60, 63.2], y: [53.5, 64.7], push: ['Right'] },
        { x: [56.4, 62.7], y: [62, 65.2], push: ['Bottom'] },
      ],
      take: { x: [55.9, 63.2], y: [53, 65.2] },
    },
    {
      name: 'stone 12',
      boxes: [
        { x: [81.8, 85], y: [67.5, 77.4], push: ['Left'] },
        { x: [82.3, 91.5], y: [67, 70], push: ['Top'] },
        { x: [89, 92], y: [67.5, 77.4], push: ['Right'] },
        { x: [82.3, 91.5], y: [75, 77.9], push: ['Bottom'] },
      ],
      take: { x: [81.8, 92], y: [67, 77.9] },
    },
    {
      name: 'tree 11',
      boxes: [
        { x: [-5, 6.9], y: [7, 10], push: ['Top'] },
        { x: [4, 7.4], y: [7.5, 19.3], push: ['Right'] },
        { x: [-5, 6.9], y: [16, 19.8], push: ['Bottom'] },
      ],
      take: { x: [-5, 7.4], y: [7, 19.8] },
    },
    {
      name: 'tree 14',
      boxes: [
        { x: [7.8, 11], y: [44.7, 56.1], push: ['Left'] },
        { x: [8.3, 18.2], y: [44.2, 48], push: ['Top'] },
        { x: [15, 18.7], y: [44.7, 56.1], push: ['Right'] },
        { x: [8.3, 18.2], y: [53, 56.6], push: ['Bottom'] },
      ],
      take: { x: [7.8, 18.7], y: [44.2, 56.6] },
    },
    {
      name: 'tree 17',
      boxes: [
        { x: [19.1, 23], y: [19.6, 32.2], push: ['Left'] },
        { x: [19.6, 28.5], y: [19.1, 23], push: ['Top'] },
        { x: [26, 29], y: [19.6, 32.2], push: ['Right'] },
        { x: [19.6, 28.5], y: [29, 32.7], push: ['Bottom'] },
      ],
      take: { x: [19.1, 29], y: [19.1, 32.7] },
    },
    {
      name: 'tree 13',
      boxes: [
        { x: [41.5, 45], y: [-7, 3.6], push: ['Left'] },
        { x: [48, 51.5], y: [-7, 3.6], push: ['Right'] },
        { x: [42, 51], y: [1, 4.1], push: ['Bottom'] },
      ],
      take: { x: [41.5, 51.5], y: [-7, 4.1] },
    },
    {
      name: 'tree 12',
      boxes: [
        { x: [46.3, 50], y: [16.3, 30.2], push: ['Left'] },
        { x: [46.8, 55.5], y: [15.8, 19], push: ['Top'] },
        { x: [53, 56], y: [16.3, 30.2], push: ['Right'] },
        { x: [46.8, 55.5], y: [27, 30.7], push: ['Bottom'] },
      ],
      take: { x: [46.3, 56], y: [15.8, 30.7] },
    },
    {
      name: 'tree 16',
      boxes: [
        { x: [86.3, 91], y: [3.3, 16.2], push: ['Left'] },
        { x: [86.8, 98], y: [2.8, 6], push: ['Top'] },
        { x: [86.8, 98], y: [13, 16.7], push: ['Bottom'] },
      ],
      take: { x: [86.3, 98], y: [2.8, 16.7] },
    },
    {
      name: 'flower 2',
      boxes: [
        { x: [70.7, 74], y: [18.3, 28.8], push: ['Left'] },
        { x: [71.2, 79.1], y: [17.8, 21], push: ['Top'] },
        { x: [76, 79.6], y: [18.3, 28.8], push: ['Right'] },
        { x: [71.2, 79.1], y: [26, 29.3], push: ['Bottom'] },
      ],
      take: { x: [70.7, 79.6], y: [17.8, 29.3] },
    },
    { name: 'door 2-2', boxes: [{ x: [-5, 5.2], y: [32, 53.6], push: [] }] },
    { name: 'door 9-1', boxes: [{ x: [16.5, 32.6], y: [-7, 4.7], push: [] }] },
    { name: 'door 10-1', boxes: [{ x: [64.1, 80.3], y: [-7, 4.7], push: [] }] },
    { name: 'door 4-1', boxes: [{ x: [88, 98], y: [33.2, 53.8], push: [] }] },
  ],
}
