import { expect, it } from 'vitest'
import { numbered } from '../../src/layout/controls'
import { placeBeside, thingOf } from '../fight'
import { lastOn } from '../play'
import { openPhone } from './phone'

const SKIN = '#22ad9c'
const SHELL = '#ffb650'
const CAP = '#62a2ff'
const ARMS = '#e38d55'
const CRAB = '#ff8657'
const RING = '#ffe14d'

it('shows a turtle until it dies, and then its shell until that is taken', async () => {
  const phone = await openPhone({ clock: 'manual' })
  const { thing } = thingOf('turtle 1')
  await phone.store({
    ...lastOn(2),
    objKey: placeBeside('turtle 1'),
    objHealthCharKey: { healthNumber: 999 },
    objStatusKey: { charDamage: thing.health },
  })
  await phone.tap('btn-sw-continue2')
  const step = async () => {
    await phone.touch('joystik-top2')
    await phone.advance(51)
    await phone.lift('joystik-top2')
  }
  await step()
  await expect.poll(() => phone.sees(SKIN)).toBeDefined()
  await phone.tap(thing.attackHit)
  await phone.advance(1600)
  // When the turtle is hit, it first flashes white.
  await expect.poll(async () => !(await phone.sees(SKIN)) && phone.sees(SHELL)).toBeTruthy()
  await step()
  await phone.tap(thing.takeHit)
  await expect.poll(() => phone.sees(SHELL)).toBeUndefined()
})

it('shows both the hero and the loot on which he stands', async () => {
  const phone = await openPhone({ clock: 'manual' })
  const { thing } = thingOf('turtle 1')
  await phone.store({
    ...lastOn(2),
    objKey: { x: 50.7, y: 50, rotate: 0 }, // right above the shell
    objHealthLoc2Key: { [thing.healthField]: 0 },
  })
  await phone.tap('btn-sw-continue2')
  await phone.touch('joystik-top2')
  await phone.advance(51)
  await phone.lift('joystik-top2')
  await expect.poll(() => phone.sees(RING)).toBeDefined()
  expect(await phone.sees(SHELL)).toBeDefined()
  await expect.poll(() => phone.sees(ARMS)).toBeDefined()
})

it.each([
  { name: 'stone 3', x: 57.4, y: 73 },
  { name: 'turtle 1', x: 55, y: 57 },
])('puts a ring around $name or its loot while the hero can attack or take it', async (row) => {
  const phone = await openPhone({ clock: 'manual' })
  const { island, thing } = thingOf(row.name)
  await phone.store({
    ...lastOn(island.number),
    objKey: placeBeside(row.name),
    objHealthCharKey: { healthNumber: 999 },
    objStatusKey: { charDamage: thing.health },
  })
  await phone.tap(`btn-sw-continue${island.number}`)
  const step = async () => {
    const forwards = numbered('joystik-top{n}', island.number)
    await phone.touch(forwards)
    await phone.advance(51)
    await phone.lift(forwards)
  }
  const isRinged = async () => {
    const ring = await phone.sees(RING)
    return ring && Math.hypot(ring.x - 8.44 * row.x, ring.y - 3.9 * row.y) < 15
  }
  expect(await phone.sees(RING)).toBeUndefined()
  await step()
  await expect.poll(isRinged).toBe(true)
  await phone.tap(thing.attackHit)
  await phone.advance(1600)
  await expect.poll(() => phone.sees(RING)).toBeUndefined()
  await step()
  await expect.poll(isRinged).toBe(true)
  await phone.tap(thing.takeHit)
  await expect.poll(() => phone.sees(RING)).toBeUndefined()
})

it.each([
  [844, 390],
  [1024, 768],
])('draws the hero at his place after the display was turned to %i x %i', async (width, height) => {
  const phone = await openPhone({ width: height, height: width })
  await phone.page.setViewportSize({ width, height })
  await phone.store({ ...lastOn(1), objKey: { x: 50, y: 50, rotate: 90 } })
  await phone.tap('btn-sw-continue1')
  await expect.poll(() => phone.sees(CAP)).toBeDefined()
  const { x, y } = (await phone.sees(CAP))!
  expect(Math.hypot(x - width * (0.5 + 81 / 2224), y - height * (0.5 + 116 / 1668))).toBeLessThan(8)
})

it('hides the figures of the last island until those of the next one are drawn', async () => {
  const phone = await openPhone({ clock: 'manual' })
  await phone.store({ ...lastOn(13), objKey: { x: 22.3, y: 88, rotate: 0 } })
  await phone.tap('btn-sw-continue13')
  await phone.touch('joystik-top13')
  await phone.advance(51)
  await phone.lift('joystik-top13')
  await expect.poll(() => phone.sees(CAP)).toBeDefined()
  await phone.tap('btn-door20-2_1_')
  await phone.page.locator('#joystik-top7').waitFor()
  expect(await phone.sees(CAP)).toBeUndefined()
  await phone.advance(50)
  await expect.poll(() => phone.sees(CAP)).toBeDefined()
})

it('hides the figures of the last island on the start screen', async () => {
  const phone = await openPhone()
  await phone.store({ ...lastOn(16), objHealthCharKey: { healthNumber: 999 } })
  await phone.tap('btn-sw-continue16')
  await expect.poll(() => phone.sees(CRAB)).toBeDefined()
  await phone.tap('game-btn-options')
  const busy = phone.page.workers()[0]!.evaluate(() => {
    for (const end = performance.now() + 1000; performance.now() < end;);
  })
  await phone.tap('btn-exit-game')
  await phone.page.locator('#sw-newgame').waitFor()
  expect(await phone.sees(CRAB)).toBeUndefined()
  await busy
})

it('draws each frame once, also after the island is opened again, and none while it is hidden', async () => {
  const phone = await openPhone()
  await phone.store({ ...lastOn(16), objHealthCharKey: { healthNumber: 999 } })
  /** How often the worker draws within 300 ms, the time of 18 frames. */
  const countDraws = () =>
    phone.page.workers()[0]!.evaluate(async () => {
      const request = self.requestAnimationFrame
      let draws = 0
      self.requestAnimationFrame = (draw) => request((now) => (draws++, draw(now)))
      await new Promise((resolve) => setTimeout(resolve, 300))
      self.requestAnimationFrame = request
      return draws
    })
  for (let visit = 0; visit < 2; visit++) {
    await phone.tap('btn-sw-continue16')
    await expect.poll(countDraws).toBeGreaterThan(0)
    expect(await countDraws()).toBeLessThan(25)
    await phone.tap('game-btn-menu')
    await expect.poll(countDraws).toBe(0)
    await phone.tap('exit-menu')
    await expect.poll(countDraws).toBeGreaterThan(0)
    await phone.tap('game-btn-options')
    await phone.tap('btn-exit-game')
    await phone.page.locator('#sw-newgame').waitFor()
    await expect.poll(countDraws).toBe(0)
  }
})
