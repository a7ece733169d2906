import type { Clock, Timer } from './phone'
import { isGameVisible, watchVisibility } from './visibility'

/** A clock that only moves when it is advanced: by `driveClock` in the browser, by hand in tests. */
export interface ManualClock extends Clock {
  /** Lets time pass, and runs the timers that come due, in order. */
  advance(ms: number): void
  /** The time until the next timer is due, in ms, or undefined without timers. */
  untilNext(): number | undefined
  /** Cancels all timers. */
  clear(): void
}

export function makeClock(): ManualClock {
  let now = 0
  const timers: Timer[] = [] // sorted by time; timers for the same time in the order in which they were started
  return {
    after(ms, run) {
      const timer = { due: now + ms, run }
      let index = timers.length
      while (index > 0 && timers[index - 1]!.due > timer.due) index--
      timers.splice(index, 0, timer)
      return timer
    },
    cancel(timer) {
      const index = timer ? timers.indexOf(timer) : -1
      if (index >= 0) timers.splice(index, 1)
    },
    advance(ms) {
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

// If a timer is later than this, in ms, the page has stalled. The game skips the rest of that time.
const MAX_DELAY = 250

/**
 * Advances the clock in real time while the game is visible. Returns a function that runs an event handler. All handlers
 * must go through it: it first brings the clock up to date, and afterwards schedules the timers that they started.
 */
export function driveClock(clock: ManualClock): <Result>(handler: () => Result) => Result {
  let last = performance.now()
  let isRunning = isGameVisible()
  let timeout: ReturnType<typeof setTimeout> | undefined

  function run<Result>(handler: () => Result): Result {
    const now = performance.now()
    if (isRunning) clock.advance(Math.min(now - last, (clock.untilNext() ?? 0) + MAX_DELAY))
    last = now
    const result = handler()
    clearTimeout(timeout)
    const ms = clock.untilNext()
    if (isRunning && ms !== undefined) timeout = setTimeout(run, ms, () => {})
    return result
  }
  watchVisibility((isVisible) => run(() => (isRunning = isVisible)))
  return run
}
