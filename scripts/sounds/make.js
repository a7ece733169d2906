// Synthesizes all sounds of the game, without recordings.
//   node scripts/sounds/make.js              all sounds
//   node scripts/sounds/make.js beach money  only these
// Needs the MP3 encoder `lame`. Random values are seeded, so the files are the same each time.

import { execFileSync } from 'node:child_process'
import { rmSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import * as effects from './effects.js'
import * as loops from './loops.js'
import { RATE, rmsOf, peakOf } from './synthesis.js'

const sounds = { ...effects, ...loops }
const folder = fileURLToPath(new URL('../../src/sound/', import.meta.url))

/**
 * Writes a sound as an MP3 file. Its highest peak is at `peakAt` dBFS, or its RMS at `averageAt` dBFS. Decoders
 * shift the start of an MP3 a little, so a loop continues for 100 ms on each side. That way it has no gap.
 */
function write(name, { left: sound, peakAt, averageAt, loop = false, options = ['-V', '1'] }) {
  const gain = 32767 * (averageAt ? 10 ** (averageAt / 20) / rmsOf([sound]) : 10 ** (peakAt / 20) / peakOf([sound]))
  const padding = loop ? Math.round(0.1 * RATE) : 0
  const length = sound.length + 2 * padding
  const wav = Buffer.alloc(44 + 2 * length)
  wav.write('RIFF', 0)
  wav.writeUInt32LE(wav.length - 8, 4)
  wav.write('WAVEfmt ', 8)
  wav.writeUInt32LE(16, 16)
  wav.writeUInt16LE(1, 20)
  wav.writeUInt16LE(1, 22)
  wav.writeUInt32LE(RATE, 24)
  wav.writeUInt32LE(2 * RATE, 28)
  wav.writeUInt16LE(2, 32)
  wav.writeUInt16LE(16, 34)
  wav.write('data', 36)
  wav.writeUInt32LE(2 * length, 40)
  for (let i = 0; i < length; i++)
    wav.writeInt16LE(Math.round(sound[(i - padding + sound.length) % sound.length] * gain), 44 + 2 * i)
  const file = `${folder}${name}.wav`
  writeFileSync(file, wav)
  execFileSync('lame', ['--quiet', '-q', '0', '--resample', '44.1', ...options, file, `${folder}${name}.mp3`])
  rmSync(file)
}

const chosen = process.argv.slice(2)
for (const name of chosen.length ? chosen : Object.keys(sounds)) write(name, sounds[name]())
