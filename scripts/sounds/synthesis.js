export const RATE = 44100

/** Chance that always falls the same way: call it for a number from 0 to 1. */
export function seededRandom(seed) {
  let state = seed * 0x9e3779b1
  const dice = () => {
    state = (state + 0x6d2b79f5) | 0
    let t = Math.imul(state ^ (state >>> 15), 1 | state)
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296
  }
  dice.between = (low, high) => low + (high - low) * dice()
  dice.noise = () => (dice() + dice() + dice() - 1.5) * 2
  return dice
}

export function track(seconds) {
  return new Float64Array(Math.round(seconds * RATE))
}

export function stereo(seconds) {
  return { left: track(seconds), right: track(seconds) }
}

/** Adds a loop to a stereo loop, as strong as `gain` says at each moment. */
export function spread({ left, right }, sound, gain, toLeft = 1, toRight = 1) {
  for (let i = 0; i < sound.length; i++) {
    const x = sound[i] * gain(i)
    left[i] += x * toLeft
    right[i] += x * toRight
  }
}

/** Lays a part into a stereo loop, a little to one side: -1 is left, 1 is right. */
export function place({ left, right }, part, at, gain, side = 0) {
  lay(left, part, at, gain * (1 - 0.3 * side))
  lay(right, part, at, gain * (1 + 0.3 * side))
}

/** Lays a call into a stereo loop as it sounds from far off: dulled by the air, and thrown back by many trees or dunes, each later and weaker. */
export function callFrom(sound, dice, part, at, gain, side) {
  const air = filter('lowpass', 5000)
  const call = part.map(air)
  place(sound, call, at, gain, side)
  for (let echo = 0; echo < 400; echo++) {
    const late = dice.between(0.015, 1.2)
    place(sound, call, at + late, (dice() < 0.5 ? -0.06 : 0.06) * gain * Math.exp(-late / 0.3), dice.between(-1, 1))
  }
}

/** A pure whistled note that glides through pitches [time, hertz]. */
export function whistle(seconds, pitches) {
  const sound = track(seconds),
    pitchAt = line(pitches)
  let turn = 0
  for (let i = 0; i < sound.length; i++) {
    const time = i / RATE
    turn += (2 * Math.PI * pitchAt(time)) / RATE
    sound[i] = Math.sin(Math.PI * (time / seconds) ** 0.7) ** 1.5 * (Math.sin(turn) + 0.06 * Math.sin(2 * turn))
  }
  return sound
}

/** Lays a part into a sound. What reaches past the end is cut off. */
export function add(into, part, at, gain = 1) {
  const start = Math.round(at * RATE)
  for (let i = 0; i < part.length && start + i < into.length; i++) into[start + i] += part[i] * gain
}

/** Lays a part into a loop. What reaches past the end goes on at the start. */
export function lay(into, part, at, gain = 1) {
  const start = Math.round(at * RATE) + into.length
  for (let i = 0; i < part.length; i++) into[(start + i) % into.length] += part[i] * gain
}

/** A smooth curve through points [time, value] that never swings past them, read at any time. */
export function line(points) {
  const slope = (i) => (points[i + 1][1] - points[i][1]) / (points[i + 1][0] - points[i][0])
  const lean = points.map((_, i) => {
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
    return v0 * y * y * (1 + 2 * x) + v1 * x * x * (1 + 2 * y) + span * x * y * (lean[i - 1] * y - lean[i] * x)
  }
}

/** Something hard that is struck: partials [hertz, decay time, strength]; its pitch may start higher and drop. */
export function struck(partials, { drop = 0, dropTime = 0.01 } = {}) {
  const sound = track(8 * Math.max(...partials.map(([, decay]) => decay)))
  for (const [hertz, decay, strength] of partials) {
    let turn = 0
    for (let i = 0; i < sound.length; i++) {
      const time = i / RATE
      sound[i] += strength * Math.exp(-time / decay) * Math.sin(turn)
      turn += (2 * Math.PI * hertz * (1 + drop * Math.exp(-time / dropTime))) / RATE
    }
  }
  return sound
}

/** A short burst of noise between two frequencies that dies away. */
export function grain(dice, { from, to, decay, attack = 0 }) {
  const sound = track(attack + 7 * decay)
  const low = filter('highpass', from),
    high = filter('lowpass', to)
  for (let i = 0; i < sound.length; i++) {
    const time = i / RATE
    sound[i] = high(low(dice.noise())) * (time < attack ? (time / attack) ** 2 : Math.exp((attack - time) / decay))
  }
  return level(sound)
}

/** Noise round a frequency, as a loop of average strength 1. Its filters run round twice, so that the ring closes. */
export function hiss(dice, seconds, hertz, q) {
  const sound = track(seconds).map(() => dice.noise())
  const one = filter('bandpass', hertz, q),
    two = filter('bandpass', hertz, q)
  for (let round = 0; round < 2; round++)
    for (let i = 0; i < sound.length; i++) {
      const y = two(one(sound[i]))
      if (round) sound[i] = y
    }
  const strength = average([sound])
  return sound.map((x) => x / strength)
}

/** A value that wanders at random round a loop, mean 0 and spread 1, with no swing faster than `hertz`. */
export function wander(dice, seconds, hertz) {
  const waves = Array.from({ length: 24 }, () => [Math.ceil(dice() * hertz * seconds), dice.between(0, 2 * Math.PI)])
  return (time) =>
    waves.reduce((sum, [turns, start]) => sum + Math.sin((2 * Math.PI * turns * time) / seconds + start), 0) /
    Math.sqrt(12)
}

/** A slowly changing value, worked out a few hundred times a second and read for any sample. */
export function slow(seconds, value) {
  const STRIDE = 98
  const steps = Math.round((seconds * RATE) / STRIDE)
  const points = Float64Array.from({ length: steps + 2 }, (_, n) => value((n * STRIDE) / RATE))
  return (i) => {
    const n = Math.floor(i / STRIDE),
      part = i / STRIDE - n
    return points[n] + (points[n + 1] - points[n]) * part
  }
}

/** A second-order filter: call it with one sample after the other. */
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

export function highest(sides) {
  return Math.max(...sides.map((side) => side.reduce((most, x) => Math.max(most, Math.abs(x)), 0)))
}

export function average(sides) {
  return Math.sqrt(
    sides.reduce((sum, side) => sum + side.reduce((all, x) => all + x * x, 0) / side.length, 0) / sides.length,
  )
}

/** Brings the highest peak to 1. */
export function level(sound) {
  const peak = highest([sound])
  return sound.map((x) => x / peak)
}

/** Rounds the peaks off, which makes a short sound fuller. */
export function warm(sound, drive) {
  return level(sound).map((x) => Math.tanh(x * drive))
}
