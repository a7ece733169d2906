import { animations } from './animations'
import type { AnimationName, Pictures } from './phone'

type Picture = HTMLElement | SVGElement
type Value = string | number | boolean
type Update = (element: Picture) => void

/** Caches an element and its current values. If it doesn't exist yet, its updates are pending. */
interface Cached {
  element?: Picture
  values: Map<string, Value>
  pending: Map<string, Update>
}

/** The pictures of a screen in the page. */
export function browserPictures(screen: HTMLElement): Pictures & {
  /** Adds markup to the screen, and applies the updates that its elements have missed. */
  add: (markup: string) => void
} {
  const cache = new Map<string, Cached>()
  const find = (id: string) => screen.querySelector<Picture>(`#${CSS.escape(id)}`) ?? undefined

  function cachedFor(id: string): Cached {
    let cached = cache.get(id)
    if (!cached) cache.set(id, (cached = { element: find(id), values: new Map(), pending: new Map() }))
    return cached
  }
  /** Updates a property of an element, unless it already has this value. */
  function set(id: string, property: string, value: Value, update: Update) {
    const { element, values, pending } = cachedFor(id)
    if (values.get(property) === value) return
    values.set(property, value)
    if (element) update(element)
    else pending.set(property, update)
  }

  return {
    add(markup) {
      screen.insertAdjacentHTML('beforeend', markup)
      for (const [id, cached] of cache) {
        if (cached.element || !(cached.element = find(id))) continue
        for (const update of cached.pending.values()) update(cached.element)
      }
    },
    show: (id, on) => set(id, 'shown', on, (element) => void element.toggleAttribute('hidden', !on)),
    write: (id, text) => set(id, 'text', text, (element) => void (element.textContent = String(text))),
    fill: (id, share) => set(id, 'share', share, ({ style }) => void (style.strokeDasharray = `${100 * share} 200`)),
    mark: (id, state, on) => set(id, `is ${state}`, on, ({ classList }) => void classList.toggle(state, on)),
    // In SVG, these percentages refer to the whole picture, not to the element.
    place: (id, x, y) => set(id, 'place', `${x}% ${y}%`, ({ style }) => void (style.translate = `${x}% ${y}%`)),
    turn: (id, degrees) => set(id, 'turn', degrees, ({ style }) => void (style.rotate = `${degrees}deg`)),
    play(id, animation, ms) {
      const { element } = cachedFor(id)
      if (element) animate(element, animation, ms)
    },
    leave(id, animation, ms, to = [0, 0]) {
      set(id, 'shown', false, (element) => {
        animate(element, animation, ms, to)
        element.toggleAttribute('hidden', true)
      })
    },
  }
}

function animate(element: Picture, name: AnimationName, ms: number, [x, y]: readonly [x: number, y: number] = [0, 0]) {
  for (const { selector, copy, keyframes } of animations[name] ?? []) {
    if (!element.matches(selector)) continue
    if (!copy) {
      element.animate(keyframes, ms)
      continue
    }
    const clone = element.cloneNode() as Picture
    clone.removeAttribute('id')
    clone.classList.remove('target')
    clone.classList.add(copy)
    clone.style.setProperty('--to-x', `${x}%`)
    clone.style.setProperty('--to-y', `${y}%`)
    element.after(clone)
    clone.animate(keyframes, ms).onfinish = () => clone.remove()
  }
}
