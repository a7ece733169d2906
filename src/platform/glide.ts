/** A run of even steps: from where the element was seen to where it was told to be, and on from there. */
interface Run {
  animation: Animation
  from: number[]
  to: number[]
  /** None if it is not known yet whether the steps go on like this. */
  step?: number[]
  ms: number
  /** How many steps it has been told since the first. */
  steps: number
}

const LATE = 17 // ms that a step may come late before the element stands still
const LONGEST_RUN = 100 // steps

/**
 * Moves or turns an element. The function that it gives back takes the next value, and the time to get there. While the
 * steps stay the same, the element runs on by itself: then they cost nothing, and it moves evenly even if they do not
 * come so.
 */
export function glider(
  element: HTMLElement | SVGElement,
  property: 'translate' | 'rotate',
  css: (value: number[]) => string,
): (value: number[], ms?: number) => void {
  let value: number[] = []
  let step: number[] = []
  let run: Run | undefined
  let standing: ReturnType<typeof setTimeout>

  function stand() {
    element.style[property] = css(value)
    run?.animation.cancel()
    run = undefined
  }

  function start(from: number[], ms: number, isSteady: boolean): Run {
    const first = ms + LATE
    const duration = isSteady ? first + LONGEST_RUN * ms : first
    const keyframes = [{ [property]: css(from) }, { [property]: css(value), offset: first / duration }]
    if (isSteady) keyframes.push({ [property]: css(value.map((part, i) => part + LONGEST_RUN * step[i]!)) })
    const animation = element.animate(keyframes, { duration, fill: 'forwards' })
    animation.startTime = document.timeline.currentTime // otherwise it would wait for a frame
    return { animation, from, to: value, step: isSteady ? step : undefined, ms, steps: 0 }
  }

  return (next, ms = 0) => {
    const last = value.length ? value : next
    const lastStep = step
    step = next.map((part, i) => part - last[i]!)
    value = next
    clearTimeout(standing)
    if (!ms) return stand()
    standing = setTimeout(stand, ms + LATE)
    const isSteady = step.every((part, i) => Math.abs(part - lastStep[i]!) < 0.001)
    if (run && isSteady && runsOn(run, ms)) return void run.steps++
    const from = run ? seen(run) : last
    run?.animation.cancel()
    run = start(from, ms, isSteady)
  }
}

const timeOf = ({ animation }: Run) => Number(animation.currentTime)

/** Whether the next step is one that a run takes anyway, at about this time. */
const runsOn = (run: Run, ms: number) =>
  run.step !== undefined &&
  run.ms === ms &&
  run.steps < LONGEST_RUN - 2 &&
  Math.abs(timeOf(run) - (run.steps + 1) * ms) < ms

function seen(run: Run): number[] {
  const { from, to, step, ms } = run
  const beyond = timeOf(run) - (ms + LATE)
  if (beyond > 0) return step ? to.map((part, i) => part + (step[i]! * beyond) / ms) : to
  return to.map((part, i) => part + ((part - from[i]!) * beyond) / (ms + LATE))
}
