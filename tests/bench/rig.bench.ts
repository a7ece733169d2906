import { expect, it } from 'vitest'
import { continueOn, forwards } from '../play'

it.each([1, 13, 16])('simulates an hour of walking on island %i within 5 seconds', (island) => {
  const start = island === 1 ? { x: 21.5, y: 61.8 } : { x: 22.3, y: 5 }
  const game = continueOn(island, { objHealthCharKey: { healthNumber: 1e9 }, objKey: { ...start, rotate: 0 } })
  game.touch(forwards(game))
  game.touch('btn-left')
  const before = performance.now()
  game.advance(3_600_000)
  const seconds = (performance.now() - before) / 1000
  console.log(`${(1 / seconds).toFixed(1)} hours of play a second on island ${island}`)
  expect(seconds).toBeLessThan(5)
})
