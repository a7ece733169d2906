import type { IdleQueue } from './idle'
import type { EffectSound, NatureSound, Sounds } from './phone'
import { isGameVisible, watchVisibility } from './visibility'

type Sound = EffectSound | NatureSound

interface Recording {
  file: string
  group: 'nature' | 'effects'
  /** The start and end of the loop, in seconds. The file is a little longer on both sides, which avoids gaps. */
  loop?: [start: number, end: number]
}

// In loading order.
const recordings: Record<Sound, Recording> = {
  'button-sound': { file: 'button', group: 'effects' },
  'walk-sound': { file: 'walk', group: 'effects', loop: [0.1, 4.9] },
  'charhit-sound': { file: 'charhit', group: 'effects' },
  'animalhit-sound': { file: 'animalhit', group: 'effects' },
  'eating-sound': { file: 'eating', group: 'effects' },
  'money-sound': { file: 'money', group: 'effects' },
  'krik-sound': { file: 'krik3', group: 'effects' },
  'beach-sound': { file: 'beach', group: 'nature', loop: [0.06, 24.06] },
  'jungle-sound': { file: 'jungle', group: 'nature', loop: [0.09, 24.09] },
}
const files = import.meta.glob<string>('../sound/*.mp3', { query: '?url', import: 'default', eager: true })

// Fade-out of stopped sounds, in seconds: short for effects, only to avoid a click; long for nature, as a crossfade
// between islands.
const FADES = { nature: 0.8, effects: 0.02 }

/**
 * Plays sounds with Web Audio while the game is visible. Browsers allow this only after the first finger has lifted.
 *
 * Creating the AudioContext and decoding files block a slow phone, so `load` does both in idle time. Loops that should
 * already be playing come first. A file that fails to load stays silent until the game is opened again.
 */
export function openSounds(): Sounds & { load(idle: IdleQueue): Promise<void> } {
  const volumes = { nature: 1, effects: 1 }
  const loaded = new Map<Sound, AudioBuffer>()
  const playing = new Map<Sound, Playing>()
  const pending = new Set<Sound>() // loops that start as soon as they are loaded
  let output: Output | undefined

  function play(sound: Sound) {
    const { group, loop } = recordings[sound]
    if (playing.has(sound)) return
    if (group === 'nature') stop(sound === 'beach-sound' ? 'jungle-sound' : 'beach-sound')
    const buffer = loaded.get(sound)
    if (output && buffer) {
      const started = start(output, recordings[sound], buffer)
      playing.set(sound, started)
      started.sources[0]!.onended = () => playing.get(sound) === started && playing.delete(sound)
    } else if (loop) pending.add(sound)
  }

  function stop(sound: Sound) {
    const stopped = playing.get(sound)
    if (stopped) fadeOut(stopped, FADES[recordings[sound].group])
    playing.delete(sound)
    pending.delete(sound)
  }

  async function load(idle: IdleQueue) {
    await idle.turn()
    output = openOutput(volumes)
    const unloaded = new Set(Object.keys(recordings) as Sound[])
    while (unloaded.size) {
      await idle.turn()
      const [sound] = [...pending, ...unloaded] as [Sound]
      unloaded.delete(sound)
      const buffer = await decode(sound, output.context).catch(() => undefined)
      if (buffer) loaded.set(sound, buffer)
      if (pending.delete(sound) && buffer) play(sound)
    }
  }

  return {
    play,
    stop,
    load,
    volume(of, volume) {
      volumes[of] = volume
      if (output) output[of].gain.value = volume
    },
  }
}

type Output = ReturnType<typeof openOutput>

function openOutput(volumes: Record<'nature' | 'effects', number>) {
  const context = new AudioContext()
  const group = (gain: number) => {
    const node = new GainNode(context, { gain })
    node.connect(context.destination)
    return node
  }
  function update() {
    if (isGameVisible() === (context.state === 'running')) return
    void (isGameVisible() ? context.resume() : context.suspend())
  }
  for (const type of ['pointerup', 'touchend']) window.addEventListener(type, update) // some browsers accept only one
  watchVisibility(update)
  context.addEventListener('statechange', update) // the game may have been hidden or shown while it changed
  return { context, nature: group(volumes.nature), effects: group(volumes.effects) }
}

// Half the usual sample rate halves the memory and the decoding time. Sounds above 8 kHz get a little softer.
const NATURE_RATE = 24_000

async function decode(sound: Sound, context: AudioContext): Promise<AudioBuffer> {
  const { file, group } = recordings[sound]
  const response = await fetch(files[`../sound/${file}.mp3`]!, { priority: 'low' })
  const decoder = group === 'nature' ? new OfflineAudioContext(2, 1, NATURE_RATE) : context
  return decoder.decodeAudioData(await response.arrayBuffer())
}

type Playing = ReturnType<typeof start>

/** Loops follow changes of their group's volume. A short sound keeps its initial volume, even on the next screen. */
function start(output: Output, { group, loop }: Recording, buffer: AudioBuffer) {
  const { context } = output
  const [loopStart, loopEnd] = loop ?? [0, 0]
  const fader = new GainNode(context, { gain: loop ? 1 : output[group].gain.value })
  fader.connect(loop ? output[group] : context.destination)
  // The nature sounds are mono. Half a loop apart on both sides, two copies sound wide.
  const sides = group === 'nature' ? [-1, 1] : [0]
  const sources = sides.map((pan) => {
    const source = new AudioBufferSourceNode(context, { buffer, loop: !!loop, loopStart, loopEnd })
    // In the middle, a panner would lower a mono sound to 71 %.
    const placed = pan ? source.connect(new StereoPannerNode(context, { pan })) : source
    placed.connect(fader)
    source.start(0, pan > 0 ? (loopStart + loopEnd) / 2 : loopStart)
    return source
  })
  return { sources, fader }
}

function fadeOut({ sources, fader }: Playing, seconds: number) {
  const now = fader.context.currentTime
  fader.gain.setTargetAtTime(0, now, seconds / 4)
  for (const source of sources) source.stop(now + seconds)
}
