import { actionIds, dealIds, entryIds, goodIds } from '../src/items/ids'
import { flagOf, type Item, itemOf, items, type Merchant } from '../src/items'
import type { HeadlessGame } from '../src/rig'
import { recordOf } from './bag'

/** The part of the bot that uses the menu: it trades, puts items on and spends status points. */
export function createMenuBot(game: HeadlessGame) {
  const countOf = (item: Item) => recordOf(game, 'objItemsNumber')[item.count] ?? 0
  const isWorn = (item: Item) => Boolean(recordOf(game, 'objItemsPuton')[flagOf(item.key)])

  function sellLoot() {
    for (const item of items.filter(({ kind }) => kind === 'loot')) {
      const count = countOf(item)
      if (!count) continue
      const deal = dealIds(item, 'sell')
      game.touch('btn-loot')
      game.touch(entryIds(item).hit)
      game.touch(actionIds(item, 'sell').hit)
      for (let selected = 1; selected < count; selected++) game.touch(deal.plus)
      game.touch(deal.confirm)
    }
  }

  function putOn(item: Item) {
    game.touch('game-btn-menu')
    game.touch(`btn-${item.list}`)
    game.touch(entryIds(item).hit)
    game.touch(actionIds(item, 'puton').hit)
    game.touch('exit-menu')
  }

  const isUpgrade = (item: Item) =>
    !items.some((other) => other.kind === item.kind && isWorn(other) && other.worth >= item.worth)

  /** Buys better clothes and tools, the best value for money first, and puts them on. */
  function buyGear(merchant: Merchant) {
    const goods = items
      .filter((item) => item.merchants?.includes(merchant) && item.kind !== 'food' && isUpgrade(item))
      .sort((a, b) => b.worth / b.costs! - a.worth / a.costs!)
    for (const item of goods) {
      const ids = goodIds(item, merchant)
      const deal = dealIds(item, 'buy')
      game.touch(ids.goodHit)
      game.touch(ids.hit)
      game.touch(deal.confirm)
      game.touch(deal.cancel) // the dialog stays open if the hero can't pay or carry the item
    }
    game.touch('exit-menu')
    for (const item of items) if (item.worn && countOf(item) && isUpgrade(item)) putOn(item)
  }

  /** Tops up the hero's coconuts, and puts the button that eats one on the island's screen. */
  function buyFood(merchant: Merchant, stock: number) {
    const coconut = itemOf('coconut')
    const { goodHit, hit } = goodIds(coconut, merchant)
    const deal = dealIds(coconut, 'buy')
    game.touch(goodHit)
    game.touch(hit)
    for (let count = countOf(coconut) + 1; count < stock; count++) game.touch(deal.plus)
    if (countOf(coconut) < stock) game.touch(deal.confirm)
    game.touch(deal.cancel)
    game.touch('exit-menu')
    if (!countOf(coconut) || game.shown('coconut-use')) return
    game.touch('game-btn-menu')
    game.touch('btn-food')
    game.touch(entryIds(coconut).hit)
    game.touch(actionIds(coconut, 'take-out').hit)
    game.touch('exit-menu')
  }

  /** Raises the lowest status until the points run out. */
  function spendPoints() {
    const numberIn = (id: string) => Number(game.text(id))
    const pointsLeft = () => numberIn('quantity-status-point')
    const level = (stat: string) => numberIn(`quantity-status_x5F_${stat}`)
    if (pointsLeft() < 1) return
    game.touch('game-btn-menu')
    game.touch('btn-status1_1_')
    let before
    do {
      before = pointsLeft()
      const [lowest] = ['vit', 'str', 'agi'].sort((a, b) => level(a) - level(b))
      game.touch(`up-pick_x5F_${lowest}`)
    } while (pointsLeft() < before)
    game.touch('exit-menu')
  }

  return { countOf, sellLoot, buyGear, buyFood, spendPoints }
}
