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
const lunge = (x: number, y: number) => strike(move(0, 0), move(-x, -y), move(x, y))
const snap = (open: number, shut: number) => strike(turn(0), turn(open), turn(shut))

const shake: Keyframe[] = [0, 9, -7, 4, 0].map((x) => ({ translate: units(x) }))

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
    ['.turtle .head', lunge(22, 0)],
    ['.big-turtle .head', lunge(0, -24)],
    ['.claw', snap(16, -9)],
    ['.finger', snap(15, -9)],
    ['.thumb', snap(-24, 14)],
    ['.flower .head', lunge(-18, 0)],
    ['.flower .head.blue', lunge(0, 24)],
    ['.upper-lip', snap(26, -15)],
    ['.lower-lip', snap(-26, 15)],
  ],
  shake: [['*', shake]],
  fall: [['*', [{ opacity: 1 }, { opacity: 0, scale: 0.6 }]]],
}
