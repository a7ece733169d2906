import { expect, it } from 'vitest'
import { visit, wildIslands } from '../visits'

const VISITS = 1000

it.each(wildIslands)('island $number: creatures keep to it, and to themselves', (island) => {
  const seeds = Array.from({ length: Math.ceil(VISITS / wildIslands.length) }, (_, i) => i + 1)
  const faults = seeds.flatMap((seed) => visit(island, 60, seed).map((fault) => `visit ${seed}: ${fault}`))
  expect(faults).toEqual([])
})
