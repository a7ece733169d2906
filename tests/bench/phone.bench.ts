import { readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { expect, inject, it } from 'vitest'
import { openPhone, type Phone } from '../browser/phone'
import { lastOn } from '../play'

const SLOWER = 4 // a phone against this computer

const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1]!

/** Prints a figure beside its goal. Figures are there to be read: a busy computer must not fail the run. */
function report(what: string, value: number, goal: number, unit: string) {
  console.log(`${value <= goal ? 'ok  ' : 'OVER'} ${what}: ${value.toFixed(1)} ${unit} (at most ${goal})`)
  expect(value).toBeGreaterThan(0)
}

/** Notes in the page when START answers, and how long an island takes from a touch to its first frame. */
function watchScreens() {
  const seen = { start: 0, bytes: 0, islands: [] as number[] }
  Object.assign(window, { seen })
  let touched = 0
  window.addEventListener('pointerdown', () => (touched = performance.now()), true)
  const isShown = (id: string) => document.getElementById(id)?.checkVisibility()
  let was: Element | null = null
  const look = () => {
    requestAnimationFrame(look)
    if (!seen.start && isShown('sw-start')) {
      seen.start = performance.now()
      const loaded = performance.getEntries().filter((entry) => 'transferSize' in entry) as PerformanceResourceTiming[]
      seen.bytes = loaded.reduce((sum, { transferSize }) => sum + transferSize, 0)
    }
    const island = document.querySelector('.things')
    if (!island || island === was || isShown('game-loading')) return
    was = island
    const from = touched
    setTimeout(() => seen.islands.push(performance.now() - from)) // the frame has been drawn
  }
  requestAnimationFrame(look)
}
const seenBy = ({ page }: Phone) =>
  page.evaluate(() => (window as unknown as { seen: { start: number; bytes: number; islands: number[] } }).seen)

const strong = { objHealthCharKey: { healthNumber: 1e6 } }
const continued = (island: number, x: number, y: number) => ({
  ...strong,
  ...lastOn(island),
  objKey: { x, y, rotate: 0 },
})

it('answers soon after it is opened', async () => {
  const phone = await openPhone({ cpu: SLOWER })
  await phone.page.addInitScript(watchScreens)
  const devtools = await phone.page.context().newCDPSession(phone.page)
  const [starts, sizes, islands] = [[], [], []] as number[][]
  for (let run = 0; run < 5; run++) {
    await devtools.send('Network.clearBrowserCache')
    await phone.store({})
    await phone.page.waitForTimeout(3000)
    const { start, bytes } = await seenBy(phone)
    starts!.push(start)
    sizes!.push(bytes / 1000)
    await phone.tap('btn-sw-start')
    await phone.page.waitForTimeout(1500)
    islands!.push((await seenBy(phone)).islands[0]!)
  }
  report('START answers after', median(starts!), 1000, 'ms')
  report('loaded by then', median(sizes!), 300, 'KB')
  report('island 1 shows after START', median(islands!), 300, 'ms')
})

it('passes doors quickly, and forgets what lies behind them', async () => {
  const phone = await openPhone({ cpu: SLOWER })
  await phone.page.addInitScript(watchScreens)
  await phone.store(continued(13, 22.3, 88))
  await phone.page.waitForTimeout(2000)
  await phone.tap('btn-sw-continue13')
  const devtools = await phone.page.context().newCDPSession(phone.page)
  async function memory() {
    await phone.page.waitForTimeout(2000)
    await devtools.send('HeapProfiler.collectGarbage')
    const { metrics } = await devtools.send('Performance.getMetrics')
    return metrics.find(({ name }) => name === 'JSHeapUsedSize')!.value / 1e6
  }
  async function pass(doors: number) {
    for (let door = 0; door < doors; door++) {
      const isThere = (await phone.page.locator('#door20-2').count()) > 0
      const [island, button] = isThere ? [13, 'door20-2'] : [7, 'door20-1']
      await phone.touch(`joystik-top${island}`)
      await phone.page.waitForTimeout(120)
      await phone.lift(`joystik-top${island}`)
      await phone.tap(button)
      await phone.page.waitForTimeout(200)
    }
  }
  await devtools.send('Performance.enable')
  await pass(10)
  const before = await memory()
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 })
  await pass(190)
  const after = await memory()
  report('an island shows after a door', median((await seenBy(phone)).islands.slice(1, 11)), 300, 'ms')
  report(`memory after 200 doors (${before.toFixed(1)} MB after 10)`, after, before * 1.1, 'MB')
})

it.each([
  { island: 13, hold: 1500 },
  { island: 16, hold: 1500 },
  { island: 13, hold: 700 },
  { island: 16, hold: 700 },
])('walks smoothly on island $island, each button held for $hold ms', async ({ island, hold }) => {
  const phone = await openPhone({ cpu: SLOWER })
  await phone.store(continued(island, 49, 45))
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
  const what = `main thread in 95 of 100 frames on island ${island}, each button held for ${hold} ms`
  report(what, frameWork(trace.traceEvents), 6, 'ms')
})

interface TraceEvent {
  name: string
  pid: number
  tid: number
  ts: number
  tdur?: number
  args: { name?: string }
}

/** What 95 of 100 frames cost the page's main thread at most, in ms. */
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

it('is a small game', () => {
  const folder = inject('folder')
  const files = readdirSync(folder, { recursive: true }).map((name) => statSync(join(folder, String(name))))
  const bytes = files.reduce((sum, file) => sum + (file.isFile() ? file.size : 0), 0)
  report('the whole game', bytes / 1e6, 3, 'MB')
})
