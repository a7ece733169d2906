import { pages } from '../game/visit'
import { islandOf } from '../islands'
import { fitControls } from '../layout/controls'
import { makeClock } from '../platform/clock'
import type { ScreenName } from '../platform/phone'
import { controlsPicture, islandPicture, menuPicture, startPicture } from '../screens/pictures'
import { runGame } from '../shell/game'
import { quietPhone } from './phone'
import { rememberPictures, type RememberedPictures } from './pictures'
import { type Element, readElements } from './tree'

/** The game without a phone, for tests, robots and measurements. It runs the same code. */
export interface RiggedGame {
  /** A finger comes down on an element; nothing happens if it does not show or lies under a page. */
  touch(id: string): void
  lift(id: string): void
  advance(ms: number): void
  shown(id: string): boolean
  text(id: string): string
  /** In percent of the island and in degrees. */
  place(id: string): { x: number; y: number; rotate: number }
  /** All that is stored, by its keys. */
  store(): Record<string, unknown>
  readonly screen: ScreenName
  /** How many full-screen ads have been asked for. */
  readonly ads: number
  /** Elements that the game drives, but that no picture has: always empty. */
  readonly missing: string[]
}

// They cover all that lies below them, the last one everything.
const PAGES = [...pages, 'game-loading']

export function openGame({
  store: records = {},
  random = Math.random,
}: { store?: Record<string, unknown>; random?: () => number } = {}): RiggedGame {
  const clock = makeClock()
  const texts = new Map(Object.entries(records).map(([key, record]) => [key, JSON.stringify(record)]))
  const missing = new Set<string>()
  const fingers = new Map<string, () => void>()
  let screen: ScreenName = 'start'
  let ads = 0
  let pictures!: RememberedPictures

  const service = { start() {}, fullScreen: () => void ads++ }
  const game = runGame({ ...quietPhone(texts), clock, random, ads: service }, (name, ready) => {
    screen = name
    pictures = rememberPictures(elementsOf(name), missing)
    ready(pictures)
  })

  const shown = (id: string) => {
    const element = pictures.elements.get(id)
    return element !== undefined && pictures.isShown(element)
  }
  return {
    touch(id) {
      const path = pathOf(touchedIn(pictures.elements, id))
      const page = PAGES.findIndex((one) => path.includes(one))
      if (!shown(id) || PAGES.some((one, i) => i > page && shown(one))) return
      fingers.set(id, game.touch(path))
    },
    lift(id) {
      fingers.get(id)?.()
      fingers.delete(id)
    },
    advance: (ms) => clock.advance(ms),
    shown,
    text: (id) => pictures.texts.get(id) ?? pictures.elements.get(id)?.text ?? '',
    place: (id) => ({ x: 0, y: 0, rotate: 0, ...pictures.places.get(id) }),
    store: () => Object.fromEntries([...texts].map(([key, text]) => [key, JSON.parse(text)])),
    get screen() {
      return screen
    },
    get ads() {
      return ads
    },
    get missing() {
      return [...missing]
    },
  }
}

/** Who touches a button touches the transparent area that covers it. */
function touchedIn(elements: Map<string, Element>, id: string): Element | undefined {
  const element = elements.get(id)
  if (!element || element.isHit) return element
  const inside = [...elements.values()].filter((one) => one.isHit && pathOf(one).includes(id))
  return inside.length === 1 ? inside[0] : element
}

function pathOf(element: Element | undefined): string[] {
  const path = []
  for (let one = element; one; one = one.around) if (one.id) path.push(one.id)
  return path
}

const read = new Map<ScreenName, Map<string, Element>>()
let shared: Element[] | undefined

/** The elements of a screen, read once from the same pictures that a phone shows. */
function elementsOf(name: ScreenName): Map<string, Element> {
  let elements = read.get(name)
  if (!elements) read.set(name, (elements = new Map(elementsIn(name).map((element) => [element.id, element]))))
  return elements
}

function elementsIn(name: ScreenName): Element[] {
  if (name === 'start') return readElements(startPicture())
  shared ??= readElements(menuPicture())
  const island = islandOf(name)!
  return [...readElements(islandPicture(island, true) + fitControls(controlsPicture(), island)), ...shared]
}
