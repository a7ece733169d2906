/** The way of an element: from where it was seen to where it was told to be, and on from there with even steps. */
interface Way {
  animation: Animation
  from: number[]
  to: number[]
  /** Nothing but zeros if it stands still at the end. */
  step: number[]
  ms: number
  /** How many steps it has been told since the first. */
  steps: number
}

const LATE = 17 // ms that a step may come late before the element stands still
const LONGEST_WAY = 100 // steps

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
  let way: Way | undefined
  let standing: ReturnType<typeof setTimeout>

  function stand() {
    element.style[property] = css(value)
    way?.animation.cancel()
    way = undefined
  }

  function setOut(from: number[], ms: number, further: number[]) {
    stand()
    const first = ms + LATE
    // The end is far away even if it stands still: a browser is busy with each frame before an animation ends.
    const duration = first + LONGEST_WAY * ms
    const end = value.map((part, i) => part + LONGEST_WAY * further[i]!)
    const keyframes = [{ at: from }, { at: value, offset: first / duration }, { at: end }]
    const animation = element.animate(
      keyframes.map(({ at, offset }) => ({ [property]: css(at), offset })),
      duration,
    )
    animation.startTime = document.timeline.currentTime // otherwise it would wait for a frame
    way = { animation, from, to: value, step: further, ms, steps: 0 }
  }

  return (next, ms = 0) => {
    const last = value.length ? value : next
    const lastStep = step
    step = next.map((part, i) => part - last[i]!)
    value = next
    clearTimeout(standing)
    if (!ms) return stand()
    if (way && isSame(step, way.step) && isOn(way, ms)) way.steps++
    else {
      // Who walks will go on. A turn is often over at once.
      const goesOn = property === 'translate' || isSame(step, lastStep)
      setOut(way ? seen(way) : last, ms, goesOn ? step : step.map(() => 0))
    }
    standing = setTimeout(stand, ms + LATE)
  }
}

const isSame = (a: number[], b: number[]) => a.every((part, i) => Math.abs(part - b[i]!) < 0.001)

const timeOf = ({ animation }: Way) => Number(animation.currentTime)

/** Whether its next step comes at about this time. */
const isOn = (way: Way, ms: number) =>
  way.ms === ms && way.steps < LONGEST_WAY - 2 && Math.abs(timeOf(way) - (way.steps + 1) * ms) < ms

function seen(way: Way): number[] {
  const { from, to, step, ms } = way
  const beyond = timeOf(way) - (ms + LATE)
  if (beyond > 0) return to.map((part, i) => part + (step[i]! * beyond) / ms)
  return to.map((part, i) => part + ((part - from[i]!) * beyond) / (ms + LATE))
}
