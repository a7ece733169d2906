import { describe, expect, it } from 'vitest'
import { seeded } from '../src/game/random'
import { boxAt } from '../src/game/walls'
import { islands } from '../src/islands'
import { controls as places } from '../src/layout/controls'
import type { Island } from '../src/islands/island'
import type { Place } from '../src/islands/walls'
import { isWalker } from '../src/islands/things'
import { drawActions } from '../src/screens/actions'
import { barriersOf } from '../src/shell/barriers'
import { continueOn, forwards, hold } from './play'

// Half of a button, of a fixed control and of the character's body, in units of the 2224 x 1668 picture.
const BUTTON = 95
const CONTROL = 80
const BODY = 50
const TOUCH = 3 // px by which they may overlap

const controls = Object.values(places).map(([x, y]) => ({ x: x / 22.24, y: y / 16.68 }))

const buttonsOf = (island: Island) =>
  new Map(
    [...drawActions(island).matchAll(/<g id="([^"]+)"[^>]*translate:([\d.]+)% ([\d.]+)%/g)].map(([, id, x, y]) => [
      id!,
      { x: Number(x), y: Number(y) },
    ]),
  )

const isWayOut = (id: string) => id.startsWith('door')

/** The buttons that show at each place where the character can stand. */
function* standsOf(island: Island): Generator<{ at: Place; ids: string[] }> {
  const [shore, ...barriers] = barriersOf(island, new Map()).forwards
  for (let x = -4; x < 97; x++)
    for (let y = -6; y < 94; y++) {
      const at = { x, y }
      if (boxAt(shore!, at)) continue
      const met = barriers.filter((barrier) => !(barrier.thing && isWalker(barrier.thing)) && boxAt(barrier, at))
      yield {
        at,
        ids: met.flatMap(({ name, thing, button }) => (thing ? `atak-${name.replace(' ', '')}` : (button ?? []))),
      }
    }
}

describe.each([
  { width: 844, height: 390 },
  { width: 1024, height: 768 },
])('on a display of $width x $height', ({ width, height }) => {
  const unit = Math.sqrt((width * height) / (2224 * 1668))
  const covers = (a: Place, b: Place, radii: number) =>
    Math.hypot(((a.x - b.x) * width) / 100, ((a.y - b.y) * height) / 100) < radii * unit - TOUCH

  it('the buttons of the islands leave free the character, the controls and each other', () => {
    const covered = new Set<string>()
    for (const island of islands) {
      const buttons = buttonsOf(island)
      const note = (what: string, id: string) => covered.add(`island ${island.number}: ${what} by ${id}`)
      for (const [id, place] of buttons)
        if (!id.startsWith('block') && controls.some((control) => covers(place, control, BUTTON + CONTROL)))
          note('a control', id)
      for (const { at, ids } of standsOf(island))
        for (const id of ids) {
          const place = buttons.get(id)!
          if (covers(place, { x: at.x + 3.6, y: at.y + 7 }, BUTTON + BODY)) note('the character', id)
          for (const other of ids) if (other !== id && covers(place, buttons.get(other)!, 2 * BUTTON)) note(other, id)
        }
    }
    expect([...covered]).toEqual([])
  })
  it.each([11, 25])('turtles and crabs of island %i bring their buttons to free places', (number) => {
    const island = islands[number - 1]!
    const fixed = buttonsOf(island)
    const ids = island.things.map(({ button }) => `atak-${button}`).concat([...fixed.keys()].filter(isWayOut))
    const game = continueOn(number, { objHealthCharKey: { healthNumber: 1e9 } })
    const random = seeded(number)
    const covered = new Set<string>()
    for (let walk = 0; walk < 1500; walk++) {
      hold(game, 'btn-left', 900 * random())
      hold(game, forwards(game), 1500 * random())
      const shown = ids.filter((id) => game.shown(id))
      const places = shown.map((id) => fixed.get(id) ?? game.place(id))
      places.forEach((place, i) => {
        const other = places.findIndex((one, j) => j > i && covers(place, one, 2 * BUTTON))
        if (other > 0) covered.add(`${shown[i]} and ${shown[other]}`)
      })
    }
    expect([...covered]).toEqual([])
  })
})

it.each([11, 16, 22])('no attack button slips away from under the thumb on island %i', (number) => {
  const { things } = islands[number - 1]!
  for (const { x, y } of things.filter(isWalker)) {
    const game = continueOn(number, { objKey: { x: x + 12, y, rotate: 270 }, objHealthCharKey: { healthNumber: 1e9 } })
    game.touch(forwards(game))
    let last = new Map<string, Place>()
    for (let time = 0; time < 20_000; time += 50) {
      game.advance(50)
      const shown = things.map(({ button }) => `atak-${button}`).filter((id) => game.shown(id))
      const places = new Map(shown.map((id) => [id, { ...game.place(id) }]))
      for (const [id, place] of places) expect(place, id).toEqual(last.get(id) ?? place)
      last = places
    }
  }
})
