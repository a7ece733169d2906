import type { Island } from '../../islands/island'
import { isFlower, isWalker } from '../../islands/things'
import { definitions } from './figure'
import { drawFlower } from './flowers'
import { drawingsOf, drawWalker } from './walkers'

/** The turtles, crabs and flowers of an island, each where it starts. */
export function drawCreatures({ things }: Island): string {
  const flowers = things.filter(isFlower)
  const walkers = things.filter(isWalker)
  const names = [...flowers.map(({ kind }) => kind.replace('Flower', '-flower')), ...walkers.flatMap(drawingsOf)]
  const parts = definitions(names.map((name) => `creatures/${name}`))
  return `<div class="layer creatures">${parts}${flowers.map(drawFlower).join('')}${walkers.map(drawWalker).join('')}</div>`
}
