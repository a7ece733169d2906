/*
 * Simulates 16 ms frames while new targets arrive 42 to 56 ms apart, and checks that the value
 * seen keeps a nearly even speed.
 */
import { expect, it } from 'vitest'
import { glideTo, seen, standAt } from './glide'

it('moves on evenly although the steps come early and late', () => {
  const glide = standAt(0)
  const steps = [0, 50, 106, 148, 201, 257, 300, 349, 405, 450]
  const places: number[] = []
  for (let frame = 0; frame < 480; frame += 16) {
    for (const now of steps.filter((step) => step > frame - 16 && step <= frame))
      glideTo(glide, steps.indexOf(now) + 1, 50, now)
    places.push(seen(glide, frame))
  }
  // Speed 1 is one unit per 50 ms, or 0.32 per frame.
  const speeds = places.slice(5).map((place, i) => (place - places[i + 4]!) / (16 / 50))
  expect(Math.min(...speeds)).toBeGreaterThan(0.6)
  expect(Math.max(...speeds)).toBeLessThan(1.4)
})
