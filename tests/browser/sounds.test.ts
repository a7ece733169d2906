import { expect, it } from 'vitest'
import { lastOn } from '../play'
import { openPhone } from './phone'

declare const loops: { seconds: number; stopped?: boolean }[]

/** Notes every loop that starts and stops in the page. */
function noteLoops() {
  const noted = new Map<AudioScheduledSourceNode, { seconds: number; stopped?: boolean }>()
  const { start } = AudioBufferSourceNode.prototype
  const { stop } = AudioScheduledSourceNode.prototype
  AudioBufferSourceNode.prototype.start = function (...when) {
    if (this.loop) noted.set(this, { seconds: Math.round(this.loopEnd - this.loopStart) })
    start.apply(this, when)
  }
  AudioScheduledSourceNode.prototype.stop = function (when) {
    Object.assign(noted.get(this) ?? {}, { stopped: true })
    stop.call(this, when)
  }
  Object.defineProperty(window, 'loops', { get: () => [...noted.values()] })
}

it('lets the sea sound on through a door, but not the steps', async () => {
  const phone = await openPhone()
  await phone.page.addInitScript(noteLoops)
  await phone.store({ ...lastOn(1), objKey: { x: 21, y: 8, rotate: 0 } })
  await phone.tap('btn-sw-continue1')
  await expect.poll(() => phone.page.evaluate(() => loops)).toEqual([{ seconds: 24 }])
  await phone.touch('joystik-top')
  await phone.tap('btn-door1-1_1_')
  await phone.page.locator('#joystik-top3').waitFor()
  expect(await phone.page.evaluate(() => loops)).toEqual([{ seconds: 24 }, { seconds: 5, stopped: true }])
})
