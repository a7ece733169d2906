const SETTLED = 300 // ms from when a screen shows

export type Idle = ReturnType<typeof openIdle>

/**
 * Lets work that can wait run bit by bit: one piece a frame, and none while a screen opens. A touch then never waits for
 * more than one piece.
 */
export function openIdle() {
  let busyUntil = 0
  let last = Promise.resolve()
  async function nextFreeFrame() {
    do await frameDrawn()
    while (performance.now() < busyUntil)
  }
  return {
    /** Resolves when it is the caller's turn to do one piece of work. */
    turn: () => (last = last.then(nextFreeFrame)),
    /** A screen opens: all else waits until it has settled. */
    opening: () => void (busyUntil = Infinity),
    opened: () => void (busyUntil = performance.now() + SETTLED),
  }
}

const frameDrawn = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)))
