import { type Island, slots } from './island'

/** Returns an error message if the islands don't fit together. */
export function findIslandFault(islands: Island[]): string | undefined {
  for (const [i, { number, walls, doors }] of islands.entries()) {
    if (islands.findIndex((island) => island.number === number) !== i) return `Two islands have the number ${number}.`
    const names = walls.map(({ name }) => name)
    const twice = names.find((name, i) => names.indexOf(name) !== i)
    if (twice) return `Island ${number} has two things with the name "${twice}".`
    for (const { name, to, slot } of doors) {
      const first = islands.find((island) => island.doors.some((door) => door.name === name))!
      if (first.number !== number) return `Islands ${first.number} and ${number} both have ${name}.`
      const other = name.endsWith('1') ? name.replace(/1$/, '2') : name.replace(/2$/, '1')
      const { opposite } = slots[slot]
      const back = islands.find((island) => island.number === to)?.doors.find((door) => door.name === other)
      if (back?.to !== number || back.slot !== opposite)
        return `Island ${number} has ${name} to island ${to}, so island ${to} needs ${other} back to it, at ${opposite}.`
    }
  }
  return undefined
}
