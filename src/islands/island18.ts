import type { Island } from './island'
import { flower, stone, tree } from './things'

export const island18: Island = {
  number: 18,
  natureSound: 'jungle-sound',
  things: [
    tree(140),
    tree(141),
    tree(142),
    tree(144),
    tree(145),
    tree(146),
    tree(147),
    tree(148),
    stone(46, { loot: 'stons46_2_' }),
    flower('redFlower', 41, 'flower-head_44_', [1302, 1456]),
    flower('redFlower', 42, 'flower-head_45_', [437, 1131]),
    flower('redFlower', 43, 'flower-head_46_', [1844, 692]),
    flower('purpleFlower', 39, 'flower-head_38_', [1316, 889]),
  ],
  doors: [
    { name: 'door 34-2', hit: 'btn-door34-2_1_', to: 12, slot: 'bottomLeft' },
    { name: 'door 35-2', hit: 'btn-door35-2_1_', to: 13, slot: 'bottomRight' },
    { name: 'door 42-2', hit: 'btn-door42-2_1_', to: 17, slot: 'left' },
    { name: 'door 45-1', hit: 'btn-door45-1_1_', to: 22, slot: 'topLeft' },
    { name: 'door 46-1', hit: 'btn-door46-1_1_', to: 23, slot: 'topRight' },
  ],
  walls: [
    {
      name: 'shore',
      boxes: [
        { x: [-5, -1.8], y: [-8, -4.5], push: ['Bottom', 'Right'] },
        { x: [91, 94], y: [-8, -4.5], push: ['Left', 'Bottom'] },
        { x: [91, 94], y: [90.6, 94], push: ['Left', 'Top'] },
        { x: [-5, -1.8], y: [90.6, 94], push: ['Right', 'Top'] },
        { x: [-5, -1.8], y: [-8, 94], push: ['Right'] },
        { x: [-5, 94], y: [-8, -4.5], push: ['Bottom'] },
        { x: [91, 94], y: [-8, 94], push: ['Left'] },
        { x: [-5, 94], y: [90.6, 94], push: ['Top'] },
      ],
    },
    {
      name: 'stone 46',
      boxes: [
        { x: [33.7, 37], y: [-3.9, 3.6], push: ['Left'] },
        { x: [34.2, 41.3], y: [-4.4, -1], push: ['Top'] },
        { x: [38, 41.8], y: [-3.9, 3.6], push: ['Right'] },
        { x: [34.2, 41.3], y: [1, 4.1], push: ['Bottom'] },
      ],
      take: { x: [33.7, 41.8], y: [-4.4, 4.1] },
    },
    {
      name: 'tree 148',
      boxes: [
        { x: [4.5, 8], y: [76.5, 86.2], push: ['Left'] },
        { x: [5, 12.2], y: [76, 79], push: ['Top'] },
        { x: [9, 12.7], y: [76.5, 86.2], push: ['Right'] },
        { x: [5, 12.2], y: [83, 86.7], push: ['Bottom'] },
      ],
      take: { x: [4.5, 12.7], y: [76, 86.7] },
    },
    {
      name: 'tree 140',
      boxes: [
        { x: [27, 30], y: [38.7, 48.3], push: ['Left'] },
        { x: [27.5, 35.9], y: [38.2, 42], push: ['Top'] },
        { x: [33, 36.4], y: [38.7, 48.3], push: ['Right'] },
        { x: [27.5, 35.9], y: [45, 48.8], push: ['Bottom'] },
      ],
      take: { x: [27, 36.4], y: [38.2, 48.8] },
    },
    {
      name: 'tree 144',
      boxes: [
        { x: [30.3, 33], y: [17.2, 27.2], push: ['Left'] },
        { x: [30.8, 38], y: [16.7, 20], push: ['Top'] },
        { x: [35, 38.5], y: [17.2, 27.2], push: ['Right'] },
        { x: [30.8, 38], y: [24, 27.7], push: ['Bottom'] },
      ],
      take: { x: [30.3, 38.5], y: [16.7, 27.7] },
    },
    {
      name: 'tree 147',
      boxes: [
        { x: [33.6, 37], y: [65.5, 74.2], push: ['Left'] },
        { x: [34.1, 41.3], y: [65, 68], push: ['Top'] },
        { x: [38, 41.8], y: [65.5, 74.2], push: ['Right'] },
        { x: [34.1, 41.3], y: [71, 74.7], push: ['Bottom'] },
      ],
      take: { x: [33.6, 41.8], y: [65, 74.7] },
    },
    {
      name: 'tree 141',
      boxes: [
        { x: [54, 57], y: [17.1, 25.7], push: ['Left'] },
        { x: [54.5, 62.1], y: [16.6, 20], push: ['Top'] },
        { x: [59, 62.6], y: [17.1, 25.7], push: ['Right'] },
        { x: [54.5, 62.1], y: [23, 26.2], push: ['Bottom'] },
      ],
      take: { x: [54, 62.6], y: [16.6, 26.2] },
    },
    {
      name: 'tree 145',
      boxes: [
        { x: [64.9, 68], y: [57, 67], push: ['Left'] },
        { x: [65.4, 72.5], y: [56.5, 60], push: ['Top'] },
        { x: [70, 73], y: [57, 67], push: ['Right'] },
        { x: [65.4, 72.5], y: [64, 67.5], push: ['Bottom'] },
      ],
      take: { x: [64.9, 73], y: [56.5, 67.5] },
    },
    {
      name: 'tree 142',
      boxes: [
        { x: [75.6, 79], y: [8.5, 18.1], push: ['Left'] },
        { x: [76.1, 83.7], y: [8, 11], push: ['Top'] },
        { x: [81, 84.2], y: [8.5, 18.1], push: ['Right'] },
        { x: [76.1, 83.7], y: [15, 18.6], push: ['Bottom'] },
      ],
      take: { x: [75.6, 84.2], y: [8, 18.6] },
    },
    {
      name: 'tree 146',
      boxes: [
        { x: [84, 87], y: [63.7, 72.8], push: ['Left'] },
        { x: [84.5, 94], y: [63.2, 67], push: ['Top'] },
        { x: [84.5, 94], y: [70, 73.3], push: ['Bottom'] },
      ],
      take: { x: [84, 94], y: [63.2, 73.3] },
    },
    {
      name: 'flower 42',
      boxes: [
        { x: [11.3, 15], y: [55.2, 66], push: ['Left'] },
        { x: [11.8, 20.5], y: [54.7, 58], push: ['Top'] },
        { x: [18, 21], y: [55.2, 66], push: ['Right'] },
        { x: [11.8, 20.5], y: [63, 66.5], push: ['Bottom'] },
      ],
      take: { x: [11.3, 21], y: [54.7, 66.5] },
    },
    {
      name: 'flower 39',
      boxes: [
        { x: [49.3, 53], y: [37.5, 55.2], push: ['Left'] },
        { x: [49.8, 62.1], y: [37, 40], push: ['Top'] },
        { x: [59, 62.6], y: [37.5, 55.2], push: ['Right'] },
        { x: [49.8, 62.1], y: [51, 55.7], push: ['Bottom'] },
      ],
      take: { x: [49.3, 62.6], y: [37, 55.7] },
    },
    {
      name: 'flower 41',
      boxes: [
        { x: [50, 53], y: [74.9, 85.5], push: ['Left'] },
        { x: [50.5, 59], y: [74.4, 78], push: ['Top'] },
        { x: [56, 59.5], y: [74.9, 85.5], push: ['Right'] },
        { x: [50.5, 59], y: [83, 86], push: ['Bottom'] },
      ],
      take: { x: [50, 59.5], y: [74.4, 86] },
    },
    {
      name: 'flower 43',
      boxes: [
        { x: [74.6, 78], y: [29.2, 39.8], push: ['Left'] },
        { x: [75.1, 83.5], y: [28.7, 32], push: ['Top'] },
        { x: [81, 84], y: [29.2, 39.8], push: ['Right'] },
        { x: [75.1, 83.5], y: [37, 40.3], push: ['Bottom'] },
      ],
      take: { x: [74.6, 84], y: [28.7, 40.3] },
    },
    { name: 'door 42-2', boxes: [{ x: [-5, 5], y: [32.4, 52.7], push: [] }] },
    { name: 'door 45-1', boxes: [{ x: [15.3, 30.1], y: [-8, 4.2], push: [] }] },
    { name: 'door 46-1', boxes: [{ x: [64.7, 79.2], y: [-8, 4.2], push: [] }] },
    { name: 'door 35-2', boxes: [{ x: [66, 81], y: [81.4, 94], push: [] }] },
    { name: 'door 34-2', boxes: [{ x: [15, 30], y: [81.4, 94], push: [] }] },
  ],
}
