/*
 * Runs `interruptGames` on one new game, and with several seeds for a rich hero on each island.
 */
import { it } from 'vitest'
import { islands } from '../../src/islands'
import { interruptGames, richOn } from '../interruptions'

const GAMES = 20 // on each island
const INTERRUPTIONS_PER_GAME = 50

it('resumes a new game as it was left', () => interruptGames(1000, 1))

it.each(islands)('resumes a game with a rich hero that starts on island $number as it was left', ({ number }) => {
  // Island 3 uses the seeds 300 to 319, so no two islands share one.
  for (let seed = 0; seed < GAMES; seed++) interruptGames(INTERRUPTIONS_PER_GAME, 100 * number + seed, richOn(number))
})
