import type { Island } from './island'
import { stone, walker } from './things'

export const island26: Island = {
  number: 26,
  natureSound: 'beach-sound',
  things: [
    stone(78),
    stone(79),
    stone(80),
    stone(81),
    stone(82),
    walker('bigTurtle', 19, 80, 70, { picture: 'turtle19_1_', loot: 'shell19_1_' }),
    walker('bigTurtle', 20, 50, 70, { picture: 'turtle20_1_', loot: 'shell20_1_' }),
    walker('bigTurtle', 24, 40, 35, { picture: 'turtle24_1_', loot: 'shell24_1_' }),
    walker('bigCrab', 36, 20, 70, { picture: 'crab36_1_', loot: 'claws36_1_' }),
    walker('bigCrab', 37, 80, 50, { picture: 'crab37_1_', loot: 'claws37_1_' }),
  ],
  doors: [
    { name: 'door 54-2', hit: 'btn-door54-2_1_', to: 22, slot: 'bottomLeft' },
    { name: 'door 55-2', hit: 'btn-door55-2_1_', to: 23, slot: 'bottomRight' },
    { name: 'door 60-1', hit: 'btn-door60-1_1_', to: 27, slot: 'right' },
  ],
  walls: [
    {
      name: 'shore',
      boxes: [
        { x: [-2, 1.5], y: [57, 60.7], push: ['Bottom', 'Right'] },
        { x: [23, 25.8], y: [19, 22], push: ['Right', 'Bottom'] },
        { x: [66, 69.2], y: [8, 11.4], push: ['Right', 'Bottom'] },
        { x: [95, 98], y: [8, 11.4], push: ['Left', 'Bottom'] },
        { x: [95, 98], y: [90.6, 94], push: ['Left', 'Top'] },
        { x: [-2, 1.5], y: [90.6, 94], push: ['Right', 'Top'] },
        { x: [-2, 1.5], y: [57, 94], push: ['Right'] },
        { x: [-2, 25.3], y: [57, 60.7], push: ['Bottom'] },
        { x: [23, 25.8], y: [19, 60.2], push: ['Right'] },
        { x: [23, 68.7], y: [19, 22], push: ['Bottom'] },
        { x: [66, 69.2], y: [8, 21.5], push: ['Right'] },
        { x: [66, 98], y: [8, 11.4], push: ['Bottom'] },
        { x: [95, 98], y: [8, 94], push: ['Left'] },
        { x: [-2, 98], y: [90.6, 94], push: ['Top'] },
      ],
    },
    {
      name: 'stone 79',
      boxes: [
        { x: [4.6, 7], y: [70.6, 80.2], push: ['Left'] },
        { x: [5.1, 9.8], y: [70.1, 73], push: ['Top'] },
        { x: [8, 10.3], y: [70.6, 80.2], push: ['Right'] },
        { x: [5.1, 9.8], y: [78, 80.7], push: ['Bottom'] },
      ],
      take: { x: [4.6, 10.3], y: [70.1, 80.7] },
    },
    {
      name: 'stone 78',
      boxes: [
        { x: [34.3, 37], y: [48.9, 57.9], push: ['Left'] },
        { x: [34.8, 38.8], y: [48.4, 51], push: ['Top'] },
        { x: [37, 39.3], y: [48.9, 57.9], push: ['Right'] },
        { x: [34.8, 38.8], y: [55, 58.4], push: ['Bottom'] },
      ],
      take: { x: [34.3, 39.3], y: [48.4, 58.4] },
    },
    {
      name: 'stone 80',
      boxes: [
        { x: [39, 42], y: [81.5, 88.7], push: ['Left'] },
        { x: [39.5, 45.2], y: [81, 84], push: ['Top'] },
        { x: [43, 45.7], y: [81.5, 88.7], push: ['Right'] },
        { x: [39.5, 45.2], y: [86, 89.2], push: ['Bottom'] },
      ],
      take: { x: [39, 45.7], y: [81, 89.2] },
    },
    {
      name: 'stone 81',
      boxes: [
        { x: [55.8, 59], y: [25.3, 32.3], push: ['Left'] },
        { x: [56.3, 63.7], y: [24.8, 28], push: ['Top'] },
        { x: [61, 64.2], y: [25.3, 32.3], push: ['Right'] },
        { x: [56.3, 63.7], y: [29, 32.8], push: ['Bottom'] },
      ],
      take: { x: [55.8, 64.2], y: [24.8, 32.8] },
    },
    {
      name: 'stone 82',
      boxes: [
        { x: [77.5, 80], y: [16.2, 27.5], push: ['Left'] },
        { x: [78, 83], y: [15.7, 19], push: ['Top'] },
        { x: [81, 83.5], y: [16.2, 27.5], push: ['Right'] },
        { x: [78, 83], y: [25, 28], push: ['Bottom'] },
      ],
      take: { x: [77.5, 83.5], y: [15.7, 28] },
    },
    { name: 'turtle 19' },
    { name: 'turtle 20' },
    { name: 'turtle 24' },
    { name: 'crab 36' },
    { name: 'crab 37' },
    { name: 'door 60-1', boxes: [{ x: [88.5, 98], y: [33, 53.5], push: [] }] },
    { name: 'door 55-2', boxes: [{ x: [65.8, 80.5], y: [81.8, 94], push: [] }] },
    { name: 'door 54-2', boxes: [{ x: [15.2, 30], y: [81.8, 94], push: [] }] },
  ],
}
