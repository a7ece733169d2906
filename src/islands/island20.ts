import type { Island } from './island'
import { flower, stone, tree } from './things'

export const island20: Island = {
  number: 20,
  natureSound: 'beach-sound',
  things: [
    tree(162),
    tree(163),
    tree(165),
    tree(166),
    tree(168),
    tree(169),
    tree(170),
    tree(171),
    tree(172),
    stone(47),
    flower('redFlower', 44, 'flower-head_47_', [446, 1032]),
    flower('redFlower', 45, 'flower-head_48_', [1365, 522]),
    flower('redFlower', 46, 'flower-head_49_', [1570, 1275]),
    flower('purpleFlower', 40, 'flower-head_41_', [256, 320]),
  ],
  doors: [
    { name: 'door 48-1', hit: 'btn-door48-1_1_', to: 24, slot: 'topLeft' },
    { name: 'door 49-1', hit: 'btn-door49-1_1_', to: 25, slot: 'topRight' },
    { name: 'door 43-1', hit: 'btn-door43-1_1_', to: 21, slot: 'right' },
    { name: 'door 38-2', hit: 'btn-door38-2_1_', to: 14, slot: 'bottomLeft' },
    { name: 'door 39-2', hit: 'btn-door39-2_1_', to: 15, slot: 'bottomRight' },
  ],
  walls: [
    {
      name: 'shore',
      boxes: [
        { x: [0, 3], y: [-8, -4.5], push: ['Bottom', 'Right'] },
        { x: [94.8, 98], y: [-8, -4.5], push: ['Left', 'Bottom'] },
        { x: [94.8, 98], y: [90.6, 94], push: ['Left', 'Top'] },
        { x: [0, 3], y: [90.6, 94], push: ['Right', 'Top'] },
        { x: [0, 3], y: [-8, 94], push: ['Right'] },
        { x: [0, 98], y: [-8, -4.5], push: ['Bottom'] },
        { x: [94.8, 98], y: [-8, 94], push: ['Left'] },
        { x: [0, 98], y: [90.6, 94], push: ['Top'] },
      ],
    },
    {
      name: 'stone 47',
      boxes: [
        { x: [90.8, 94], y: [9.1, 18.7], push: ['Left'] },
        { x: [91.3, 98], y: [8.6, 12], push: ['Top'] },
        { x: [91.3, 98], y: [16, 19.2], push: ['Bottom'] },
      ],
      take: { x: [90.8, 98], y: [8.6, 19.2] },
    },
    {
      name: 'tree 168',
      boxes: [
        { x: [2, 5], y: [75.2, 84.3], push: ['Left'] },
        { x: [2.5, 10.5], y: [74.7, 78], push: ['Top'] },
        { x: [8, 11], y: [75.2, 84.3], push: ['Right'] },
        { x: [2.5, 10.5], y: [81, 84.8], push: ['Bottom'] },
      ],
      take: { x: [2, 11], y: [74.7, 84.8] },
    },
    {
      name: 'tree 162',
      boxes: [
        { x: [14, 17], y: [26.2, 35.3], push: ['Left'] },
        { x: [14.5, 22], y: [25.7, 29], push: ['Top'] },
        { x: [19, 22.5], y: [26.2, 35.3], push: ['Right'] },
        { x: [14.5, 22], y: [32, 35.8], push: ['Bottom'] },
      ],
      take: { x: [14, 22.5], y: [25.7, 35.8] },
    },
    {
      name: 'tree 163',
      boxes: [
        { x: [32.7, 36], y: [60.5, 71.5], push: ['Left'] },
        { x: [33.2, 40.3], y: [60, 63], push: ['Top'] },
        { x: [37, 40.8], y: [60.5, 71.5], push: ['Right'] },
        { x: [33.2, 40.3], y: [69, 72], push: ['Bottom'] },
      ],
      take: { x: [32.7, 40.8], y: [60, 72] },
    },
    {
      name: 'tree 170',
      boxes: [
        { x: [34, 37], y: [32.5, 42.5], push: ['Left'] },
        { x: [34.4, 41.5], y: [32, 35], push: ['Top'] },
        { x: [39, 42], y: [32.5, 42.5], push: ['Right'] },
        { x: [34.4, 41.5], y: [40, 43], push: ['Bottom'] },
      ],
      take: { x: [34, 42], y: [32, 43] },
    },
    {
      name: 'tree 165',
      boxes: [
        { x: [35.5, 39], y: [5.2, 15.1], push: ['Left'] },
        { x: [36, 42.7], y: [4.7, 8], push: ['Top'] },
        { x: [40, 43.2], y: [5.2, 15.1], push: ['Right'] },
        { x: [36, 42.7], y: [12, 15.6], push: ['Bottom'] },
      ],
      take: { x: [35.5, 43.2], y: [4.7, 15.6] },
    },
    {
      name: 'tree 169',
      boxes: [
        { x: [48.5, 52], y: [81.5, 94], push: ['Left'] },
        { x: [49, 56], y: [81, 84], push: ['Top'] },
        { x: [53, 56.5], y: [81.5, 94], push: ['Right'] },
      ],
      take: { x: [48.5, 56.5], y: [81, 94] },
    },
    {
      name: 'tree 166',
      boxes: [
        { x: [50.5, 54], y: [43.5, 52.9], push: ['Left'] },
        { x: [51, 58], y: [43, 46], push: ['Top'] },
        { x: [55, 58.5], y: [43.5, 52.9], push: ['Right'] },
        { x: [51, 58], y: [50, 53.4], push: ['Bottom'] },
      ],
      take: { x: [50.5, 58.5], y: [43, 53.4] },
    },
    {
      name: 'tree 171',
      boxes: [
        { x: [73.8, 77], y: [48.5, 57.5], push: ['Left'] },
        { x: [74.3, 81], y: [48, 51], push: ['Top'] },
        { x: [78, 81.5], y: [48.5, 57.5], push: ['Right'] },
        { x: [74.3, 81], y: [55, 58], push: ['Bottom'] },
      ],
      take: { x: [73.8, 81.5], y: [48, 58] },
    },
    {
      name: 'tree 172',
      boxes: [
        { x: [84, 87], y: [75.7, 86.2], push: ['Left'] },
        { x: [84.5, 91.5], y: [75.2, 78], push: ['Top'] },
        { x: [89, 92], y: [75.7, 86.2], push: ['Right'] },
        { x: [84.5, 91.5], y: [83, 86.7], push: ['Bottom'] },
      ],
      take: { x: [84, 92], y: [75.2, 86.7] },
    },
    {
      name: 'flower 40',
      boxes: [
        { x: [0, 14.5], y: [3, 6], push: ['Top'] },
        { x: [12, 15], y: [3.5, 21.3], push: ['Right'] },
        { x: [0, 14.5], y: [18, 21.8], push: ['Bottom'] },
      ],
      take: { x: [0, 15], y: [3, 21.8] },
    },
    {
      name: 'flower 44',
      boxes: [
        { x: [11.5, 15], y: [49.5, 60], push: ['Left'] },
        { x: [12, 20.4], y: [49, 52], push: ['Top'] },
        { x: [18, 20.9], y: [49.5, 60], push: ['Right'] },
        { x: [12, 20.4], y: [57, 60.5], push: ['Bottom'] },
      ],
      take: { x: [11.5, 20.9], y: [49, 60.5] },
    },
    {
      name: 'flower 45',
      boxes: [
        { x: [52.7, 56], y: [19, 29.5], push: ['Left'] },
        { x: [53.2, 61.8], y: [18.5, 22], push: ['Top'] },
        { x: [59, 62.3], y: [19, 29.5], push: ['Right'] },
        { x: [53.2, 61.8], y: [27, 30], push: ['Bottom'] },
      ],
      take: { x: [52.7, 62.3], y: [18.5, 30] },
    },
    {
      name: 'flower 46',
      boxes: [
        { x: [62, 65], y: [64.1, 74.7], push: ['Left'] },
        { x: [62.5, 70.9], y: [63.6, 67], push: ['Top'] },
        { x: [68, 71.4], y: [64.1, 74.7], push: ['Right'] },
        { x: [62.5, 70.9], y: [72, 75.2], push: ['Bottom'] },
      ],
      take: { x: [62, 71.4], y: [63.6, 75.2] },
    },
    { name: 'door 48-1', boxes: [{ x: [16.7, 31.6], y: [-8, 4.3], push: [] }] },
    { name: 'door 49-1', boxes: [{ x: [64.7, 80], y: [-8, 4.3], push: [] }] },
    { name: 'door 43-1', boxes: [{ x: [88.4, 98], y: [32.3, 53], push: [] }] },
    { name: 'door 39-2', boxes: [{ x: [66.8, 82], y: [81.4, 94], push: [] }] },
    { name: 'door 38-2', boxes: [{ x: [15, 30], y: [81.4, 94], push: [] }] },
  ],
}
