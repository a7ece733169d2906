import { expect, it } from 'vitest'
import { hasWebKit } from '../../scripts/install.js'
import { openPhone } from './phone'
import { openSafari } from './safari'

const ALIKE = 0.03 // as some of the start screen moves

it.skipIf(!hasWebKit())('looks and plays in Safari as it does in Chromium', async () => {
  const safari = await openSafari()
  const phone = await openPhone(await safari.size())
  const difference = () =>
    expect.poll(async () => phone.differsFrom(await safari.screenshot()), { timeout: 10_000, interval: 200 })
  await difference().toBeLessThan(ALIKE)
  for (const button of ['btn-sw-start', 'game-btn-options', 'btn-exit-options', 'game-btn-menu', 'btn-map1_1_']) {
    await phone.tap(button)
    await difference().toBeGreaterThan(0.1)
    await safari.tap(button)
    await difference().toBeLessThan(ALIKE)
  }
})
