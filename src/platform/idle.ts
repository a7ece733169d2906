const SETTLE_TIME = 300 // ms after a screen opened

export type IdleQueue = ReturnType<typeof makeIdleQueue>

/**
 * Schedules work that can wait: one task a frame, and none while a screen opens. So a touch never waits for more than
 * one task.
 */
export function makeIdleQueue() {
  let busyUntil = 0
  let last = Promise.resolve()
  async function nextIdleFrame() {
    do await nextFrame()
    while (performance.now() < busyUntil)
  }
  return {
    /** Resolves when the caller may run one task. */
    turn: () => (last = last.then(nextIdleFrame)),
    /** Pauses the queue while a screen opens. */
    pause: () => void (busyUntil = Infinity),
    /** Resumes the queue shortly after a screen has opened. */
    resume: () => void (busyUntil = performance.now() + SETTLE_TIME),
  }
}

/** Resolves after the next frame has been drawn. */
const nextFrame = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)))
