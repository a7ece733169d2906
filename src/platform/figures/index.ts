import type { Pictures } from '../phone'
import type { Figure, Message, Update } from './painter'
import Painter from './painter?worker&inline' // part of the game's code, so that it can't fail to load

const MENU = 'game-menu' // covers all figures

/** Draws the hero and the creatures on a canvas in a worker. */
export function openFigures(stage: HTMLElement) {
  const painter = new Painter()
  const post = (message: Message, ...transferred: Transferable[]) => painter.postMessage(message, transferred)

  // All screens share one canvas, because a new canvas would show its drawings only some frames later.
  const canvas = document.createElement('canvas')
  canvas.className = 'layer figures'
  const offscreen = canvas.transferControlToOffscreen()
  post({ canvas: offscreen }, offscreen)

  let lastSize = ''
  new ResizeObserver(([entry]) => {
    const { width, height } = entry!.contentRect
    const size = [Math.round(width * devicePixelRatio), Math.round(height * devicePixelRatio)] as const
    if (width < height || lastSize === `${size}`) return // not visible in portrait orientation
    lastSize = `${size}`
    post({ size })
  }).observe(stage)

  let currentScreen = 0
  return {
    /** Sets the models of all figures, as JSON. Must be called before the first island opens. */
    setModels: (models: string) => post({ models }),

    /** Hides all figures until an island opens. */
    clear() {
      currentScreen++
      canvas.style.opacity = '0' // it still shows the figures of the last island
      stage.append(canvas)
      post({ figures: [] })
    },

    /**
     * Shows the figures of an island. `placeholders` contains an element for each of them. Returns the pictures of the
     * island: updates of figures go to the worker, all others to `others`.
     */
    show(placeholders: Element, others: Pictures): Pictures {
      const figures = Array.from(placeholders.children, readFigure)
      const ids = new Set(Array.from(placeholders.querySelectorAll('[id]'), ({ id }) => id))
      canvas.style.opacity = '0' // it still shows the figures of the last island
      placeholders.replaceWith(canvas)
      const screen = ++currentScreen
      let isDrawn = false
      const updates: Update[] = []
      // Posts the figures after the island's first frame. Earlier, they would show on the last island.
      requestAnimationFrame(() =>
        setTimeout(() => {
          isDrawn = true
          if (screen !== currentScreen) return
          post({ figures, updates: updates.splice(0) })
          painter.onmessage = () => {
            if (screen === currentScreen) canvas.style.opacity = '' // these figures are on the canvas now
          }
        }),
      )
      function send(update: Update) {
        if (isDrawn && !updates.length) queueMicrotask(() => post({ updates: updates.splice(0) }))
        updates.push(update)
      }
      // The game often repeats a value. Don't send it again.
      const sent = new Map<string, string>()
      function sendChange(update: Update, property: string, value: string) {
        if (sent.get(property) === value) return
        sent.set(property, value)
        send(update)
      }
      return {
        ...others,
        show(id, on) {
          if (ids.has(id)) return send(['show', id, on])
          others.show(id, on)
          if (id === MENU) post({ covered: on && stage.querySelector(`#${MENU}`) !== null }) // it may still be loading
        },
        place: (id, x, y, ms = 0) =>
          ids.has(id) ? sendChange(['place', id, x, y, ms], `place ${id}`, `${x} ${y}`) : others.place(id, x, y),
        turn: (id, degrees, ms = 0) =>
          ids.has(id) ? sendChange(['turn', id, degrees, ms], `turn ${id}`, `${degrees}`) : others.turn(id, degrees),
        mark: (id, state, on) =>
          ids.has(id) ? sendChange(['mark', id, state, on], `${state} ${id}`, `${on}`) : others.mark(id, state, on),
        play: (id, animation, ms) => (ids.has(id) ? send(['play', id, animation, ms]) : others.play(id, animation, ms)),
        leave: (id, animation, ms, to = [0, 0]) =>
          ids.has(id) ? send(['leave', id, animation, ms, to]) : others.leave(id, animation, ms, to),
      }
    },
  }
}

function readFigure(element: Element): Figure {
  const place = (element as HTMLElement).dataset.place!.split(' ').map(Number) as Figure['place']
  const parts = Array.from(element.querySelectorAll('*'), (part) => ({
    id: part.id,
    name: part.className,
    hidden: part.hasAttribute('hidden'),
  }))
  return { model: element.className, place, parts: [{ id: element.id, name: 'whole', hidden: false }, ...parts] }
}
