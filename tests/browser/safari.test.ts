/*
 * Runs the game in WebKit, and skips these tests where WebKit is not installed. The first test
 * drives Chromium and WebKit through the same buttons and compares their displays after each; the
 * second checks what an older page in the history shows.
 */
import { expect, it } from 'vitest'
import { hasWebKit } from '../../scripts/install.js'
import { openPhone } from './phone'
import { openSafari } from './safari'

const ALIKE = 0.03 // not 0, because parts of the start screen move

const safariIt = it.skipIf(!hasWebKit())

safariIt('looks and plays in Safari as it does in Chromium', async () => {
  const safari = await openSafari()
  const phone = await openPhone(await safari.size())
  const difference = () => expect.poll(async () => phone.differsFrom(await safari.screenshot()), { interval: 200 })
  await difference().toBeLessThan(ALIKE)
  for (const button of ['btn-sw-start', 'game-btn-options', 'btn-exit-options', 'game-btn-menu', 'btn-map1_1_']) {
    await phone.tap(button)
    // Chromium must visibly change first. Otherwise the next comparison could pass while both
    // still show the screen before the tap.
    await difference().toBeGreaterThan(0.1)
    await safari.tap(button)
    await difference().toBeLessThan(ALIKE)
  }
})

safariIt('shows the latest saved game after the player goes back to an older page', async () => {
  const safari = await openSafari()
  await safari.tap('btn-sw-start')
  await safari.see('joystik-top')
  await safari.open('?again')
  await safari.tap('btn-sw-continue1')
  await safari.back()
  await safari.see('btn-sw-continue1')
})
