/*
 * Synthesizes cries from a sum of overtones and noise, sent sample by sample through a chain of
 * resonators. Curves steer pitch, loudness, breath and vowel over time, and the result has a peak
 * of 1, so callers set the level.
 */
import { RATE, filter, normalize, curve, track } from './synthesis.js'

// Resonances of the hero's mouth for each vowel, and of a gull's throat: [hertz, bandwidth]
const HEAD = [
  // the same for all vowels
  [3650, 240],
  [4550, 320],
  [5700, 450],
  [6900, 600],
  [8200, 800],
  [9500, 1000],
]
/**
 * Vowels that share a voice need equally many resonances in matching order, because voice() glides
 * between entries with the same index. 'a' and 'gull' cannot be mixed.
 */
const MOUTHS = {
  a: [[820, 130], [1350, 130], [2700, 170], ...HEAD],
  o: [[520, 100], [950, 110], [2600, 170], ...HEAD],
  u: [[380, 90], [850, 110], [2500, 180], ...HEAD],
  gull: [
    [1250, 450],
    [3150, 240],
    [3900, 500],
    [6500, 1500],
    [9000, 2000],
  ],
}

/**
 * A voice: the buzz of the vocal cords and some breath, filtered by a mouth that moves from vowel to vowel. Louder
 * voices have more overtones.
 */
export function voice(
  random,
  {
    seconds,
    pitch,
    loud,
    breath,
    vowel,
    wobble = [
      [0, 0],
      [1, 0],
    ],
    beat = 6.3,
  },
) {
  const sound = track(seconds)
  const pitchAt = curve(pitch),
    loudAt = curve(loud),
    breathAt = curve(breath),
    wobbleAt = curve(wobble)
  const mouth = MOUTHS[vowel[0][1]].map((_, n) => {
    const hertz = curve(vowel.map(([time, name]) => [time, MOUTHS[name][n][0]]))
    const width = curve(vowel.map(([time, name]) => [time, MOUTHS[name][n][1]]))
    return { hertz, width, a: 0, b: 0, c: 0, y1: 0, y2: 0 }
  })
  const drift = filter('lowpass', 5),
    shake = filter('lowpass', 60),
    airy = filter('highpass', 900)
  let phase = 0
  for (let i = 0; i < sound.length; i++) {
    const time = i / RATE,
      sway = wobbleAt(time) * Math.sin(2 * Math.PI * beat * time)
    const loudness = loudAt(time) * (1 + 3 * sway)
    // Updating every 32 samples saves time. Sample 0 sets the coefficients before their first use.
    if (i % 32 === 0)
      for (const resonance of mouth) {
        const r = Math.exp((-Math.PI * resonance.width(time)) / RATE)
        resonance.c = -r * r
        resonance.b = 2 * r * Math.cos((2 * Math.PI * resonance.hertz(time)) / RATE)
        // This gives the resonator a gain of 1 at 0 Hz, whatever its frequency and width.
        resonance.a = 1 - resonance.b - resonance.c
      }
    const hertz = pitchAt(time) * (1 + sway + 1.2 * drift(random.noise()) + 0.25 * shake(random.noise()))
    // Adding up the phase avoids jumps when the pitch changes.
    phase += (2 * Math.PI * hertz) / RATE
    const dull = 1.35 - 0.6 * loudness
    let air = 0
    // `hertz` must stay above 0, or this loop never ends. At 200 Hz it adds 49 overtones.
    for (let n = 1; n * hertz < 10000; n++) air += Math.sin(n * phase) / n ** dull
    air += breathAt(time) * airy(random.noise()) * (0.6 + 0.4 * Math.cos(phase))
    for (const resonance of mouth) {
      const y = resonance.a * air + resonance.b * resonance.y1 + resonance.c * resonance.y2
      resonance.y2 = resonance.y1
      resonance.y1 = y
      air = y
    }
    sound[i] = air * loudness
  }
  return normalize(sound)
}
