import { flagOf, type ItemKey, type ItemKind, itemOf, items } from '../src/items'
import type { RecordName } from '../src/game/records'
import type { HeadlessGame } from '../src/rig'
import { continueOn, forwards, hold } from './play'

/** The saved records of a hero with these items, this money and this weight limit. */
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

/** Places one step away from each person, facing them. */
export const ONE_STEP_FROM = {
  'tribe girl': { island: 1, x: 46.4, y: 30, rotate: 90 },
  elder: { island: 1, x: 47, y: 16.9, rotate: 0 },
  'hermit 1': { island: 13, x: 83, y: 19.1, rotate: 0 },
  'hermit 2': { island: 24, x: 6, y: 11.8, rotate: 0 },
  warriors: { island: 19, x: 80, y: 76.9, rotate: 180 },
}

/** Continues a saved game and steps up to a person, so that the hero can talk to them. */
export function meet(person: keyof typeof ONE_STEP_FROM, store: Record<string, unknown> = {}): HeadlessGame {
  const { island, ...objKey } = ONE_STEP_FROM[person]
  const game = continueOn(island, { objHealthCharKey: { healthNumber: 1e9 }, objKey, ...store })
  hold(game, forwards(game), 60)
  return game
}

/** A saved record. It lacks the fields that still have their initial values. */
export const recordOf = (game: HeadlessGame, name: RecordName | `objHealthLoc${number}`) =>
  (game.store()[`${name}Key`] ?? {}) as Record<string, number>

/** The hero's money, and what merchants would pay for all his items. */
export function wealthOf(game: HeadlessGame): number {
  const counts = recordOf(game, 'objItemsNumber')
  const { moneyNumber = 0 } = recordOf(game, 'objMoney')
  return items.reduce((sum, { count, sells }) => sum + sells * (counts[count] ?? 0), moneyNumber)
}

/** Checks the bag's invariants. */
export function findBagFault(game: HeadlessGame): string | undefined {
  const store = game.store() as Record<string, Record<string, number> | undefined>
  const stored = (name: RecordName, field: string) => store[`${name}Key`]?.[field] ?? 0
  const bag = items.map((item) => ({ item, count: stored('objItemsNumber', item.count) }))
  const worn = bag.filter(({ item }) => item.worn && stored('objItemsPuton', flagOf(item.key)))
  const worth = (...kinds: ItemKind[]) =>
    worn.filter(({ item }) => kinds.includes(item.kind)).reduce((sum, { item }) => sum + item.worth, 0)

  const faults = {
    'the money is negative': stored('objMoney', 'moneyNumber') < 0,
    'an item count is negative or a fraction': bag.some(({ count }) => !(Number.isInteger(count) && count >= 0)),
    'the weight is not that of all items':
      stored('objWeight', 'weightNumber') !== bag.reduce((sum, { item, count }) => sum + item.weight * count, 0),
    'the hero wears an item that he does not have': worn.some(({ count }) => !count),
    'the defence is not that of the clothes':
      stored('objStatus', 'quantityDefNumber') !== worth('body', 'head', 'legs', 'feet'),
    'the attack is not that of the ax': stored('objStatus', 'exesAtkNumber') !== worth('ex'),
    'the attack is not that of the pickaxe': stored('objStatus', 'hacksAtkNumber') !== worth('hack'),
  }
  return Object.entries(faults).find(([, isPresent]) => isPresent)?.[0]
}
