import type { Island } from '../../islands/island'
import { type Flower, isFlower, isWalker, type Walker } from '../../islands/things'
import type { Model } from '../../platform/figures/model'
import { drawFlower, flowerModel } from './flowers'
import { drawHero, heroModel } from './hero'
import { drawWalker, walkerModel } from './walkers'

const flowers: Flower['kind'][] = ['yellowFlower', 'redFlower', 'purpleFlower', 'blueFlower']
const walkers: Walker['kind'][] = ['turtle', 'bigTurtle', 'bossTurtle', 'crab', 'bigCrab', 'bossCrab']

/** How everybody who moves is drawn: the hero and each kind of creature. */
export const figureModels = (): Record<string, Model> => ({
  hero: heroModel(),
  ...Object.fromEntries(flowers.map((kind) => [kind, flowerModel(kind)])),
  ...Object.fromEntries(walkers.map((kind) => [kind, walkerModel(kind)])),
})

/** Who is on an island, the hero above all others. They are only named here: a painter draws them. */
export const drawFigures = ({ things }: Island): string =>
  '<div id="figures">' +
  things.filter(isFlower).map(drawFlower).join('') +
  things.filter(isWalker).map(drawWalker).join('') +
  `${drawHero()}</div>`
