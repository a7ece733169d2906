import type { Island } from './island'
import { stone, walker } from './things'

export const island28: Island = {
  number: 28,
  natureSound: 'beach-sound',
  firstPlace: { x: 0.5, y: 43.1, rotate: 90 },
  things: [
    stone(91),
    stone(92),
    stone(93),
    stone(94),
    stone(95),
    stone(96),
    walker('bigTurtle', 25, 10, 70, { picture: 'turtle25_1_', loot: 'shell25_1_' }),
    walker('bigTurtle', 26, 40, 60, { picture: 'turtle26_1_', loot: 'shell26_1_' }),
    walker('bigTurtle', 27, 65, 40, { picture: 'turtle27_1_', loot: 'shell27_1_' }),
    walker('bigCrab', 41, 15, 25, { picture: 'crab41_1_', loot: 'claws41_1_' }),
    walker('bigCrab', 42, 70, 75, { picture: 'crab42_1_', loot: 'claws42_1_' }),
  ],
  doors: [
    { name: 'door 58-2', hit: 'btn-door58-2_1_', to: 24, slot: 'bottomLeft' },
    { name: 'door 59-2', hit: 'btn-door59-2_1_', to: 25, slot: 'bottomRight' },
    { name: 'door 61-2', hit: 'btn-door61-2_2_', to: 27, slot: 'left' },
  ],
  walls: [
    {
      name: 'shore',
      boxes: [
        { x: [-5, -1.8], y: [11, 13.7], push: ['Bottom', 'Right'] },
        { x: [21.8, 25], y: [11, 13.7], push: ['Left', 'Bottom'] },
        { x: [75.1, 78], y: [25, 28], push: ['Left', 'Bottom'] },
        { x: [88, 91], y: [57, 59.5], push: ['Left', 'Bottom'] },
        { x: [88, 91], y: [90.6, 94], push: ['Left', 'Top'] },
        { x: [-5, -1.8], y: [90.6, 94], push: ['Right', 'Top'] },
        { x: [-5, -1.8], y: [11, 94], push: ['Right'] },
        { x: [-5, 25], y: [11, 13.7], push: ['Bottom'] },
        { x: [21.8, 25], y: [11, 27.5], push: ['Left'] },
        { x: [22.3, 78], y: [25, 28], push: ['Bottom'] },
        { x: [75.1, 78], y: [25, 59], push: ['Left'] },
        { x: [75.6, 91], y: [57, 59.5], push: ['Bottom'] },
        { x: [88, 91], y: [57, 94], push: ['Left'] },
        { x: [-5, 91], y: [90.6, 94], push: ['Top'] },
      ],
    },
    {
      name: 'stone 91',
      boxes: [
        { x: [1.5, 4], y: [77.8, 87.8], push: ['Left'] },
        { x: [2, 6.3], y: [77.3, 80], push: ['Top'] },
        { x: [4, 6.8], y: [77.8, 87.8], push: ['Right'] },
        { x: [2, 6.3], y: [85, 88.3], push: ['Bottom'] },
      ],
      take: { x: [1.5, 6.8], y: [77.3, 88.3] },
    },
    {
      name: 'stone 94',
      boxes: [
        { x: [3.8, 6], y: [16.5, 25], push: ['Left'] },
        { x: [4.3, 8.9], y: [16, 19], push: ['Top'] },
        { x: [7, 9.4], y: [16.5, 25], push: ['Right'] },
        { x: [4.3, 8.9], y: [22, 25.5], push: ['Bottom'] },
      ],
      take: { x: [3.8, 9.4], y: [16, 25.5] },
    },
    {
      name: 'stone 96',
      boxes: [
        { x: [17.4, 20], y: [32, 42.9], push: ['Left'] },
        { x: [17.9, 23.1], y: [31.5, 35], push: ['Top'] },
        { x: [21, 23.6], y: [32, 42.9], push: ['Right'] },
        { x: [17.9, 23.1], y: [40, 43.4], push: ['Bottom'] },
      ],
      take: { x: [17.4, 23.6], y: [31.5, 43.4] },
    },
    {
      name: 'stone 92',
      boxes: [
        { x: [49, 51], y: [77.5, 86.1], push: ['Left'] },
        { x: [49.5, 53.5], y: [77, 80], push: ['Top'] },
        { x: [52, 54], y: [77.5, 86.1], push: ['Right'] },
        { x: [49.5, 53.5], y: [83, 86.6], push: ['Bottom'] },
      ],
      take: { x: [49, 54], y: [77, 86.6] },
    },
    {
      name: 'stone 95',
      boxes: [
        { x: [51.2, 54], y: [25, 33.5], push: ['Left'] },
        { x: [55, 58], y: [25, 33.5], push: ['Right'] },
        { x: [51.7, 57.5], y: [31, 34], push: ['Bottom'] },
      ],
      take: { x: [51.2, 58], y: [25, 34] },
    },
    {
      name: 'stone 93',
      boxes: [
        { x: [80.7, 83], y: [64.7, 75], push: ['Left'] },
        { x: [81.2, 85.5], y: [64.2, 67], push: ['Top'] },
        { x: [84, 86], y: [64.7, 75], push: ['Right'] },
        { x: [81.2, 85.5], y: [72, 75.5], push: ['Bottom'] },
      ],
      take: { x: [80.7, 86], y: [64.2, 75.5] },
    },
    { name: 'turtle 25' },
    { name: 'turtle 26' },
    { name: 'turtle 27' },
    { name: 'crab 41' },
    { name: 'crab 42' },
    { name: 'door 61-2', boxes: [{ x: [-5, 5], y: [32.8, 53.5], push: [] }] },
    { name: 'door 59-2', boxes: [{ x: [65.7, 80.5], y: [81.7, 94], push: [] }] },
    { name: 'door 58-2', boxes: [{ x: [15.2, 30], y: [81.7, 94], push: [] }] },
  ],
}
