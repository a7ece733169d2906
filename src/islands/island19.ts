import type { Island } from './island'
import { flower, tree } from './things'

export const island19: Island = {
  number: 19,
  natureSound: 'jungle-sound',
  talks: ['flagTalkWarriors'],
  things: [
    tree(149),
    tree(150),
    tree(151),
    tree(152),
    tree(153),
    tree(154),
    tree(155),
    tree(156),
    tree(157),
    tree(158),
    tree(159),
    tree(160),
    tree(161),
    flower('purpleFlower', 50, 'flower-head_58_', [1927, 533]),
    flower('purpleFlower', 51, 'flower-head_39_', [492, 1148]),
    flower('purpleFlower', 52, 'flower-head_40_', [967, 536]),
    flower('blueFlower', 53, 'flower-head_50_', [1847, 1279]),
  ],
  doors: [{ name: 'door 47-1', hit: 'btn-door47-1', to: 23, slot: 'topLeft' }],
  walls: [
    {
      name: 'shore',
      boxes: [
        { x: [-3, 0.5], y: [-7, -4], push: ['Bottom', 'Right'] },
        { x: [93.6, 97], y: [-7, -4], push: ['Left', 'Bottom'] },
        { x: [93.6, 97], y: [88, 91], push: ['Left', 'Top'] },
        { x: [-3, 0.5], y: [88, 91], push: ['Right', 'Top'] },
        { x: [-3, 0.5], y: [-7, 91], push: ['Right'] },
        { x: [-3, 97], y: [-7, -4], push: ['Bottom'] },
        { x: [93.6, 97], y: [-7, 91], push: ['Left'] },
        { x: [-3, 97], y: [88, 91], push: ['Top'] },
      ],
    },
    {
      name: 'tree 152',
      boxes: [
        { x: [3.6, 7], y: [75.8, 85.9], push: ['Left'] },
        { x: [4.1, 12.2], y: [75.3, 79], push: ['Top'] },
        { x: [9, 12.7], y: [75.8, 85.9], push: ['Right'] },
        { x: [4.1, 12.2], y: [83, 86.4], push: ['Bottom'] },
      ],
      take: { x: [3.6, 12.7], y: [75.3, 86.4] },
    },
    {
      name: 'tree 157',
      boxes: [
        { x: [7.8, 11], y: [8.1, 16.8], push: ['Left'] },
        { x: [8.3, 16.4], y: [7.6, 11], push: ['Top'] },
        { x: [13, 16.9], y: [8.1, 16.8], push: ['Right'] },
        { x: [8.3, 16.4], y: [14, 17.3], push: ['Bottom'] },
      ],
      take: { x: [7.8, 16.9], y: [7.6, 17.3] },
    },
    {
      name: 'tree 159',
      boxes: [
        { x: [13.5, 18], y: [30.7, 40.8], push: ['Left'] },
        { x: [14, 21.8], y: [30.2, 33], push: ['Top'] },
        { x: [19, 22.3], y: [30.7, 40.8], push: ['Right'] },
        { x: [14, 21.8], y: [38, 41.3], push: ['Bottom'] },
      ],
      take: { x: [13.5, 22.3], y: [30.2, 41.3] },
    },
    {
      name: 'tree 154',
      boxes: [
        { x: [32.2, 35], y: [49.9, 59.5], push: ['Left'] },
        { x: [32.7, 40.4], y: [49.4, 53], push: ['Top'] },
        { x: [38, 40.9], y: [49.9, 59.5], push: ['Right'] },
        { x: [32.7, 40.4], y: [57, 60], push: ['Bottom'] },
      ],
      take: { x: [32.2, 40.9], y: [49.4, 60] },
    },
    {
      name: 'tree 149',
      boxes: [
        { x: [35.3, 39], y: [-2.7, 5.9], push: ['Left'] },
        { x: [35.8, 42.9], y: [-3.2, 0], push: ['Top'] },
        { x: [40, 43.4], y: [-2.7, 5.9], push: ['Right'] },
        { x: [35.8, 42.9], y: [3, 6.4], push: ['Bottom'] },
      ],
      take: { x: [35.3, 43.4], y: [-3.2, 6.4] },
    },
    {
      name: 'tree 153',
      boxes: [
        { x: [39.6, 43], y: [72.6, 82.2], push: ['Left'] },
        { x: [40.1, 47.2], y: [72.1, 75], push: ['Top'] },
        { x: [44, 47.7], y: [72.6, 82.2], push: ['Right'] },
        { x: [40.1, 47.2], y: [79, 82.7], push: ['Bottom'] },
      ],
      take: { x: [39.6, 47.7], y: [72.1, 82.7] },
    },
    {
      name: 'tree 150',
      boxes: [
        { x: [45.3, 48], y: [39.2, 49.1], push: ['Left'] },
        { x: [45.8, 52.5], y: [38.7, 42], push: ['Top'] },
        { x: [50, 53], y: [39.2, 49.1], push: ['Right'] },
        { x: [45.8, 52.5], y: [46, 49.6], push: ['Bottom'] },
      ],
      take: { x: [45.3, 53], y: [38.7, 49.6] },
    },
    {
      name: 'tree 158',
      boxes: [
        { x: [52.9, 56], y: [14.5, 25.1], push: ['Left'] },
        { x: [53.4, 60.5], y: [14, 17], push: ['Top'] },
        { x: [58, 61], y: [14.5, 25.1], push: ['Right'] },
        { x: [53.4, 60.5], y: [22, 25.6], push: ['Bottom'] },
      ],
      take: { x: [52.9, 61], y: [14, 25.6] },
    },
    {
      name: 'tree 156',
      boxes: [
        { x: [55, 58], y: [55.5, 66], push: ['Left'] },
        { x: [55.5, 62.5], y: [55, 58], push: ['Top'] },
        { x: [60, 63], y: [55.5, 66], push: ['Right'] },
        { x: [55.5, 62.5], y: [63, 66.5], push: ['Bottom'] },
      ],
      take: { x: [55, 63], y: [55, 66.5] },
    },
    {
      name: 'tree 160',
      boxes: [
        { x: [58.1, 61], y: [-7, 3.9], push: ['Left'] },
        { x: [62, 65.8], y: [-7, 3.9], push: ['Right'] },
        { x: [58.6, 65.3], y: [1, 4.4], push: ['Bottom'] },
      ],
      take: { x: [58.1, 65.8], y: [-7, 4.4] },
    },
    {
      name: 'tree 151',
      boxes: [
        { x: [63, 66], y: [35.2, 44.8], push: ['Left'] },
        { x: [63.5, 70.1], y: [34.7, 38], push: ['Top'] },
        { x: [67, 70.6], y: [35.2, 44.8], push: ['Right'] },
        { x: [63.5, 70.1], y: [42, 45.3], push: ['Bottom'] },
      ],
      take: { x: [63, 70.6], y: [34.7, 45.3] },
    },
    {
      name: 'tree 161',
      boxes: [
        { x: [73.8, 77], y: [1.1, 10.2], push: ['Left'] },
        { x: [74.3, 80.7], y: [0.6, 4], push: ['Top'] },
        { x: [78, 81.2], y: [1.1, 10.2], push: ['Right'] },
        { x: [74.3, 80.7], y: [7, 10.7], push: ['Bottom'] },
      ],
      take: { x: [73.8, 81.2], y: [0.6, 10.7] },
    },
    {
      name: 'tree 155',
      boxes: [
        { x: [79.1, 82], y: [42.9, 52.3], push: ['Left'] },
        { x: [79.6, 87.3], y: [42.4, 46], push: ['Top'] },
        { x: [84, 87.8], y: [42.9, 52.3], push: ['Right'] },
        { x: [79.6, 87.3], y: [48, 52.8], push: ['Bottom'] },
      ],
      take: { x: [79.1, 87.8], y: [42.4, 52.8] },
    },
    {
      name: 'flower 51',
      boxes: [
        { x: [12, 15], y: [53.2, 71], push: ['Left'] },
        { x: [12.5, 25], y: [52.7, 56], push: ['Top'] },
        { x: [22, 25.5], y: [53.2, 71], push: ['Right'] },
        { x: [12.5, 25], y: [68, 71.5], push: ['Bottom'] },
      ],
      take: { x: [12, 25.5], y: [52.7, 71.5] },
    },
    {
      name: 'flower 52',
      boxes: [
        { x: [33.4, 37], y: [16.5, 34], push: ['Left'] },
        { x: [33.9, 46.5], y: [16, 19], push: ['Top'] },
        { x: [44, 47], y: [16.5, 34], push: ['Right'] },
        { x: [33.9, 46.5], y: [31, 34.5], push: ['Bottom'] },
      ],
      take: { x: [33.4, 47], y: [16, 34.5] },
    },
    {
      name: 'flower 53',
      boxes: [
        { x: [71.6, 75], y: [59.5, 78.7], push: ['Left'] },
        { x: [72.1, 87.2], y: [59, 62], push: ['Top'] },
        { x: [84, 87.7], y: [59.5, 78.7], push: ['Right'] },
        { x: [72.1, 87.2], y: [76, 79.2], push: ['Bottom'] },
      ],
      take: { x: [71.6, 87.7], y: [59, 79.2] },
    },
    {
      name: 'flower 50',
      boxes: [
        { x: [76.7, 80], y: [16.3, 34], push: ['Left'] },
        { x: [77.2, 89.5], y: [15.8, 19], push: ['Top'] },
        { x: [87, 90], y: [16.3, 34], push: ['Right'] },
        { x: [77.2, 89.5], y: [31, 34.5], push: ['Bottom'] },
      ],
      take: { x: [76.7, 90], y: [15.8, 34.5] },
    },
    {
      name: 'warriors',
      boxes: [
        { x: [69, 72], y: [77.5, 91], push: ['Left'] },
        { x: [69.5, 90.5], y: [77, 80], push: ['Top'] },
        { x: [88, 91], y: [77.5, 91], push: ['Right'] },
      ],
    },
    { name: 'door 47-1', boxes: [{ x: [15, 30], y: [-7, 4.3], push: [] }] },
  ],
}
