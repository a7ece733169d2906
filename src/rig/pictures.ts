import type { Pictures } from '../platform/phone'
import type { Element } from './tree'

/** Pictures that nobody sees: they remember what they were told. */
export interface RememberedPictures extends Pictures {
  elements: Map<string, Element>
  isShown(element: Element): boolean
  texts: Map<string, string>
  places: Map<string, { x: number; y: number; rotate: number }>
}

/** `missing` takes the ids of elements that the game drives, but that no picture has. */
export function rememberPictures(elements: Map<string, Element>, missing: Set<string>): RememberedPictures {
  const shown = new Map<string, boolean>()
  const texts = new Map<string, string>()
  const places: RememberedPictures['places'] = new Map()
  const known = (id: string) => elements.has(id) || !missing.add(id)
  const placeOf = (id: string) => {
    let place = places.get(id)
    if (!place) {
      known(id)
      places.set(id, (place = { x: 0, y: 0, rotate: 0 }))
    }
    return place
  }
  return {
    elements,
    texts,
    places,
    isShown(element) {
      for (let one: Element | undefined = element; one; one = one.around)
        if (!(shown.get(one.id) ?? !one.hidden)) return false
      return true
    },
    show: (id, on) => void (known(id) && shown.set(id, on)),
    write: (id, text) => void (known(id) && texts.set(id, String(text))),
    fill: (id) => void known(id),
    place(id, x, y) {
      const place = placeOf(id)
      place.x = x
      place.y = y
    },
    turn(id, rotate) {
      placeOf(id).rotate = rotate
    },
    mark: (id) => void known(id),
    play: (id) => void known(id),
    leave: (id) => void (known(id) && shown.set(id, false)),
  }
}
