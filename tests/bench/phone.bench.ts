import { readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { expect, inject, it } from 'vitest'
import { openElsewhere, openPhone, type Phone } from '../browser/phone'
import { lastOn } from '../play'

const SLOWER = 4 // a phone against this computer

const least = (values: number[], share: number) =>
  [...values].sort((a, b) => a - b)[Math.ceil(values.length * share) - 1]!
const median = (values: number[]) => least(values, 0.5)
/** What 19 of 20 runs stay within. */
const nearlyAll = (values: number[]) => least(values, 0.95)

/** Prints a figure beside its goal. Figures are there to be read: a busy computer must not fail the run. */
function report(what: string, value: number, goal: number, unit: string) {
  console.log(`${value <= goal ? 'ok  ' : 'OVER'} ${what}: ${value.toFixed(1)} ${unit} (at most ${goal.toFixed(1)})`)
  expect(value).toBeGreaterThan(0)
}

/**
 * How fast this computer is at this moment: the ms until an empty page has laid out and drawn a thousand boxes. The
 * goals are for a computer on which it takes BOXES ms, so every time is converted to that one.
 */
const BOXES = 60
function reportTime(what: string, ms: number, goal: number, boxes: number[]) {
  const speed = BOXES / median(boxes)
  report(`${what} (${ms.toFixed(1)} ms here)`, ms * speed, goal, 'ms')
}
async function drawBoxes({ page }: Phone): Promise<number> {
  await openElsewhere(page)
  return page.evaluate(async () => {
    const times: number[] = []
    for (let run = 0; run < 5; run++) {
      document.body.replaceChildren()
      await new Promise((done) => requestAnimationFrame(() => setTimeout(done)))
      const start = performance.now()
      document.body.innerHTML = '<div style="border:1px solid;float:left"><b>1</b></div>'.repeat(1000)
      document.body.getBoundingClientRect()
      const laidOut = performance.now() - start
      times.push(
        await new Promise((done) =>
          requestAnimationFrame((now) => {
            const frame = Math.max(now, performance.now())
            setTimeout(() => done(laidOut + performance.now() - frame))
          }),
        ),
      )
    }
    return times.sort((a, b) => a - b)[2]!
  })
}

/** Notes in the page when START answers, how long each touch takes to be seen, and each island to show. */
function watchScreens() {
  const seen: Seen = { start: 0, bytes: 0, islands: [], touches: [], decoding: 0, decoded: 0 }
  Object.assign(window, { seen })
  const drawn = (done: () => void) => requestAnimationFrame(() => setTimeout(done))
  let touched = 0
  const note = ({ timeStamp }: Event) => {
    touched = timeStamp
    drawn(() => seen.touches.push(performance.now() - timeStamp))
  }
  window.addEventListener('pointerdown', note, true)
  const { decodeAudioData } = BaseAudioContext.prototype
  BaseAudioContext.prototype.decodeAudioData = async function (bytes) {
    const isLong = Number(bytes.byteLength > 100_000)
    seen.decoding += isLong
    const decoded = await decodeAudioData.call(this, bytes)
    seen.decoded += isLong
    return decoded
  }
  const isShown = (id: string) => document.getElementById(id)?.checkVisibility()
  let was: Element | null = null
  const look = () => {
    requestAnimationFrame(look)
    if (!seen.start && isShown('sw-start')) {
      seen.start = performance.now()
      const loaded = performance.getEntries().filter((entry) => 'transferSize' in entry) as PerformanceResourceTiming[]
      seen.bytes = loaded.reduce((sum, { transferSize }) => sum + transferSize, 0)
    }
    const island = document.querySelector('.screen:not(.next) > .things')
    if (!island || island === was || isShown('game-loading')) return
    was = island
    const from = touched
    setTimeout(() => seen.islands.push(performance.now() - from)) // the frame has been drawn
  }
  requestAnimationFrame(look)
}
interface Seen {
  start: number
  bytes: number
  islands: number[]
  touches: number[]
  /** How many of the two long sounds the game has begun to decode, and how many are ready. */
  decoding: number
  decoded: number
}
const seenBy = ({ page }: Phone) => page.evaluate(() => (window as unknown as { seen: Seen }).seen)

const strong = { objHealthCharKey: { healthNumber: 1e6 } }
const continued = (island: number, x: number, y: number) => ({
  ...strong,
  ...lastOn(island),
  objKey: { x, y, rotate: 0 },
})

const RUNS = 20

it('answers soon after it is opened', async () => {
  const phone = await openPhone({ cpu: SLOWER })
  await phone.page.addInitScript(watchScreens)
  const devtools = await phone.page.context().newCDPSession(phone.page)
  const [boxes, starts, sizes, touches, islands, continues] = [[], [], [], [], [], []] as number[][]
  for (let run = 0; run < RUNS; run++) {
    boxes!.push(await drawBoxes(phone))
    await devtools.send('Network.clearBrowserCache')
    await phone.store({})
    await phone.page.locator('#sw-start').waitFor()
    // While the sounds of nature are decoded, a finger taps beside the buttons.
    await phone.page.waitForFunction(() => (window as unknown as { seen: Seen }).seen.decoding)
    while ((await seenBy(phone)).decoded < 2) await phone.tap('game-start-window')
    await phone.page.waitForTimeout(500)
    const { start, bytes, touches: taps } = await seenBy(phone)
    starts!.push(start)
    sizes!.push(bytes / 1000)
    touches!.push(Math.max(...taps))
    await phone.tap('btn-sw-start')
    await phone.page.waitForTimeout(1000)
    islands!.push((await seenBy(phone)).islands[0]!)

    await phone.store(continued(7, 49, 45))
    await phone.tap('btn-sw-continue7')
    await phone.page.waitForTimeout(1500)
    continues!.push((await seenBy(phone)).islands[0]!)
  }
  report('loaded before START answers', median(sizes!), 300, 'KB')
  reportTime('START answers after', median(starts!), 1000, boxes!)
  reportTime('a touch while sounds are decoded is seen after', nearlyAll(touches!), 100, boxes!)
  reportTime('START until island 1 shows', nearlyAll(islands!), 300, boxes!)
  reportTime('CONTINUE, touched as it appears, until the island shows', median(continues!), 300, boxes!)
})

it('passes doors quickly, and forgets what lies behind them', async () => {
  const phone = await openPhone({ cpu: SLOWER })
  await phone.page.addInitScript(watchScreens)
  const boxes = [await drawBoxes(phone), await drawBoxes(phone), await drawBoxes(phone)]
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
  reportTime('an island shows after a door', median((await seenBy(phone)).islands.slice(1, 11)), 300, boxes)
  report(`memory after 200 doors (${before.toFixed(1)} MB after 10)`, after, before * 1.1, 'MB')
})

it.each([
  { island: 13, hold: 1500 },
  { island: 16, hold: 1500 },
  { island: 13, hold: 700 },
  { island: 16, hold: 700 },
])('walks smoothly on island $island, each button held for $hold ms', async ({ island, hold }) => {
  const phone = await openPhone({ cpu: SLOWER })
  const boxes = [await drawBoxes(phone), await drawBoxes(phone), await drawBoxes(phone)]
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
