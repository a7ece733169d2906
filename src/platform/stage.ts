import type { Idle } from './idle'
import { HEIGHT, unitOn, WIDTH } from './units'

/** An island that may come next: its elements, and those that have not been laid out yet. */
interface Next {
  island: number
  screen: HTMLElement
  rest: Promise<HTMLElement>
  laidOut?: Promise<void>
}

/**
 * Shows one screen, and keeps the island that may come next beneath it, out of sight. To lay out an island takes a slow
 * phone a tenth of a second, so this is done ahead, element by element. What is left is done when the island opens.
 */
export function openStage(stage: HTMLElement, load: (island: number) => Promise<string>, idle: Idle) {
  watchSize(stage)
  const first = stage.firstElementChild as HTMLElement
  const startPicture = first.innerHTML
  let current: HTMLElement | undefined
  let next: Next | undefined

  function nextIs(island: number): Next {
    if (next?.island === island) return next
    next?.screen.remove()
    const screen = newScreen('next')
    stage.append(screen)
    next = { island, screen, rest: load(island).then((markup) => newScreen('', markup)) }
    return next
  }
  async function layOut(its: Next) {
    const { children } = await its.rest
    while (its === next && children.length) {
      await idle.turn()
      if (its === next && children[0]) its.screen.append(children[0])
    }
  }
  function put(screen: HTMLElement): HTMLElement {
    for (const other of [...stage.children]) if (other !== screen) other.remove()
    if (!screen.isConnected) stage.append(screen) // to move it would lay it out anew
    screen.classList.remove('next')
    next = undefined
    return (current = screen)
  }

  return {
    /** The page comes with its start screen. Later ones are new. */
    showStart() {
      if (!current) return put(first)
      idle.opened()
      return put(newScreen('', startPicture))
    },

    /** Resolves when all is laid out, or when another screen has come up instead. */
    preload(island: number): Promise<void> {
      const its = nextIs(island)
      return (its.laidOut ??= layOut(its))
    },

    /** Resolves to nothing if another screen has come up since. */
    async open(island: number): Promise<HTMLElement | undefined> {
      idle.opening()
      const its = nextIs(island)
      const rest = await its.rest
      if (its !== next) return undefined
      its.screen.append(...rest.children)
      idle.opened()
      return put(its.screen)
    },

    shows: (screen: HTMLElement) => screen === current,
  }
}

function newScreen(look: string, markup = ''): HTMLElement {
  const screen = document.createElement('div')
  screen.className = `screen ${look}`
  screen.innerHTML = markup
  return screen
}

/**
 * Keeps the sizes that the styles count with: the px of one unit of the island's picture for what keeps its shape, and
 * what undoes the stretch in a picture that fills the display.
 */
function watchSize(stage: HTMLElement) {
  new ResizeObserver(([entry]) => {
    const { width, height } = entry!.contentRect
    const unit = unitOn(width, height)
    const sizes = { s: unit, ux: (unit * WIDTH) / width, uy: (unit * HEIGHT) / height }
    for (const [name, size] of Object.entries(sizes)) stage.style.setProperty(`--${name}`, String(size))
  }).observe(stage)
}
