import { expect, it } from 'vitest'
import { menuPicture, startPicture } from './pictures'

it.each([
  ['start screen', startPicture],
  ['menu', menuPicture],
])('nothing is missing in the picture of the %s', (_, draw) => {
  const picture = draw()
  const used = [...picture.matchAll(/href="#([^"]+)"/g)].map(([, id]) => id)
  expect(used.filter((id) => !picture.includes(` id="${id}"`))).toEqual([])
})
