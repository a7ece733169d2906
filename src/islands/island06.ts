import type { Island } from './island'
import { stone, tree, walker } from './things'

export const island06: Island = {
  number: 6,
  natureSound: 'beach-sound',
  things: [
    tree(20),
    tree(21),
    stone(19),
    stone(20, { loot: 'stons20_1_' }),
    stone(21),
    stone(22, { loot: 'stons22_1_' }),
    walker('turtle', 3, 40, 60),
    walker('turtle', 4, 60, 50),
    walker('crab', 1, 40, 20),
  ],
  doors: [
    { name: 'door 17-1', hit: 'btn-door17-1_1_', to: 11, slot: 'topLeft' },
    { name: 'door 18-1', hit: 'btn-door18-1_1_', to: 12, slot: 'topRight' },
    { name: 'door 5-2', hit: 'btn-door5-2', to: 2, slot: 'bottomRight' },
    { name: 'door 13-1', hit: 'btn-door13-1_1_', to: 7, slot: 'right' },
  ],
  walls: [
    {
      name: 'shore',
      boxes: [
        { x: [94.8, 98], y: [-7, -4], push: ['Bottom', 'Left'] },
        { x: [94.8, 98], y: [89.8, 93], push: ['Left', 'Top'] },
        { x: [48, 51.3], y: [89.8, 93], push: ['Right', 'Top'] },
        { x: [16, 19.3], y: [68.7, 72], push: ['Right', 'Top'] },
        { x: [0, 3], y: [40.9, 44], push: ['Right', 'Top'] },
        { x: [0, 3], y: [-7, -4], push: ['Right', 'Bottom'] },
        { x: [0, 98], y: [-7, -4], push: ['Bottom'] },
        { x: [94.8, 98], y: [-7, 93], push: ['Left'] },
        { x: [48, 98], y: [89.8, 93], push: ['Top'] },
        { x: [48, 51.3], y: [69.2, 93], push: ['Right'] },
        { x: [16, 50.8], y: [68.7, 72], push: ['Top'] },
        { x: [16, 19.3], y: [41.4, 72], push: ['Right'] },
        { x: [0, 18.8], y: [40.9, 44], push: ['Top'] },
        { x: [0, 3], y: [-7, 44], push: ['Right'] },
      ],
    },
    {
      name: 'stone 20',
      boxes: [
        { x: [12.4, 16], y: [10.8, 23.7], push: ['Left'] },
        { x: [12.9, 19.6], y: [10.3, 12], push: ['Top'] },
        { x: [17, 20.1], y: [10.8, 23.7], push: ['Right'] },
        { x: [12.9, 19.6], y: [21, 24.2], push: ['Bottom'] },
      ],
      take: { x: [12.4, 20.1], y: [10.3, 24.2] },
    },
    {
      name: 'stone 19',
      boxes: [
        { x: [11.9, 15], y: [30.5, 39.5], push: ['Left'] },
        { x: [12.4, 20.3], y: [30, 33], push: ['Top'] },
        { x: [17, 20.8], y: [30.5, 39.5], push: ['Right'] },
        { x: [12.4, 20.3], y: [37, 40], push: ['Bottom'] },
      ],
      take: { x: [11.9, 20.8], y: [30, 40] },
    },
    {
      name: 'stone 22',
      boxes: [
        { x: [55.8, 59], y: [68.8, 80], push: ['Left'] },
        { x: [56.3, 62.4], y: [68.3, 72], push: ['Top'] },
        { x: [59, 62.9], y: [68.8, 80], push: ['Right'] },
        { x: [56.3, 62.4], y: [77, 80.5], push: ['Bottom'] },
      ],
      take: { x: [55.8, 62.9], y: [68.3, 80.5] },
    },
    {
      name: 'stone 21',
      boxes: [
        { x: [85, 88], y: [67.4, 77.3], push: ['Left'] },
        { x: [85.5, 91.3], y: [66.9, 70], push: ['Top'] },
        { x: [88, 91.8], y: [67.4, 77.3], push: ['Right'] },
        { x: [85.5, 91.3], y: [74, 77.8], push: ['Bottom'] },
      ],
      take: { x: [85, 91.8], y: [66.9, 77.8] },
    },
    {
      name: 'tree 20',
      boxes: [
        { x: [66, 69], y: [10.1, 22.5], push: ['Left'] },
        { x: [66.5, 76.2], y: [9.6, 13], push: ['Top'] },
        { x: [73, 76.7], y: [10.1, 22.5], push: ['Right'] },
        { x: [66.5, 76.2], y: [20, 23], push: ['Bottom'] },
      ],
      take: { x: [66, 76.7], y: [9.6, 23] },
    },
    {
      name: 'tree 21',
      boxes: [
        { x: [85.7, 89], y: [8.7, 20.7], push: ['Left'] },
        { x: [86.2, 98], y: [8.2, 12], push: ['Top'] },
        { x: [86.2, 98], y: [18, 21.2], push: ['Bottom'] },
      ],
      take: { x: [85.7, 98], y: [8.2, 21.2] },
    },
    { name: 'turtle 3' },
    { name: 'turtle 4' },
    { name: 'crab 1' },
    { name: 'door 17-1', boxes: [{ x: [15, 30.8], y: [-7, 5.6], push: [] }] },
    { name: 'door 18-1', boxes: [{ x: [64.4, 80], y: [-7, 5], push: [] }] },
    { name: 'door 13-1', boxes: [{ x: [88, 98], y: [29.7, 51.5], push: [] }] },
    { name: 'door 5-2', boxes: [{ x: [66, 81.5], y: [80.8, 93], push: [] }] },
  ],
  wallsOfCreatures: [
    {
      creatures: ['crab 1'],
      walls: [
        {
          name: 'shore',
          boxes: [
            { x: [94.8, 98], y: [-7, -4], push: ['Bottom', 'Left'] },
            { x: [94.8, 98], y: [89.8, 93], push: ['Left', 'Top'] },
            { x: [51, 54.5], y: [89.8, 93], push: ['Right', 'Top'] },
            { x: [20, 23.3], y: [68.7, 72], push: ['Right', 'Top'] },
            { x: [3, 6.5], y: [40.9, 44], push: ['Right', 'Top'] },
            { x: [3, 6.5], y: [-7, -4], push: ['Right', 'Bottom'] },
            { x: [3, 98], y: [-7, -4], push: ['Bottom'] },
            { x: [94.8, 98], y: [-7, 93], push: ['Left'] },
            { x: [51, 98], y: [89.8, 93], push: ['Top'] },
            { x: [51, 54.5], y: [69.2, 93], push: ['Right'] },
            { x: [20, 54], y: [68.7, 72], push: ['Top'] },
            { x: [20, 23.3], y: [41.4, 72], push: ['Right'] },
            { x: [3, 22.8], y: [40.9, 44], push: ['Top'] },
            { x: [3, 6.5], y: [-7, 44], push: ['Right'] },
          ],
        },
      ],
    },
  ],
}
