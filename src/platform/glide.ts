/** The way of an element: from where it was seen to where it was told to be, and on from there with even steps. */
interface Way {
  from: number[]
  to: number[]
  /** Nothing but zeros if it stands still at the end. */
  step: number[]
  ms: number
}

const LATE = 17 // ms that a step may come late before the element stands still
const LONGEST_WAY = 100 // steps
const SLOW_TURN = 5 // degrees

/**
 * Moves or turns an element. The function that it gives back takes the next value, and the time to get there. While that
 * lies on its way, or no further from it than `tolerance`, the element runs on by itself: then it costs nothing, and
 * moves evenly even if the steps do not come so.
 */
export function glider(
  element: HTMLElement | SVGElement,
  property: 'translate' | 'rotate',
  css: (value: number[]) => string,
  tolerance: number,
): (value: number[], ms?: number) => void {
  let value: number[] = []
  let step: number[] = []
  let way: Way | undefined
  let standing: ReturnType<typeof setTimeout>
  // Once there, it stays: a browser sorts all layers anew when an element begins or ceases to be animated.
  let animation: Animation | undefined

  function draw(keyframes: { at: number[]; offset?: number }[], duration: number) {
    animation ??= element.animate([], duration)
    const effect = animation.effect as KeyframeEffect
    effect.setKeyframes(keyframes.map(({ at, offset }) => ({ [property]: css(at), offset })))
    effect.updateTiming({ duration })
    return animation
  }

  function stand() {
    way = undefined
    if (!animation) element.style[property] = css(value)
    else {
      draw([{ at: value }, { at: value }], 1).pause()
      animation.currentTime = 0
    }
  }

  function setOut(from: number[], ms: number, further: number[]) {
    const first = ms + LATE
    // The end is far away even if it stands still: a browser is busy with each frame before an animation ends.
    const duration = first + LONGEST_WAY * ms
    const end = value.map((part, i) => part + LONGEST_WAY * further[i]!)
    const running = draw([{ at: from }, { at: value, offset: first / duration }, { at: end }], duration)
    running.startTime = document.timeline.currentTime // otherwise it would wait for a frame
    way = { from, to: value, step: further, ms }
  }

  return (next, ms = 0) => {
    const last = value.length ? value : next
    const lastStep = step
    step = next.map((part, i) => part - last[i]!)
    value = next
    clearTimeout(standing)
    if (!ms || (!way && isNear(next, last, 0))) return stand()
    const time = Number(animation?.currentTime)
    if (!way || !leadsTo(way, time, next, ms, tolerance)) {
      // Who walks will go on. A turn is often over at once, unless it is slow.
      const goesOn = property === 'translate' || isNear(next, last, SLOW_TURN) || isNear(step, lastStep, 0.001)
      setOut(way ? placeOn(way, time) : last, ms, goesOn ? step : step.map(() => 0))
    }
    standing = setTimeout(stand, ms + LATE)
  }
}

const isNear = (a: number[], b: number[], tolerance: number) =>
  a.every((part, i) => Math.abs(part - b[i]!) <= tolerance)

/** Whether somebody on this way will be at the next place when he should. */
function leadsTo(way: Way, time: number, next: number[], ms: number, tolerance: number): boolean {
  const arrival = time + ms + LATE
  return way.ms === ms && arrival < LONGEST_WAY * ms && isNear(placeOn(way, arrival), next, tolerance)
}

function placeOn({ from, to, step, ms }: Way, time: number): number[] {
  const beyond = time - (ms + LATE)
  if (beyond > 0) return to.map((part, i) => part + (step[i]! * beyond) / ms)
  return to.map((part, i) => part + ((part - from[i]!) * beyond) / (ms + LATE))
}
