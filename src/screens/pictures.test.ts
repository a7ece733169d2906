import { expect, it } from 'vitest'
import { islandOf } from '../islands'
import type { RegionName, Scenery } from '../islands/scenery'
import { type ItemKey, itemOf, items } from '../items'
import { define } from './drawings'
import { islandPicture, menuPicture, startPicture } from './pictures'
import { sceneryOf } from './scenery'

it.each([
  ['start screen', startPicture],
  ['menu', menuPicture],
])('the %s defines every element that it uses', (_, draw) => {
  const picture = draw().replaceAll("'", '"').replaceAll('%23', '#') // also in its images
  const used = [...picture.matchAll(/href="#([^"]+)"/g)].map(([, id]) => id)
  expect(used.filter((id) => !picture.includes(` id="${id}"`))).toEqual([])
})

it.each([
  [{ ...itemOf('ex5'), key: 'spade' as ItemKey }, 'spade has no drawing: src/screens/art/items/spade.svg is missing'],
  [{ ...itemOf('stone'), kind: 'head', worn: true } as const, 'stone has no group with the id worn-stone'],
  [itemOf('jacket'), /^Merchant 3 sells \d+ items, but his stall has room for 9$/],
  [itemOf('stone'), /^The list "loot" has \d+ items, but room for 12$/],
])('the build reports mistakes in a new item', (item, error) => {
  const count = items.length
  items.push(...Array<typeof item>(9).fill(item))
  try {
    expect(menuPicture).toThrow(error)
  } finally {
    items.length = count
  }
})

it.each<[Partial<Scenery>, () => string, string]>([
  [{ region: 'jungel' as RegionName }, () => islandPicture(islandOf(4)!), 'There is no region "jungel"'],
  [{ map: sceneryOf(islandOf(3)!).map }, menuPicture, 'Islands 3 and 4 have the same place on the map'],
])('the build reports mistakes in the scenery of a new island: %o', (mistake, draw, error) => {
  const scenery = sceneryOf(islandOf(4)!)
  const correct = { ...scenery }
  Object.assign(scenery, mistake)
  try {
    expect(draw).toThrow(error)
  } finally {
    Object.assign(scenery, correct)
  }
})

it('the build reports an id that two drawings on a page define', () => {
  expect(() => define(['items/ex1', 'pages/start'])).toThrow(/ex1.svg and .*start.svg both define the id i-ax$/)
})
