import { pages } from '../game/visit'
import { islandOf } from '../islands'
import { fitControls } from '../layout/controls'
import { makeClock } from '../platform/clock'
import type { ScreenName } from '../platform/phone'
import { controlsPicture, islandPicture, menuPicture, startPicture } from '../screens/pictures'
import { runGame } from '../shell/game'
import { type Element, readElements } from './markup'
import { headlessPhone } from './phone'
import { headlessPictures, type HeadlessPictures } from './pictures'

/** The headless game, for tests, bots and benchmarks. It runs the same code as the game in the browser. */
export interface HeadlessGame {
  /** Puts a finger on an element. Does nothing if the element is hidden or covered by a page. */
  touch(id: string): void
  lift(id: string): void
  /** Lets time pass. */
  advance(ms: number): void
  shown(id: string): boolean
  text(id: string): string
  /** An element's position in percent of the island, and its rotation in degrees. */
  place(id: string): { x: number; y: number; rotate: number }
  /** The saved records by key. */
  store(): Record<string, unknown>
  readonly screen: ScreenName
  /** How many full-screen ads the game has requested. */
  readonly ads: number
  /** The ids of elements that the game has updated although they don't exist. Should always be empty. */
  readonly missing: string[]
}

export function openGame({
  store: records = {},
  random = Math.random,
}: { store?: Record<string, unknown>; random?: () => number } = {}): HeadlessGame {
  const clock = makeClock()
  const texts = new Map(Object.entries(records).map(([key, record]) => [key, JSON.stringify(record)]))
  const missing = new Set<string>()
  const fingers = new Map<string, () => void>()
  let screen: ScreenName = 'start'
  let ads = 0
  let pictures!: HeadlessPictures

  const adService = { start() {}, fullScreen: () => void ads++ }
  const game = runGame({ ...headlessPhone(texts), clock, random, ads: adService }, (name, ready) => {
    screen = name
    pictures = headlessPictures(elementsOf(name), missing)
    ready(pictures)
  })

  const shown = (id: string) => {
    const element = pictures.elements.get(id)
    return element !== undefined && pictures.isShown(element)
  }
  return {
    touch(id) {
      const path = pathOf(hitElement(pictures.elements, id))
      const ownPage = pages.findIndex((page) => path.includes(page))
      if (!shown(id) || pages.some((page, i) => i > ownPage && shown(page))) return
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

/** The element that receives a touch: a button's hit area, or else the element itself. */
function hitElement(elements: Map<string, Element>, id: string): Element | undefined {
  const element = elements.get(id)
  if (!element || element.isHitArea) return element
  const hitAreas = [...elements.values()].filter((other) => other.isHitArea && pathOf(other).includes(id))
  return hitAreas.length === 1 ? hitAreas[0] : element
}

function pathOf(element: Element | undefined): string[] {
  const path = []
  for (let ancestor = element; ancestor; ancestor = ancestor.parent) if (ancestor.id) path.push(ancestor.id)
  return path
}

const cache = new Map<ScreenName, Map<string, Element>>()
let menu: Element[] | undefined

/** The elements of a screen, from the same markup that the browser gets. */
function elementsOf(name: ScreenName): Map<string, Element> {
  let elements = cache.get(name)
  if (!elements) cache.set(name, (elements = new Map(parseScreen(name).map((element) => [element.id, element]))))
  return elements
}

function parseScreen(name: ScreenName): Element[] {
  if (name === 'start') return readElements(startPicture())
  menu ??= readElements(menuPicture())
  const island = islandOf(name)!
  return [...readElements(islandPicture(island, true) + fitControls(controlsPicture(), island)), ...menu]
}
