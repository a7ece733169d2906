/*
 * Measures whether round touch buttons overlap one another, the controls or the hero's body.
 * Places are percentages of the picture, and `covers` turns them into pixels for the display under
 * test. Buttons with a fixed place are read from the drawn markup and checked for the spots where
 * the hero can stand; those of walking creatures are checked in headless games, with seeded walks
 * or step by step.
 */
import { describe, expect, it } from 'vitest'
import { seeded } from '../src/game/random'
import { boxAt } from '../src/game/walls'
import { islands } from '../src/islands'
import { controls } from '../src/layout/controls'
import type { Island } from '../src/islands/island'
import type { Place } from '../src/islands/walls'
import { isWalker } from '../src/islands/things'
import { drawActions } from '../src/screens/actions'
import { barriersOf } from '../src/shell/barriers'
import { continueOn, forwards, hold } from './play'

// Radii in units of the 2224 x 1668 picture.
const BUTTON = 95
const CONTROL = 80
const BODY = 50 // of the hero
const MAX_OVERLAP = 3 // px

const controlPlaces = Object.values(controls).map(([x, y]) => ({ x: x / 22.24, y: y / 16.68 }))

/**
 * Reads the places from the markup, so the test measures what is drawn. A group without a
 * `translate` in plain percentages gets no entry.
 */
const buttonsOf = (island: Island) =>
  new Map(
    [...drawActions(island).matchAll(/<g id="([^"]+)"[^>]*translate:([\d.]+)% ([\d.]+)%/g)].map(([, id, x, y]) => [
      id!,
      { x: Number(x), y: Number(y) },
    ]),
  )

/** All places where the hero can stand, with the buttons that show there. */
function* heroPlaces(island: Island): Generator<{ at: Place; ids: string[] }> {
  const [shore, ...barriers] = barriersOf(island, new Map()).forwards
  for (let x = -4; x < 97; x++)
    for (let y = -6; y < 94; y++) {
      const at = { x, y }
      if (boxAt(shore!, at)) continue
      // Walkers are left out because their buttons have no fixed place; the tests further down
      // play the game to find them.
      const touched = barriers.filter((barrier) => !(barrier.thing && isWalker(barrier.thing)) && boxAt(barrier, at))
      // A thing named `stone 4` gives `atak-stone4`. A barrier without a thing gives its own
      // button, or nothing if it has none.
      yield {
        at,
        ids: touched.flatMap(({ name, thing, button }) => (thing ? `atak-${name.replace(' ', '')}` : (button ?? []))),
      }
    }
}

describe.each([
  { width: 844, height: 390 },
  { width: 1024, height: 768 },
])('on a display of $width x $height', ({ width, height }) => {
  // Scales by area: 844 x 390 gives about 0.298, so a button's radius is 28.3 px there, and two
  // centres may come as close as 56.6 - 3 = 53.6 px.
  const unit = Math.sqrt((width * height) / (2224 * 1668))
  const covers = (a: Place, b: Place, radii: number) =>
    Math.hypot(((a.x - b.x) * width) / 100, ((a.y - b.y) * height) / 100) < radii * unit - MAX_OVERLAP

  it('no island button covers the hero, a control or another button', () => {
    const covered = new Set<string>()
    for (const island of islands) {
      const buttons = buttonsOf(island)
      const report = (what: string, id: string) => covered.add(`island ${island.number}: ${id} covers ${what}`)
      for (const [id, place] of buttons)
        if (!id.startsWith('block') && controlPlaces.some((control) => covers(place, control, BUTTON + CONTROL)))
          report('a control', id)
      for (const { at, ids } of heroPlaces(island))
        for (const id of ids) {
          const place = buttons.get(id)!
          // The hero's place is not the middle of his body, hence the offset.
          if (covers(place, { x: at.x + 3.6, y: at.y + 7 }, BUTTON + BODY)) report('the hero', id)
          for (const other of ids) if (other !== id && covers(place, buttons.get(other)!, 2 * BUTTON)) report(other, id)
        }
    }
    expect([...covered]).toEqual([])
  })
  it.each([11, 25])('the buttons of turtles and crabs on island %i cover no other button', (number) => {
    const island = islands[number - 1]!
    const fixed = buttonsOf(island)
    const ids = island.things
      .map(({ word }) => `atak-${word}`)
      .concat([...fixed.keys()].filter((id) => id.startsWith('door')))
    const game = continueOn(number, { objHealthCharKey: { healthNumber: 1e9 } })
    const random = seeded(number)
    const covered = new Set<string>()
    for (let walk = 0; walk < 1500; walk++) {
      hold(game, 'btn-left', 900 * random())
      hold(game, forwards(game), 1500 * random())
      const shown = ids.filter((id) => game.shown(id))
      const places = shown.map((id) => fixed.get(id) ?? game.place(id))
      places.forEach((place, i) => {
        // `j > i` looks at each pair once and makes a match at least 1, so `other > 0` below rules
        // out just the -1 for no match.
        const other = places.findIndex((other, j) => j > i && covers(place, other, 2 * BUTTON))
        if (other > 0) covered.add(`${shown[i]} and ${shown[other]}`)
      })
    }
    expect([...covered]).toEqual([])
  })
})

it.each([11, 16, 22])('attack buttons stay in place while they show on island %i', (number) => {
  const { things } = islands[number - 1]!
  for (const { x, y } of things.filter(isWalker)) {
    const game = continueOn(number, { objKey: { x: x + 12, y, rotate: 270 }, objHealthCharKey: { healthNumber: 1e9 } })
    // The button is not lifted, so the hero keeps walking towards the creature, which starts 12 to
    // his left.
    game.touch(forwards(game))
    let last = new Map<string, Place>()
    for (let time = 0; time < 20_000; time += 50) {
      game.advance(50)
      const shown = things.map(({ word }) => `atak-${word}`).filter((id) => game.shown(id))
      const places = new Map(shown.map((id) => [id, { ...game.place(id) }]))
      // A button that did not show 50 ms ago is compared with itself, so it may reappear
      // elsewhere. One that goes on showing must not move.
      for (const [id, place] of places) expect(place, id).toEqual(last.get(id) ?? place)
      last = places
    }
  }
})
