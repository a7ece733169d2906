import { type Island, slots } from './island'
import { isFlower, type Thing } from './things'

/** Returns an error message if the islands don't fit together. */
export function findIslandFault(islands: Island[]): string | undefined {
  for (const [i, { number, walls, things, doors }] of islands.entries()) {
    if (islands.findIndex((island) => island.number === number) !== i) return `Two islands have the number ${number}.`
    const sharedName = findRepeated(walls.map(({ name }) => name))
    if (sharedName) return `Island ${number} has two things with the name "${sharedName}".`
    const sharedId = findRepeated(things.flatMap(idsOf))
    if (sharedId) return `Island ${number} has two things with the id "${sharedId}".`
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

const findRepeated = (names: string[]) => names.find((name, i) => names.indexOf(name) !== i)

/** The ids that an island's table can give a thing. */
const idsOf = (thing: Thing) => [
  thing.picture,
  thing.loot,
  thing.attackHit,
  thing.takeHit,
  ...(isFlower(thing) ? [thing.head] : []),
]
