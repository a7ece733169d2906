import type { Clock, Timer } from './phone'
import { isSeen, watchSight } from './sight'

/** A clock that somebody moves on: the browser as time passes, a test by hand. */
export interface HandClock extends Clock {
  /** Lets time pass and runs what comes due in it, in order. */
  pass(ms: number): void
  /** How long until something comes due, if anything does. */
  untilNext(): number | undefined
  /** Forgets all timers, as the screen that armed them ends. */
  clear(): void
}

export function makeClock(): HandClock {
  let now = 0
  const timers: Timer[] = [] // the next one first; of those due at once, the one armed first
  return {
    after(ms, run) {
      const timer = { due: now + ms, run }
      let place = timers.length
      while (place > 0 && timers[place - 1]!.due > timer.due) place--
      timers.splice(place, 0, timer)
      return timer
    },
    cancel(timer) {
      const place = timer ? timers.indexOf(timer) : -1
      if (place >= 0) timers.splice(place, 1)
    },
    pass(ms) {
      const end = now + ms
      while (timers.length && timers[0]!.due <= end) {
        const { due, run } = timers.shift()!
        now = due
        run()
      }
      now = end
    },
    untilNext: () => timers[0] && Math.max(0, timers[0].due - now),
    clear() {
      timers.length = 0
    },
  }
}

// What comes due later than this, in ms, comes after a stall: the game goes on as if that time had not passed.
const LONGEST_DELAY = 250

/**
 * Moves the clock on with the phone's time while the player sees the game. All that comes from outside goes through the
 * function that it returns, so that it finds the clock at the right time, and what it arms comes due.
 */
export function driveClock(clock: HandClock): <Result>(event: () => Result) => Result {
  let last = performance.now()
  let isRunning = isSeen()
  let waiting: ReturnType<typeof setTimeout> | undefined

  function happen<Result>(event: () => Result): Result {
    const now = performance.now()
    if (isRunning) clock.pass(Math.min(now - last, (clock.untilNext() ?? 0) + LONGEST_DELAY))
    last = now
    const result = event()
    clearTimeout(waiting)
    const ms = clock.untilNext()
    if (isRunning && ms !== undefined) waiting = setTimeout(happen, ms, () => {})
    return result
  }
  watchSight((seen) => happen(() => (isRunning = seen)))
  return happen
}
