/*
 * Simulates an hour among the creatures with many seeds for each island, and expects no faults.
 */
import { expect, it } from 'vitest'
import { islandsWithCreatures, simulateCreatures } from '../creature-simulation'

const RUNS = 1000 // of an hour each, on all islands together

it.each(islandsWithCreatures)(
  'creatures of island $number roam, keep out of walls, and bite at fixed intervals',
  (island) => {
    // Rounded up: 7 islands would get 143 seeds each, from 1 on.
    const seeds = Array.from({ length: Math.ceil(RUNS / islandsWithCreatures.length) }, (_, i) => i + 1)
    const faults = seeds.flatMap((seed) => simulateCreatures(island, 60, seed).map((fault) => `seed ${seed}: ${fault}`))
    expect(faults).toEqual([])
  },
)
