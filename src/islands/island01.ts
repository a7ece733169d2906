import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { stone } from './things'

export const island = defineIsland({
  number: 1,
  natureSound: 'beach-sound',
  firstPlace: { x: 21.5, y: 61.8, rotate: 15 },
  swingOutlasts: ['walk', 'turn'],
  doors: [door('1-1', 3, 'topLeft', { x: [14, 30.5], y: [-4, 5.8] })],
  obstacles: [
    {
      name: 'tribe girl',
      boxes: [
        { x: [46.2, 49], y: [31.8, 35], push: ['Left', 'Top'] },
        { x: [52, 55], y: [31.8, 35], push: ['Right', 'Top'] },
        { x: [46.3, 49], y: [26.2, 35], push: ['Left'] },
        { x: [47.3, 54], y: [25.2, 28], push: ['Top'] },
        { x: [52, 55], y: [26.2, 35], push: ['Right'] },
      ],
      talk: 'talk-merchant1',
      talkAt: { x: 43, y: 34 },
      drawing: { looks: 'tribe-girl', at: [1207, 628] },
      merchant: 1,
      stage: 'flagTalkMerchant1',
      speeches: { ids: ['mes1-trader1', 'mes2-trader1'], zone: { x: [19, 74], y: [36, 86] } },
    },
    {
      name: 'elder',
      boxes: [
        { x: [42, 45], y: [7, 10.4], push: ['Left', 'Top'] },
        { x: [48, 51.6], y: [7, 10.4], push: ['Right', 'Top'] },
        { x: [42, 45], y: [7, 15.8], push: ['Left'] },
        { x: [43, 50.6], y: [14, 16.8], push: ['Bottom'] },
        { x: [48, 51.6], y: [7, 15.8], push: ['Right'] },
      ],
      talk: 'talk-merchant2',
      talkAt: { x: 38, y: 19 },
      drawing: { looks: 'tribe-elder', at: [1112, 245] },
      merchant: 2,
      stage: 'flagTalkMerchant2',
      speeches: { ids: ['mes1-trader2', 'mes2-trader2', 'mes3-trader2'], zone: { x: [52, 97], y: [0, 50] } },
    },
    stone(3, {
      boxes: [
        { x: [49, 52], y: [60, 71], push: ['Left'] },
        { x: [50, 58], y: [59, 63], push: ['Top'] },
        { x: [55, 59], y: [60, 71], push: ['Right'] },
        { x: [50, 58], y: [68, 72], push: ['Bottom'] },
      ],
      health: 50,
    }),
    stone(2, {
      boxes: [
        { x: [8.2, 12], y: [11, 21], push: ['Left'] },
        { x: [9.2, 14.5], y: [10, 13], push: ['Top'] },
        { x: [13, 15.5], y: [11, 21], push: ['Right'] },
        { x: [9.2, 14.5], y: [19, 22], push: ['Bottom'] },
      ],
      health: 50,
    }),
  ],
  shore: [
    { x: [39.1, 42], y: [-10, -4], push: ['Bottom', 'Left'] },
    { x: [60.2, 63], y: [7, 10.4], push: ['Left', 'Bottom'] },
    { x: [60.2, 63], y: [31.8, 35], push: ['Left', 'Top'] },
    { x: [74, 77.5], y: [24, 27.6], push: ['Right', 'Bottom'] },
    { x: [85, 88], y: [24, 27.6], push: ['Left', 'Bottom'] },
    { x: [85, 88], y: [60, 65], push: ['Left', 'Top'] },
    { x: [68, 73], y: [79, 84], push: ['Left', 'Top'] },
    { x: [29, 34], y: [79, 84], push: ['Right', 'Top'] },
    { x: [12, 16], y: [67, 72], push: ['Right', 'Top'] },
    { x: [5, 9], y: [50, 54], push: ['Right', 'Top'] },
    { x: [-2, 0], y: [25, 29], push: ['Right', 'Top'] },
    { x: [-8, 0], y: [-10, -4], push: ['Right', 'Bottom'] },
    { x: [-8, 42], y: [-10, -4], push: ['Bottom'] },
    { x: [39.1, 42], y: [-10, 9.4], push: ['Left'] },
    { x: [40.1, 63], y: [7, 10.4], push: ['Bottom'] },
    { x: [60.2, 63], y: [7, 35], push: ['Left'] },
    { x: [43.3, 63], y: [31.8, 35], push: ['Top'] },
    { x: [42.3, 45], y: [32.8, 52.3], push: ['Left'] },
    { x: [43.3, 75.5], y: [50, 53.3], push: ['Bottom'] },
    { x: [74, 76.5], y: [24, 52.3], push: ['Right'] },
    { x: [74, 88], y: [24, 27.6], push: ['Bottom'] },
    { x: [85, 88], y: [26, 65], push: ['Left'] },
    { x: [69, 88], y: [60, 65], push: ['Top'] },
    { x: [68, 73], y: [61, 84], push: ['Left'] },
    { x: [29, 73], y: [79, 84], push: ['Top'] },
    { x: [29, 34], y: [68, 84], push: ['Right'] },
    { x: [12, 33], y: [67, 72], push: ['Top'] },
    { x: [12, 16], y: [51, 72], push: ['Right'] },
    { x: [5, 15], y: [50, 54], push: ['Top'] },
    { x: [5, 9], y: [26, 54], push: ['Right'] },
    { x: [-5, 8], y: [25, 29], push: ['Top'] },
    { x: [-8, 0], y: [-10, 29], push: ['Right'] },
  ],
})

export const scenery: Scenery = {
  region: 'south',
  map: [1112, 1474],
  landmarks: [['raft', 600, 1490]],
  houses: [
    ['hut', 1400, 45, { size: 0.8, style: '--curtain:#ffc414' }],
    ['hut', 1165, 100, { size: 1.15 }],
    ['fish-rack', 1388, 190],
    ['tools', 1030, 195],
    ['canoe', 1612, 490, { size: 0.9, turn: 16 }],
    ['fence', 1415, 712],
    ['basket', 1300, 722],
    ['pot', 1098, 742],
    ['fence-side', 1722, 792],
    ['hut', 1206, 843, { size: 0.94, style: '--curtain:#ff9a1f' }],
    ['fence-side', 1722, 864],
    ['pot', 1092, 930, { size: 0.8 }],
    ['fence', 1412, 936],
    ['fence', 1520, 936],
    ['fence', 1628, 936],
  ],
  fire: [1580, 832],
  returned: [
    [1500, 790],
    [1394, 800],
    [1656, 800],
  ],
  yards: [
    { x: [39.1, 60.2], y: [-9, 10.4] },
    { x: [42.3, 60.2], y: [31.8, 53.3] },
    { x: [60, 76.5], y: [37, 53.3] },
  ],
  trails: [
    {
      width: 150,
      points: [
        [1110, 445],
        [1330, 470],
      ],
    },
    {
      width: 70,
      points: [
        [590, 220],
        [720, 380],
        [1080, 450],
      ],
    },
  ],
  speeches: [
    {
      face: 'girl-head',
      at: [1112, 830],
      half: 505,
      bubbles: [
        {
          id: 'mes1-trader1',
          text:
            'Hello traveler, we need help! Our soldiers\nwent for hunting to the depth of the\n' +
            'island and did not return. Here, take a\nbanana and skirt of leaves and go to find\n' +
            'our soldiers, they need help! Also  you\ncan buy necessary things from me, look',
          gives: ['banana', 'skirtLeaves'],
        },
        {
          id: 'mes2-trader1',
          text: 'Thank you man, you returned our\nwarriors. Stay with us if you want. In my\nhut enough space =)',
        },
      ],
    },
    {
      face: 'elder-head',
      at: [1708, 250],
      half: 478,
      bubbles: [
        {
          id: 'mes1-trader2',
          text:
            'Hello, we need stones. I give you a pick,\nand when you bring the <tspan fill="#3c7a1e">8 stones</tspan> you\'ll\n' +
            'get an ax. Remember that trees and\nflowers are better to be beaten with an\n' +
            'ax,  stones and armors- with a pick .\nAnd look what you can buy from me',
          gives: ['hack1'],
        },
        { id: 'mes2-trader2', text: 'You do not have enough stones' },
        { id: 'mes3-trader2', text: 'Thanks for the stones, get your ax', gives: ['ex1'] },
      ],
    },
  ],
}
