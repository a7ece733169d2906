import { expect, it } from 'vitest'
import { islandOf } from '../../src/islands'
import { openGame, type HeadlessGame } from '../../src/rig'
import { placeBeside, thingOf } from '../fight'
import { forwards, hold, lastOn, turnTo, walkTo } from '../play'
import { openPhone, type Phone } from './phone'

type Action = ['touch' | 'lift', id: string] | ['advance', ms: number]

/** Records what is done in a headless game, to repeat it in the browser. */
function recorded(game: HeadlessGame): { game: HeadlessGame; actions: Action[] } {
  const actions: Action[] = []
  const recording = Object.create(game) as HeadlessGame
  recording.touch = (id) => (actions.push(['touch', id]), game.touch(id))
  recording.lift = (id) => (actions.push(['lift', id]), game.lift(id))
  recording.advance = (ms) => (actions.push(['advance', ms]), game.advance(ms))
  return { game: recording, actions }
}

async function repeat(phone: Phone, actions: Action[]) {
  for (const [action, value] of actions) {
    if (action === 'advance') await phone.advance(value)
    else await phone[action](value)
  }
}

it('saves the loot and experience of both stones on the first island', async () => {
  const { game, actions } = recorded(openGame())
  hold(game, 'btn-sw-start', 0)
  for (const { name, word, attackHit, takeHit } of islandOf(1)!.things) {
    const { x, y } = placeBeside(name)
    walkTo(game, { x: [x - 3, x], y: [y - 2, y + 2] })
    while (!game.shown(`atak-${word}`)) step(game, 90)
    for (let hit = 0; hit < 50; hit++) hold(game, attackHit, 1600)
    step(game, 90)
    hold(game, takeHit, 0)
  }
  expect(game.store()).toMatchObject({
    objExpKey: { lvlNumber: 2, expNumber: 5 },
    objItemsNumberKey: { quantityStoneNumber: 8 },
    objStatusKey: { statusPointNumber: 3 },
  })

  const phone = await openPhone({ clock: 'manual' })
  await repeat(phone, actions)
  expect(await phone.records()).toEqual(game.store())
  await phone.reload()
  await phone.tap('btn-sw-continue1')
  await phone.tap('game-btn-menu')
  await phone.advance(400) // the menu is added shortly after the island shows
  const texts = ['level', 'exp', 'weight', 'quantity-status-point', 'quantity-ston']
  expect(await Promise.all(texts.map(phone.text))).toEqual(['2', '5', '24', '3', '8'])
  const places = ['cliff2', 'cliff3', 'stons2', 'stons3']
  expect(await Promise.all(places.map(phone.shown))).toEqual([false, false, false, false])
})

/** Turns the hero to a heading and makes one step. */
function step(game: HeadlessGame, heading: number) {
  turnTo(game, heading)
  hold(game, forwards(game), 51)
}

it('lets the hero kill and loot each kind of creature, and each kind kill him', async () => {
  const phone = await openPhone({ clock: 'manual' })

  /** Continues a saved game one step away from a creature, and makes that step. */
  async function meet(name: string, healthNumber: number) {
    const { island, thing } = thingOf(name)
    await phone.store({
      ...lastOn(island.number),
      objKey: placeBeside(name),
      objHealthCharKey: { healthNumber },
      objStatusKey: { charDamage: thing.health * 0.6, maxHealthNumber: healthNumber },
    })
    await phone.tap(`btn-sw-continue${island.number}`)
    await stepOn(island.number)
  }
  const stepOn = (island: number) =>
    repeat(phone, [
      ['touch', `joystik-top${island}`],
      ['advance', 51],
      ['lift', `joystik-top${island}`],
    ])

  for (const [name, loot] of Object.entries({
    'turtle 1': { quantitySmallShellNumber: 1 },
    'flower 1': { quantityYellowFlowerNumber: 1 },
    'crab 1': { quantitySmallClawsNumber: 1 },
    'flower 14': { quantityRedFlowerNumber: 1 },
    'flower 39': { quantityPurpleFlowerNumber: 1 },
    'flower 53': { quantityBlueFlowerNumber: 1 },
    'turtle 16': { quantityShellNumber: 1 },
    'turtle 23': { quantityShellNumber: 2 },
    'crab 13': { quantityClawsNumber: 1 },
    'crab 40': { quantityClawsNumber: 2 },
  })) {
    const { island, thing } = thingOf(name)
    await meet(name, 999)
    for (let hit = 0; hit < 2; hit++) {
      await phone.tap(thing.attackHit)
      await phone.advance(1600)
    }
    await stepOn(island.number)
    await phone.tap(thing.takeHit)
    expect(await phone.records()).toMatchObject({ objItemsNumberKey: loot })

    await meet(name, 1)
    while (!(await phone.shown('sw-start'))) await phone.advance(200)
    expect(await phone.records(), name).toEqual({})
  }
})
