import { expect, it } from 'vitest'
import { lastOn } from '../play'
import { openPhone } from './phone'

interface StartedSound {
  /** The length of a loop in whole seconds, which tells the sounds apart. */
  loopSeconds?: number
  /** The product of all gains between the sound and the speakers. For a panned sound, that of the louder side. */
  volume: number
  stopped?: boolean
}
declare const sounds: StartedSound[]
declare const output: BaseAudioContext

/** Runs in the page, and keeps all sounds that it starts in `sounds`, and their context in `output`. */
function recordSounds() {
  const started = new Map<AudioNode, { loopSeconds?: number; stopped?: boolean }>()
  const outputs = new Map<AudioNode, AudioNode>()
  const { start } = AudioBufferSourceNode.prototype
  const { stop } = AudioScheduledSourceNode.prototype
  const { connect } = AudioNode.prototype
  AudioBufferSourceNode.prototype.start = function (...when) {
    started.set(this, this.loop ? { loopSeconds: Math.round(this.loopEnd - this.loopStart) } : {})
    start.apply(this, when)
  }
  AudioScheduledSourceNode.prototype.stop = function (when) {
    Object.assign(started.get(this) ?? {}, { stopped: true })
    stop.call(this, when)
  }
  AudioNode.prototype.connect = function (this: AudioNode, to: AudioNode) {
    outputs.set(this, to)
    return (connect as (to: AudioNode) => AudioNode).call(this, to)
  } as typeof connect
  const gainOf = (node: AudioNode) => {
    if (node instanceof StereoPannerNode) return Math.cos(((1 - Math.abs(node.pan.value)) * Math.PI) / 4) // for mono
    return node instanceof GainNode ? node.gain.value : 1
  }
  const volumeOf = (node?: AudioNode): number => (node ? gainOf(node) * volumeOf(outputs.get(node)) : 1)
  const read = () => Array.from(started, ([source, sound]) => ({ ...sound, volume: volumeOf(source) }))
  Object.defineProperty(window, 'sounds', { get: read })
  Object.defineProperty(window, 'output', { get: () => [...started.keys()][0]!.context })
}

/** Runs in the page: hides or shows the game, once or more, and waits until the browser stops or resumes all sound. */
async function setHidden(values: boolean[]) {
  for (const value of values) {
    Object.defineProperty(document, 'hidden', { value, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }
  await new Promise((resolve) => (output.onstatechange = resolve))
}

const click = { volume: 1 }
const sea = { loopSeconds: 24, volume: 1 } // one on each side
const steps = { loopSeconds: 5, volume: 0 }

it('clicks on CONTINUE even if the effects are muted, stops the steps but not the sea at a door, and is silent while hidden', async () => {
  const phone = await openPhone()
  const getSounds = () => phone.page.evaluate(() => sounds)
  await phone.page.addInitScript(recordSounds)
  const effectsLoaded = phone.page.waitForResponse(/walk.*mp3/, { timeout: 60_000 }) // loads after the click sound
  await phone.store({
    ...lastOn(1),
    objKey: { x: 21, y: 8, rotate: 0 },
    objVolumeKey: { natureVolumeNumber: 1, effectsVolumeNumber: 0 },
  })
  await effectsLoaded
  await phone.tap('btn-sw-continue1')
  await expect.poll(getSounds).toEqual([click, sea, sea])
  await phone.touch('joystik-top')
  await expect.poll(getSounds).toEqual([click, sea, sea, steps])
  await phone.tap('btn-door1-1_1_')
  await expect.poll(getSounds).toEqual([click, sea, sea, { ...steps, stopped: true }])

  await phone.page.evaluate(setHidden, [true])
  await phone.page.evaluate(setHidden, [false, true])
  await expect.poll(() => phone.page.evaluate(() => output.state)).toBe('suspended')
})
