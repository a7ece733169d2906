import type { Island } from './island'
import { stone, walker } from './things'

export const island22: Island = {
  number: 22,
  natureSound: 'beach-sound',
  things: [
    stone(54),
    stone(55, { loot: 'stons55_2_' }),
    stone(56, { loot: 'stons56_1_' }),
    stone(57),
    stone(58, { loot: 'stons58_1_' }),
    walker('bigTurtle', 16, 70, 70),
    walker('bigCrab', 19, 30, 70, { picture: 'crab19_1_', loot: 'claws19_1_' }),
    walker('bigCrab', 20, 60, 70, { picture: 'crab20_1_', loot: 'claws20_1_' }),
    walker('bigCrab', 22, 40, 40, { picture: 'crab22_1_', loot: 'claws22_1_' }),
    walker('bigCrab', 23, 70, 40, { picture: 'crab23_1_', loot: 'claws23_1_' }),
  ],
  doors: [
    { name: 'door 44-2', hit: 'btn-door44-2_1_', to: 17, slot: 'bottomLeft' },
    { name: 'door 45-2', hit: 'btn-door45-2_1_', to: 18, slot: 'bottomRight' },
    { name: 'door 51-1', hit: 'btn-door51-1_1_', to: 23, slot: 'right' },
    { name: 'door 54-1', hit: 'btn-door54-1_1_', to: 26, slot: 'topRight' },
  ],
  walls: [
    {
      name: 'shore',
      boxes: [
        { x: [4, 7.7], y: [30, 33.6], push: ['Bottom', 'Right'] },
        { x: [20, 23.2], y: [1, 3.8], push: ['Right', 'Bottom'] },
        { x: [51, 54.8], y: [-8, -4.8], push: ['Right', 'Bottom'] },
        { x: [95, 98], y: [-8, -4.8], push: ['Left', 'Bottom'] },
        { x: [95, 98], y: [90.7, 94], push: ['Left', 'Top'] },
        { x: [4, 7.7], y: [90.7, 94], push: ['Right', 'Top'] },
        { x: [4, 7.7], y: [30, 94], push: ['Right'] },
        { x: [7.2, 22.7], y: [30, 33.6], push: ['Bottom'] },
        { x: [20, 23.2], y: [1, 33.1], push: ['Right'] },
        { x: [20, 54.3], y: [1, 3.8], push: ['Bottom'] },
        { x: [51, 54.8], y: [-8, 3.3], push: ['Right'] },
        { x: [51, 98], y: [-8, -4.8], push: ['Bottom'] },
        { x: [95, 98], y: [-8, 94], push: ['Left'] },
        { x: [7.2, 98], y: [90.7, 94], push: ['Top'] },
      ],
    },
    {
      name: 'stone 54',
      boxes: [
        { x: [11.5, 15], y: [74.8, 84.3], push: ['Left'] },
        { x: [12, 17.5], y: [74.3, 78], push: ['Top'] },
        { x: [15, 18], y: [74.8, 84.3], push: ['Right'] },
        { x: [12, 17.5], y: [81, 84.8], push: ['Bottom'] },
      ],
      take: { x: [11.5, 18], y: [74.3, 84.8] },
    },
    {
      name: 'stone 55',
      boxes: [
        { x: [15.8, 19], y: [38.1, 45.5], push: ['Left'] },
        { x: [16.3, 23.9], y: [37.6, 41], push: ['Top'] },
        { x: [21, 24.4], y: [38.1, 45.5], push: ['Right'] },
        { x: [16.3, 23.9], y: [43, 46], push: ['Bottom'] },
      ],
      take: { x: [15.8, 24.4], y: [37.6, 46] },
    },
    {
      name: 'stone 58',
      boxes: [
        { x: [27.2, 30], y: [7.9, 18], push: ['Left'] },
        { x: [27.7, 32.7], y: [7.4, 11], push: ['Top'] },
        { x: [31, 33.2], y: [7.9, 18], push: ['Right'] },
        { x: [27.7, 32.7], y: [15, 18.5], push: ['Bottom'] },
      ],
      take: { x: [27.2, 33.2], y: [7.4, 18.5] },
    },
    {
      name: 'stone 56',
      boxes: [
        { x: [44, 47], y: [67.4, 74.5], push: ['Left'] },
        { x: [44.5, 51.7], y: [66.9, 70], push: ['Top'] },
        { x: [49, 52.5], y: [67.4, 74.5], push: ['Right'] },
        { x: [44.5, 51.7], y: [72, 75], push: ['Bottom'] },
      ],
      take: { x: [44, 52.5], y: [66.9, 75] },
    },
    {
      name: 'stone 57',
      boxes: [
        { x: [55.5, 59], y: [28.5, 36.1], push: ['Left'] },
        { x: [56, 64], y: [28, 31], push: ['Top'] },
        { x: [61, 64.5], y: [28.5, 36.1], push: ['Right'] },
        { x: [56, 64], y: [33, 36.6], push: ['Bottom'] },
      ],
      take: { x: [55.5, 64.5], y: [28, 36.6] },
    },
    { name: 'turtle 16' },
    { name: 'crab 19' },
    { name: 'crab 20' },
    { name: 'crab 22' },
    { name: 'crab 23' },
    { name: 'door 54-1', boxes: [{ x: [65, 80.4], y: [-8, 4.3], push: [] }] },
    { name: 'door 51-1', boxes: [{ x: [88.4, 98], y: [32.8, 53.4], push: [] }] },
    { name: 'door 45-2', boxes: [{ x: [65.5, 80.3], y: [81.4, 94], push: [] }] },
    { name: 'door 44-2', boxes: [{ x: [15.6, 30.7], y: [81.4, 94], push: [] }] },
  ],
  wallsOfCreatures: [
    {
      creatures: ['crab 19', 'crab 20', 'crab 22', 'crab 23'],
      walls: [
        {
          name: 'turtle 16',
          boxes: [
            { x: [-4, 0], y: [-7, 5.7], push: ['Left'] },
            { x: [-3.5, 4.9], y: [-7.5, 0], push: ['Top'] },
            { x: [0, 5.4], y: [-7, 5.7], push: ['Right'] },
            { x: [-3.5, 4.9], y: [0, 6.2], push: ['Bottom'] },
          ],
        },
      ],
    },
  ],
}
