import type { Island } from './island'

const files = import.meta.glob<Island>('./island[0-9]*.ts', { eager: true, import: 'island' })

/** All islands, by number. */
export const islands = Object.values(files).sort((a, b) => a.number - b.number)

const byNumber = new Map(islands.map((island) => [island.number, island]))
export const islandOf = (number: number) => byNumber.get(number)
