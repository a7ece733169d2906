import type { Island } from '../../islands/island'
import { flowerKinds, walkerKinds } from '../../islands/kinds'
import { isFlower, isWalker } from '../../islands/things'
import type { Model } from '../../platform/figures/model'
import { drawFlower, flowerModel } from './flowers'
import { drawHero, heroModel } from './hero'
import { drawWalker, walkerModel } from './walkers'

const keysOf = <Key extends string>(record: Record<Key, unknown>) => Object.keys(record) as Key[]

/** The models of the hero and of each kind of creature. */
export const figureModels = (): Record<string, Model> => ({
  hero: heroModel(),
  ...Object.fromEntries(keysOf(flowerKinds).map((kind) => [kind, flowerModel(kind)])),
  ...Object.fromEntries(keysOf(walkerKinds).map((kind) => [kind, walkerModel(kind)])),
})

/** Placeholders for the creatures of an island and the hero, who is drawn on top. */
export const drawFigures = ({ things }: Island): string =>
  '<div id="figures">' +
  things.filter(isFlower).map(drawFlower).join('') +
  things.filter(isWalker).map(drawWalker).join('') +
  `${drawHero()}</div>`
