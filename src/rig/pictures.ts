import type { Pictures } from '../platform/phone'
import type { Element } from './markup'

/** Pictures that are never drawn. Tests can read their state. */
export interface HeadlessPictures extends Pictures {
  elements: Map<string, Element>
  isShown(element: Element): boolean
  texts: Map<string, string>
  places: Map<string, { x: number; y: number; rotate: number }>
}

/** Adds the ids of elements that the game updates although they don't exist to `missing`. */
export function headlessPictures(elements: Map<string, Element>, missing: Set<string>): HeadlessPictures {
  const shown = new Map<string, boolean>()
  const texts = new Map<string, string>()
  const places: HeadlessPictures['places'] = new Map()
  /** Returns whether an element exists. */
  function check(id: string): boolean {
    if (!elements.has(id)) missing.add(id)
    return elements.has(id)
  }
  const placeOf = (id: string) => {
    let place = places.get(id)
    if (!place) {
      check(id)
      places.set(id, (place = { x: 0, y: 0, rotate: 0 }))
    }
    return place
  }
  return {
    elements,
    texts,
    places,
    isShown(element) {
      for (let ancestor: Element | undefined = element; ancestor; ancestor = ancestor.parent)
        if (!(shown.get(ancestor.id) ?? !ancestor.hidden)) return false
      return true
    },
    show: (id, on) => void (check(id) && shown.set(id, on)),
    write: (id, text) => void (check(id) && texts.set(id, String(text))),
    fill: (id) => void check(id),
    place(id, x, y) {
      const place = placeOf(id)
      place.x = x
      place.y = y
    },
    turn(id, rotate) {
      placeOf(id).rotate = rotate
    },
    mark: (id) => void check(id),
    play: (id) => void check(id),
    leave: (id) => void (check(id) && shown.set(id, false)),
  }
}
