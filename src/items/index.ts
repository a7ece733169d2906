type Slot = 'body' | 'head' | 'legs' | 'feet'
/** 'ex' is an ax, 'hack' a pickaxe. Saved games use these names. */
export type Tool = 'ex' | 'hack'
export type ItemKind = 'loot' | 'food' | Slot | Tool
/** The menu's item lists, in the order of their tabs. */
export const lists = ['weapons', 'equip', 'food', 'loot'] as const
export type List = (typeof lists)[number]

/** Actions for the selected item. */
export type Action = 'sell' | 'drop' | 'use' | 'take-out' | 'puton' | 'remove'
/** The buttons beside an item, from left to right. While the hero trades, there is only a sell button. */
export const offers: Record<List, Action[]> = {
  loot: ['drop'],
  food: ['use', 'drop', 'take-out'],
  equip: ['puton', 'drop'],
  weapons: ['puton', 'drop'],
}
/** Actions that need to be confirmed in a dialog. */
export type Deal = 'sell' | 'buy' | 'drop'

/** 1 is the tribe girl, 2 is the elder, 3 and 4 are hermits. */
export type Merchant = 1 | 2 | 3 | 4

/** A kind of item that the hero can carry. */
export interface Item {
  key: ItemKey
  name: string
  kind: ItemKind
  list: List
  weight: number
  /** The price at which the hero sells it. */
  sells: number
  /** The price at which he buys it, and the merchants who have it. Loot can't be bought. */
  costs?: number
  merchants?: readonly Merchant[]
  /** The defence of clothes, the damage of a tool, or the health that a food restores. */
  worth: number
  /** The field of `objItemsNumber` that counts it. */
  count: string
  /** Its name in the ids of the menu's elements. */
  word: string
  /** True for clothes and tools. */
  worn: boolean
}

type Row<Key = string> = readonly [
  key: Key,
  name: string,
  kind: ItemKind,
  weight: number,
  sells: number,
  worth: number,
  costs?: number,
  merchants?: readonly Merchant[],
]

const ROWS = [
  ['stone', 'Stone', 'loot', 3, 1, 0],
  ['wood', 'Wood', 'loot', 3, 1, 0],
  ['yellowFlower', 'Yellow flower', 'loot', 2, 8, 0],
  ['smallShell', 'Shell', 'loot', 5, 8, 0],
  ['redFlower', 'Red flower', 'loot', 3, 14, 0],
  ['smallClaws', 'Claws', 'loot', 4, 10, 0],
  ['purpleFlower', 'Purple flower', 'loot', 4, 22, 0],
  ['claws', 'Large claws', 'loot', 6, 22, 0],
  ['shell', 'Large shell', 'loot', 8, 25, 0],
  ['blueFlower', 'Blue flower', 'loot', 6, 40, 0],
  ['banana', 'Banana', 'food', 1, 3, 20, 6, [1, 3, 4]],
  ['coconut', 'Coconut', 'food', 2, 6, 40, 12, [1, 3, 4]],
  ['pineapple', 'Pineapple', 'food', 3, 10, 80, 24, [3, 4]],
  ['bibLeaves', 'Bib from leaves', 'body', 5, 29, 2, 58, [1]],
  ['hatLeaves', 'Hat from leaves', 'head', 2, 14, 1, 28, [1]],
  ['skirtLeaves', 'Skirt from leaves', 'legs', 5, 27, 2, 54, [1]],
  ['bootsLeaves', 'Boots from leaves', 'feet', 3, 15, 1, 30, [1]],
  ['jacket', 'Jacket', 'body', 9, 95, 5, 190, [3]],
  ['cap', 'Cap', 'head', 3, 50, 2, 100, [3]],
  ['jeans', 'Jeans', 'legs', 8, 90, 4, 180, [3]],
  ['sneakers', 'Sneakers', 'feet', 5, 60, 3, 120, [3]],
  ['shellchar', 'Carapace', 'body', 20, 320, 10, 640, [4]],
  ['bucket', 'Bucket', 'head', 14, 200, 5, 400, [4]],
  ['ex1', 'Stone ax', 'ex', 6, 10, 3, 20, [2]],
  ['hack1', 'Stone pickaxe', 'hack', 6, 10, 3, 20, [2]],
  ['ex2', 'Bronze ax', 'ex', 9, 27, 5, 54, [2]],
  ['hack2', 'Bronze pickaxe', 'hack', 9, 27, 5, 54, [2]],
  ['ex3', 'Iron ax', 'ex', 13, 61, 8, 122, [2]],
  ['hack3', 'Iron pickaxe', 'hack', 13, 61, 8, 122, [2]],
  ['ex4', 'Golden ax', 'ex', 19, 140, 12, 280, [3]],
  ['hack4', 'Golden pickaxe', 'hack', 19, 140, 12, 280, [3]],
  ['ex5', 'Diamond ax', 'ex', 30, 300, 17, 600, [4]],
  ['hack5', 'Diamond pickaxe', 'hack', 30, 300, 17, 600, [4]],
] as const satisfies Row[]

export type ItemKey = (typeof ROWS)[number][0]
export type LootKey = Extract<(typeof ROWS)[number], { 2: 'loot' }>[0]

/** 'smallShell' becomes 'small-shell'. */
export const withHyphens = (key: string) => key.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)

function item([key, name, kind, weight, sells, worth, costs, merchants]: Row<ItemKey>): Item {
  const worn = kind !== 'loot' && kind !== 'food'
  const list = !worn ? kind : kind === 'ex' || kind === 'hack' ? 'weapons' : 'equip'
  const word = key === 'skirtLeaves' ? 'skirt' : worn ? key.toLowerCase() : withHyphens(key)
  return {
    key,
    name,
    kind,
    list,
    weight,
    sells,
    worth,
    ...(costs && { costs, merchants }),
    count: key === 'sneakers' ? 'quantitySneakerNumber' : `quantity${key[0]!.toUpperCase()}${key.slice(1)}Number`,
    word,
    worn,
  }
}

/** All items. Within each list, their order is that of the menu. */
export const items: Item[] = ROWS.map(item)
const byKey = new Map(items.map((item) => [item.key, item]))
export const itemOf = (key: ItemKey) => byKey.get(key)!

/** The field of `objItemsPuton` that says whether an item is worn, or a food is on the quick-use button. */
export const flagOf = (key: ItemKey) => `${key}PutonFlag`
export const isTool = (item: Item): item is Item & { kind: Tool } => item.kind === 'ex' || item.kind === 'hack'
