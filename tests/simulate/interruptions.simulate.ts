import { it } from 'vitest'
import { islands } from '../../src/islands'
import { interruptGames, richOn } from '../interruptions'

const INTERRUPTIONS = 1000 // in each test

it('resumes a new game as it was left', () => interruptGames(INTERRUPTIONS, 1))

it.each(islands)('resumes a rich game that starts on island $number as it was left', ({ number }) => {
  for (let seed = 0; seed < INTERRUPTIONS / 50; seed++) interruptGames(50, 100 * number + seed, richOn(number))
})
