import { expect, it } from 'vitest'
import { lastOn } from '../play'
import { openPhone } from './phone'

interface Noted {
  /** A loop is told by its whole seconds. */
  loops?: number
  /** What all the gains that it passes leave of it. */
  volume: number
  stopped?: boolean
}
declare const sounds: Noted[]

/** Notes every sound that starts and stops in the page. */
function noteSounds() {
  const noted = new Map<AudioNode, { loops?: number; stopped?: boolean }>()
  const outputs = new Map<AudioNode, AudioNode>()
  const { start } = AudioBufferSourceNode.prototype
  const { stop } = AudioScheduledSourceNode.prototype
  const { connect } = AudioNode.prototype
  AudioBufferSourceNode.prototype.start = function (...when) {
    noted.set(this, this.loop ? { loops: Math.round(this.loopEnd - this.loopStart) } : {})
    start.apply(this, when)
  }
  AudioScheduledSourceNode.prototype.stop = function (when) {
    Object.assign(noted.get(this) ?? {}, { stopped: true })
    stop.call(this, when)
  }
  AudioNode.prototype.connect = function (this: AudioNode, to: AudioNode) {
    outputs.set(this, to)
    return (connect as (to: AudioNode) => AudioNode).call(this, to)
  } as typeof connect
  const volumeOf = (node?: AudioNode): number =>
    node ? (node instanceof GainNode ? node.gain.value : 1) * volumeOf(outputs.get(node)) : 1
  const read = () => Array.from(noted, ([source, facts]) => ({ ...facts, volume: volumeOf(source) }))
  Object.defineProperty(window, 'sounds', { get: read })
}

const sea = { loops: 24, volume: 1 }
const steps = { loops: 5, volume: 0 }

it('clicks on CONTINUE although the effects are off, and lets only the sea sound on through a door', async () => {
  const phone = await openPhone()
  const heard = () => phone.page.evaluate(() => sounds)
  await phone.page.addInitScript(noteSounds)
  const isLoaded = phone.page.waitForResponse(/walk.*mp3/, { timeout: 60_000 }) // after that of the buttons
  await phone.store({
    ...lastOn(1),
    objKey: { x: 21, y: 8, rotate: 0 },
    objVolumeKey: { natureVolumeNumber: 1, effectsVolumeNumber: 0 },
  })
  await isLoaded
  await phone.tap('btn-sw-continue1')
  await expect.poll(heard).toEqual([{ volume: 1 }, sea])
  await phone.touch('joystik-top')
  await expect.poll(heard).toEqual([{ volume: 1 }, sea, steps])
  await phone.tap('btn-door1-1_1_')
  await expect.poll(heard).toEqual([{ volume: 1 }, sea, { ...steps, stopped: true }])
})
