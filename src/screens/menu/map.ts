import type { Point } from '../../platform/units'

/** The middle of each island on the map page. Its shape, colours and landmark come from the island itself. */
const PLACES: Record<number, Point> = {
  1: [1112, 1474],
  2: [587, 1262],
  3: [937, 1262],
  4: [1287, 1262],
  5: [1637, 1262],
  6: [412, 1050],
  7: [762, 1050],
  8: [1112, 1050],
  9: [1462, 1050],
  10: [1812, 1050],
  11: [258, 838],
  12: [587, 838],
  13: [937, 838],
  14: [1287, 838],
  15: [1637, 838],
  16: [1966, 838],
  17: [412, 626],
  18: [762, 626],
  19: [1112, 626],
  20: [1462, 626],
  21: [1812, 626],
  22: [587, 414],
  23: [937, 414],
  24: [1287, 414],
  25: [1637, 414],
  26: [762, 202],
  27: [1112, 202],
  28: [1462, 202],
}

export function mapPlace(island: number): Point {
  const place = PLACES[island]
  if (!place) throw new Error(`Island ${island} is not on the map: it needs a row in src/screens/menu/map.ts.`)
  return place
}
