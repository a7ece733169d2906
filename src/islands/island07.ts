import type { Island } from './island'
import { flower, tree } from './things'

export const island07: Island = {
  number: 7,
  natureSound: 'jungle-sound',
  things: [
    tree(22),
    tree(23),
    tree(24),
    tree(25),
    tree(26),
    tree(28),
    tree(29),
    tree(30),
    tree(31),
    tree(32),
    tree(33),
    tree(34),
    tree(35),
    tree(37),
    flower('yellowFlower', 3, 'flower-head_2_', [709, 1108]),
    flower('yellowFlower', 4, 'flower-head_3_', [2028, 243]),
    flower('yellowFlower', 5, 'flower-head_4_', [1587, 863]),
    flower('redFlower', 14, 'flower-head_13_', [1066, 373], { picture: 'flower14_1_' }),
  ],
  doors: [
    { name: 'door 13-2', hit: 'btn-door13-2_1_', to: 6, slot: 'left' },
    { name: 'door 14-1', hit: 'btn-door14-1_1_', to: 8, slot: 'right' },
    { name: 'door 19-1', hit: 'btn-door19-1_1_', to: 12, slot: 'topLeft' },
    { name: 'door 20-1', hit: 'btn-door20-1_1_', to: 13, slot: 'topRight' },
    { name: 'door 6-2', hit: 'btn-door6-2', to: 2, slot: 'bottomLeft' },
    { name: 'door 7-2', hit: 'btn-door7-2_1_', to: 3, slot: 'bottomRight' },
  ],
  walls: [
    {
      name: 'shore',
      boxes: [
        { x: [-5, -1.3], y: [-7, -3.9], push: ['Bottom', 'Right'] },
        { x: [94.7, 98], y: [-7, -3.9], push: ['Left', 'Bottom'] },
        { x: [94.7, 98], y: [90.2, 94], push: ['Left', 'Top'] },
        { x: [-5, -1.3], y: [90.2, 94], push: ['Right', 'Top'] },
        { x: [-5, -1.3], y: [-7, 94], push: ['Right'] },
        { x: [-5, 98], y: [-7, -3.9], push: ['Bottom'] },
        { x: [94.7, 98], y: [-7, 94], push: ['Left'] },
        { x: [-5, 98], y: [90.2, 94], push: ['Top'] },
      ],
    },
    {
      name: 'tree 23',
      boxes: [
        { x: [-5, 6.5], y: [6.4, 10], push: ['Top'] },
        { x: [4, 7], y: [6.9, 19.5], push: ['Right'] },
        { x: [-5, 6.5], y: [17, 20], push: ['Bottom'] },
      ],
      take: { x: [-5, 7], y: [6.4, 20] },
    },
    {
      name: 'tree 30',
      boxes: [
        { x: [3, 6], y: [68.3, 80.5], push: ['Left'] },
        { x: [3.5, 13.5], y: [67.8, 71], push: ['Top'] },
        { x: [11, 14], y: [68.3, 80.5], push: ['Right'] },
        { x: [3.5, 13.5], y: [78, 81], push: ['Bottom'] },
      ],
      take: { x: [3, 14], y: [67.8, 81] },
    },
    {
      name: 'tree 24',
      boxes: [
        { x: [13.7, 17], y: [32.6, 44.5], push: ['Left'] },
        { x: [14.2, 24.5], y: [32.1, 36], push: ['Top'] },
        { x: [22, 25], y: [32.6, 44.5], push: ['Right'] },
        { x: [14.2, 24.5], y: [42, 45], push: ['Bottom'] },
      ],
      take: { x: [13.7, 25], y: [32.1, 45] },
    },
    {
      name: 'tree 22',
      boxes: [
        { x: [16.2, 20], y: [8.5, 20.6], push: ['Left'] },
        { x: [16.7, 25.5], y: [8, 11], push: ['Top'] },
        { x: [23, 26], y: [8.5, 20.6], push: ['Right'] },
        { x: [16.7, 25.5], y: [18, 21.1], push: ['Bottom'] },
      ],
      take: { x: [16.2, 26], y: [8, 21.1] },
    },
    {
      name: 'tree 32',
      boxes: [
        { x: [30.7, 34], y: [73.2, 86.3], push: ['Left'] },
        { x: [31.2, 39.2], y: [72.7, 76], push: ['Top'] },
        { x: [36, 39.7], y: [73.2, 86.3], push: ['Right'] },
        { x: [31.2, 39.2], y: [83, 86.8], push: ['Bottom'] },
      ],
      take: { x: [30.7, 39.7], y: [72.7, 86.8] },
    },
    {
      name: 'tree 25',
      boxes: [
        { x: [39, 42], y: [33, 44.8], push: ['Left'] },
        { x: [39.5, 48.5], y: [32.5, 36], push: ['Top'] },
        { x: [46, 49], y: [33, 44.8], push: ['Right'] },
        { x: [39.5, 48.5], y: [42, 45.3], push: ['Bottom'] },
      ],
      take: { x: [39, 49], y: [32.5, 45.3] },
    },
    {
      name: 'tree 33',
      boxes: [
        { x: [47.5, 51], y: [54.8, 66.9], push: ['Left'] },
        { x: [48, 57], y: [54.3, 58], push: ['Top'] },
        { x: [54, 57.5], y: [54.8, 66.9], push: ['Right'] },
        { x: [48, 57], y: [64, 67.4], push: ['Bottom'] },
      ],
      take: { x: [47.5, 57.5], y: [54.3, 67.4] },
    },
    {
      name: 'tree 31',
      boxes: [
        { x: [48.4, 52], y: [81.3, 93.5], push: ['Left'] },
        { x: [48.9, 59.3], y: [80.8, 84], push: ['Top'] },
        { x: [56, 59.8], y: [81.3, 93.5], push: ['Right'] },
        { x: [48.9, 59.3], y: [91, 94], push: ['Bottom'] },
      ],
      take: { x: [48.4, 59.8], y: [80.8, 94] },
    },
    {
      name: 'tree 29',
      boxes: [
        { x: [51.5, 55], y: [-7, 3.5], push: ['Left'] },
        { x: [58, 61.5], y: [-7, 3.5], push: ['Right'] },
        { x: [52, 61], y: [1, 4], push: ['Bottom'] },
      ],
      take: { x: [51.5, 61.5], y: [-7, 4] },
    },
    {
      name: 'tree 26',
      boxes: [
        { x: [56.2, 60], y: [15, 28], push: ['Left'] },
        { x: [56.7, 66.3], y: [14.5, 18], push: ['Top'] },
        { x: [63, 66.8], y: [15, 28], push: ['Right'] },
        { x: [56.7, 66.3], y: [25, 28.5], push: ['Bottom'] },
      ],
      take: { x: [56.2, 66.8], y: [14.5, 28.5] },
    },
    {
      name: 'tree 34',
      boxes: [
        { x: [64.4, 68], y: [64, 76.3], push: ['Left'] },
        { x: [64.9, 73.2], y: [63.5, 67], push: ['Top'] },
        { x: [70, 73.7], y: [64, 76.3], push: ['Right'] },
        { x: [64.9, 73.2], y: [73, 76.8], push: ['Bottom'] },
      ],
      take: { x: [64.4, 73.7], y: [63.5, 76.8] },
    },
    {
      name: 'tree 35',
      boxes: [
        { x: [76.6, 80], y: [20.8, 32.4], push: ['Left'] },
        { x: [77.1, 85.7], y: [20.3, 24], push: ['Top'] },
        { x: [83, 86.2], y: [20.8, 32.4], push: ['Right'] },
        { x: [77.1, 85.7], y: [29, 32.9], push: ['Bottom'] },
      ],
      take: { x: [76.6, 86.2], y: [20.3, 32.9] },
    },
    {
      name: 'tree 28',
      boxes: [
        { x: [80.4, 84], y: [48.5, 60.2], push: ['Left'] },
        { x: [80.9, 90.5], y: [48, 51], push: ['Top'] },
        { x: [89, 91], y: [48.5, 60.2], push: ['Right'] },
        { x: [80.9, 90.5], y: [57, 60.7], push: ['Bottom'] },
      ],
      take: { x: [80.4, 91], y: [48, 60.7] },
    },
    {
      name: 'tree 37',
      boxes: [
        { x: [81.7, 85], y: [74.7, 87.7], push: ['Left'] },
        { x: [82.2, 91.5], y: [74.2, 78], push: ['Top'] },
        { x: [89, 92], y: [74.7, 87.7], push: ['Right'] },
        { x: [82.2, 91.5], y: [85, 88.2], push: ['Bottom'] },
      ],
      take: { x: [81.7, 92], y: [74.2, 88.2] },
    },
    {
      name: 'flower 3',
      boxes: [
        { x: [24, 27], y: [54.7, 64.5], push: ['Left'] },
        { x: [24.5, 32], y: [54.2, 58], push: ['Top'] },
        { x: [29, 32.5], y: [54.7, 64.5], push: ['Right'] },
        { x: [24.4, 32], y: [62, 65], push: ['Bottom'] },
      ],
      take: { x: [24, 32.5], y: [54.2, 65] },
    },
    {
      name: 'flower 14',
      boxes: [
        { x: [39.5, 43], y: [9.5, 21], push: ['Left'] },
        { x: [40, 48.7], y: [9, 12], push: ['Top'] },
        { x: [46, 49.2], y: [9.5, 21], push: ['Right'] },
        { x: [40, 48.7], y: [18, 21.5], push: ['Bottom'] },
      ],
      take: { x: [39.5, 49.2], y: [9, 21.5] },
    },
    {
      name: 'flower 5',
      boxes: [
        { x: [63.5, 67], y: [39.8, 49.7], push: ['Left'] },
        { x: [64, 71.5], y: [39.5, 43], push: ['Top'] },
        { x: [69, 72], y: [39.8, 49.7], push: ['Right'] },
        { x: [64, 71.5], y: [47, 50.2], push: ['Bottom'] },
      ],
      take: { x: [63.5, 72], y: [39.5, 50.2] },
    },
    {
      name: 'flower 4',
      boxes: [
        { x: [83.2, 87], y: [2.4, 12.8], push: ['Left'] },
        { x: [83.7, 91.5], y: [1.9, 5], push: ['Top'] },
        { x: [89, 92], y: [2.4, 12.8], push: ['Right'] },
        { x: [83.7, 91.5], y: [10, 13.3], push: ['Bottom'] },
      ],
      take: { x: [83.2, 92], y: [1.9, 13.3] },
    },
    { name: 'door 13-2', boxes: [{ x: [-5, 5.4], y: [30.5, 51.5], push: [] }] },
    { name: 'door 19-1', boxes: [{ x: [16, 31.5], y: [-7, 4.8], push: [] }] },
    { name: 'door 20-1', boxes: [{ x: [64.8, 80.3], y: [-7, 4.8], push: [] }] },
    { name: 'door 14-1', boxes: [{ x: [88, 98], y: [30.5, 51.5], push: [] }] },
    { name: 'door 7-2', boxes: [{ x: [65.5, 80.7], y: [81.2, 94], push: [] }] },
    { name: 'door 6-2', boxes: [{ x: [15, 30.2], y: [81.2, 94], push: [] }] },
  ],
}
