import { expect, it } from 'vitest'
import { openPhone, type Phone } from './phone'

async function startWalk() {
  const phone = await openPhone({ clock: 'hand' })
  await phone.tap('btn-sw-start')
  await phone.touch('joystik-top')
  return phone
}

/** Where the traveller stands and looks after another half second. */
async function goOn(phone: Phone) {
  await phone.pass(500)
  return (await phone.records()).objKey as { x: number; y: number; rotate: number }
}

it('walks with one finger while another one turns', async () => {
  const phone = await startWalk()
  const start = await goOn(phone)
  await phone.touch('btn-right_1_')
  const turning = await goOn(phone)
  expect(turning.rotate).toBeGreaterThan(start.rotate)
  await phone.lift('btn-right_1_')
  const turned = await goOn(phone)
  expect(turned).toMatchObject({ rotate: turning.rotate })
  expect(turned).not.toEqual(turning)
})

it.each<[string, (phone: Phone) => Promise<unknown>]>([
  ['lifts', ({ lift }) => lift('joystik-top')],
  ['is interrupted', ({ page }) => page.evaluate(() => window.dispatchEvent(new Event('blur')))],
  ['holds the phone upright', ({ page }) => page.setViewportSize({ width: 390, height: 844 })],
])('a finger that drifted keeps its button until it %s', async (_, end) => {
  const phone = await startWalk()
  const start = await goOn(phone)
  await phone.drift('joystik-top', 500, 200)
  expect(await goOn(phone)).not.toEqual(start)
  expect(await phone.page.locator('.held').count()).toBe(1)
  await end(phone)
  const stopped = await goOn(phone)
  expect(await goOn(phone)).toEqual(stopped)
  expect(await phone.page.locator('.held').count()).toBe(0)
})

it('takes a double tap for one button, and not also for what lies beneath', async () => {
  const phone = await openPhone()
  for (const button of ['btn-sw-start', 'game-btn-menu']) await phone.tap(button)
  await phone.page.locator('#exit-menu').evaluate((button) => {
    const { x, y, width, height } = button.getBoundingClientRect()
    const touch = { clientX: x + width / 2, clientY: y + height / 2, bubbles: true }
    for (const event of ['pointerdown', 'pointerup', 'pointerdown', 'pointerup'])
      document.elementFromPoint(touch.clientX, touch.clientY)!.dispatchEvent(new PointerEvent(event, touch))
  })
  expect([await phone.shown('game-menu'), await phone.shown('game-options')]).toEqual([false, false])
})
