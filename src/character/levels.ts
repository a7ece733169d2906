import { type Visit, showNotice } from '../game/visit'

// For each level: the experience needed to reach the next one, and the status points that this brings.
const LEVELS: [experience: number, points: number][] = [
  [15, 3],
  [30, 4],
  [45, 6],
  [75, 8],
  [120, 11],
  [180, 14],
  [255, 18],
  [345, 22],
  [450, 27],
  [570, 32],
  [705, 38],
  [855, 44],
  [1020, 51],
  [1200, 58],
  [1395, 66],
  [1605, 74],
  [1830, 83],
  [2070, 92],
  [2325, 102],
  [2595, 123],
  [3180, 134],
]

/** Gains a level if there is enough experience, but only one per call. The last level repeats, and still brings points. */
export function atakExpInnerStorage(visit: Visit) {
  const { objExp, objStatus } = visit.records
  const points = LEVELS[objExp.lvlNumber - 1]?.[1]
  if (!points || objExp.expNumber < objExp.maxExpNumber) return
  objExp.expNumber -= objExp.maxExpNumber
  objExp.lvlNumber = Math.min(objExp.lvlNumber + 1, LEVELS.length)
  objExp.maxExpNumber = LEVELS[objExp.lvlNumber - 1]![0]
  objStatus.statusPointNumber += points
  const { pictures } = visit.phone
  showNotice(
    visit,
    (on) => pictures.show('mes-levelup', on),
    (on) => pictures.mark('game-btn-menu', 'flashing', on),
  )
}
