import type { Route } from 'playwright-core'
import { expect, it } from 'vitest'
import { openPhone, type Phone } from './phone'

type Place = { x: number; y: number; rotate: number }
const placeOf = async (phone: Phone) => (await phone.records()).objKey as Place

async function hold(phone: Phone, button: string, ms: number) {
  await phone.touch(button)
  await phone.advance(ms)
  await phone.lift(button)
}

it('walks from START through the first door, and resumes there until the game is reset', async () => {
  const phone = await openPhone({ clock: 'manual' })
  const { page, shown, tap, text } = phone
  await tap('btn-sw-start')

  await hold(phone, 'btn-left', 90)
  expect(await placeOf(phone)).toEqual({ x: 21.5, y: 61.8, rotate: 0 })
  await hold(phone, 'joystik-top', 5000) // from the beach to the end of the path
  expect((await placeOf(phone)).y).toBeLessThan(5)
  await tap('btn-door1-1_1_')
  await page.locator('#joystik-top3').waitFor()
  expect(await placeOf(phone)).toEqual({ x: 72.5, y: 88, rotate: 0 })

  await hold(phone, 'joystik-top3', 1000)
  const place = await placeOf(phone)
  await phone.reload()
  expect(await shown('sw-start')).toBe(false)
  await tap('btn-sw-continue3')
  await page.locator('#joystik-top3').waitFor()
  await phone.advance(50)
  await expect.poll(() => phone.sees('#62a2ff')).toBeDefined()
  expect(await placeOf(phone)).toEqual(place)

  await tap('game-btn-options')
  await tap('btn-volume-nature-minus')
  expect(await text('quantity-nature-volume')).toBe('0.9')
  expect(await phone.isCovered('joystik-top3')).toBe(true)
  await tap('btn-exit-options')
  expect(await shown('game-options')).toBe(false)
  await tap('game-btn-options')
  await tap('btn-exit-game')
  await phone.advance(1000)
  await tap('btn-sw-newgame')
  await page.locator('#sw-start').waitFor()
  expect(await phone.records()).toEqual({})
  await phone.reload()
  await page.locator('#sw-start').waitFor()
})

it.each<[string, (request: Route) => void]>([
  ['fail', (request) => void request.abort()],
  ['are never answered', () => {}],
])('opens an island as soon as the network is back if requests %s', async (_, fail) => {
  const phone = await openPhone({ clock: 'manual' })
  const { page } = phone
  let isDown = true
  await page.route('**/pictures/**', (request) => (isDown ? fail(request) : request.continue()))
  await phone.reload()
  await phone.tap('btn-sw-start')
  await phone.advance(1000)
  await page.locator('#loading-text').waitFor()
  isDown = false
  const isOpen = async () => {
    await phone.advance(30_000)
    return phone.shown('joystik-top')
  }
  await expect.poll(isOpen).toBe(true)
})
