// Makes the sounds of the game out of nothing but arithmetic: no recordings.
//   node scripts/sounds/make.js              all of them
//   node scripts/sounds/make.js beach money  only these
// Needs `lame`. The same script always makes the same files.

import { execFileSync } from 'node:child_process'
import { rmSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import * as effects from './effects.js'
import * as loops from './loops.js'
import { RATE, average, highest } from './synthesis.js'

const sounds = { ...effects, ...loops }
const folder = fileURLToPath(new URL('../../src/sound/', import.meta.url))

/**
 * Writes a sound as an MP3 file, its highest peak at `peakAt` or its average at `averageAt` decibels of full scale.
 * A loop gets a little of its end before its start and of its start after its end, so that it joins wherever a decoder lays it.
 */
function write(name, { left, right, peakAt, averageAt, loop = false, options = ['-V', '1'] }) {
  const sides = right ? [left, right] : [left]
  const gain = 32767 * (averageAt ? 10 ** (averageAt / 20) / average(sides) : 10 ** (peakAt / 20) / highest(sides))
  const spare = loop ? Math.round(0.1 * RATE) : 0
  const length = left.length + 2 * spare
  const frame = sides.length * 2
  const wave = Buffer.alloc(44 + length * frame)
  wave.write('RIFF', 0)
  wave.writeUInt32LE(wave.length - 8, 4)
  wave.write('WAVEfmt ', 8)
  wave.writeUInt32LE(16, 16)
  wave.writeUInt16LE(1, 20)
  wave.writeUInt16LE(sides.length, 22)
  wave.writeUInt32LE(RATE, 24)
  wave.writeUInt32LE(RATE * frame, 28)
  wave.writeUInt16LE(frame, 32)
  wave.writeUInt16LE(16, 34)
  wave.write('data', 36)
  wave.writeUInt32LE(length * frame, 40)
  for (let i = 0; i < length; i++) {
    sides.forEach((side, s) =>
      wave.writeInt16LE(Math.round(side[(i - spare + side.length) % side.length] * gain), 44 + i * frame + s * 2),
    )
  }
  const file = `${folder}${name}.wav`
  writeFileSync(file, wave)
  execFileSync('lame', ['--quiet', '-q', '0', '--resample', '44.1', ...options, file, `${folder}${name}.mp3`])
  rmSync(file)
}

const chosen = process.argv.slice(2)
for (const name of chosen.length ? chosen : Object.keys(sounds)) write(name, sounds[name]())
