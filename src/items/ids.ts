import type { Action, Deal, Item, Merchant } from '.'

// The prices of clothes and tools in their dialogs, in the order of their ids: 'money_1_' to 'money_40_'.
const PRICES = [
  'sell ex1 ex2 ex3 ex4 ex5',
  'buy ex2 ex3 ex4 ex5 ex1',
  'sell hack5 hack4 hack3 hack2 hack1',
  'buy hack5 hack4 hack3 hack2 hack1',
  'sell hatleaves skirtleaves bootsleaves jacket bibleaves cap jeans sneakers shellchar bucket',
  'buy bucket shellchar sneakers jeans cap jacket bootsleaves skirtleaves hatleaves bibleaves',
].flatMap((row) => {
  const [deal, ...words] = row.split(' ')
  return words.map((word) => `money-${deal}-${word}`)
})

// The ids of an item's elements follow patterns. These are the exceptions. They can't change, because programs that play
// the game find its buttons by these ids.
const IRREGULAR: Record<string, string> = {
  'quantity-stone': 'quantity-ston',
  'stone-pick': 'stons-pick',
  'btn-smallclaws-pick': 'btn-small\u0441laws-pick', // a Cyrillic letter
  'ex1-loot': 'ex1-loot_1_',
  'hack1-loot': 'hack1-loot_1_',
  'ex2-loot': 'ex2-loot_1_',
  'hack2-loot': 'hack2-loot_1_',
  'quantity-ex1': 'quantity-ex1_1_',
  'quantity-hack1': 'quantity-hack1_1_',
  'quantity-ex2': 'quantity-ex2_1_',
  'quantity-hack2': 'quantity-hack2_1_',
  'shellchar-onchar': 'shell-onchar',
  'sell-hack4': 'sell-hack4_1_',
  'btn-use-banana': 'btn-use-banana2',
  'btn-sell-banana': 'btn-sell-banana_1_',
  'btn-sell-skirt_1_': 'btn-sell-skirt',
  'btn-drop-skirt_1_': 'btn-drop-skirt',
  'buy-skirt-merchant1': 'buy-skirtleaves-merchant1',
  'btn-buy-skirt-merchant1': 'btn-buy-skirtleaves-merchant1',
  'btn-sell-banana_1_': 'btn-sell-banana',
  'btn-sell-stone_1_': 'btn-sell-stone_2_',
  'btn-sell-shell_1_': 'btn-sell-shell_2_',
  'btn-sell-claws_1_': 'btn-sell-claws_2_',
  'btn-sell-blueflower_1_': 'btn-sell-blueflower_2_',
  'btn-drop-largeclaws_1_': 'btn-drop-largeclaws',
  'btn-drop-jacket': 'btn-drop-jacket_2_',
  ...Object.fromEntries(PRICES.map((regular, i) => [regular, `money_${i + 1}_`])),
}
const idOf = (regular: string) => IRREGULAR[regular] ?? regular

const withoutHyphens = (word: string) => word.replaceAll('-', '')

// In all these ids, `hit` is the hit area: the element that gets the touch.

/** The entry of an item in its list, with its picture and count. */
export function entryIds({ list, word }: Item) {
  const ends = { loot: '-pick', food: '', equip: '-loot', weapons: '-pick' }
  return {
    entry: idOf(`${word}-loot`),
    picture: idOf(`${word}-pick`),
    count: idOf(`quantity-${word}`),
    hit: idOf(`btn-${withoutHyphens(word)}${ends[list]}`),
  }
}

/** A button beside the selected item. */
export function actionIds({ list, word }: Item, action: Action): { button: string; hit: string } {
  const end = list === 'equip' && (action === 'sell' || action === 'drop') ? '_1_' : ''
  return { button: idOf(`${action}-${word}`), hit: idOf(`btn-${action}-${withoutHyphens(word)}${end}`) }
}

/** An item among a merchant's goods, and its buy button. */
export const goodIds = ({ word }: Item, merchant: Merchant) => ({
  good: `${word}-merchant${merchant}`,
  goodHit: `btn-${word}-merchant${merchant}`,
  button: idOf(`buy-${word}-merchant${merchant}`),
  hit: idOf(`btn-buy-${word}-merchant${merchant}`),
})

/** A worn item, beside the hero's portrait and on it. */
export const wornIds = ({ word }: Item) => ({
  piece: `${word}-charitems`,
  pieceHit: `btn-${word}-charitems`,
  onPortrait: idOf(`${word}-onchar`),
})

/** The dialog in which the player sells, buys or drops an item. */
export function dealIds({ list, key, name }: Item, deal: Deal) {
  const word = list === 'loot' ? name.toLowerCase().replace(' ', '') : key.toLowerCase()
  const end = list === 'equip' || deal === 'buy' ? '' : '_1_'
  return {
    dialog: `menu-${deal}-${word}`,
    confirm: idOf(`btn-${deal}-${word}${end}`),
    cancel: `btn-cansel${deal}-${word}`,
    minus: `btn-minus-${deal}-${word}`,
    plus: `btn-plus-${deal}-${word}`,
    count: `quantity-${deal}-${word}`,
    total: idOf(`money-${deal}-${word}`),
  }
}
