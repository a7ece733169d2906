import type { Movement } from './phone'

// Lengths are in units of the island's picture.
const units = (length: number) => `calc(${length}px*var(--s))`
const move = (x: number, y: number) => `translate(${units(x)},${units(y)})`
const turn = (degrees: number) => `rotate(${degrees}deg)`

/** Draws back, strikes at 0.85 of the time and comes to rest again. */
const strike = (rest: string, back: string, forth: string): Keyframe[] => [
  { transform: rest },
  { offset: 0.5, transform: rest, easing: 'ease-in-out' },
  { offset: 0.74, transform: back, easing: 'ease-in' },
  { offset: 0.85, transform: forth },
  { offset: 0.91, transform: forth, easing: 'ease-in-out' },
  { transform: rest },
]
const lunge = (x: number, y: number) => strike(move(0, 0), move(-x / 4, -y / 4), move(x, y))
const snap = (open: number, shut: number) => strike(turn(0), turn(open), turn(shut))

/** How things move. Each line is for a part that is in what moves, or that is what moves. */
export const movements: Record<Movement, [part: string, keyframes: Keyframe[]][]> = {
  swing: [
    [
      '*',
      [
        { transform: turn(0), easing: 'ease-out' },
        { offset: 0.16, transform: turn(62), easing: 'ease-in' },
        { offset: 0.3, transform: turn(-46), easing: 'ease-out' },
        { offset: 0.4, transform: turn(-34), easing: 'ease-in-out' },
        { offset: 0.75, transform: turn(0) },
        { transform: turn(0) },
      ],
    ],
  ],
  bite: [
    ['.turtle .body', lunge(30, 0)],
    ['.big-turtle .body', lunge(0, -30)],
    [':is(.crab, .big-crab) .body', lunge(0, -30)],
    ['.turtle .head', lunge(22, 0)],
    ['.big-turtle .head', lunge(0, -24)],
    ['.claw', snap(16, -9)],
    ['.finger', snap(15, -9)],
    ['.thumb', snap(-24, 14)],
    ['.flower .head', lunge(-44, 0)],
    ['.flower .head.blue', lunge(0, 44)],
    ['.upper-lip', snap(26, -15)],
    ['.lower-lip', snap(-26, 15)],
  ],
  shake: [
    [
      '*',
      [
        { translate: 0 },
        { offset: 0.2, translate: units(10), scale: 0.94 },
        { offset: 0.5, translate: units(-7), scale: 1.04 },
        { offset: 0.75, translate: units(4) },
        { translate: 0 },
      ],
    ],
  ],
  fall: [
    [
      '.tree', // it tips over its foot
      [
        { easing: 'ease-in' },
        { offset: 0.75, translate: `${units(70)} ${units(45)}`, rotate: '84deg', opacity: 1 },
        { translate: `${units(74)} ${units(48)}`, rotate: '80deg', opacity: 0 },
      ],
    ],
    [
      '.stone', // it bursts and crumbles
      [
        { scale: 1 },
        { offset: 0.2, scale: '1.12 0.92', rotate: '-5deg' },
        { offset: 0.4, scale: '1.06 0.8', rotate: '4deg', opacity: 1 },
        { scale: '0.9 0.3', opacity: 0 },
      ],
    ],
    [
      ':is(.flower, .body)', // it jumps up and goes
      [
        { scale: 1, easing: 'ease-out' },
        { offset: 0.35, scale: 1.18, rotate: '10deg', opacity: 1, easing: 'ease-in' },
        { scale: 0.4, rotate: '70deg', opacity: 0 },
      ],
    ],
  ],
}
