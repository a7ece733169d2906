/** A number that changes evenly from `from` to `to`, starting at `since`, within `ms`. */
export interface Tween {
  from: number
  to: number
  since: number
  ms: number
}

const OVERLAP = 17 // ms that a tween takes longer, so that the movement doesn't stop if the next step is late

export const tweenAt = (value: number): Tween => ({ from: value, to: value, since: 0, ms: 0 })

export const isRunning = ({ since, ms }: Tween, now: number) => now < since + ms

export function valueOf(tween: Tween, now: number): number {
  const { from, to, since, ms } = tween
  return isRunning(tween, now) ? from + ((to - from) * Math.max(0, now - since)) / ms : to
}

/** Starts a tween from the current value to another, or sets that value at once if `ms` is 0. */
export function tweenTo(tween: Tween, to: number, ms: number, now: number) {
  if (to === tween.to && ms) return
  tween.from = valueOf(tween, now)
  tween.to = to
  tween.since = now
  tween.ms = ms && ms + OVERLAP
}
