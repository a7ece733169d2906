import type { Island } from './island'

/** Returns an error message if a door leads to an island that has no door back. */
export function findOneWayDoor(islands: Island[]): string | undefined {
  for (const { number, doors } of islands)
    for (const { name, to } of doors) {
      const other = name.endsWith('1') ? name.replace(/1$/, '2') : name.replace(/2$/, '1')
      const back = islands.find((island) => island.number === to)?.doors.find((door) => door.name === other)
      if (back?.to !== number)
        return `Island ${number} has ${name} to island ${to}, so island ${to} needs ${other} back to it.`
    }
  return undefined
}
