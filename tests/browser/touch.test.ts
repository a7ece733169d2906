/*
 * Tests how fingers on the display become walking, turning and button presses. Movement is judged
 * from the saved game: `placeAfterHalfSecond` moves the manual clock on and reads the hero's
 * record, so two readings show whether the hero moved in between. Tests of double taps send
 * pointer events from inside the page instead, because separate touches would come too far apart.
 */
import { expect, it } from 'vitest'
import { lastOn } from '../play'
import { openPhone, type Phone } from './phone'

/**
 * Returns with the finger still on the button, so the hero keeps walking whenever time advances.
 */
async function startWalk() {
  const phone = await openPhone({ clock: 'manual' })
  await phone.tap('btn-sw-start')
  await phone.touch('joystik-top')
  return phone
}

/** Waits half a second. Returns the hero's place and heading. */
async function placeAfterHalfSecond(phone: Phone) {
  await phone.advance(500)
  return (await phone.records()).objKey as { x: number; y: number; rotate: number }
}

it('walks with one finger while another finger turns', async () => {
  const phone = await startWalk()
  const start = await placeAfterHalfSecond(phone)
  await phone.touch('btn-right_1_')
  const turning = await placeAfterHalfSecond(phone)
  expect(turning.rotate).toBeGreaterThan(start.rotate)
  await phone.lift('btn-right_1_')
  const turned = await placeAfterHalfSecond(phone)
  // The heading stays as it was when the finger lifted, but the whole place differs, so the first
  // finger still walks.
  expect(turned).toMatchObject({ rotate: turning.rotate })
  expect(turned).not.toEqual(turning)
})

it.each<[string, (phone: Phone) => Promise<unknown>]>([
  ['it lifts', ({ lift }) => lift('joystik-top')],
  ['the window loses focus', ({ page }) => page.evaluate(() => window.dispatchEvent(new Event('blur')))],
  ['the phone is held upright', ({ page }) => page.setViewportSize({ width: 390, height: 844 })],
])('a finger that drifts off its button holds it until %s', async (_, end) => {
  const phone = await startWalk()
  const start = await placeAfterHalfSecond(phone)
  await phone.drift('joystik-top', 500, 200)
  expect(await placeAfterHalfSecond(phone)).not.toEqual(start)
  expect(await phone.page.locator('.held').count()).toBe(1)
  await end(phone)
  // The hero may still have moved before the end took effect, so this reading is the baseline, and
  // the next one must equal it.
  const stopped = await placeAfterHalfSecond(phone)
  expect(await placeAfterHalfSecond(phone)).toEqual(stopped)
  expect(await phone.page.locator('.held').count()).toBe(0)
})

it('goes full screen again on the first touch after leaving it', async () => {
  const phone = await openPhone()
  const isFullScreen = () => phone.page.evaluate(() => document.fullscreenElement !== null)
  // The second round is the real test: the first has left full screen, and the next touch has to
  // bring it back.
  for (const button of ['btn-sw-start', 'game-btn-menu']) {
    await phone.tap(button)
    await expect.poll(isFullScreen).toBe(true)
    await phone.page.evaluate(() => document.exitFullscreen())
  }
})

/** Taps quickly on two places of the display, and holds the second tap. */
const tapTwice = ({ page }: Phone, ...places: { x: number; y: number }[]) =>
  page.evaluate((places) => {
    // Both taps happen in one script, with no wait between them. The element is looked up anew for
    // each tap, so the second lands on whatever the first has uncovered.
    for (const { x, y } of places) {
      const touch = { clientX: x, clientY: y, bubbles: true }
      // Ends the tap before. Nothing follows the last tap, which therefore stays held.
      window.dispatchEvent(new PointerEvent('pointerup'))
      document.elementFromPoint(x, y)!.dispatchEvent(new PointerEvent('pointerdown', touch))
    }
  }, places)
/**
 * The box is null for an element that isn't visible, and then the caller fails when it unpacks it.
 */
const areaOf = async ({ page }: Phone, id: string) => (await page.locator(`#${id}`).boundingBox())!

it('applies a double tap to one button only, not to the button that appears under the finger', async () => {
  const phone = await openPhone()
  for (const button of ['btn-sw-start', 'game-btn-menu']) await phone.tap(button)
  const { x, y, width, height } = await areaOf(phone, 'exit-menu')
  const exit = { x: x + width / 2, y: y + height / 2 }
  await tapTwice(phone, exit, exit)
  // The first tap closes the menu. The options would be open if the second had reached the button
  // that was underneath.
  expect([await phone.shown('game-menu'), await phone.shown('game-options')]).toEqual([false, false])
})

it('applies two quick taps on neighbouring buttons to both', async () => {
  const phone = await openPhone()
  await phone.tap('btn-sw-start')
  const { x, y, width } = await areaOf(phone, 'joystik-bottom')
  const edge = { x: x + width / 2, y }
  // The places lie 4 pixels above and below the top edge of the lower button. With an edge at y =
  // 300, the taps are at 296 and 304, so they hit different buttons.
  await tapTwice(phone, { ...edge, y: y - 4 }, { ...edge, y: y + 4 })
  expect(await phone.page.locator('#joystik-bottom .held').count()).toBe(1)
})

it('closes a speech by the tag with the gifts', async () => {
  const phone = await openPhone({ clock: 'manual' })
  await phone.store({ ...lastOn(1), objKey: { x: 50, y: 22, rotate: 180 } })
  await phone.tap('btn-sw-continue1')
  await phone.touch('joystik-top')
  // Walks for a second from the stored place, to get to where the button for talking shows.
  await phone.advance(1000)
  await phone.lift('joystik-top')
  await phone.tap('btn-talk-merchant1')
  const { x, y, width, height } = await areaOf(phone, 'mes1-trader1 [href="#backpack"]')
  // Taps by coordinates, because the tag is found by its link and `phone.tap` takes only ids.
  await phone.page.touchscreen.tap(x + width / 2, y + height / 2)
  expect(await phone.shown('mes1-trader1')).toBe(false)
})
