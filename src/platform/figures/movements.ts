import type { Movement } from '../phone'
import type { Part, Pose } from './model'

export const STILL: Pose = { x: 0, y: 0, turn: 0, width: 1, height: 1, opacity: 1 }

type Ease = (share: number) => number
const soft: Ease = (share) => share * share * (3 - 2 * share)
const faster: Ease = (share) => share * share
const slower: Ease = (share) => share * (2 - share)

/** A pose at a share of the movement's time, and how it is reached from the one before. */
type Keyframe = [at: number, pose: Partial<Pose>, ease?: Ease]

export const movements: Record<Exclude<Movement, 'bite'>, Keyframe[]> = {
  swing: [
    [0.16, { turn: 62 }, slower],
    [0.3, { turn: -46 }, faster],
    [0.4, { turn: -34 }, slower],
    [0.75, {}],
  ],
  shake: [
    [0.2, { x: 26, width: 0.86, height: 0.86 }],
    [0.5, { x: -16, width: 1.1, height: 1.1 }],
    [0.75, { x: 8 }],
    [1, {}],
  ],
  // a creature that dies jumps up and goes
  fall: [
    [0.35, { width: 1.18, height: 1.18, turn: 10 }, slower],
    [1, { width: 0.4, height: 0.4, turn: 70, opacity: 0 }, faster],
  ],
  collect: [
    [0.3, { width: 1.3, height: 1.3 }, slower],
    [1, { width: 0.4, height: 0.4 }, faster],
  ],
}

/** Chips fly off what is hit. */
export const flying: Keyframe[] = [
  [0, { width: 0.5, height: 0.5 }],
  [0.7, { width: 1.3, height: 1.3, turn: 17 }, slower],
  [1, { width: 1.5, height: 1.5, turn: 24, opacity: 0 }],
]

/** How much something flashes that has been hit, from 0 to 1. */
export const flashAt = (share: number) => Math.max(0, Math.min(0.85, 1.6 - 3 * share))

/** The share of a bite's time after which it goes forth. */
export const STRIKE = 0.74

export const biting = ([back, forth]: NonNullable<Part['bite']>): Keyframe[] => [
  [0.5, {}],
  [STRIKE, back],
  [0.85, forth, faster],
  [0.91, forth],
  [1, {}],
]

/** How a movement has its part at a share of its time. */
export function poseIn(keyframes: Keyframe[], share: number): Pose {
  let [since, last]: [number, Partial<Pose>] = [0, {}]
  for (const [at, pose, ease = soft] of keyframes) {
    if (share < at) return between(last, pose, ease((share - since) / (at - since)))
    since = at
    last = pose
  }
  return { ...STILL, ...last }
}

function between(from: Partial<Pose>, to: Partial<Pose>, share: number): Pose {
  const pose = { ...STILL }
  for (const name of Object.keys(STILL) as (keyof Pose)[]) {
    const start = from[name] ?? STILL[name]
    pose[name] = start + ((to[name] ?? STILL[name]) - start) * share
  }
  return pose
}
