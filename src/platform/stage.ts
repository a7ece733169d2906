import type { IdleQueue } from './idle'
import { HEIGHT, unitOn, WIDTH } from './units'

/** The preloaded island. Its elements move from `remaining` to `screen`, where the browser lays them out. */
interface NextIsland {
  island: number
  screen: HTMLElement
  remaining: Promise<HTMLElement>
  layout?: Promise<void>
}

/**
 * Shows one screen at a time, and preloads the island that may come next, invisibly below it. Laying out an island takes
 * a slow phone about 100 ms. So this happens in advance, element by element. Opening the island lays out the rest.
 */
export function openStage(stage: HTMLElement, load: (island: number) => Promise<string>, idle: IdleQueue) {
  watchSize(stage)
  const first = stage.firstElementChild as HTMLElement
  const startMarkup = first.innerHTML
  let current: HTMLElement | undefined
  let next: NextIsland | undefined

  function startLoading(island: number): NextIsland {
    if (next?.island === island) return next
    next?.screen.remove()
    const screen = newScreen('next')
    stage.append(screen)
    next = { island, screen, remaining: load(island).then((markup) => newScreen('', markup)) }
    return next
  }
  async function layOut(loading: NextIsland) {
    const { children } = await loading.remaining
    while (loading === next && children.length) {
      await idle.turn()
      if (loading === next && children[0]) loading.screen.append(children[0])
    }
  }
  function show(screen: HTMLElement): HTMLElement {
    for (const other of [...stage.children]) if (other !== screen) other.remove()
    if (!screen.isConnected) stage.append(screen) // appending it again would repeat the layout
    screen.classList.remove('next')
    next = undefined
    return (current = screen)
  }

  return {
    /** index.html contains the first start screen. Later ones are copies. */
    showStart() {
      if (!current) return show(first)
      idle.resume()
      return show(newScreen('', startMarkup))
    },

    /** Resolves when the island is laid out, or when another screen has opened instead. */
    preload(island: number): Promise<void> {
      const loading = startLoading(island)
      return (loading.layout ??= layOut(loading))
    },

    /** Resolves to undefined if another screen has opened since. */
    async open(island: number): Promise<HTMLElement | undefined> {
      idle.pause()
      const loading = startLoading(island)
      const remaining = await loading.remaining
      if (loading !== next) return undefined
      loading.screen.append(...remaining.children)
      idle.resume()
      return show(loading.screen)
    },

    shows: (screen: HTMLElement) => screen === current,
  }
}

function newScreen(className: string, markup = ''): HTMLElement {
  const screen = document.createElement('div')
  screen.className = `screen ${className}`
  screen.innerHTML = markup
  return screen
}

/**
 * Updates the CSS variables that depend on the size of the stage: `--s` is the px per unit of the island's picture, for
 * elements that don't stretch. `--ux` and `--uy` undo the stretch within a picture that fills the stage.
 */
function watchSize(stage: HTMLElement) {
  new ResizeObserver(([entry]) => {
    const { width, height } = entry!.contentRect
    const unit = unitOn(width, height)
    const sizes = { s: unit, ux: (unit * WIDTH) / width, uy: (unit * HEIGHT) / height }
    for (const [name, size] of Object.entries(sizes)) stage.style.setProperty(`--${name}`, String(size))
  }).observe(stage)
}
