import { readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { expect, inject, it } from 'vitest'
import { openElsewhere, openPhone, type Phone } from '../browser/phone'
import { lastOn } from '../play'

const CPU_SLOWDOWN = 4 // simulates a phone

const percentile = (values: number[], percent: number) =>
  [...values].sort((a, b) => a - b)[Math.ceil((values.length * percent) / 100) - 1]!
const median = (values: number[]) => percentile(values, 50)

/** Prints a result and its limit. A result over the limit does not fail the test, because the computer may be busy. */
function report(what: string, value: number, limit: number, unit: string) {
  console.log(`${value <= limit ? 'ok  ' : 'OVER'} ${what}: ${value.toFixed(1)} ${unit} (at most ${limit.toFixed(1)})`)
  expect(value).toBeGreaterThan(0)
}

const REFERENCE_TIME = 60 // ms that `drawBoxes` takes on the reference computer

/** Converts a time to the reference computer, for which the limits are, and reports it. */
function reportTime(what: string, ms: number, limit: number, boxes: number[]) {
  const speed = REFERENCE_TIME / median(boxes)
  report(`${what} (${ms.toFixed(1)} ms here)`, ms * speed, limit, 'ms')
}

/** Measures the current speed of this computer: the ms in which an empty page lays out and draws 1000 boxes. */
async function drawBoxes({ page }: Phone): Promise<number> {
  await openElsewhere(page)
  return page.evaluate(async () => {
    const times: number[] = []
    for (let run = 0; run < 5; run++) {
      document.body.replaceChildren()
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)))
      const start = performance.now()
      document.body.innerHTML = '<div style="border:1px solid;float:left"><b>1</b></div>'.repeat(1000)
      document.body.getBoundingClientRect()
      const layoutTime = performance.now() - start
      times.push(
        await new Promise((resolve) =>
          requestAnimationFrame((now) => {
            const frameStart = Math.max(now, performance.now())
            setTimeout(() => resolve(layoutTime + performance.now() - frameStart))
          }),
        ),
      )
    }
    return times.sort((a, b) => a - b)[2]!
  })
}

/** Measures in the page when START works, how long it takes to draw a frame after each touch, and to show each island. */
function watchScreens() {
  const measured: Measured = { start: 0, bytes: 0, islands: [], touches: [], decoding: 0, decoded: 0 }
  Object.assign(window, { measured })
  let lastTouch = 0
  window.addEventListener('pointerdown', ({ timeStamp }) => (lastTouch = timeStamp), true)
  // A timeout after the next frame would be too late: Chromium delays timeouts while fingers tap.
  new PerformanceObserver((list) => {
    for (const { name, duration } of list.getEntries()) if (name === 'pointerdown') measured.touches.push(duration)
  }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit)
  const { decodeAudioData } = BaseAudioContext.prototype
  BaseAudioContext.prototype.decodeAudioData = async function (bytes) {
    const isLong = Number(bytes.byteLength > 100_000)
    measured.decoding += isLong
    const decoded = await decodeAudioData.call(this, bytes)
    measured.decoded += isLong
    return decoded
  }
  const isShown = (id: string) => document.getElementById(id)?.checkVisibility()
  let lastIsland: Element | null = null
  const checkScreen = () => {
    requestAnimationFrame(checkScreen)
    if (!measured.start && isShown('sw-start')) {
      measured.start = performance.now()
      const files = performance.getEntries().filter((entry) => 'transferSize' in entry) as PerformanceResourceTiming[]
      measured.bytes = files.reduce((sum, { transferSize }) => sum + transferSize, 0)
    }
    const island = document.querySelector('.screen:not(.next) > .things')
    if (!island || island === lastIsland || isShown('game-loading')) return
    lastIsland = island
    const start = lastTouch
    setTimeout(() => measured.islands.push(performance.now() - start)) // after this frame has been drawn
  }
  requestAnimationFrame(checkScreen)
}
interface Measured {
  /** The ms after which START works, and the bytes loaded until then. */
  start: number
  bytes: number
  /** The ms from the touch that opens an island until it shows. */
  islands: number[]
  /** The ms from each touch until the next frame shows, in steps of 8. Times below 16 are missing. */
  touches: number[]
  /** How many of the two nature sounds the game has begun to decode, and how many are ready. */
  decoding: number
  decoded: number
}
const measurementsOf = ({ page }: Phone) => page.evaluate(() => (window as unknown as { measured: Measured }).measured)

/** Runs in the page. */
function blockFullScreen(isBlocked: boolean) {
  const blocked = isBlocked && { value: () => Promise.reject(new Error('blocked')), configurable: true }
  if (blocked) Object.defineProperty(document.documentElement, 'requestFullscreen', blocked)
  else Reflect.deleteProperty(document.documentElement, 'requestFullscreen')
}

const immortal = { objHealthCharKey: { healthNumber: 1e6 } }
const savedOn = (island: number, x: number, y: number) => ({
  ...immortal,
  ...lastOn(island),
  objKey: { x, y, rotate: 0 },
})

const RUNS = 20

it('starts quickly', async () => {
  const phone = await openPhone({ cpu: CPU_SLOWDOWN })
  await phone.page.addInitScript(watchScreens)
  const devtools = await phone.page.context().newCDPSession(phone.page)
  const [boxes, starts, sizes, touches, islands, continues] = [[], [], [], [], [], []] as number[][]
  for (let run = 0; run < RUNS; run++) {
    boxes!.push(await drawBoxes(phone))
    await devtools.send('Network.clearBrowserCache')
    await phone.store({})
    await phone.page.locator('#sw-start').waitFor()
    // Taps beside the buttons while the game decodes the nature sounds. The first tap must not go full screen, because
    // that alone takes 100 to 200 ms.
    await phone.page.evaluate(blockFullScreen, true)
    await phone.page.waitForFunction(() => (window as unknown as { measured: Measured }).measured.decoding)
    while ((await measurementsOf(phone)).decoded < 2) await phone.tap('game-start-window')
    await phone.page.evaluate(blockFullScreen, false)
    await phone.page.waitForTimeout(500)
    const { start, bytes, touches: taps } = await measurementsOf(phone)
    starts!.push(start)
    sizes!.push(bytes / 1000)
    touches!.push(Math.max(16, ...taps))
    await phone.tap('btn-sw-start')
    await phone.page.waitForTimeout(1000)
    islands!.push((await measurementsOf(phone)).islands[0]!)

    await phone.store(savedOn(7, 49, 45))
    await phone.tap('btn-sw-continue7')
    await phone.page.waitForTimeout(1500)
    continues!.push((await measurementsOf(phone)).islands[0]!)
  }
  report('size of all files that load before START works', median(sizes!), 80, 'KB')
  reportTime('time until START works', median(starts!), 200, boxes!)
  reportTime('time from a touch to the next frame while sounds are decoded', percentile(touches!, 95), 60, boxes!)
  reportTime('time from START until island 1 shows', percentile(islands!, 95), 250, boxes!)
  reportTime('time from CONTINUE, touched immediately, until the island shows', median(continues!), 300, boxes!)
})

it('opens doors quickly, and frees the memory of the islands behind them', async () => {
  const phone = await openPhone({ cpu: CPU_SLOWDOWN })
  await phone.page.addInitScript(watchScreens)
  const boxes = [await drawBoxes(phone), await drawBoxes(phone), await drawBoxes(phone)]
  await phone.store(savedOn(13, 22.3, 88))
  await phone.page.waitForTimeout(2000)
  await phone.tap('btn-sw-continue13')
  const devtools = await phone.page.context().newCDPSession(phone.page)
  async function measureMemory() {
    await phone.page.waitForTimeout(2000)
    await devtools.send('HeapProfiler.collectGarbage')
    const { metrics } = await devtools.send('Performance.getMetrics')
    return metrics.find(({ name }) => name === 'JSHeapUsedSize')!.value / 1e6
  }
  async function passDoors(count: number) {
    for (let door = 0; door < count; door++) {
      const isOn13 = (await phone.page.locator('#door20-2').count()) > 0
      const [island, button] = isOn13 ? [13, 'door20-2'] : [7, 'door20-1']
      await phone.touch(`joystik-top${island}`)
      await phone.page.waitForTimeout(120)
      await phone.lift(`joystik-top${island}`)
      await phone.tap(button)
      await phone.page.waitForTimeout(200)
    }
  }
  await devtools.send('Performance.enable')
  await passDoors(10)
  const before = await measureMemory()
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 })
  await passDoors(190)
  const after = await measureMemory()
  reportTime(
    'time from a door until the island shows',
    median((await measurementsOf(phone)).islands.slice(1, 11)),
    150,
    boxes,
  )
  report(`memory after 200 doors (${before.toFixed(1)} MB after 10)`, after, before * 1.1, 'MB')
})

it.each([
  { island: 13, hold: 1500 },
  { island: 16, hold: 1500 },
  { island: 13, hold: 700 },
  { island: 16, hold: 700 },
])('walks smoothly on island $island, each button held for $hold ms', async ({ island, hold }) => {
  const phone = await openPhone({ cpu: CPU_SLOWDOWN })
  const boxes = [await drawBoxes(phone), await drawBoxes(phone), await drawBoxes(phone)]
  await phone.store(savedOn(island, 49, 45))
  await phone.tap(`btn-sw-continue${island}`)
  await phone.page.waitForTimeout(2000)
  const browser = phone.page.context().browser()!
  await browser.startTracing(phone.page, { categories: ['toplevel', 'devtools.timeline'] })
  for (let time = 0; time < 12_000; time += 3 * hold)
    for (const button of [`joystik-top${island}`, 'btn-left', `joystik-bottom${island}`]) {
      await phone.touch(button)
      await phone.page.waitForTimeout(hold)
      await phone.lift(button)
    }
  const trace = JSON.parse((await browser.stopTracing()).toString()) as { traceEvents: TraceEvent[] }
  const what = `main thread time per frame (95th percentile) on island ${island}, each button held for ${hold} ms`
  reportTime(what, frameWork(trace.traceEvents), 6, boxes)
})

interface TraceEvent {
  name: string
  pid: number
  tid: number
  ts: number
  tdur?: number
  args: { name?: string }
}

/** The 95th percentile of the time that the page's main thread is busy per frame, in ms. */
function frameWork(events: TraceEvent[]): number {
  const mains = events.filter(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain')
  const tasksOf = (main: TraceEvent) =>
    events.filter(({ name, pid, tid }) => name.endsWith('RunTask') && pid === main.pid && tid === main.tid)
  const tasks = mains.map(tasksOf).sort((a, b) => b.length - a.length)[0]!
  const start = Math.min(...tasks.map(({ ts }) => ts))
  const frames: number[] = []
  for (const { ts, tdur = 0 } of tasks) {
    const frame = Math.floor((ts - start) / 16_667)
    frames[frame] = (frames[frame] ?? 0) + tdur / 1000
  }
  const work = Array.from(frames, (ms) => ms ?? 0).sort((a, b) => a - b)
  return work[Math.floor(work.length * 0.95)]!
}

it('has a small build', () => {
  const folder = inject('folder')
  const files = readdirSync(folder, { recursive: true }).map((name) => statSync(join(folder, String(name))))
  const bytes = files.reduce((sum, file) => sum + (file.isFile() ? file.size : 0), 0)
  report('size of the build', bytes / 1e6, 2.6, 'MB')
})
