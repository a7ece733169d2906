import type { Island } from '../islands/island'
import type { Scenery } from '../islands/scenery'

const files = import.meta.glob<{ island: Island; scenery?: Scenery }>('../islands/island[0-9]*.ts', { eager: true })
const sceneries = new Map(Object.values(files).map(({ island, scenery }) => [island.number, scenery]))

export function sceneryOf({ number }: Island): Scenery {
  const scenery = sceneries.get(number)
  if (!scenery) throw new Error(`Island ${number} has no scenery: its file must export one.`)
  return scenery
}
