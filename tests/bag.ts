import { flagOf, type ItemKey, type ItemKind, itemOf, items } from '../src/items'
import type { RecordName } from '../src/game/records'
import type { RiggedGame } from '../src/rig'
import { continueOn, forwards, hold } from './play'

/** The records of somebody who carries all this. */
export function bagOf(counts: Partial<Record<ItemKey, number>>, money = 0, limit = 80): Record<string, unknown> {
  const carried = Object.entries(counts).map(([key, count]) => ({ item: itemOf(key as ItemKey), count }))
  return {
    objItemsNumberKey: Object.fromEntries(carried.map(({ item, count }) => [item.count, count])),
    objWeightKey: {
      weightNumber: carried.reduce((sum, { item, count }) => sum + item.weight * count, 0),
      maxWeightNumber: limit,
    },
    objMoneyKey: { moneyNumber: money },
  }
}

/** Whom one meets from there with the next step. */
export const PLACES = {
  'tribe girl': { island: 1, x: 46.4, y: 30, rotate: 90 },
  elder: { island: 1, x: 47, y: 16.9, rotate: 0 },
  'hermit 1': { island: 13, x: 83, y: 19.1, rotate: 0 },
  'hermit 2': { island: 24, x: 6, y: 11.8, rotate: 0 },
  warriors: { island: 19, x: 80, y: 76.9, rotate: 180 },
}

/** Somebody who walks up to one of them, so that he can talk. */
export function meet(whom: keyof typeof PLACES, store: Record<string, unknown> = {}): RiggedGame {
  const { island, ...objKey } = PLACES[whom]
  const game = continueOn(island, { objHealthCharKey: { healthNumber: 1e9 }, objKey, ...store })
  hold(game, forwards(game), 60)
  return game
}

/** A stored record as it is now. What it lacks is as at the beginning. */
export const recordOf = (game: RiggedGame, name: RecordName) =>
  (game.store()[`${name}Key`] ?? {}) as Record<string, number>

/** His money, and what merchants would pay for all that he has. */
export function wealthOf(game: RiggedGame): number {
  const counts = recordOf(game, 'objItemsNumber')
  const { moneyNumber = 0 } = recordOf(game, 'objMoney')
  return items.reduce((sum, { count, sells }) => sum + sells * (counts[count] ?? 0), moneyNumber)
}

/** What can't be right, whatever a player does with his things. */
export function findFault(game: RiggedGame): string | undefined {
  const store = game.store() as Record<string, Record<string, number> | undefined>
  const stored = (name: RecordName, field: string) => store[`${name}Key`]?.[field] ?? 0
  const bag = items.map((item) => ({ item, count: stored('objItemsNumber', item.count) }))
  const worn = bag.filter(({ item }) => item.worn && stored('objItemsPuton', flagOf(item.key)))
  const worth = (...kinds: ItemKind[]) =>
    worn.filter(({ item }) => kinds.includes(item.kind)).reduce((sum, { item }) => sum + item.worth, 0)

  const faults = {
    'less than no money': stored('objMoney', 'moneyNumber') < 0,
    'a count that is none': bag.some(({ count }) => !(Number.isInteger(count) && count >= 0)),
    'another weight than that of the bag':
      stored('objWeight', 'weightNumber') !== bag.reduce((sum, { item, count }) => sum + item.weight * count, 0),
    'wears what he has not': worn.some(({ count }) => !count),
    'another defence than his clothes give':
      stored('objStatus', 'quantityDefNumber') !== worth('body', 'head', 'legs', 'feet'),
    'another attack than his ax gives': stored('objStatus', 'exesAtkNumber') !== worth('ex'),
    'another attack than his pickaxe gives': stored('objStatus', 'hacksAtkNumber') !== worth('hack'),
  }
  return Object.entries(faults).find(([, isSo]) => isSo)?.[0]
}
