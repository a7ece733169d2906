import type { Island } from '../islands/island'
import type { Store } from '../platform/phone'
import { flagOf, items } from '../items'

/**
 * The saved game. Each record is stored as JSON, under its name followed by "Key". The last two have the island's number
 * before "Key". Renaming a field would lose it in existing saves.
 */
export interface Records {
  /** The left and upper edge of the hero's sprite, in percent of the island, and his heading in degrees. */
  obj: { x: number; y: number; rotate: number }
  objExp: { lvlNumber: number; expNumber: number; maxExpNumber: number }
  objStatus: typeof newStatus
  objWeight: { weightNumber: number; maxWeightNumber: number }
  /** How many of each item the hero has, including what he wears. */
  objItemsNumber: Record<string, number>
  /** Which items he wears, and which food is on the quick-use button. */
  objItemsPuton: Record<string, boolean>
  objHealthChar: { healthNumber: number }
  objMoney: { moneyNumber: number }
  objTalk: { flagTalkMerchant1?: number; flagTalkMerchant2?: number; flagTalkWarriors?: number }
  objVolume: { natureVolumeNumber: number; effectsVolumeNumber: number }
  objChoiceWeapon: { choiceWeaponFlag?: 'ex' | 'hack' }
  /** How many doors he has used since the last full-screen ad. */
  objTransPoint: { transPoint: number }
  /** Only for the open island: the health of its things, and whether their loot is still there. */
  objHealthLoc: Record<string, number>
  objFlagTakeLoc: Record<string, boolean>
}
export type RecordName = keyof Records

const newStatus = {
  speed: 0.6,
  speedX: 0.6 * 0.75,
  delayCharAnimAtak: 1600,
  charDamage: 1,
  maxHealthNumber: 40,
  healthRegInterval: 11000,
  statusPointNumber: 0,
  strStatusNumber: 1,
  agiStatusNumber: 1,
  vitStatusNumber: 1,
  strStatusNeedNumber: 1,
  agiStatusNeedNumber: 1,
  vitStatusNeedNumber: 1,
  strAtkNumber: 1,
  exesAtkNumber: 0,
  hacksAtkNumber: 0,
  bodysDefense: 0,
  hatsDefense: 0,
  legsDefense: 0,
  bootsDefense: 0,
  quantityDefNumber: 0,
  quantityAspdNumber: 37.5,
  quantityMspdNumber: 4,
  quantityRegNumber: 5.5,
}

/** The records of a new game. Some of them depend on the island that opens. */
function newRecords(island: Island): Records {
  return {
    obj: { ...(island.firstPlace ?? { x: 49, y: 20, rotate: 0 }) },
    objExp: { lvlNumber: 1, expNumber: 0, maxExpNumber: 15 },
    objStatus: { ...newStatus },
    objWeight: { weightNumber: 0, maxWeightNumber: 80 },
    objItemsNumber: Object.fromEntries(items.map(({ count }) => [count, 0])),
    objItemsPuton: Object.fromEntries(
      items.filter(({ kind }) => kind !== 'loot').map(({ key }) => [flagOf(key), false]),
    ),
    objHealthChar: { healthNumber: 40 },
    objMoney: { moneyNumber: 0 },
    objTalk: Object.fromEntries(island.people.flatMap(({ stage }) => (stage ? [[stage, 1]] : []))),
    objVolume: { natureVolumeNumber: 1, effectsVolumeNumber: 1 },
    objChoiceWeapon: {},
    objTransPoint: { transPoint: 0 },
    objHealthLoc: Object.fromEntries(island.things.map((thing) => [thing.healthField, thing.health])),
    objFlagTakeLoc: Object.fromEntries(island.things.map((thing) => [thing.takeField, true])),
  }
}

export const keyOf = (name: RecordName, island: number) =>
  name === 'objHealthLoc' || name === 'objFlagTakeLoc' ? `${name}${island}Key` : `${name}Key`

/** A stored record, or undefined if it is missing or damaged. */
export function readRecord(store: Store, key: string): Record<string, unknown> | undefined {
  try {
    const record: unknown = JSON.parse(store.get(key) ?? 'null')
    return typeof record === 'object' && record !== null && !Array.isArray(record) ? { ...record } : undefined
  } catch {
    return undefined
  }
}

type Check = (value: unknown) => boolean
const checkEach = (fields: string[], check: Check) => Object.fromEntries(fields.map((field) => [field, check]))
const isOnDisplay: Check = (value) => typeof value === 'number' && value > -20 && value < 120
const isHeading: Check = (value) => typeof value === 'number' && value % 15 === 0 // the hero turns in steps of 15 degrees

// Fields that need more than a value of the right type. A wrong one would break the game.
const CHECKS: Partial<Record<RecordName, Record<string, Check>>> = {
  obj: { x: isOnDisplay, y: isOnDisplay, rotate: isHeading },
  objStatus: checkEach(['speed', 'speedX'], (value) => typeof value === 'number' && value > 0),
  objItemsNumber: checkEach(
    items.map(({ count }) => count),
    (value) => typeof value === 'number' && value >= 0,
  ),
  objTalk: checkEach(['flagTalkMerchant1', 'flagTalkMerchant2', 'flagTalkWarriors'], (stage) =>
    [1, 2, 3].includes(stage as number),
  ),
  objVolume: checkEach(
    ['natureVolumeNumber', 'effectsVolumeNumber'],
    (value) => typeof value === 'number' && value >= 0 && value <= 1,
  ),
  objChoiceWeapon: { choiceWeaponFlag: (tool) => tool === 'ex' || tool === 'hack' },
}

/**
 * Loads the saved game. A field that is missing or invalid gets the value of a new game. `found` names the records that
 * were stored.
 */
export function loadRecords(store: Store, island: Island): { records: Records; found: Set<RecordName> } {
  const records = newRecords(island)
  const found = new Set<RecordName>()
  for (const name of Object.keys(records) as RecordName[]) {
    const stored = readRecord(store, keyOf(name, island.number))
    if (!stored) continue
    found.add(name)
    const record = records[name] as Record<string, unknown>
    const checks = CHECKS[name] ?? {}
    for (const field of Object.keys({ ...record, ...checks })) {
      const isValid = checks[field] ?? ((value) => typeof value === typeof record[field])
      if (isValid(stored[field])) record[field] = stored[field]
    }
  }
  return { records, found }
}
