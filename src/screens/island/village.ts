import type { Zone } from '../../islands/island'
import type { Standing } from './art'
import type { Trail } from './trails'

/** Where people live, in units of the picture. */
export interface Village {
  /** Huts and things, the lower ones in front. They stand only where nobody can walk. */
  houses: Standing[]
  people: Person[]
  /** The three warriors where the blue flower keeps them, and where they stand once they are home. */
  captives: Warrior[]
  returned: Warrior[]
  /** Land behind the walls of the shore, in the units of the walls. All of it is filled, so that nobody runs into air. */
  yards: Zone[]
  /** Where feet have worn the grass away. */
  trails: Trail[]
}
export interface Person {
  looks: 'tribe-elder' | 'tribe-girl' | 'hermit-1' | 'hermit-2' | 'fire'
  x: number
  y: number
}
export interface Warrior {
  x: number
  y: number
  turn?: number
}

const WILDERNESS: Village = { houses: [], people: [], captives: [], returned: [], yards: [], trails: [] }
const DARK_THATCH = '--thatch:#b06f3a;--thatch-lit:#cf8f4c'

// prettier-ignore
const VILLAGES: Record<number, Partial<Village>> = {
  1: {
    houses: [
      ['hut', 1400, 45, { size: 0.8, style: '--curtain:#ffc414' }], ['hut', 1165, 100, { size: 1.15 }],
      ['fish-rack', 1388, 190], ['tools', 1030, 195], ['canoe', 1612, 490, { size: 0.9, turn: 16 }],
      ['fence', 1415, 712], ['basket', 1300, 722], ['pot', 1098, 742], ['fence-side', 1722, 792],
      ['hut', 1206, 843, { size: 0.94, style: '--curtain:#ff9a1f' }], ['fence-side', 1722, 864], ['pot', 1092, 930, { size: 0.8 }],
      ['fence', 1412, 936], ['fence', 1520, 936], ['fence', 1628, 936],
    ],
    people: [
      { looks: 'tribe-elder', x: 1112, y: 300 },
      { looks: 'tribe-girl', x: 1207, y: 628 },
      { looks: 'fire', x: 1580, y: 832 },
    ],
    returned: [{ x: 1500, y: 790 }, { x: 1394, y: 800 }, { x: 1656, y: 800 }],
    yards: [{ x: [39.1, 60.2], y: [-9, 10.4] }, { x: [42.3, 60.2], y: [31.8, 53.3] }, { x: [60, 76.5], y: [37, 53.3] }],
    trails: [
      { width: 150, points: [[1110, 445], [1330, 470]] },
      { width: 70, points: [[590, 220], [720, 380], [1080, 450]] },
    ],
  },
  13: {
    houses: [['hut', 2125, 308, { size: 1.1, style: DARK_THATCH }]],
    people: [{ looks: 'hermit-1', x: 1922, y: 326 }],
    trails: [{ width: 50, points: [[2100, 440], [2065, 560], [1990, 720]] }],
  },
  19: { captives: [{ x: 1846, y: 1543, turn: -4 }, { x: 1693, y: 1535, turn: 8 }, { x: 2000, y: 1535, turn: -10 }] },
  23: { houses: [['idol', 1115, 1570]], yards: [{ x: [42.5, 50.5], y: [78, 94] }] },
  24: {
    houses: [['hut', 112, 176, { size: 1.1, style: `${DARK_THATCH};--curtain:#ffc414` }]],
    people: [{ looks: 'hermit-2', x: 288, y: 218 }],
    trails: [{ width: 60, points: [[250, 290], [390, 240]] }],
  },
}

export const villageOf = (island: number): Village => ({ ...WILDERNESS, ...VILLAGES[island] })
