import { expect, it } from 'vitest'
import { islands } from '../../islands'
import type { Part, Picture } from '../../platform/figures/model'
import { model } from './figure'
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

const draw = (spade: string) =>
  model({ drawings: [], pivot: [0, 0], size: 1, line: 0 }, [0, 0], { spade }, {}).pictures.spade!

it.each([
  ['<rect width="9" height="9"/>', "a figure can't contain <rect>; use <path>"],
  ['<path d="M0 0a5 5 0 016 6"/>', 'a number or a space is missing in "a5 5 0 016 6"'],
])('reports a drawing that the canvas would not show: %s', (markup, error) => {
  expect(() => draw(markup)).toThrow(`The drawing of spade: ${error}`)
})

it('makes a picture large enough for smooth curves', () => {
  expect(draw('<path d="M0 0C0 0 10 20 20 0S40 0 40 0"/>').area).toEqual([0, -20, 40, 40])
})
