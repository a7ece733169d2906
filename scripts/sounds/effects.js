/*
 * Builds each short sound by layering bursts of noise and decaying sine tones on a silent track.
 * Each function starts its own seeded generator, so changing one sound leaves the others as they
 * were; within a function, an added or moved draw alters everything drawn after it. make.js calls
 * every export and names the MP3 file after it, so a helper must stay unexported. The level of the
 * returned track does not matter, because make.js scales its peak to `peakAt`.
 */
import { add, seededRandom, grain, strike, track, saturate } from './synthesis.js'
import { voice } from './voice.js'

/** A tool hits stone, wood or shell: a click, a hard crack, a short thud and a few flying chips. */
export function charhit() {
  const random = seededRandom(11)
  const sound = track(0.28)
  add(sound, grain(random, { from: 2500, to: 8000, decay: 0.0008 }), 0, 0.6)
  add(sound, grain(random, { from: 500, to: 3200, decay: 0.012 }), 0.0003, 1)
  add(
    sound,
    strike(
      [
        [190, 0.026, 1],
        [310, 0.02, 0.7],
      ],
      { drop: 0.7, dropTime: 0.01 },
    ),
    0,
    0.42,
  )
  add(
    sound,
    strike([
      [560, 0.017, 1],
      [940, 0.014, 1],
      [1530, 0.01, 0.9],
      [2370, 0.007, 0.7],
    ]),
    0.0003,
    0.62,
  )
  // The exponent 1.3 makes early chips more likely, and 1 - late fades the later ones. The last
  // can start at 0.03 + 0.16 = 0.19 s and lasts at most 7 * 0.003 = 0.021 s, so it fits into the
  // track.
  for (let chip = 0; chip < 26; chip++) {
    const late = random() ** 1.3
    const pitch = random.between(900, 3800)
    add(
      sound,
      grain(random, { from: pitch, to: pitch * 2, decay: random.between(0.001, 0.003) }),
      0.03 + 0.16 * late,
      0.1 * random() ** 2 * (1 - late),
    )
  }
  return { left: saturate(sound, 2.6), peakAt: -3.7 }
}

/** A tap on a wooden menu button. */
export function button() {
  const random = seededRandom(12)
  const sound = track(0.16)
  add(sound, grain(random, { from: 1500, to: 6000, decay: 0.0009 }), 0, 0.3)
  // The slowest partial makes this strike 8 * 0.022 = 0.176 s long. The track cuts it off at 0.16
  // s, when that partial has decayed to about 0.0007 of its strength.
  add(
    sound,
    strike(
      [
        [330, 0.014, 0.5],
        [690, 0.022, 1],
        [1430, 0.012, 0.6],
        [2350, 0.007, 0.35],
        [3800, 0.004, 0.18],
      ],
      { drop: 0.1, dropTime: 0.005 },
    ),
    0.0002,
    0.8,
  )
  return { left: saturate(sound, 1.2), peakAt: -3 }
}

/** Falling coins. The last one bounces. Each partial is a pair of close frequencies, which makes the coins shimmer. */
export function money() {
  const random = seededRandom(13)
  const sound = track(0.8)
  const disc = [
    [1, 0.7],
    [1.73, 1],
    [2.33, 0.9],
    [3.91, 0.3],
    [4.11, 0.25],
  ] // partials of a metal disc: [relative pitch, strength]
  const falls = [
    // [time, pitch, force, decay time]
    [0, 2650, 0.8, 0.035],
    [0.068, 3080, 0.65, 0.03],
    [0.121, 2430, 0.8, 0.045],
    [0.16, 3330, 0.45, 0.025],
    [0.214, 2830, 0.75, 0.05],
  ]
  // Each gap is 0.72 times the one before: 0.062, 0.045, 0.032, 0.023 and 0.017 s. The next is
  // just below 0.012 and ends the loop, so there are five bounces, the last at 0.447 s.
  for (let at = 0.285, gap = 0.062, force = 1; gap > 0.012; at += gap, gap *= 0.72, force *= 0.62)
    falls.push([at, 3200, force, 0.08])
  for (const [at, pitch, force, ring] of falls) {
    const partials = disc.flatMap(([ratio, share], n) => {
      const hertz = pitch * ratio,
        decay = ring / (1 + n * 0.3),
        strength = share * random.between(0.5, 1)
      // For a partial at 2650 Hz the second tone is 15.9 Hz higher, so the two beat about 16 times
      // a second.
      return [
        [hertz, decay, strength],
        [hertz * 1.006, decay, strength * 0.7],
      ]
    })
    add(sound, strike(partials), at, force * 0.25)
    add(sound, grain(random, { from: 3000, to: 12000, decay: 0.0007 }), at, force * 0.35)
    add(sound, grain(random, { from: 1200, to: 7000, decay: 0.008 }), at, force * 0.16)
  }
  return { left: sound, peakAt: -4.5 }
}

/** Two crunchy bites. Each is a crack, followed by many small ones. */
export function eating() {
  const random = seededRandom(14)
  const sound = track(0.72)
  for (const [at, force, breaks, length] of [
    [0, 1, 90, 0.14],
    [0.34, 0.85, 120, 0.19],
  ]) {
    add(sound, grain(random, { from: 600, to: 5000, decay: 0.007 }), at, force)
    add(
      sound,
      strike(
        [
          [260, 0.018, 1],
          [570, 0.012, 0.6],
        ],
        { drop: 0.3, dropTime: 0.01 },
      ),
      at,
      force * 0.3,
    )
    for (let i = 0; i < breaks; i++) {
      const late = random() ** 1.3
      const pitch = 700 * 5 ** random()
      // The fifth power keeps most cracks near the minimum of 0.08 and lets a few approach 0.83.
      // Towards the end of a bite they shrink to 0.3 times that.
      const size = (0.08 + 0.75 * random() ** 5) * (1 - 0.7 * late)
      add(
        sound,
        grain(random, { from: pitch * 0.7, to: pitch * 2, decay: random.between(0.001, 0.004) }),
        at + 0.006 + length * late,
        force * size,
      )
    }
  }
  return { left: saturate(sound, 1.4), peakAt: -3 }
}

/** Jaws snap shut, and the hero says "ow". */
export function animalhit() {
  const random = seededRandom(15)
  const sound = track(0.4)
  for (const [at, force] of [
    [0, 0.55],
    [0.017, 1],
  ]) {
    add(sound, grain(random, { from: 1500, to: 8000, decay: 0.0012 }), at, force * 0.6)
    add(
      sound,
      strike(
        [
          [420, 0.015, 0.7],
          [960, 0.011, 0.9],
          [1820, 0.007, 0.7],
          [3200, 0.004, 0.45],
        ],
        { drop: 0.2, dropTime: 0.004 },
      ),
      at,
      force * 0.5,
    )
  }
  // The curves end at 0.3, the length of the voice. The loudness is 0 at both ends, so the cry
  // starts and stops without a click.
  const ow = voice(random, {
    seconds: 0.3,
    pitch: [
      [0, 245],
      [0.05, 345],
      [0.13, 300],
      [0.3, 180],
    ],
    loud: [
      [0, 0],
      [0.02, 1],
      [0.11, 0.9],
      [0.22, 0.4],
      [0.3, 0],
    ],
    breath: [
      [0, 0.3],
      [0.3, 0.8],
    ],
    vowel: [
      [0, 'a'],
      [0.08, 'a'],
      [0.21, 'u'],
      [0.3, 'u'],
    ],
  })
  add(sound, ow, 0.06, 0.75)
  return { left: saturate(sound, 1.2), peakAt: -3 }
}

/** The death cry: "aah" slides down to a shaky "ooh" and ends with a soft fall into the sand. */
export function krik3() {
  const random = seededRandom(16)
  const sound = track(1.65)
  // At the end, a wobble of 0.09 swings the pitch by 9% and the loudness by 27%, because voice()
  // triples it for the loudness.
  const cry = voice(random, {
    seconds: 1.36,
    pitch: [
      [0, 190],
      [0.09, 345],
      [0.25, 330],
      [0.62, 250],
      [0.98, 175],
      [1.36, 105],
    ],
    loud: [
      [0, 0],
      [0.03, 0.8],
      [0.1, 1],
      [0.4, 0.78],
      [0.8, 0.66],
      [1.15, 0.48],
      [1.36, 0],
    ],
    breath: [
      [0, 0.3],
      [0.6, 0.4],
      [1.36, 1.2],
    ],
    vowel: [
      [0, 'a'],
      [0.42, 'a'],
      [0.78, 'o'],
      [1.2, 'u'],
      [1.36, 'u'],
    ],
    wobble: [
      [0, 0],
      [0.35, 0.012],
      [0.8, 0.055],
      [1.36, 0.09],
    ],
    beat: 5.8,
  })
  add(sound, cry, 0, 0.8)
  add(
    sound,
    strike(
      [
        [125, 0.035, 1],
        [240, 0.025, 0.7],
      ],
      { drop: 0.7, dropTime: 0.02 },
    ),
    1.39,
    0.3,
  )
  add(sound, grain(random, { from: 500, to: 3000, decay: 0.03 }), 1.395, 0.22)
  return { left: sound, peakAt: -4.5 }
}
