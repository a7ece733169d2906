import { chromium, type Page } from 'playwright-core'
import { expect, inject, onTestFinished } from 'vitest'

interface PhoneOptions {
  /** With 'manual', the page's time stands still except during `advance`. */
  clock?: 'manual' | 'real'
  /** How many times slower the phone is than this computer. */
  cpu?: number
  /** Allows the service worker, so that the game can be opened offline. */
  installs?: boolean
  width?: number
  height?: number
}

export type Phone = Awaited<ReturnType<typeof openPhone>>

/**
 * Opens the game in a browser that emulates a phone, and closes it after the test. The test fails if the page throws an
 * error or can't load a file. Methods take the ids of elements. A touch waits up to 10 seconds for its element to show.
 */
export async function openPhone(options: PhoneOptions = {}) {
  const { clock = 'real', cpu = 1, installs = false, width = 844, height = 390 } = options
  const browser = await chromium.connect(inject('browser'))
  const context = await browser.newContext({
    viewport: { width, height },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    serviceWorkers: installs ? 'allow' : 'block',
  })
  context.setDefaultTimeout(20_000)
  context.setDefaultNavigationTimeout(30_000) // a busy computer takes long to open a page
  const page = await context.newPage()

  const errors: string[] = []
  page.on('pageerror', (error) => errors.push(error.stack ?? error.message))
  page.on('response', (response) => {
    if (response.status() >= 400) errors.push(`${response.status()} ${response.url()}`)
  })
  onTestFinished(async () => {
    await browser.close()
    expect(errors, 'errors in the page').toEqual([])
  })

  const devtools = await context.newCDPSession(page)
  if (cpu > 1) await devtools.send('Emulation.setCPUThrottlingRate', { rate: cpu })
  if (clock === 'manual') {
    await page.clock.install({ time: 0 })
    await page.clock.pauseAt(60_000) // later than any time that may have passed by now
  }
  await page.goto(inject('game'))

  const fingers = new Map<string, { id: number; x: number; y: number }>()
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', finger: { id: number; x: number; y: number }) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints: [finger] })

  function fingerOn(id: string) {
    const finger = fingers.get(id)
    if (!finger) throw new Error(`No finger is on #${id}`)
    return finger
  }

  async function touch(id: string) {
    let point = await page.evaluate(findTouchPoint, id)
    for (const end = Date.now() + 10_000; typeof point === 'string' && Date.now() < end;) {
      await new Promise((resolve) => setTimeout(resolve, 20))
      point = await page.evaluate(findTouchPoint, id)
    }
    if (typeof point === 'string') throw new Error(`#${id} can't be touched: ${point}`)
    const used = [...fingers.values()].map((finger) => finger.id)
    const finger = { id: [0, 1, 2, 3, 4].find((free) => !used.includes(free))!, ...point }
    fingers.set(id, finger)
    await send('touchStart', finger)
  }

  async function lift(id: string) {
    await send('touchEnd', fingerOn(id))
    fingers.delete(id)
  }

  return {
    page,
    /** Puts a finger on the middle of an element and leaves it there. */
    touch,
    /** Moves the finger that touched an element. It may leave the element. */
    drift: (id: string, x: number, y: number) => send('touchMove', Object.assign(fingerOn(id), { x, y })),
    lift,
    async tap(id: string) {
      await touch(id)
      await lift(id)
    },
    advance: (ms: number) => page.clock.runFor(ms),
    shown: (id: string) => page.locator(`[id="${id}"]`).isVisible(),
    /** Whether another element covers its middle, and would get the touch. */
    isCovered: async (id: string) => String(await page.evaluate(findTouchPoint, id)).endsWith('covers it'),
    text: (id: string) => page.locator(`[id="${id}"]`).textContent(),
    /** The middle of all pixels with exactly this colour, or undefined if there are none. */
    sees: async (colour: string) => page.evaluate(findColour, [(await page.screenshot()).toString('base64'), colour]),
    /** The share of the display that differs from another browser's screenshot. */
    differsFrom: async (shot: string) =>
      page.evaluate(compare, [(await page.screenshot({ scale: 'css' })).toString('base64'), shot] as const),
    /** The saved game. */
    records: () => page.evaluate(accessRecords, undefined),
    /** Replaces the saved game, and opens the game again. */
    async store(records: Record<string, unknown>) {
      await openElsewhere(page)
      await page.evaluate(accessRecords, records)
      await page.goto(inject('game'))
    },
    reload: () => page.reload(),
  }
}

/** Opens an empty page of the same origin, which can access the game's store. */
export async function openElsewhere(page: Page) {
  const elsewhere = `${inject('game')}elsewhere`
  await page.route(elsewhere, (route) => route.fulfill({ contentType: 'text/html', body: '' }))
  await page.goto(elsewhere)
}

// These run in the page.

function findTouchPoint(id: string): { x: number; y: number } | string {
  const element = document.getElementById(id)
  if (!element) return 'it does not exist'
  const { left, top, width, height } = element.getBoundingClientRect()
  if (!width || !height || !element.checkVisibility({ visibilityProperty: true, opacityProperty: true }))
    return 'it is hidden'
  const [x, y] = [left + width / 2, top + height / 2]
  const hit = document.elementFromPoint(x, y)
  if (!hit) return 'it is outside the display'
  if (!element.contains(hit)) return `<${hit.tagName} id="${hit.closest('[id]')?.id}"> covers it`
  return { x, y }
}

/** Compares two screenshots at a tenth of their size, so that browsers may draw edges differently. */
async function compare(shots: readonly string[]): Promise<number> {
  const [width, height] = [Math.round(innerWidth / 10), Math.round(innerHeight / 10)]
  const [one, other] = await Promise.all(
    shots.map(async (shot) => {
      const picture = await createImageBitmap(await (await fetch(`data:image/png;base64,${shot}`)).blob())
      const context = new OffscreenCanvas(width, height).getContext('2d')!
      context.imageSmoothingQuality = 'high'
      context.drawImage(picture, 0, 0, width, height)
      return context.getImageData(0, 0, width, height).data
    }),
  )
  const differing = new Set<number>()
  one!.forEach((value, i) => Math.abs(value - other![i]!) > 40 && differing.add(i >> 2))
  return differing.size / (width * height)
}

async function findColour([shot, colour]: string[]): Promise<{ x: number; y: number } | undefined> {
  const picture = await createImageBitmap(await (await fetch(`data:image/png;base64,${shot}`)).blob())
  const context = new OffscreenCanvas(picture.width, picture.height).getContext('2d')!
  context.drawImage(picture, 0, 0)
  const { data } = context.getImageData(0, 0, picture.width, picture.height)
  const wanted = parseInt(colour!.slice(1), 16)
  let [x, y, pixels] = [0, 0, 0]
  for (let i = 0; i < data.length; i += 4) {
    if ((data[i]! << 16) + (data[i + 1]! << 8) + data[i + 2]! !== wanted) continue
    x += (i / 4) % picture.width
    y += Math.floor(i / 4 / picture.width)
    pixels++
  }
  const ratio = picture.width / innerWidth
  return pixels ? { x: Math.round(x / pixels / ratio), y: Math.round(y / pixels / ratio) } : undefined
}

/** Reads the saved game. If `records` are given, they replace it first. */
async function accessRecords(records?: Record<string, unknown>): Promise<Record<string, unknown>> {
  const opening = indexedDB.open('morventa')
  opening.onupgradeneeded = () => opening.result.createObjectStore('records')
  await new Promise((resolve, reject) => Object.assign(opening, { onsuccess: resolve, onerror: reject }))
  const transaction = opening.result.transaction('records', 'readwrite')
  const store = transaction.objectStore('records')
  if (records) store.clear()
  for (const [key, record] of Object.entries(records ?? {})) store.put(JSON.stringify(record), key)
  const keys = store.getAllKeys()
  const texts = store.getAll()
  await new Promise((resolve, reject) => Object.assign(transaction, { oncomplete: resolve, onabort: reject }))
  opening.result.close()
  return Object.fromEntries(keys.result.map((key, i) => [key, JSON.parse(texts.result[i])]))
}
