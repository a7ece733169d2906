/*
 * Checks that the game survives a store that fails, hangs, loses data or holds broken records, and
 * that it saves promptly and from one window only. Most tests break IndexedDB in the page, play a
 * little, repair it and then read the records back through `phone`. Failures set up by `fail` only
 * take effect in pages loaded afterwards, so a reload must follow. The tests with a manual clock
 * move the game's time on with `advance`.
 */
import { expect, it } from 'vitest'
import { lastOn } from '../play'
import { openElsewhere, openPhone, type Phone } from './phone'

/**
 * With a manual clock, the touch lasts 200 ms of the page's time, however slow the computer is.
 */
const turn = async (phone: Phone) => {
  await phone.touch('btn-left')
  await phone.advance(200)
  await phone.lift('btn-left')
}

/** Makes a method of the store fail in each new page: for the first `times` calls, or until `repair` is called. */
const fail =
  (method: string, times = Infinity) =>
  async ({ page }: Phone) => {
    // The method and the count are pasted into the script as text. With `times` = 1, the first
    // call counts down to 0, puts the original back and still throws, so the second call works.
    // Infinity never reaches 0, so then only `repair` ends the failures.
    await page.addInitScript(`{
      const original = ${method}
      let times = ${times}
      const repair = () => (${method} = original)
      ${method} = () => {
        if (--times === 0) repair()
        throw new DOMException('fails for a test')
      }
      Object.assign(window, { repair })
    }`)
    return () => page.evaluate('repair()')
  }

/** Blocks the store: another window has it open, and a request for a new version waits for that. */
async function block({ page }: Phone) {
  // A second page in the same context shares the store. Its first connection stays open and
  // ignores the wish for version 99, so that upgrade waits, and requests to open the database that
  // come later queue behind it.
  const other = await page.context().newPage()
  await openElsewhere(other)
  await other.evaluate(async () => {
    const open = indexedDB.open('morventa')
    await new Promise((resolve) => (open.onsuccess = resolve))
    const upgrade = indexedDB.open('morventa', 99)
    // Waits until the upgrade is really stuck, or the game could still open the store before the
    // block.
    await new Promise((resolve) => (upgrade.onblocked = resolve))
  })
  await page.bringToFront()
  // Closing the window ends its connection and so lets the waiting requests go on.
  return () => other.close()
}

/** Each function breaks the store, and returns a function that repairs it. */
const failures: [string, (phone: Phone) => Promise<() => Promise<unknown>>][] = [
  ['does not open', fail('IDBFactory.prototype.open')],
  ['can’t be read', fail('IDBObjectStore.prototype.getAll')],
  ['does not answer', block],
]

it.each(failures)('saves a game that began while the store %s, as soon as it works', async (_, breakStore) => {
  const phone = await openPhone()
  const repair = await breakStore(phone)
  await phone.reload()
  await phone.tap('btn-sw-start')
  await phone.page.locator('#joystik-top').waitFor()
  await repair()
  await expect.poll(phone.records).toMatchObject(lastOn(1))
  // The late save must not throw the player out of the running game.
  expect(await phone.shown('joystik-top')).toBe(true)
})

it.each(failures)('restarts with the saved game of a store that %s at first', async (_, breakStore) => {
  const phone = await openPhone()
  await phone.store(lastOn(7))
  const repair = await breakStore(phone)
  await phone.reload()
  await phone.tap('btn-sw-start')
  await phone.page.locator('#joystik-top').waitFor()
  await repair()
  await phone.page.locator('#btn-sw-continue7').waitFor()
  // The game started in the meantime must not have overwritten the older one, so the records have
  // to be equal, not just similar.
  expect(await phone.records()).toEqual(lastOn(7))
})

it('offers CONTINUE if the saved game arrives right after the player has touched START', async () => {
  const phone = await openPhone({ clock: 'manual' })
  await phone.store(lastOn(7))
  const repair = await block(phone)
  // Keeps the start from completing, so that the saved game arrives between the touch and the
  // island.
  await phone.page.route('**/island1.html', () => {}) // never arrives
  await phone.reload()
  await phone.advance(3000)
  await phone.tap('btn-sw-start')
  await repair()
  await phone.page.locator('#btn-sw-continue7').waitFor()
  // Gives a delayed step of the start the time to hide the button wrongly.
  await phone.advance(500)
  expect(await phone.shown('btn-sw-continue7')).toBe(true)
})

it('finds the saved game even if the store fails once', async () => {
  const phone = await openPhone()
  await phone.store(lastOn(7))
  await fail('IDBFactory.prototype.open', 1)(phone)
  await phone.reload()
  // The tap is the check: it throws if the button doesn't show within 10 seconds.
  await phone.tap('btn-sw-continue7')
})

it('keeps playing from memory while another window is open', async () => {
  const phone = await openPhone()
  // The failure belongs to this page only. The window opened later has a working store.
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

it('saves right away, even if the page is busy', async () => {
  const { page } = await openPhone()
  await page.locator('#btn-sw-start').waitFor()
  const delay = await page.evaluate(async () => {
    // Runs in a worker, from its source text, because the main thread is about to be blocked. It
    // polls until a record has been committed, and then posts the time.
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
    // The listener can be set after the touch without missing the answer, because messages are
    // delivered only when this script yields.
    const stored = message()
    await null // the game saves in a microtask
    const start = Date.now()
    // Blocks the main thread for 2 seconds. A save that needed another task there would come at
    // least 2000 ms after `start`, far above the limit of 1000.
    while (Date.now() < start + 2000);
    return (await stored) - start
  })
  expect(delay).toBeLessThan(1000)
})

it.each([
  ['that lacks its object store', 1, []],
  ['of a later version', 7, ['records', 'others']],
])('saves the game in a database %s', async (_, version, stores) => {
  const phone = await openPhone()
  const { page } = phone
  const game = page.url()
  // Leaves the game first, because an open connection of its page would hold up the deletion
  // below.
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
  // Only a game that was really stored can offer CONTINUE after a reload.
  await phone.reload()
  await phone.tap('btn-sw-continue1')
})

/** Makes every transaction that writes fail, until `repair` is called. */
function abortAll() {
  const { put } = IDBObjectStore.prototype
  IDBObjectStore.prototype.put = function (...entry) {
    const request = put.apply(this, entry)
    this.add(...entry) // fails because the key exists, and so aborts the transaction
    return request
  }
  Object.assign(window, { repair: () => (IDBObjectStore.prototype.put = put) })
}

// Each case has a step before the turn and a step after it. The turn is thus either never stored
// or erased, and the volume change afterwards triggers the save that is tested.
it.each<[string, (phone: Phone) => Promise<unknown>, (phone: Phone) => Promise<unknown>]>([
  ['was full', ({ page }) => page.evaluate(abortAll), ({ page }) => page.evaluate('repair()')],
  [
    'stopped working until the game opened it again',
    async ({ page }) => {
      await page.evaluate(abortAll)
      // The next attempt to open the database repairs `put` first. It relies on the `repair` that
      // `abortAll` has just defined.
      await page.evaluate(`{
        const { open } = indexedDB
        IDBFactory.prototype.open = (...args) => (repair(), open.apply(indexedDB, args))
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
])('saves the whole game again after the store %s', async (_, before, after) => {
  const phone = await openPhone({ clock: 'manual' })
  await phone.tap('btn-sw-start')
  await before(phone)
  await turn(phone)
  await after(phone)
  await phone.tap('game-btn-options')
  await phone.tap('btn-volume-nature-minus')
  await phone.advance(500)
  await expect.poll(phone.records).toMatchObject({
    objStartWindowKey: { btnContinue1: true },
    objVolumeKey: { natureVolumeNumber: 0.9 },
  })
  const { objKey } = await phone.records()
  // The turn came before the volume change, so a heading below 0 shows that the later save held
  // more than the latest change.
  expect((objKey as { rotate: number }).rotate).toBeLessThan(0)
})

it('starts a new game if the saved records are broken', async () => {
  const phone = await openPhone()
  await phone.store({ objStartWindowKey: {}, objKey: {}, objStatusKey: {} })
  await phone.page.evaluate(async () => {
    const opening = indexedDB.open('morventa')
    await new Promise((resolve) => (opening.onsuccess = resolve))
    const transaction = opening.result.transaction('records', 'readwrite')
    const records = transaction.objectStore('records')
    // Written directly, because `phone.store` turns values into valid JSON. This text breaks off
    // and can't be parsed, while the 7 below isn't even a string.
    for (const key of ['objStartWindowKey', 'objKey']) records.put('{"x":', key)
    records.put(7, 'objStatusKey')
    await new Promise((resolve) => (transaction.oncomplete = resolve))
  })
  await phone.reload()
  await phone.tap('btn-sw-start')
  expect(await phone.shown('joystik-top')).toBe(true)
})

it('saves only from the window that opened the game last, and reloads the other', async () => {
  const phone = await openPhone({ clock: 'manual' })
  await phone.tap('btn-sw-start')
  const later = await phone.page.context().newPage()
  await later.goto(phone.page.url())
  await later.locator('#btn-sw-continue1').waitFor()
  const before = await phone.records()
  // Waits for the load from before the turn, so that it can't be missed. The reload may interrupt
  // the turn halfway, so its errors are ignored.
  await Promise.all([phone.page.waitForEvent('load'), turn(phone).catch(() => {})])
  // The older window's turn must not have reached the store.
  expect(await phone.records()).toEqual(before)
  expect(await phone.shown('sw-continue1')).toBe(true)
})
