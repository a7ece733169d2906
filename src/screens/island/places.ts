import { drawing } from '../drawings'
import { type Art, type Standing, stand } from './art'
import type { Spot } from './things'

/**
 * What an island is remembered by. On the land it lies flat and without contour, for the character walks over it, and
 * the paths lead to the first one; the others lie in the sea.
 */
const PLACES: Record<number, Standing[]> = {
  1: [['raft', 600, 1490]],
  2: [['shell-spiral', 790, 700]],
  3: [['flower-meadow', 690, 900]],
  4: [['cold-campfire', 900, 1040]],
  5: [['turtle-nest', 900, 760]],
  6: [
    ['stone-ship', 1090, 800, { size: 0.9, turn: -12 }],
    ['coral-reef', 760, 1530, { size: 0.9 }],
  ],
  7: [['mushroom-ring', 810, 570, { size: 0.95 }]],
  8: [
    ['giant-footprint', 735, 870, { turn: 40 }],
    ['giant-footprint', 430, 1250, { turn: 34 }],
    ['giant-footprint', 1110, 510, { turn: 44 }],
  ],
  9: [['clover', 985, 450, { size: 0.9 }]],
  10: [['noughts-and-crosses', 1180, 880]],
  11: [['crab-patterns', 1330, 1110]],
  12: [['stone-circle', 375, 910, { size: 0.85 }]],
  13: [['garden', 1550, 910, { size: 0.75 }]],
  14: [['sun-mosaic', 1250, 1210, { size: 0.78 }]],
  15: [['ant-road', 650, 790, { size: 0.9 }]],
  16: [['sos', 590, 770]],
  17: [['ammonite', 1410, 860, { size: 0.95 }]],
  18: [['snake-skin', 450, 470]],
  19: [['creeping-roots', 1847, 1279]],
  20: [['stone-face', 1790, 570]],
  21: [['giant-feather', 1110, 650]],
  22: [['mud-pots', 1310, 950]],
  23: [['earth-drawing', 960, 880]],
  24: [['labyrinth', 1470, 920]],
  25: [['hexagons', 1050, 590]],
  26: [['whale-bones', 1350, 930]],
  27: [['duel-ground', 1150, 1080]],
  28: [['giant-nest', 1370, 1110]],
}

export interface Place extends Spot {
  standing: Standing
}

/** The island's places, as large as their drawings. */
export const placesOf = (island: number): Place[] =>
  (PLACES[island] ?? []).map(([name, x, y, more]) => {
    const [left, top, width, height] = drawing(`places/${name}`).viewBox
    const size = more?.size ?? 1
    return {
      standing: [`places/${name}`, x, y, more],
      x: x + (left + width / 2) * size,
      y: y + (top + height / 2) * size,
      halfWidth: (width / 2) * size,
      halfHeight: (height / 2) * size,
    }
  })

export const drawPlaces = (places: Place[], art: Art) => places.map(({ standing }) => stand(standing, art)).join('')
