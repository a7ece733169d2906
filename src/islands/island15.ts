import type { Island } from './island'
import { flower, tree } from './things'

export const island15: Island = {
  number: 15,
  natureSound: 'jungle-sound',
  things: [
    tree(127),
    tree(128),
    tree(129),
    tree(130),
    tree(131),
    tree(132),
    tree(133),
    tree(134),
    tree(135),
    tree(136),
    tree(137),
    tree(138),
    flower('yellowFlower', 37, 'flower-head_36_', [1798, 1152]),
    flower('yellowFlower', 38, 'flower-head_37_', [649, 1042]),
    flower('redFlower', 28, 'flower-head_27_', [1452, 521]),
    flower('redFlower', 29, 'flower-head_28_', [1365, 1327]),
    flower('redFlower', 30, 'flower-head_29_', [541, 538]),
  ],
  doors: [
    { name: 'door 24-2', hit: 'btn-door24-2_1_', to: 9, slot: 'bottomLeft' },
    { name: 'door 25-2', hit: 'btn-door25-2_1_', to: 10, slot: 'bottomRight' },
    { name: 'door 30-2', hit: 'btn-door30-2_1_', to: 14, slot: 'left' },
    { name: 'door 31-1', hit: 'btn-door31-1', to: 16, slot: 'right' },
    { name: 'door 39-1', hit: 'btn-door39-1_1_', to: 20, slot: 'topLeft' },
    { name: 'door 40-1', hit: 'btn-door40-1_1_', to: 21, slot: 'topRight' },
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
      name: 'tree 127',
      boxes: [
        { x: [-5, 5.8], y: [8, 11], push: ['Top'] },
        { x: [3, 6.3], y: [8.5, 18.1], push: ['Right'] },
        { x: [-5, 5.8], y: [15, 18.6], push: ['Bottom'] },
      ],
      take: { x: [-5, 6.3], y: [8, 18.6] },
    },
    {
      name: 'tree 130',
      boxes: [
        { x: [3.5, 8], y: [76, 85.5], push: ['Left'] },
        { x: [4, 11.5], y: [75.5, 79], push: ['Top'] },
        { x: [9, 12], y: [76, 85.5], push: ['Right'] },
        { x: [4, 11.5], y: [83, 86], push: ['Bottom'] },
      ],
      take: { x: [3.5, 12], y: [75.5, 86] },
    },
    {
      name: 'tree 132',
      boxes: [
        { x: [5.5, 9], y: [50, 59.3], push: ['Left'] },
        { x: [6, 13.6], y: [49.5, 53], push: ['Top'] },
        { x: [11, 14.1], y: [50, 59.3], push: ['Right'] },
        { x: [6, 13.6], y: [56, 59.8], push: ['Bottom'] },
      ],
      take: { x: [5.5, 14.1], y: [49.5, 59.8] },
    },
    {
      name: 'tree 135',
      boxes: [
        { x: [32.7, 36], y: [16.6, 26.2], push: ['Left'] },
        { x: [33.2, 41.5], y: [16.1, 19], push: ['Top'] },
        { x: [39, 42], y: [16.6, 26.2], push: ['Right'] },
        { x: [33.2, 41.5], y: [23, 26.7], push: ['Bottom'] },
      ],
      take: { x: [32.7, 42], y: [16.1, 26.7] },
    },
    {
      name: 'tree 136',
      boxes: [
        { x: [35.1, 38], y: [60.8, 71.3], push: ['Left'] },
        { x: [35.6, 43.3], y: [60.3, 63], push: ['Top'] },
        { x: [40, 43.8], y: [60.8, 71.3], push: ['Right'] },
        { x: [35.6, 43.3], y: [68, 71.8], push: ['Bottom'] },
      ],
      take: { x: [35.1, 43.8], y: [60.3, 71.8] },
    },
    {
      name: 'tree 133',
      boxes: [
        { x: [38.2, 41], y: [83.8, 94], push: ['Left'] },
        { x: [38.7, 47], y: [83.3, 86], push: ['Top'] },
        { x: [44, 47.5], y: [83.8, 94], push: ['Right'] },
      ],
      take: { x: [38.2, 47.5], y: [83.3, 94] },
    },
    {
      name: 'tree 128',
      boxes: [
        { x: [39.4, 43], y: [39.7, 48.8], push: ['Left'] },
        { x: [39.9, 47.5], y: [39.2, 43], push: ['Top'] },
        { x: [45, 48], y: [39.7, 48.8], push: ['Right'] },
        { x: [39.9, 47.5], y: [46, 49.3], push: ['Bottom'] },
      ],
      take: { x: [39.4, 48], y: [39.2, 49.3] },
    },
    {
      name: 'tree 129',
      boxes: [
        { x: [48, 51], y: [-1.7, 8.5], push: ['Left'] },
        { x: [48.5, 56.2], y: [-2.2, 1], push: ['Top'] },
        { x: [53, 56.7], y: [-1.7, 8.5], push: ['Right'] },
        { x: [48.5, 56.2], y: [6, 9], push: ['Bottom'] },
      ],
      take: { x: [48, 56.7], y: [-2.2, 9] },
    },
    {
      name: 'tree 134',
      boxes: [
        { x: [62.3, 66], y: [43.4, 52.5], push: ['Left'] },
        { x: [62.8, 71], y: [42.9, 46], push: ['Top'] },
        { x: [68, 71.5], y: [43.4, 52.5], push: ['Right'] },
        { x: [62.8, 71], y: [50, 53], push: ['Bottom'] },
      ],
      take: { x: [62.3, 71.5], y: [42.9, 53] },
    },
    {
      name: 'tree 131',
      boxes: [
        { x: [73.4, 77], y: [18.9, 28.5], push: ['Left'] },
        { x: [73.9, 82.8], y: [18.4, 22], push: ['Top'] },
        { x: [80, 83.3], y: [18.9, 28.5], push: ['Right'] },
        { x: [73.9, 82.8], y: [26, 29], push: ['Bottom'] },
      ],
      take: { x: [73.4, 83.3], y: [18.4, 29] },
    },
    {
      name: 'tree 138',
      boxes: [
        { x: [83.4, 87], y: [72.6, 82.7], push: ['Left'] },
        { x: [83.9, 91.1], y: [72.1, 75], push: ['Top'] },
        { x: [88, 91.6], y: [72.6, 82.7], push: ['Right'] },
        { x: [83.9, 91.1], y: [80, 83.2], push: ['Bottom'] },
      ],
      take: { x: [83.4, 91.6], y: [72.1, 83.2] },
    },
    {
      name: 'tree 137',
      boxes: [
        { x: [87, 90], y: [52.5, 62.5], push: ['Left'] },
        { x: [87.5, 98], y: [52, 55], push: ['Top'] },
        { x: [87.5, 98], y: [60, 63], push: ['Bottom'] },
      ],
      take: { x: [87, 98], y: [52, 63] },
    },
    {
      name: 'flower 30',
      boxes: [
        { x: [15.8, 19], y: [19.9, 30.3], push: ['Left'] },
        { x: [16.3, 24.8], y: [19.4, 23], push: ['Top'] },
        { x: [22, 25.3], y: [19.9, 30.3], push: ['Right'] },
        { x: [16.3, 24.8], y: [27, 30.8], push: ['Bottom'] },
      ],
      take: { x: [15.8, 25.3], y: [19.4, 30.8] },
    },
    {
      name: 'flower 38',
      boxes: [
        { x: [21.5, 25], y: [51.1, 59.6], push: ['Left'] },
        { x: [22, 28.8], y: [50.6, 53], push: ['Top'] },
        { x: [26, 29.3], y: [51.1, 59.6], push: ['Right'] },
        { x: [22, 28.8], y: [57, 60.1], push: ['Bottom'] },
      ],
      take: { x: [21.5, 29.3], y: [50.6, 60.1] },
    },
    {
      name: 'flower 29',
      boxes: [
        { x: [53, 56], y: [67.2, 77.5], push: ['Left'] },
        { x: [53.5, 61.6], y: [66.7, 70], push: ['Top'] },
        { x: [59, 62.1], y: [67.2, 77.5], push: ['Right'] },
        { x: [53.5, 61.6], y: [75, 78], push: ['Bottom'] },
      ],
      take: { x: [53, 62.1], y: [66.7, 78] },
    },
    {
      name: 'flower 28',
      boxes: [
        { x: [57, 60], y: [19, 29.5], push: ['Left'] },
        { x: [57.5, 65.5], y: [18.5, 22], push: ['Top'] },
        { x: [63, 66], y: [19, 29.5], push: ['Right'] },
        { x: [57.5, 65.5], y: [27, 28], push: ['Bottom'] },
      ],
      take: { x: [57, 66], y: [18.5, 28] },
    },
    {
      name: 'flower 37',
      boxes: [
        { x: [73.2, 76], y: [57.6, 66.2], push: ['Left'] },
        { x: [73.7, 80.6], y: [57.1, 60], push: ['Top'] },
        { x: [78, 81.1], y: [57.6, 66.2], push: ['Right'] },
        { x: [73.7, 80.6], y: [63, 66.7], push: ['Bottom'] },
      ],
      take: { x: [73.2, 81.1], y: [57.1, 66.7] },
    },
    { name: 'door 30-2', boxes: [{ x: [-5, 4.8], y: [29.4, 49.6], push: [] }] },
    { name: 'door 39-1', boxes: [{ x: [17, 31.8], y: [-8, 4], push: [] }] },
    { name: 'door 40-1', boxes: [{ x: [66, 81], y: [-8, 4], push: [] }] },
    { name: 'door 31-1', boxes: [{ x: [88.2, 98], y: [29.3, 49.7], push: [] }] },
    { name: 'door 25-2', boxes: [{ x: [66.2, 81.5], y: [81.6, 94], push: [] }] },
    { name: 'door 24-2', boxes: [{ x: [15.8, 31], y: [81.6, 94], push: [] }] },
  ],
  wallsBackwards: [
    {
      name: 'flower 28',
      boxes: [
        { x: [57, 60], y: [19, 29.5], push: ['Left'] },
        { x: [57.5, 65.5], y: [18.5, 22], push: ['Top'] },
        { x: [63, 66], y: [19, 29.5], push: ['Right'] },
        { x: [57.5, 65.5], y: [27, 30], push: ['Bottom'] },
      ],
      take: { x: [57, 66], y: [18.5, 28] },
    },
  ],
}
