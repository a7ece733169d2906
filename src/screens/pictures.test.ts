import { expect, it } from 'vitest'
import { type ItemKey, itemOf, items } from '../items'
import { define } from './drawings'
import { menuPicture, startPicture } from './pictures'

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

it('the build reports an id that two drawings on a page define', () => {
  expect(() => define(['items/ex1', 'pages/start'])).toThrow(/ex1.svg and .*start.svg both define the id i-ax$/)
})
