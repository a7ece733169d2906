import { expect, it } from 'vitest'
import { lastOn } from '../play'
import { openElsewhere, openPhone, type Phone } from './phone'

const turn = async (phone: Phone) => {
  await phone.touch('btn-left')
  await phone.pass(200)
  await phone.lift('btn-left')
}
const placeIn = (records: Record<string, unknown>) => records.objKey as { rotate: number } | undefined

/** In each page that opens from now on, the store fails so many times, or until `heal` is called. */
const fail =
  (refused: string, times = Infinity) =>
  async ({ page }: Phone) => {
    await page.addInitScript(`{
      const original = ${refused}
      let times = ${times}
      const heal = () => (${refused} = original)
      ${refused} = () => {
        if (--times === 0) heal()
        throw new DOMException('refused')
      }
      Object.assign(window, { heal })
    }`)
    return () => page.evaluate('heal()')
  }

/** Another window holds the store, and a third one waits for it. */
async function block({ page }: Phone) {
  const other = await page.context().newPage()
  await openElsewhere(other)
  await other.evaluate(async () => {
    const holding = indexedDB.open('morventa')
    await new Promise((resolve) => (holding.onsuccess = resolve))
    const waiting = indexedDB.open('morventa', 99)
    await new Promise((resolve) => (waiting.onblocked = resolve))
  })
  await page.bringToFront()
  return () => other.close()
}

const failures: [string, (phone: Phone) => Promise<() => Promise<unknown>>][] = [
  ['does not open', fail('IDBFactory.prototype.open')],
  ['can not be read', fail('IDBObjectStore.prototype.getAll')],
  ['does not answer', block],
]

it.each(failures)('stores the game in memory after a store that %s at first, if that is empty', async (_, hurt) => {
  const phone = await openPhone()
  const heal = await hurt(phone)
  await phone.reload()
  await phone.tap('btn-sw-start')
  await phone.page.locator('#joystik-top').waitFor()
  await heal()
  await expect.poll(phone.records).toMatchObject(lastOn(1))
  expect(await phone.shown('joystik-top')).toBe(true)
})

it.each(failures)('goes back to a game that turns up in a store that %s at first', async (_, hurt) => {
  const phone = await openPhone()
  await phone.store(lastOn(7))
  const heal = await hurt(phone)
  await phone.reload()
  await phone.tap('btn-sw-start')
  await phone.page.locator('#joystik-top').waitFor()
  await heal()
  await phone.page.locator('#btn-sw-continue7').waitFor()
  expect(await phone.records()).toEqual(lastOn(7))
})

it('finds the stored game though the store fails at first', async () => {
  const phone = await openPhone()
  await phone.store(lastOn(7))
  await fail('IDBFactory.prototype.open', 1)(phone)
  await phone.reload()
  await phone.tap('btn-sw-continue7')
})

it('plays on from memory with another window open', async () => {
  const phone = await openPhone()
  await fail('IDBFactory.prototype.open')(phone)
  await phone.reload()
  await phone.tap('btn-sw-start')
  await phone.tap('game-btn-options')
  await phone.tap('btn-exit-game')
  await phone.tap('btn-sw-continue1')
  const later = await phone.page.context().newPage()
  await later.goto(phone.page.url())
  await phone.page.bringToFront()
  await phone.tap('game-btn-options')
  expect(await phone.shown('game-options')).toBe(true)
})

it('stores what has happened without waiting for a busy page', async () => {
  const { page } = await openPhone()
  await page.locator('#btn-sw-start').waitFor()
  const late = await page.evaluate(async () => {
    async function watchStore() {
      const opening = indexedDB.open('morventa')
      await new Promise((resolve) => (opening.onsuccess = resolve))
      postMessage('ready')
      for (let keys = 0; !keys;) {
        const count = opening.result.transaction('records').objectStore('records').count()
        await new Promise((resolve) => (count.onsuccess = resolve))
        keys = count.result
      }
      postMessage(Date.now())
    }
    const watcher = new Worker(URL.createObjectURL(new Blob([`(${watchStore})()`])))
    const message = () => new Promise<number>((resolve) => (watcher.onmessage = ({ data }) => resolve(data)))
    await message()
    document.getElementById('btn-sw-start')!.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }))
    const stored = message()
    await null // what the handler changed is on its way
    const start = Date.now()
    while (Date.now() < start + 2000);
    return (await stored) - start
  })
  expect(late).toBeLessThan(1000)
})

it.each([
  ['without the records', 1, []],
  ['of a later version', 7, ['records', 'dreams']],
])('keeps the game in a database %s', async (_, version, stores) => {
  const phone = await openPhone()
  const { page } = phone
  const game = page.url()
  await openElsewhere(page)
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

/** Every transaction fails a moment after it was filled, until `heal` is called. */
function abortAll() {
  const { put } = IDBObjectStore.prototype
  IDBObjectStore.prototype.put = function (...entry) {
    const request = put.apply(this, entry)
    this.add(...entry) // can't add what is there, which aborts the transaction
    return request
  }
  Object.assign(window, { heal: () => (IDBObjectStore.prototype.put = put) })
}

it.each<[string, (phone: Phone) => Promise<unknown>, (phone: Phone) => Promise<unknown>]>([
  ['was full', ({ page }) => page.evaluate(abortAll), ({ page }) => page.evaluate('heal()')],
  [
    'stopped working until it is opened again',
    async ({ page }) => {
      await page.evaluate(abortAll)
      await page.evaluate(`{
        const { open } = indexedDB
        IDBFactory.prototype.open = (...given) => (heal(), open.apply(indexedDB, given))
      }`)
    },
    async () => {},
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
  await phone.pass(500)
  await expect.poll(phone.records).toMatchObject({
    objStartWindowKey: { btnContinue1: true },
    objVolumeKey: { natureVolumeNumber: 0.9 },
  })
  expect(placeIn(await phone.records())?.rotate).toBeLessThan(0)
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
