/*
 * Replays steps that come up to 7 ms off their 50 ms beat, and checks the tween's speed between 16
 * ms frames.
 */
import { expect, it } from 'vitest'
import { tweenAt, tweenTo, valueOf } from './tween'

it('moves evenly although the steps come early and late', () => {
  const tween = tweenAt(0)
  const steps = [0, 50, 106, 148, 201, 257, 300, 349, 405, 450]
  const places: number[] = []
  for (let frame = 0; frame < 480; frame += 16) {
    for (const now of steps.filter((step) => step > frame - 16 && step <= frame))
      tweenTo(tween, steps.indexOf(now) + 1, 50, now)
    places.push(valueOf(tween, frame))
  }
  // Speed 1 is the even pace, 0.32 of a step per frame. The first four differences, from the
  // start, are left out.
  const speeds = places.slice(5).map((place, i) => (place - places[i + 4]!) / (16 / 50))
  expect(Math.min(...speeds)).toBeGreaterThan(0.6)
  expect(Math.max(...speeds)).toBeLessThan(1.4)
})
