export const RATE = 44100 // samples a second

/** A seeded random generator: call it for a number from 0 to 1. */
export function seededRandom(seed) {
  let state = seed * 0x9e3779b1
  const random = () => {
    state = (state + 0x6d2b79f5) | 0
    let t = Math.imul(state ^ (state >>> 15), 1 | state)
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296
  }
  random.between = (low, high) => low + (high - low) * random()
  random.noise = () => (random() + random() + random() - 1.5) * 2
  return random
}

/** Silence, to add sounds to. */
export function track(seconds) {
  return new Float64Array(Math.round(seconds * RATE))
}

export function stereo(seconds) {
  return { left: track(seconds), right: track(seconds) }
}

/** A mono loop takes half the time to decode. The game plays two shifted copies of it, which sounds wide. */
export const mixDown = ({ left, right }) => left.map((sample, i) => (sample + right[i]) / 2)

/** Mixes a loop into a stereo loop of the same length. `gain` returns the volume for each sample. */
export function addStereo({ left, right }, sound, gain, toLeft = 1, toRight = 1) {
  for (let i = 0; i < sound.length; i++) {
    const x = sound[i] * gain(i)
    left[i] += x * toLeft
    right[i] += x * toRight
  }
}

/** Mixes a sound into a stereo loop, slightly panned: `side` is -1 for left and 1 for right. */
export function addPanned({ left, right }, part, at, gain, side = 0) {
  addToLoop(left, part, at, gain * (1 - 0.3 * side))
  addToLoop(right, part, at, gain * (1 + 0.3 * side))
}

/** Mixes an animal call into a stereo loop as if from far away: muffled, with 400 echoes that get later and weaker. */
export function addDistantCall(sound, random, part, at, gain, side) {
  const air = filter('lowpass', 5000)
  const call = part.map(air)
  addPanned(sound, call, at, gain, side)
  for (let echo = 0; echo < 400; echo++) {
    const late = random.between(0.015, 1.2)
    addPanned(
      sound,
      call,
      at + late,
      (random() < 0.5 ? -0.06 : 0.06) * gain * Math.exp(-late / 0.3),
      random.between(-1, 1),
    )
  }
}

/** A whistled note that glides through `pitches`: [time, hertz]. */
export function whistle(seconds, pitches) {
  const sound = track(seconds),
    pitchAt = curve(pitches)
  let phase = 0
  for (let i = 0; i < sound.length; i++) {
    const time = i / RATE
    phase += (2 * Math.PI * pitchAt(time)) / RATE
    sound[i] = Math.sin(Math.PI * (time / seconds) ** 0.7) ** 1.5 * (Math.sin(phase) + 0.06 * Math.sin(2 * phase))
  }
  return sound
}

/** Mixes one sound into another. It is cut off at the end. */
export function add(into, part, at, gain = 1) {
  const start = Math.round(at * RATE)
  for (let i = 0; i < part.length && start + i < into.length; i++) into[start + i] += part[i] * gain
}

/** Mixes a sound into a loop. It wraps around from the end to the start. */
export function addToLoop(into, part, at, gain = 1) {
  const start = Math.round(at * RATE) + into.length
  for (let i = 0; i < part.length; i++) into[(start + i) % into.length] += part[i] * gain
}

/** Returns a function of time: a smooth curve through `points` [time, value] that never overshoots them. */
export function curve(points) {
  const slope = (i) => (points[i + 1][1] - points[i][1]) / (points[i + 1][0] - points[i][0])
  const tangents = points.map((_, i) => {
    if (i === 0 || i === points.length - 1) return 0
    const before = slope(i - 1),
      after = slope(i)
    return before * after > 0 ? (2 * before * after) / (before + after) : 0
  })
  return (time) => {
    let i = 1
    while (i < points.length - 1 && points[i][0] < time) i++
    const [t0, v0] = points[i - 1],
      [t1, v1] = points[i]
    const span = t1 - t0,
      x = Math.min(1, Math.max(0, (time - t0) / span)),
      y = 1 - x
    return v0 * y * y * (1 + 2 * x) + v1 * x * x * (1 + 2 * y) + span * x * y * (tangents[i - 1] * y - tangents[i] * x)
  }
}

/** A hit on something hard, made of `partials`: [hertz, decay time, strength]. `drop` 0.5 starts it 50% higher. */
export function strike(partials, { drop = 0, dropTime = 0.01 } = {}) {
  const sound = track(8 * Math.max(...partials.map(([, decay]) => decay)))
  for (const [hertz, decay, strength] of partials) {
    let phase = 0
    for (let i = 0; i < sound.length; i++) {
      const time = i / RATE
      sound[i] += strength * Math.exp(-time / decay) * Math.sin(phase)
      phase += (2 * Math.PI * hertz * (1 + drop * Math.exp(-time / dropTime))) / RATE
    }
  }
  return sound
}

/** A short burst of noise between two frequencies. */
export function grain(random, { from, to, decay, attack = 0 }) {
  const sound = track(attack + 7 * decay)
  const low = filter('highpass', from),
    high = filter('lowpass', to)
  for (let i = 0; i < sound.length; i++) {
    const time = i / RATE
    sound[i] = high(low(random.noise())) * (time < attack ? (time / attack) ** 2 : Math.exp((attack - time) / decay))
  }
  return normalize(sound)
}

/** A loop of noise around a frequency, with an RMS of 1. Filtering it twice lets it loop without a click. */
export function hiss(random, seconds, hertz, q) {
  const sound = track(seconds).map(() => random.noise())
  const one = filter('bandpass', hertz, q),
    two = filter('bandpass', hertz, q)
  for (let round = 0; round < 2; round++)
    for (let i = 0; i < sound.length; i++) {
      const y = two(one(sound[i]))
      if (round) sound[i] = y
    }
  const strength = rmsOf([sound])
  return sound.map((x) => x / strength)
}

/**
 * Returns a function of time: a random value that changes smoothly, at most `hertz` times a second, and loops. Its
 * mean is 0, its standard deviation 1.
 */
export function smoothNoise(random, seconds, hertz) {
  const waves = Array.from({ length: 24 }, () => [
    Math.ceil(random() * hertz * seconds),
    random.between(0, 2 * Math.PI),
  ])
  return (time) =>
    waves.reduce((sum, [cycles, start]) => sum + Math.sin((2 * Math.PI * cycles * time) / seconds + start), 0) /
    Math.sqrt(12)
}

/** Calls `value` only every 98 samples and interpolates between the results, which is much faster. */
export function interpolate(seconds, value) {
  const STRIDE = 98
  const steps = Math.round((seconds * RATE) / STRIDE)
  const points = Float64Array.from({ length: steps + 2 }, (_, n) => value((n * STRIDE) / RATE))
  return (i) => {
    const n = Math.floor(i / STRIDE),
      part = i / STRIDE - n
    return points[n] + (points[n + 1] - points[n]) * part
  }
}

/** A second-order filter: call it with each sample in turn. */
export function filter(kind, hertz, q = 0.707) {
  const w = (2 * Math.PI * Math.min(hertz, RATE * 0.49)) / RATE
  const cos = Math.cos(w),
    alpha = Math.sin(w) / (2 * q)
  const [b0, b1, b2] = {
    lowpass: [(1 - cos) / 2, 1 - cos, (1 - cos) / 2],
    highpass: [(1 + cos) / 2, -1 - cos, (1 + cos) / 2],
    bandpass: [alpha, 0, -alpha],
  }[kind]
  const a0 = 1 + alpha,
    a1 = -2 * cos,
    a2 = 1 - alpha
  let x1 = 0,
    x2 = 0,
    y1 = 0,
    y2 = 0
  return (x) => {
    const y = (b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2) / a0
    x2 = x1
    x1 = x
    y2 = y1
    y1 = y
    return y
  }
}

export function peakOf(sides) {
  return Math.max(...sides.map((side) => side.reduce((most, x) => Math.max(most, Math.abs(x)), 0)))
}

export function rmsOf(sides) {
  return Math.sqrt(
    sides.reduce((sum, side) => sum + side.reduce((all, x) => all + x * x, 0) / side.length, 0) / sides.length,
  )
}

/** Scales a sound so that its highest peak is 1. */
export function normalize(sound) {
  const peak = peakOf([sound])
  return sound.map((x) => x / peak)
}

/** Soft clipping, which makes a short sound fuller. */
export function saturate(sound, drive) {
  return normalize(sound).map((x) => Math.tanh(x * drive))
}
