import { expect, it } from 'vitest'
import { openPhone, type Phone } from './phone'

const turn = async (phone: Phone) => {
  await phone.touch('btn-left')
  await phone.pass(200)
  await phone.lift('btn-left')
}
const placeIn = (records: Record<string, unknown>) => records.objKey as { rotate: number } | undefined

it.each([
  ['does not open', 'IDBFactory.prototype.open'],
  ['can not be read', 'IDBObjectStore.prototype.getAll'],
])('plays on from memory where the store %s', async (_, refused) => {
  const phone = await openPhone()
  await phone.page.addInitScript(`${refused} = () => { throw new DOMException('refused') }`)
  await phone.reload()
  await phone.tap('btn-sw-start')
  await phone.tap('game-btn-options')
  await phone.tap('btn-exit-game')
  await phone.tap('btn-sw-continue1')
  const later = await phone.page.context().newPage()
  await later.goto(phone.page.url())
  await phone.page.bringToFront()
  await phone.tap('game-btn-options')
  expect(await phone.shown('game-options'), 'with another window open').toBe(true)
})

it.each([
  ['without the records', 1, []],
  ['of a later version', 7, ['records', 'dreams']],
])('keeps the game in a database %s', async (_, version, stores) => {
  const phone = await openPhone()
  const { page } = phone
  const game = page.url()
  await page.route('**/elsewhere', (route) => route.fulfill({ contentType: 'text/html', body: '' }))
  await page.goto(new URL('elsewhere', game).href)
  await page.evaluate(
    async ([version, stores]) => {
      await new Promise((resolve) => (indexedDB.deleteDatabase('morventa').onsuccess = resolve))
      const opening = indexedDB.open('morventa', version)
      opening.onupgradeneeded = () => stores.forEach((store) => opening.result.createObjectStore(store))
      await new Promise((resolve) => (opening.onsuccess = resolve))
    },
    [version, stores] as const,
  )
  await page.goto(game)
  await phone.tap('btn-sw-start')
  await page.locator('#joystik-top').waitFor()
  await phone.reload()
  await phone.tap('btn-sw-continue1')
})

it.each<[string, (phone: Phone) => Promise<unknown>, (phone: Phone) => Promise<unknown>]>([
  [
    'was full',
    ({ page }) =>
      page.evaluate(() => {
        const { put } = IDBObjectStore.prototype
        IDBObjectStore.prototype.put = function (...entry) {
          const request = put.apply(this, entry)
          this.transaction.abort()
          return request
        }
        Object.assign(window, { makeRoom: () => (IDBObjectStore.prototype.put = put) })
      }),
    ({ page }) => page.evaluate('makeRoom()'),
  ],
  [
    'was lost',
    async () => {},
    async ({ page }) => {
      const devtools = await page.context().newCDPSession(page)
      await devtools.send('Storage.clearDataForOrigin', {
        origin: new URL(page.url()).origin,
        storageTypes: 'indexeddb',
      })
    },
  ],
])('stores the whole game again after the store %s', async (_, before, after) => {
  const phone = await openPhone({ clock: 'hand' })
  await phone.tap('btn-sw-start')
  await before(phone)
  await turn(phone)
  await after(phone)
  await phone.tap('game-btn-options')
  await phone.tap('btn-volume-nature-minus')
  const records = await phone.records()
  expect(records).toMatchObject({
    objStartWindowKey: { btnContinue1: true },
    objVolumeKey: { natureVolumeNumber: 0.9 },
  })
  expect(placeIn(records)?.rotate).toBeLessThan(0)
})

it('starts a new game over records that are broken', async () => {
  const phone = await openPhone()
  await phone.store({ objStartWindowKey: {}, objKey: {}, objStatusKey: {} })
  await phone.page.evaluate(async () => {
    const opening = indexedDB.open('morventa')
    await new Promise((resolve) => (opening.onsuccess = resolve))
    const transaction = opening.result.transaction('records', 'readwrite')
    const records = transaction.objectStore('records')
    for (const key of ['objStartWindowKey', 'objKey']) records.put('{"x":', key)
    records.put(7, 'objStatusKey')
    await new Promise((resolve) => (transaction.oncomplete = resolve))
  })
  await phone.reload()
  await phone.tap('btn-sw-start')
  expect(await phone.shown('joystik-top')).toBe(true)
})

it('goes on in the window that opened it last', async () => {
  const phone = await openPhone({ clock: 'hand' })
  await phone.tap('btn-sw-start')
  const later = await phone.page.context().newPage()
  await later.goto(phone.page.url())
  await later.locator('#btn-sw-continue1').waitFor()
  const before = await phone.records()
  await Promise.all([phone.page.waitForEvent('load'), turn(phone).catch(() => {})])
  expect(await phone.records()).toEqual(before)
  expect(await phone.shown('sw-continue1')).toBe(true)
})
