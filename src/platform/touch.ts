import { watchSight } from './sight'

// A second tap so soon and so near means what was there before the first one, and not what came up in its place.
const DOUBLE_TAP = { ms: 250, px: 16 }

const buttonOf = (hit: Element) => hit.closest('.hit') ?? hit

/**
 * Tells of every finger that comes down on the stage. `touch` gets the ids of what it hit, from the inside out, and
 * returns what happens as it lifts. Wherever the finger drifts, it keeps its button until then.
 */
export function watchTouches(stage: HTMLElement, touch: (path: string[]) => () => void) {
  const fingers = new Map<number, { button: Element; lift: () => void }>()
  let last: { button: Element; x: number; y: number; time: number } | undefined

  stage.addEventListener('pointerdown', ({ button: mouseButton, pointerId, target, x, y, timeStamp: time }) => {
    if (mouseButton !== 0) return
    const button = buttonOf(target as Element)
    if (last && time - last.time < DOUBLE_TAP.ms && Math.hypot(x - last.x, y - last.y) < DOUBLE_TAP.px) {
      const there = document.elementFromPoint(last.x, last.y)
      if (button !== last.button && there && buttonOf(there) !== last.button) return
    }
    last = { button, x, y, time }
    button.classList.add('held')
    fingers.set(pointerId, { button, lift: touch(pathOf(button, stage)) })
  })

  function lift(finger: number) {
    const held = fingers.get(finger)
    if (!held) return
    fingers.delete(finger)
    if (![...fingers.values()].some(({ button }) => button === held.button)) held.button.classList.remove('held')
    held.lift()
  }
  const liftAll = () => [...fingers.keys()].forEach(lift)
  for (const end of ['pointerup', 'pointercancel'] as const)
    window.addEventListener(end, (event) => lift(event.pointerId))
  window.addEventListener('blur', liftAll)
  watchSight(liftAll)

  // A finger that rests or taps twice brings up no menu, no magnifier and no zoom.
  for (const gesture of ['touchstart', 'contextmenu'])
    window.addEventListener(gesture, (event) => event.preventDefault(), { passive: false })
}

function pathOf(button: Element, stage: HTMLElement): string[] {
  const path = []
  for (let one: Element | null = button; one && one !== stage; one = one.parentElement) if (one.id) path.push(one.id)
  return path
}
