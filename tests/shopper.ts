/*
 * Drives the menu through touches on button ids and reads the outcome from stored records and
 * shown texts, so it keeps no state of its own. `sellLoot`, `dress` and `buyFood` need a
 * merchant's stall to be open already, while `putOn` and `spendPoints` open the hero's own menu
 * and close it again. `sellLoot` leaves the menu open, so that a purchase can follow; `dress` and
 * `buyFood` end with it closed.
 */
import { actionIds, dealIds, entryIds, goodIds } from '../src/items/ids'
import { flagOf, type Item, itemOf, items, type Merchant } from '../src/items'
import type { RiggedGame } from '../src/rig'
import { recordOf } from './bag'

/** What somebody does in his menu, by touches alone: he trades, dresses and grows. */
export function shopperOf(game: RiggedGame) {
  const number = (id: string) => Number(game.text(id))
  const owns = (item: Item) => recordOf(game, 'objItemsNumber')[item.count] ?? 0
  const wears = (item: Item) => Boolean(recordOf(game, 'objItemsPuton')[flagOf(item.key)])

  function sellLoot() {
    for (const item of items.filter(({ kind }) => kind === 'loot')) {
      const count = owns(item)
      if (!count) continue
      const deal = dealIds(item, 'sell')
      game.touch('btn-loot')
      game.touch(entryIds(item).hit)
      game.touch(actionIds(item, 'sell').hit)
      // A deal starts with one piece, so 3 pieces take two touches of plus.
      for (let more = 1; more < count; more++) game.touch(deal.plus)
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

  // Equal worth does not count as better. With nothing of that kind on, any item does.
  const isBetter = (item: Item) =>
    !items.some((other) => other.kind === item.kind && wears(other) && other.worth >= item.worth)

  /** Buys what is better than what he wears, the best that he can pay, and puts it on. */
  function dress(merchant: Merchant) {
    const goods = items
      .filter((item) => item.merchants?.includes(merchant) && item.kind !== 'food' && isBetter(item))
      .sort((a, b) => b.worth / b.costs! - a.worth / a.costs!)
    for (const item of goods) {
      const ids = goodIds(item, merchant)
      const deal = dealIds(item, 'buy')
      game.touch(ids.goodHit)
      game.touch(ids.hit)
      game.touch(deal.confirm)
      // A refused purchase leaves its dialog open, so it is closed before the next item.
      game.touch(deal.cancel)
    }
    game.touch('exit-menu')
    // `isBetter` reads the records anew for each item, so a weaker piece stays in the bag once a
    // better one is on.
    for (const item of items) if (item.worn && owns(item) && isBetter(item)) putOn(item)
  }

  /** Takes coconuts along, the first one beside his thumb. */
  function buyFood(merchant: Merchant, most: number) {
    const coconut = itemOf('coconut')
    const { goodHit, hit } = goodIds(coconut, merchant)
    const deal = dealIds(coconut, 'buy')
    game.touch(goodHit)
    game.touch(hit)
    // With 7 coconuts and `most` 10, plus is touched twice, for a deal of 3.
    for (let more = owns(coconut) + 1; more < most; more++) game.touch(deal.plus)
    if (owns(coconut) < most) game.touch(deal.confirm)
    game.touch(deal.cancel)
    game.touch('exit-menu')
    if (!owns(coconut) || game.shown('coconut-use')) return
    game.touch('game-btn-menu')
    game.touch('btn-food')
    game.touch(entryIds(coconut).hit)
    game.touch(actionIds(coconut, 'take-out').hit)
    game.touch('exit-menu')
  }

  function spendPoints() {
    if (number('quantity-status-point') < 1) return
    game.touch('game-btn-menu')
    game.touch('btn-status1_1_')
    // Ends as soon as a touch leaves the number of points unchanged; -1 only lets the first round
    // start.
    for (let points = -1; points !== number('quantity-status-point');) {
      points = number('quantity-status-point')
      const level = (stat: string) => number(`quantity-status_x5F_${stat}`)
      const [lowest] = ['vit', 'str', 'agi'].sort((a, b) => level(a) - level(b))
      game.touch(`up-pick_x5F_${lowest}`)
    }
    game.touch('exit-menu')
  }

  return { owns, sellLoot, dress, buyFood, spendPoints }
}
