import { expect, it } from 'vitest'
import { islands } from '../../islands'
import type { Part, Picture } from '../../platform/figures/model'
import { drawFigures, figureModels } from './index'

const models = figureModels()

it('gives every picture of a figure shapes and colours', () => {
  const isDrawn = ({ shapes }: Picture) =>
    shapes.length > 0 && shapes.every(({ inks }) => inks.every(([colour]) => /^#[0-9a-f]{3,8}$/.test(colour)))
  const faulty = Object.entries(models).flatMap(([kind, { pictures }]) =>
    Object.keys(pictures).flatMap((name) => (isDrawn(pictures[name]!) ? [] : `${name} of ${kind}`)),
  )
  expect(faulty).toEqual([])
})

it('has a part in the model for every placeholder', () => {
  const partsOf = ({ name, parts = [] }: Part): (string | undefined)[] => [name, ...parts.flatMap(partsOf)]
  const unknown = new Set<string>()
  const figures = islands.map(drawFigures).join('')
  let kind = ''
  for (const [, name, isWhole] of figures.matchAll(/class="(\w+)"( data-place)?/g)) {
    if (isWhole) kind = name!
    else if (!partsOf(models[kind]!.whole).includes(name)) unknown.add(`${name} of ${kind}`)
  }
  expect([...unknown]).toEqual([])
})
