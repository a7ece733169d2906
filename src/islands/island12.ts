import type { Island } from './island'
import { flower, tree } from './things'

export const island12: Island = {
  number: 12,
  natureSound: 'jungle-sound',
  things: [
    tree(77),
    tree(78),
    tree(79),
    tree(80),
    tree(81),
    tree(82),
    tree(83),
    tree(84),
    tree(85),
    tree(86),
    tree(87),
    tree(88),
    flower('yellowFlower', 31, 'flower-head_30_', [1678, 1255]),
    flower('yellowFlower', 32, 'flower-head_31_', [760, 362]),
    flower('redFlower', 17, 'flower-head_16_', [627, 1067], { picture: 'flower17_1_' }),
    flower('redFlower', 18, 'flower-head_17_', [1242, 518], { picture: 'flower18_1_' }),
    flower('redFlower', 19, 'flower-head_18_', [1777, 405]),
  ],
  doors: [
    { name: 'door 33-1', hit: 'btn-door33-1_1_', to: 17, slot: 'topLeft' },
    { name: 'door 34-1', hit: 'btn-door34-1_1_', to: 18, slot: 'topRight' },
    { name: 'door 27-2', hit: 'btn-door27-2_1_', to: 11, slot: 'left' },
    { name: 'door 28-1', hit: 'btn-door28-1_1_', to: 13, slot: 'right' },
    { name: 'door 18-2', hit: 'btn-door18-2_1_', to: 6, slot: 'bottomLeft' },
    { name: 'door 19-2', hit: 'btn-door19-2_1_', to: 7, slot: 'bottomRight' },
  ],
  walls: [
    {
      name: 'shore',
      boxes: [
        { x: [-5, -1.8], y: [-8, -4.5], push: ['Bottom', 'Right'] },
        { x: [94.8, 98], y: [-8, -4.5], push: ['Left', 'Bottom'] },
        { x: [94.8, 98], y: [90.6, 94], push: ['Left', 'Top'] },
        { x: [-5, -1.8], y: [90.6, 94], push: ['Right', 'Top'] },
        { x: [-5, -1.8], y: [-8, 94], push: ['Right'] },
        { x: [-5, 98], y: [-8, -4.5], push: ['Bottom'] },
        { x: [94.8, 98], y: [-8, 94], push: ['Left'] },
        { x: [-5, 98], y: [90.6, 94], push: ['Top'] },
      ],
    },
    {
      name: 'tree 81',
      boxes: [
        { x: [3, 6], y: [7.2, 18.2], push: ['Left'] },
        { x: [3.5, 12], y: [6.7, 10], push: ['Top'] },
        { x: [9, 12.5], y: [7.2, 18.2], push: ['Right'] },
        { x: [3.5, 12], y: [15, 18.7], push: ['Bottom'] },
      ],
      take: { x: [3, 12.5], y: [6.7, 18.7] },
    },
    {
      name: 'tree 84',
      boxes: [
        { x: [4, 7], y: [67.2, 78.5], push: ['Left'] },
        { x: [4.5, 13.6], y: [66.7, 70], push: ['Top'] },
        { x: [11, 14.1], y: [67.2, 78.5], push: ['Right'] },
        { x: [4.5, 13.6], y: [76, 79], push: ['Bottom'] },
      ],
      take: { x: [4, 14.1], y: [66.7, 79] },
    },
    {
      name: 'tree 78',
      boxes: [
        { x: [18.8, 22], y: [28.8, 40.8], push: ['Left'] },
        { x: [19.3, 27.9], y: [28.3, 32], push: ['Top'] },
        { x: [25, 28.4], y: [28.8, 40.8], push: ['Right'] },
        { x: [19.3, 27.9], y: [38, 41.3], push: ['Bottom'] },
      ],
      take: { x: [18.8, 28.4], y: [28.3, 41.3] },
    },
    {
      name: 'tree 85',
      boxes: [
        { x: [33, 36], y: [65.7, 76.3], push: ['Left'] },
        { x: [33.5, 42.1], y: [65.2, 69], push: ['Top'] },
        { x: [39, 42.6], y: [65.7, 76.3], push: ['Right'] },
        { x: [33.5, 42.1], y: [73, 76.8], push: ['Bottom'] },
      ],
      take: { x: [33, 42.6], y: [65.2, 76.8] },
    },
    {
      name: 'tree 82',
      boxes: [
        { x: [41.3, 44], y: [38.7, 49.2], push: ['Left'] },
        { x: [41.8, 50.5], y: [38.2, 42], push: ['Top'] },
        { x: [48, 51], y: [38.7, 49.2], push: ['Right'] },
        { x: [41.8, 50.5], y: [46, 49.7], push: ['Bottom'] },
      ],
      take: { x: [41.3, 51], y: [38.2, 49.7] },
    },
    {
      name: 'tree 80',
      boxes: [
        { x: [43.7, 47], y: [-0.1, 10.8], push: ['Left'] },
        { x: [44.2, 51.9], y: [-0.6, 3], push: ['Top'] },
        { x: [49, 52.4], y: [-0.1, 10.8], push: ['Right'] },
        { x: [44.2, 51.9], y: [8, 11.3], push: ['Bottom'] },
      ],
      take: { x: [43.7, 52.4], y: [-0.6, 11.3] },
    },
    {
      name: 'tree 88',
      boxes: [
        { x: [50.5, 54], y: [82.4, 94], push: ['Left'] },
        { x: [51, 58.6], y: [81.9, 85], push: ['Top'] },
        { x: [56, 59.1], y: [82.4, 94], push: ['Right'] },
      ],
      take: { x: [50.5, 59.1], y: [81.9, 94] },
    },
    {
      name: 'tree 86',
      boxes: [
        { x: [52.2, 56], y: [55.7, 66.7], push: ['Left'] },
        { x: [52.7, 60.8], y: [55.2, 59], push: ['Top'] },
        { x: [58, 61.3], y: [55.7, 66.7], push: ['Right'] },
        { x: [52.7, 60.8], y: [64, 67.2], push: ['Bottom'] },
      ],
      take: { x: [52.2, 61.3], y: [55.2, 67.2] },
    },
    {
      name: 'tree 83',
      boxes: [
        { x: [65.7, 69], y: [29.8, 39.8], push: ['Left'] },
        { x: [66.2, 74.3], y: [29.3, 33], push: ['Top'] },
        { x: [71, 74.8], y: [29.8, 39.8], push: ['Right'] },
        { x: [66.2, 74.3], y: [37, 40.3], push: ['Bottom'] },
      ],
      take: { x: [65.7, 74.8], y: [29.3, 40.3] },
    },
    {
      name: 'tree 87',
      boxes: [
        { x: [77.3, 81], y: [46.1, 56.6], push: ['Left'] },
        { x: [77.8, 86], y: [45.6, 49], push: ['Top'] },
        { x: [83, 86.5], y: [46.1, 56.6], push: ['Right'] },
        { x: [77.8, 86], y: [54, 57.1], push: ['Bottom'] },
      ],
      take: { x: [77.3, 86.5], y: [45.6, 57.1] },
    },
    {
      name: 'tree 77',
      boxes: [
        { x: [87, 90], y: [2, 12], push: ['Left'] },
        { x: [87.5, 98], y: [1.5, 5], push: ['Top'] },
        { x: [87.5, 98], y: [9, 12.5], push: ['Bottom'] },
      ],
      take: { x: [87, 98], y: [1.5, 12.5] },
    },
    {
      name: 'tree 79',
      boxes: [
        { x: [86.6, 90], y: [70.1, 81], push: ['Left'] },
        { x: [87.1, 98], y: [69.6, 73], push: ['Top'] },
        { x: [87.1, 98], y: [77, 81.5], push: ['Bottom'] },
      ],
      take: { x: [86.6, 98], y: [69.6, 81.5] },
    },
    {
      name: 'flower 17',
      boxes: [
        { x: [19.5, 23], y: [51.2, 62.8], push: ['Left'] },
        { x: [20, 28.9], y: [50.7, 54], push: ['Top'] },
        { x: [26, 29.4], y: [51.2, 62.8], push: ['Right'] },
        { x: [20, 28.9], y: [60, 63.3], push: ['Bottom'] },
      ],
      take: { x: [19.5, 29.4], y: [50.7, 63.3] },
    },
    {
      name: 'flower 32',
      boxes: [
        { x: [26.3, 30], y: [9.9, 19.6], push: ['Left'] },
        { x: [26.8, 34.4], y: [9.4, 13], push: ['Top'] },
        { x: [31, 34.9], y: [9.9, 19.6], push: ['Right'] },
        { x: [26.8, 34.4], y: [17, 20.1], push: ['Bottom'] },
      ],
      take: { x: [26.3, 34.9], y: [9.4, 20.1] },
    },
    {
      name: 'flower 18',
      boxes: [
        { x: [47.6, 51], y: [18.5, 29.3], push: ['Left'] },
        { x: [48.1, 56.5], y: [18, 21], push: ['Top'] },
        { x: [54, 57], y: [18.5, 29.3], push: ['Right'] },
        { x: [48.1, 56.5], y: [27, 29.8], push: ['Bottom'] },
      ],
      take: { x: [47.6, 57], y: [18, 29.8] },
    },
    {
      name: 'flower 31',
      boxes: [
        { x: [68, 71], y: [63.7, 72.7], push: ['Left'] },
        { x: [68.5, 75.5], y: [63.2, 66], push: ['Top'] },
        { x: [73, 76], y: [63.7, 72.7], push: ['Right'] },
        { x: [68.5, 75.5], y: [70, 73.2], push: ['Bottom'] },
      ],
      take: { x: [68, 76], y: [63.2, 73.2] },
    },
    {
      name: 'flower 19',
      boxes: [
        { x: [71.3, 75], y: [11.8, 22.9], push: ['Left'] },
        { x: [71.8, 79.5], y: [11.3, 15], push: ['Top'] },
        { x: [77, 80], y: [11.8, 22.9], push: ['Right'] },
        { x: [71.8, 79.5], y: [20, 23.4], push: ['Bottom'] },
      ],
      take: { x: [71.3, 80], y: [11.3, 23.4] },
    },
    { name: 'door 27-2', boxes: [{ x: [-5, 5], y: [29.3, 49.9], push: [] }] },
    { name: 'door 33-1', boxes: [{ x: [15.6, 30.5], y: [-8, 4.3], push: [] }] },
    { name: 'door 34-1', boxes: [{ x: [65, 79.9], y: [-8, 4.3], push: [] }] },
    { name: 'door 28-1', boxes: [{ x: [88.2, 98], y: [29.1, 49.7], push: [] }] },
    { name: 'door 19-2', boxes: [{ x: [66.3, 81.2], y: [81.6, 94], push: [] }] },
    { name: 'door 18-2', boxes: [{ x: [15, 29.8], y: [81.6, 94], push: [] }] },
  ],
}
