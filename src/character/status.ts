/*
 * Spends status points on the hero's stats. The touched button selects a stat, and the table gives
 * the price of its next level and the values to show there. The records change first, then the
 * damage if strength was touched, then the numbers on the page, and the save comes last.
 */
import { type Handler, save, type Visit } from '../game/visit'
import { showNumbers } from './look'
import { setDamage } from './tool'

// One row per level: the price of the next level, and the speeds and regeneration shown at this one.
const LEVELS: [cost: number, attackSpeed: number, moveSpeed: number, regeneration: number][] = [
  [1, 37.5, 4, 5.5],
  [3, 39, 4.13, 5.7],
  [5, 40.5, 4.26, 5.9],
  [7, 42.2, 4.4, 6.1],
  [10, 44.1, 4.53, 6.4],
  [13, 46.2, 4.66, 6.7],
  [16, 48.4, 4.8, 7],
  [20, 50.8, 4.93, 7.3],
  [24, 53.6, 5.06, 7.7],
  [28, 56.6, 5.2, 8.1],
  [33, 60, 5.33, 8.6],
  [38, 63.8, 5.46, 9.1],
  [43, 68.2, 5.6, 9.7],
  [49, 73.2, 5.73, 10.3],
  [55, 78.9, 5.86, 11.1],
  [61, 85.7, 6, 12],
  [68, 93.7, 6.13, 13],
  [75, 103.4, 6.26, 14.3],
  [82, 115.4, 6.4, 15.8],
  [90, 130.4, 6.53, 17.6],
  [98, 150, 6.66, 20],
  [106, 176.5, 6.8, 23],
  [115, 214.3, 6.93, 27.3],
  [124, 272.7, 7.06, 33.3],
  [0, 375, 7.2, 42.8],
]

type Stat = 'str' | 'agi' | 'vit'

const stats = new Map<string, Stat>([
  ['up-pick_x5F_str', 'str'],
  ['up-pick_x5F_agi', 'agi'],
  ['up-pick_x5F_vit', 'vit'],
])

/** The status page. Its three buttons spend status points on strength, agility and vitality. */
export const statusChar: Handler = (visit, id) => {
  const stat = stats.get(id)
  if (stat) {
    visit.phone.sounds.play('button-sound')
    raise(visit, stat)
    if (stat === 'str') setDamage(visit)
    showNumbers(visit)
  }
  save(visit, 'objStatus', 'objWeight')
}

function raise(visit: Visit, stat: Stat) {
  const { objStatus, objWeight } = visit.records
  const level = objStatus[`${stat}StatusNumber`]
  // Rows start at level 1, so index level - 1 holds the price and index level the row being
  // bought. Raising agility from 1 to 2 costs 1 point, makes 3 the next price and shows an attack
  // speed of 39. At level 25 there is no next row, and nothing is spent.
  const cost = LEVELS[level - 1]?.[0]
  const next = LEVELS[level]
  if (cost === undefined || !next || objStatus.statusPointNumber < cost) return
  const [nextCost, attackSpeed, moveSpeed, regeneration] = next
  objStatus.statusPointNumber -= cost
  objStatus[`${stat}StatusNumber`] = level + 1
  objStatus[`${stat}StatusNeedNumber`] = nextCost
  switch (stat) {
    case 'str':
      objStatus.strAtkNumber++
      objWeight.maxWeightNumber += 8
      break
    case 'agi':
      objStatus.quantityAspdNumber = attackSpeed
      objStatus.quantityMspdNumber = moveSpeed
      // The 24 possible raises shorten a new hero's swing from 1600 ms to 160.
      objStatus.delayCharAnimAtak -= 60
      objStatus.speed += 0.02
      objStatus.speedX += 0.02
      break
    case 'vit':
      objStatus.quantityRegNumber = regeneration
      objStatus.maxHealthNumber += 5
      // Falls from 11000 ms to 1400 at level 25, which is also the lower limit for scheduling
      // regeneration.
      objStatus.healthRegInterval -= 400
  }
}
