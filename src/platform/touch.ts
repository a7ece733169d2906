import { watchVisibility } from './visibility'

// The second tap of a double tap is ignored if the first one has brought up another button at the same place.
const DOUBLE_TAP = { ms: 250, px: 16 }

const buttonOf = (target: Element) => target.closest('.hit') ?? target

/**
 * Calls `touch` for each finger that touches the stage, with the ids of the element that it hit and of its ancestors.
 * `touch` returns the handler for when the finger lifts. Until then, the finger holds its button, even if it drifts off.
 */
export function watchTouches(stage: HTMLElement, touch: (path: string[]) => () => void) {
  const fingers = new Map<number, { button: Element; lift: () => void }>()
  let last: { button: Element; x: number; y: number; time: number } | undefined

  stage.addEventListener('pointerdown', ({ button: mouseButton, pointerId, target, x, y, timeStamp: time }) => {
    if (mouseButton !== 0) return
    const button = buttonOf(target as Element)
    if (last && time - last.time < DOUBLE_TAP.ms && Math.hypot(x - last.x, y - last.y) < DOUBLE_TAP.px) {
      const nowThere = document.elementFromPoint(last.x, last.y)
      if (button !== last.button && nowThere && buttonOf(nowThere) !== last.button) return
    }
    last = { button, x, y, time }
    button.classList.add('held')
    fingers.set(pointerId, { button, lift: touch(pathOf(button, stage)) })
  })

  function lift(pointerId: number) {
    const finger = fingers.get(pointerId)
    if (!finger) return
    fingers.delete(pointerId)
    if (![...fingers.values()].some(({ button }) => button === finger.button)) finger.button.classList.remove('held')
    finger.lift()
  }
  const liftAll = () => [...fingers.keys()].forEach(lift)
  for (const type of ['pointerup', 'pointercancel'] as const)
    window.addEventListener(type, (event) => lift(event.pointerId))
  window.addEventListener('blur', liftAll)
  watchVisibility(liftAll)

  // Prevents context menus, magnifiers and zooming on long presses and double taps.
  for (const type of ['touchstart', 'contextmenu'])
    window.addEventListener(type, (event) => event.preventDefault(), { passive: false })
}

function pathOf(button: Element, stage: HTMLElement): string[] {
  const path = []
  for (let element: Element | null = button; element && element !== stage; element = element.parentElement)
    if (element.id) path.push(element.id)
  return path
}
