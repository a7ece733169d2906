import type { Pictures } from '../phone'
import type { Call, Figure, Message } from './painter'
import Painter from './painter?worker&inline' // within the game's code, so that it can't be missing

/** The page under which nothing of an island is seen. */
const COVER = 'game-menu'

/** Has a painter draw the hero and the creatures, in a thread of its own. */
export function openFigures(stage: HTMLElement) {
  const painter = new Painter()
  const tell = (message: Message, ...given: Transferable[]) => painter.postMessage(message, given)

  // One canvas for all screens. What is drawn on a new one is seen only some frames later.
  const canvas = document.createElement('canvas')
  canvas.className = 'layer figures'
  const drawing = canvas.transferControlToOffscreen()
  tell({ canvas: drawing }, drawing)

  let known = ''
  new ResizeObserver(([entry]) => {
    const { width, height } = entry!.contentRect
    const size = [Math.round(width * devicePixelRatio), Math.round(height * devicePixelRatio)] as const
    if (width < height || known === `${size}`) return // a phone that is held upright for a while finds all as it was
    known = `${size}`
    tell({ size })
  }).observe(stage)

  let islands = 0
  return {
    /** How each kind of figure is drawn. The painter must know it before an island opens. */
    learn: (models: string) => tell({ models }),

    /** Nobody is to be seen until an island opens. */
    leave() {
      islands++
      stage.append(canvas)
      tell({ figures: [] })
    },

    /** The pictures of an island. Those that `names` holds are drawn by the painter, all others as they were. */
    enter(names: Element, others: Pictures): Pictures {
      const figures = Array.from(names.children, readFigure)
      const ids = new Set(Array.from(names.querySelectorAll('[id]'), ({ id }) => id))
      names.replaceWith(canvas)
      const island = ++islands
      let isSeen = false
      const calls: Call[] = []
      // They come with the island's first frame. Until then one sees the last island, with those who were there.
      requestAnimationFrame(() =>
        setTimeout(() => {
          isSeen = true
          if (island === islands) tell({ figures, calls: calls.splice(0) })
        }),
      )
      function hear(call: Call) {
        if (isSeen && !calls.length) queueMicrotask(() => tell({ calls: calls.splice(0) }))
        calls.push(call)
      }
      // Whoever stands, or walks on, is told so again and again.
      const told = new Map<string, string>()
      function hearNews(call: Call, about: string, news: string) {
        if (told.get(about) === news) return
        told.set(about, news)
        hear(call)
      }
      return {
        ...others,
        show(id, on) {
          if (ids.has(id)) return hear(['show', id, on])
          others.show(id, on)
          if (id === COVER) tell({ covered: on && stage.querySelector(`#${COVER}`) !== null }) // it may still load
        },
        place: (id, x, y, ms = 0) =>
          ids.has(id) ? hearNews(['place', id, x, y, ms], `place ${id}`, `${x} ${y}`) : others.place(id, x, y),
        turn: (id, degrees, ms = 0) =>
          ids.has(id) ? hearNews(['turn', id, degrees, ms], `turn ${id}`, `${degrees}`) : others.turn(id, degrees),
        mark: (id, look, on) =>
          ids.has(id) ? hearNews(['mark', id, look, on], `${look} ${id}`, `${on}`) : others.mark(id, look, on),
        play: (id, movement, ms) => (ids.has(id) ? hear(['play', id, movement, ms]) : others.play(id, movement, ms)),
        leave: (id, movement, ms, to = [0, 0]) =>
          ids.has(id) ? hear(['leave', id, movement, ms, to]) : others.leave(id, movement, ms, to),
      }
    },
  }
}

function readFigure(whole: Element): Figure {
  const place = (whole as HTMLElement).dataset.place!.split(' ').map(Number) as Figure['place']
  const parts = Array.from(whole.querySelectorAll('*'), (part) => ({
    id: part.id,
    name: part.className,
    hidden: part.hasAttribute('hidden'),
  }))
  return { model: whole.className, place, parts: [{ id: whole.id, name: 'whole', hidden: false }, ...parts] }
}
