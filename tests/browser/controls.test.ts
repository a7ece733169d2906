import { expect, it } from 'vitest'
import { lastOn } from '../play'
import { openPhone } from './phone'

it('makes a control transparent while it covers a living creature', async () => {
  const phone = await openPhone()
  const solidControls = async (health: number) => {
    await phone.store({ ...lastOn(8), objHealthLoc8Key: { healthFlower9: health } })
    await phone.tap('btn-sw-continue8')
    const isSolid = (control: string) =>
      phone.page.locator(`#${control} [href='#disc']`).evaluate((disc) => getComputedStyle(disc).opacity === '1')
    return { covering: await isSolid('control-right'), other: await isSolid('control-left') }
  }
  expect(await solidControls(20)).toEqual({ covering: false, other: true })
  expect(await solidControls(0)).toEqual({ covering: true, other: true })
})
