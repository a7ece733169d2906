import { RATE, filter, level, line, track } from './synthesis.js'

/** The resonances, [hertz, width], of the character's mouth for the vowels that it cries in, and of a gull's throat. */
const HEAD = [
  [3650, 240],
  [4550, 320],
  [5700, 450],
  [6900, 600],
  [8200, 800],
  [9500, 1000],
]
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
 * A voice: the buzz of the vocal cords and some breath, sent through the resonances of a mouth that moves from vowel to vowel.
 * The louder it is, the sharper the buzz.
 */
export function voice(
  dice,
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
  const pitchAt = line(pitch),
    loudAt = line(loud),
    breathAt = line(breath),
    wobbleAt = line(wobble)
  const mouth = MOUTHS[vowel[0][1]].map((_, n) => {
    const hertz = line(vowel.map(([time, name]) => [time, MOUTHS[name][n][0]]))
    const width = line(vowel.map(([time, name]) => [time, MOUTHS[name][n][1]]))
    return { hertz, width, a: 0, b: 0, c: 0, y1: 0, y2: 0 }
  })
  const drift = filter('lowpass', 5),
    shake = filter('lowpass', 60),
    airy = filter('highpass', 900)
  let turn = 0
  for (let i = 0; i < sound.length; i++) {
    const time = i / RATE,
      sway = wobbleAt(time) * Math.sin(2 * Math.PI * beat * time)
    const loudness = loudAt(time) * (1 + 3 * sway)
    if (i % 32 === 0)
      for (const room of mouth) {
        const r = Math.exp((-Math.PI * room.width(time)) / RATE)
        room.c = -r * r
        room.b = 2 * r * Math.cos((2 * Math.PI * room.hertz(time)) / RATE)
        room.a = 1 - room.b - room.c
      }
    const hertz = pitchAt(time) * (1 + sway + 1.2 * drift(dice.noise()) + 0.25 * shake(dice.noise()))
    turn += (2 * Math.PI * hertz) / RATE
    const dull = 1.35 - 0.6 * loudness
    let air = 0
    for (let n = 1; n * hertz < 10000; n++) air += Math.sin(n * turn) / n ** dull
    air += breathAt(time) * airy(dice.noise()) * (0.6 + 0.4 * Math.cos(turn))
    for (const room of mouth) {
      const y = room.a * air + room.b * room.y1 + room.c * room.y2
      room.y2 = room.y1
      room.y1 = y
      air = y
    }
    sound[i] = air * loudness
  }
  return level(sound)
}
