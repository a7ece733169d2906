/*
 * Runs `pullPlugs` on one long new game and on many short rich ones.
 */
import { it } from 'vitest'
import { islands } from '../../src/islands'
import { pullPlugs, richOn } from '../plugs'

const PLUGS = 1000 // on each way

it('a new game goes on as it was left', () => pullPlugs(PLUGS, 1))

it.each(islands)('a rich game from island $number on goes on as it was left', ({ number }) => {
  // 20 seeds with 50 plugs each make 1000 for each island.
  for (let seed = 0; seed < PLUGS / 50; seed++) pullPlugs(50, 100 * number + seed, richOn(number))
})
