import type { Idle } from './idle'
import type { EffectSound, NatureSound, Sounds } from './phone'
import { isSeen, watchSight } from './sight'

type Sound = EffectSound | NatureSound

interface Recording {
  file: string
  group: 'nature' | 'effects'
  /** Where the loop starts and ends, in seconds. The file goes on a little on both sides, so that it always joins. */
  loop?: [start: number, end: number]
}

// In the order in which they are loaded.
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

// How long a sound takes to end that is stopped, in s: steps without a click, one island's nature into the next one's.
const FADES = { nature: 0.8, effects: 0.02 }

/**
 * Sounds as long as the player sees the game, and from the first finger that lifts on: no browser allows it earlier.
 * To create the AudioContext and to decode the files keeps a slow phone busy, so `load` does it while nothing else
 * happens, first what should already loop. A file that can't be fetched stays silent until the next start.
 */
export function openSounds(): Sounds & { load(idle: Idle): Promise<void> } {
  const volumes = { nature: 1, effects: 1 }
  const loaded = new Map<Sound, AudioBuffer>()
  const playing = new Map<Sound, Playing>()
  const awaited = new Set<Sound>()
  let speaker: Speaker | undefined

  function play(sound: Sound) {
    const { group, loop } = recordings[sound]
    if (playing.has(sound)) return
    if (group === 'nature') stop(sound === 'beach-sound' ? 'jungle-sound' : 'beach-sound')
    const buffer = loaded.get(sound)
    if (speaker && buffer) {
      const started = start(speaker, recordings[sound], buffer)
      playing.set(sound, started)
      started.source.onended = () => playing.get(sound) === started && playing.delete(sound)
    } else if (loop) awaited.add(sound)
  }

  function stop(sound: Sound) {
    const stopped = playing.get(sound)
    if (stopped) fadeOut(stopped, FADES[recordings[sound].group])
    playing.delete(sound)
    awaited.delete(sound)
  }

  async function load(idle: Idle) {
    await idle.turn()
    speaker = openSpeaker(volumes)
    const missing = new Set(Object.keys(recordings) as Sound[])
    while (missing.size) {
      await idle.turn()
      const [sound] = [...awaited, ...missing] as [Sound]
      missing.delete(sound)
      const buffer = await decode(sound, speaker.context).catch(() => undefined)
      if (buffer) loaded.set(sound, buffer)
      if (awaited.delete(sound) && buffer) play(sound)
    }
  }

  return {
    play,
    stop,
    load,
    volume(of, volume) {
      volumes[of] = volume
      if (speaker) speaker[of].gain.value = volume
    },
  }
}

type Speaker = ReturnType<typeof openSpeaker>

function openSpeaker(volumes: Record<'nature' | 'effects', number>) {
  const context = new AudioContext()
  const group = (gain: number) => {
    const node = new GainNode(context, { gain })
    node.connect(context.destination)
    return node
  }
  function listen() {
    if (isSeen() === (context.state === 'running')) return
    void (isSeen() ? context.resume() : context.suspend())
  }
  for (const end of ['pointerup', 'touchend']) window.addEventListener(end, listen) // a browser may heed only one
  watchSight(listen)
  return { context, nature: group(volumes.nature), effects: group(volumes.effects) }
}

// Half the samples take half the memory, and block the page half as long. What is above 8 kHz sounds a little softer.
const NATURE_RATE = 24_000

async function decode(sound: Sound, speaker: AudioContext): Promise<AudioBuffer> {
  const { file, group } = recordings[sound]
  const answer = await fetch(files[`../sound/${file}.mp3`]!, { priority: 'low' })
  const decoder = group === 'nature' ? new OfflineAudioContext(2, 1, NATURE_RATE) : speaker
  return decoder.decodeAudioData(await answer.arrayBuffer())
}

type Playing = ReturnType<typeof start>

/** A loop follows its group's volume. A short sound keeps the one it starts with, also on the next screen. */
function start(speaker: Speaker, { group, loop }: Recording, buffer: AudioBuffer) {
  const { context } = speaker
  const [loopStart, loopEnd] = loop ?? [0, 0]
  const source = new AudioBufferSourceNode(context, { buffer, loop: !!loop, loopStart, loopEnd })
  const fader = new GainNode(context, { gain: loop ? 1 : speaker[group].gain.value })
  source.connect(fader).connect(loop ? speaker[group] : context.destination)
  source.start(0, loopStart)
  return { source, fader }
}

function fadeOut({ source, fader }: Playing, seconds: number) {
  const now = fader.context.currentTime
  fader.gain.setTargetAtTime(0, now, seconds / 4)
  source.stop(now + seconds)
}
