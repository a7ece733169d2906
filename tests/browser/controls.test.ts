import { expect, it } from 'vitest'
import { lastOn } from '../play'
import { openPhone } from './phone'

it('shows a creature through the control that covers it, as long as it lives', async () => {
  const phone = await openPhone()
  const controlsAt = async (health: number) => {
    await phone.store({ ...lastOn(8), objHealthLoc8Key: { healthFlower9: health } })
    await phone.tap('btn-sw-continue8')
    const isSolid = (control: string) =>
      phone.page.locator(`#${control} .face`).evaluate((face) => getComputedStyle(face).opacity === '1')
    return { above: await isSolid('control-right'), elsewhere: await isSolid('control-left') }
  }
  expect(await controlsAt(20)).toEqual({ above: false, elsewhere: true })
  expect(await controlsAt(0)).toEqual({ above: true, elsewhere: true })
})
