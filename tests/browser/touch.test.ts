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

it('takes the whole display again after the phone took it back', async () => {
  const phone = await openPhone()
  const hasIt = () => phone.page.evaluate(() => document.fullscreenElement !== null)
  for (const button of ['btn-sw-start', 'game-btn-menu']) {
    await phone.tap(button)
    await expect.poll(hasIt).toBe(true)
    await phone.page.evaluate(() => document.exitFullscreen())
  }
})

/** Taps on two places of the display, one right after the other, and keeps the finger there. */
const tapTwice = ({ page }: Phone, ...places: { x: number; y: number }[]) =>
  page.evaluate((places) => {
    for (const { x, y } of places) {
      const touch = { clientX: x, clientY: y, bubbles: true }
      window.dispatchEvent(new PointerEvent('pointerup'))
      document.elementFromPoint(x, y)!.dispatchEvent(new PointerEvent('pointerdown', touch))
    }
  }, places)
const areaOf = async ({ page }: Phone, id: string) => (await page.locator(`#${id}`).boundingBox())!

it('takes a double tap for one button, and not also for what lies beneath', async () => {
  const phone = await openPhone()
  for (const button of ['btn-sw-start', 'game-btn-menu']) await phone.tap(button)
  const { x, y, width, height } = await areaOf(phone, 'exit-menu')
  const exit = { x: x + width / 2, y: y + height / 2 }
  await tapTwice(phone, exit, exit)
  expect([await phone.shown('game-menu'), await phone.shown('game-options')]).toEqual([false, false])
})

it('takes two quick taps on neighbouring buttons for both', async () => {
  const phone = await openPhone()
  await phone.tap('btn-sw-start')
  const { x, y, width } = await areaOf(phone, 'joystik-bottom')
  const edge = { x: x + width / 2, y }
  await tapTwice(phone, { ...edge, y: y - 4 }, { ...edge, y: y + 4 })
  expect(await phone.page.locator('#joystik-bottom .held').count()).toBe(1)
})
