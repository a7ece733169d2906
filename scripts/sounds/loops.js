/*
 * Builds the sounds that repeat without an audible seam. Two things keep the seam hidden: events
 * are mixed in with wrap-around, so a tail that passes the end continues at the start, and
 * everything continuous completes a whole number of cycles in the loop. The two landscapes layer
 * bands of noise, whose volume follows slow curves, then thousands of tiny events and at last
 * animal calls, and are mixed down to one track. As all layers draw from one seeded generator,
 * their order is part of the result.
 */
import {
  addDistantCall,
  seededRandom,
  grain,
  hiss,
  addToLoop,
  addPanned,
  interpolate,
  addStereo,
  mixDown,
  stereo,
  strike,
  track,
  smoothNoise,
  whistle,
} from './synthesis.js'
import { voice } from './voice.js'

// Sounds in a loop wrap around from its end to its start.

/** Bare feet on sand and grass, a step every 0.3 s: heel, ball of the foot, trickling sand, rustling grass. */
export function walk() {
  const random = seededRandom(21)
  // STEPS must be even. The feet alternate, so step 15 with the factor 1.06 is followed by step 0
  // with 0.95 when the loop of 16 * 0.3 = 4.8 s restarts.
  const STEP = 0.3,
    STEPS = 16
  const sound = track(STEP * STEPS)
  for (let step = 0; step < STEPS; step++) {
    const at = step * STEP + 0.01 + random.between(-0.006, 0.006)
    const foot = step % 2 ? 1.06 : 0.95
    const force = random.between(0.8, 1)
    addToLoop(
      sound,
      strike(
        [
          [120 * foot, 0.014, 1],
          [240 * foot, 0.011, 0.8],
        ],
        { drop: 0.5, dropTime: 0.008 },
      ),
      at,
      force * 0.14,
    )
    addToLoop(sound, grain(random, { from: 300, to: 1000 * foot, decay: 0.016, attack: 0.005 }), at, force * 0.3)
    for (const [from, length, grains, weight] of [
      [0, 0.05, 70, 0.8],
      [0.062, 0.06, 100, 1],
      [0.13, 0.1, 24, 0.3],
    ]) {
      // heel, ball of the foot, trickling sand
      for (let i = 0; i < grains; i++) {
        // The mean of two random numbers gathers the grains around the middle of each phase, so it
        // swells and fades instead of starting abruptly.
        const late = (random() + random()) / 2
        // Three quarters of the grains lie between 520 and 1872 Hz, the rest between 2000 and 4400
        // Hz, before the factor for the foot. Powers spread them evenly by musical interval, not
        // by hertz.
        const pitch = (random() < 0.75 ? 520 * 3.6 ** random() : 2000 * 2.2 ** random()) * foot
        const size = weight * (0.05 + 0.3 * random() ** 4)
        addToLoop(
          sound,
          grain(random, { from: pitch * 0.7, to: pitch * 1.5, decay: random.between(0.001, 0.005) }),
          at + from + length * late,
          force * size,
        )
      }
    }
    // This rustle lasts 0.04 + 7 * 0.04 = 0.32 s, longer than a step, so it overlaps the next one.
    // That of the last step runs on into the start of the loop.
    addToLoop(
      sound,
      grain(random, { from: 2400, to: 8000, decay: 0.04, attack: 0.04 }),
      at + 0.03,
      force * 0.16 * random() ** 2,
    )
  }
  return { left: sound, peakAt: -9.5, loop: true, options: ['-V', '4'] }
}

/**
 * Waves on a beach. Each breaks in the low frequencies, foams in the high ones and runs back with a hiss. Bubbles burst
 * in the foam, and gulls call in the distance.
 */
export function beach() {
  const random = seededRandom(22)
  const SECONDS = 24
  const waves = [
    [2.2, 0.85],
    [8.5, 1],
    [13.9, 0.55],
    [18.3, 0.9],
  ] // [time of breaking, size]
  const sea = stereo(SECONDS)
  const foam = (time, height) =>
    waves.reduce((sum, [moment, size]) => {
      // Seconds since the wave broke, wrapped to the range from -6 to 18 so that a wave can
      // already build up before its moment. At 23 s, the wave of 2.2 s gives (50.8 % 24) - 6 =
      // -3.2 for height 0: it breaks 3.2 s later, in the next round. Adding SECONDS keeps the left
      // side of % positive.
      const t = ((time - moment - 0.35 * height + SECONDS + 6) % SECONDS) - 6
      // From the lowest band (height 0) to the highest (1), the rise gets steeper and the fall
      // slower, from 1.1 to 2.6 s. The backwash peaks 3.9 s after breaking and is missing from the
      // lowest band.
      const rise = 1 / (1 + Math.exp(-t / (0.34 - 0.12 * height)))
      const fall = Math.exp(-Math.max(0, t) / (1.1 + 1.5 * height))
      const back = 0.16 * height * Math.exp(-(((t - 3.9) / 1.1) ** 2))
      return sum + size * (rise * fall + back)
    }, 0)
  const bands = [
    [95, 0.55],
    [170, 0.85],
    [300, 1],
    [520, 1],
    [900, 0.85],
    [1500, 0.64],
    [2500, 0.43],
    [4100, 0.27],
    [6500, 0.15],
    [9800, 0.06],
  ]
  bands.forEach(([hertz, strength], n) => {
    const height = n / (bands.length - 1)
    const lumps = smoothNoise(random, SECONDS, 2 + 7 * height)
    // The 0.13 keeps the sea audible between waves. The exponential keeps the volume positive: one
    // standard deviation of the lumps multiplies or divides it by about 1.32.
    const swell = (shift) =>
      interpolate(SECONDS, (time) => strength * (0.13 + foam(time + shift, height)) * Math.exp(0.28 * lumps(time)))
    addStereo(sea, hiss(random, SECONDS, hertz, 1.1), swell(0))
    if (hertz < 3000) addStereo(sea, hiss(random, SECONDS, hertz, 1.1), swell(0.15), 0.35, -0.35)
  })
  for (let bubble = 0; bubble < 30000; bubble++) {
    const time = random() * SECONDS
    // Keeps a bubble with a probability that follows the foam of the highest band half a second
    // earlier. Between waves about 6 in 100 remain.
    if (random() > 0.06 + foam(time - 0.5, 1)) continue
    const hertz = 900 * 7 ** random()
    // The decay time of 6 / hertz lets each bubble ring for a similar number of cycles. The
    // negative drop starts it 10% too low, so its pitch rises.
    addPanned(sea, strike([[hertz, 6 / hertz, 1]], { drop: -0.1, dropTime: 0.004 }), time, 0.9 * random() ** 3)
  }

  // One gull calls five times, then another one, further away, twice. [time, length, pitch, gain, side]
  for (const [at, seconds, pitch, gain, side] of [
    [11.2, 0.44, 1, 1.5, 0.6],
    [11.78, 0.23, 1.06, 1.7, 0.6],
    [12.08, 0.22, 1.05, 1.6, 0.6],
    [12.38, 0.22, 1.02, 1.3, 0.6],
    [12.7, 0.22, 0.97, 0.9, 0.6],
    [23, 0.4, 0.92, 0.7, -0.7],
    [23.6, 0.34, 0.9, 0.6, -0.7],
  ]) {
    const cry = voice(random, {
      seconds,
      pitch: [
        [0, 700 * pitch],
        [0.3 * seconds, 1210 * pitch],
        [0.5 * seconds, 1180 * pitch],
        [seconds, 780 * pitch],
      ],
      loud: [
        [0, 0],
        [0.15 * seconds, 0.8],
        [0.4 * seconds, 1],
        [0.75 * seconds, 0.6],
        [seconds, 0],
      ],
      breath: [
        [0, 0.6],
        [seconds, 0.6],
      ],
      vowel: [
        [0, 'gull'],
        [seconds, 'gull'],
      ],
      wobble: [
        [0, 0.01],
        [seconds, 0.02],
      ],
      beat: 38,
    })
    addDistantCall(sea, random, cry, at, gain, side)
  }
  return { left: mixDown(sea), averageAt: -32, loop: true, options: ['-V', '5.5', '--lowpass', '12'] }
}

/** A jungle by day: wind in the leaves, insects and birds. */
export function jungle() {
  const random = seededRandom(23)
  const SECONDS = 24
  const forest = stereo(SECONDS)

  const gusts = smoothNoise(random, SECONDS, 0.25),
    flutter = smoothNoise(random, SECONDS, 7)
  const wind = (time) => Math.exp(0.25 * gusts(time))
  const bands = [
    [180, 0.007],
    [330, 0.011],
    [600, 0.015],
    [1100, 0.018],
    [2000, 0.02],
    [3600, 0.02],
    [6200, 0.014],
    [9500, 0.007],
  ]
  bands.forEach(([hertz, strength], n) => {
    // Gusts reach each higher band 0.1 s later, the last one after 0.7 s, and the flutter grows
    // from nothing in the lowest band. Negative times are fine, as the noise is periodic.
    const swell = interpolate(SECONDS, (time) => strength * wind(time - 0.1 * n) * Math.exp(0.025 * n * flutter(time)))
    addStereo(forest, hiss(random, SECONDS, hertz, 1), swell)
    if (hertz < 3000) addStereo(forest, hiss(random, SECONDS, hertz, 1), swell, 0.35, -0.35)
  })
  for (let leaf = 0; leaf < 6000; leaf++) {
    const time = random() * SECONDS
    // In average wind a third of the leaves pass, and more in a gust.
    if (random() * 3 > wind(time)) continue
    const hertz = 1500 * 4 ** random()
    addPanned(
      forest,
      grain(random, { from: hertz, to: hertz * 2, decay: random.between(0.001, 0.005) }),
      time,
      0.25 * random() ** 3,
    )
  }

  const crickets = track(SECONDS)
  for (let singer = 0; singer < 9; singer++) {
    // Rounding to whole cycles over the 24 s lets both the tone and its pulses end where they
    // began; a fraction would click at the seam.
    const cycles = Math.round(random.between(4050, 5000) * SECONDS),
      pulses = Math.round(random.between(27, 44) * SECONDS)
    const near = random.between(0.3, 1) ** 2,
      mood = smoothNoise(random, SECONDS, 0.5),
      start = random.between(0, 6)
    // A cricket is silent while its mood is below 0.2, so the singers come and go independently.
    const loud = interpolate(SECONDS, (time) => near * Math.max(0, mood(time) - 0.2))
    for (let i = 0; i < crickets.length; i++) {
      const around = (2 * Math.PI * i) / crickets.length
      crickets[i] += loud(i) * Math.max(0, Math.sin(pulses * around + start)) ** 2 * Math.sin(cycles * around)
    }
  }
  addStereo(forest, crickets, () => 0.018)
  // The sine has two periods in the loop, and its negative halves are cut. The cicadas sing from 3
  // to 9 s and from 15 to 21 s, loudest at 6 and 18 s.
  const cicadas = interpolate(
    SECONDS,
    (time) => 0.03 * Math.max(0, Math.sin((4 * Math.PI * (time - 3)) / SECONDS)) ** 3,
  )
  // 2640 whole cycles in 24 s make the hiss buzz at 110 Hz and still close the loop.
  addStereo(
    forest,
    hiss(random, SECONDS, 5700, 5),
    (i) => cicadas(i) * (1 + Math.sin((2 * Math.PI * 2640 * i) / crickets.length)),
  )

  // The notes of each bird call: [start, length, pitches to glide through, strength]
  const calls = {
    flute: [
      [0, 0.22, [2080, 2330, 2240], 1],
      [0.29, 0.15, [2880, 2700], 0.7],
      [0.48, 0.36, [1880, 2230, 2060], 1],
    ],
    answer: [
      [0, 0.18, [2500, 2260], 0.8],
      [0.24, 0.34, [1980, 1900, 2150], 1],
    ],
    trill: Array.from({ length: 13 }, (_, n) => [
      n * 0.061,
      0.044,
      [4250 - 45 * n, 3350 - 40 * n],
      Math.sin((Math.PI * (n + 1.5)) / 15),
    ]),
    tseep: [
      [0, 0.08, [5300, 4700], 0.6],
      [0.17, 0.08, [5250, 4600], 0.7],
      [0.33, 0.1, [5200, 4400], 0.6],
    ],
    dove: [
      [0, 0.26, [470, 530, 505], 0.7],
      [0.46, 0.55, [520, 545, 480], 1],
      [1.2, 0.5, [515, 535, 475], 0.85],
    ],
    caller: [
      [0, 0.13, [1950, 2450], 0.35],
      [0.24, 0.6, [2350, 3250, 3300, 2150], 1],
    ],
    chip: Array.from({ length: 5 }, (_, n) => [n * 0.135, 0.055, [4900, 3400, 2300], 1 - 0.12 * n]),
  }
  for (const [at, name, gain, side, pitch] of [
    [1.1, 'flute', 0.7, -0.6, 1],
    [3.2, 'tseep', 0.22, 0.8, 1],
    [4.6, 'dove', 0.4, 0.5, 1],
    [7.4, 'answer', 0.5, 0.3, 1.06],
    [8.6, 'trill', 0.3, 0.8, 1],
    [10.9, 'caller', 0.3, 0.6, 1],
    [12.8, 'caller', 0.35, 0.6, 1.01],
    [14.6, 'flute', 0.4, -0.4, 0.94],
    [16.5, 'dove', 0.32, -0.6, 0.97],
    [18.2, 'trill', 0.24, -0.7, 0.93],
    [20.1, 'chip', 0.3, 0.2, 1.05],
    [21.4, 'answer', 0.6, -0.5, 0.97],
    [23.2, 'tseep', 0.26, -0.7, 0.96],
  ]) {
    for (const [late, seconds, pitches, strength] of calls[name]) {
      // Spreads the pitches evenly over the note: three in 0.22 s fall at 0, 0.11 and 0.22 s. A
      // note needs at least two, since one would divide 0 by 0. The 1% of chance keeps repeated
      // calls from being identical.
      const glide = pitches.map((hertz, n) => [
        (n / (pitches.length - 1)) * seconds,
        hertz * pitch * random.between(0.99, 1.01),
      ])
      addDistantCall(
        forest,
        random,
        whistle(seconds, glide),
        at + late * random.between(0.98, 1.03),
        0.4 * gain * strength,
        side,
      )
    }
  }
  return { left: mixDown(forest), averageAt: -33.5, loop: true, options: ['-V', '5.9', '--lowpass', '12'] }
}
