import { movements } from './movements'
import type { Movement, Pictures } from './phone'

type Picture = HTMLElement | SVGElement
type Fact = string | number | boolean

/** What an element has been told, and what it will show as soon as it is there. */
interface Told {
  element?: Picture
  facts: Map<string, Fact>
  waiting: Map<string, (element: Picture) => void>
}

/** The pictures of a screen. */
export function browserPictures(screen: HTMLElement): Pictures & {
  /** Adds pictures that were not needed at first. They show at once what their elements have been told. */
  add: (markup: string) => void
} {
  const all = new Map<string, Told>()
  const find = (id: string) => screen.querySelector<Picture>(`#${CSS.escape(id)}`) ?? undefined

  function toldOf(id: string): Told {
    let told = all.get(id)
    if (!told) all.set(id, (told = { element: find(id), facts: new Map(), waiting: new Map() }))
    return told
  }
  function tell(id: string, name: string, fact: Fact, write: (element: Picture) => void) {
    const { element, facts, waiting } = toldOf(id)
    if (facts.get(name) === fact) return
    facts.set(name, fact)
    if (element) write(element)
    else waiting.set(name, write)
  }

  return {
    add(markup) {
      screen.insertAdjacentHTML('beforeend', markup)
      for (const [id, told] of all) {
        if (told.element || !(told.element = find(id))) continue
        for (const write of told.waiting.values()) write(told.element)
      }
    },
    show: (id, on) => tell(id, 'shown', on, (element) => void element.toggleAttribute('hidden', !on)),
    write: (id, text) => tell(id, 'text', text, (element) => void (element.textContent = String(text))),
    fill: (id, share) => tell(id, 'share', share, ({ style }) => void (style.strokeDasharray = `${100 * share} 200`)),
    mark: (id, look, on) => tell(id, `is ${look}`, on, ({ classList }) => void classList.toggle(look, on)),
    // Percent of the island: a picture counts them in itself.
    place: (id, x, y) => tell(id, 'place', `${x}% ${y}%`, ({ style }) => void (style.translate = `${x}% ${y}%`)),
    turn: (id, degrees) => tell(id, 'turn', degrees, ({ style }) => void (style.rotate = `${degrees}deg`)),
    play(id, movement, ms) {
      const { element } = toldOf(id)
      if (element) move(element, movement, ms)
    },
    leave(id, movement, ms, to = [0, 0]) {
      tell(id, 'shown', false, (element) => {
        move(element, movement, ms, to)
        element.toggleAttribute('hidden', true)
      })
    },
  }
}

function move(element: Picture, movement: Movement, ms: number, [x, y]: readonly [x: number, y: number] = [0, 0]) {
  for (const { looks, copy, keyframes } of movements[movement] ?? []) {
    if (!element.matches(looks)) continue
    if (!copy) {
      element.animate(keyframes, ms)
      continue
    }
    const moving = element.cloneNode() as Picture
    moving.removeAttribute('id')
    moving.classList.remove('target')
    moving.classList.add(copy)
    moving.style.setProperty('--to-x', `${x}%`)
    moving.style.setProperty('--to-y', `${y}%`)
    element.after(moving)
    moving.animate(keyframes, ms).onfinish = () => moving.remove()
  }
}
