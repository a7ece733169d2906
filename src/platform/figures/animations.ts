import type { AnimationName } from '../phone'
import type { Part, Pose } from './model'

export const STILL: Pose = { x: 0, y: 0, turn: 0, width: 1, height: 1, opacity: 1 }

type Ease = (progress: number) => number
const easeInOut: Ease = (progress) => progress * progress * (3 - 2 * progress)
const easeIn: Ease = (progress) => progress * progress
const easeOut: Ease = (progress) => progress * (2 - progress)

/** A pose, the time at which it is reached, as a share of the animation's time, and the easing towards it. */
type Keyframe = [at: number, pose: Partial<Pose>, ease?: Ease]

export const animations: Record<Exclude<AnimationName, 'bite'>, Keyframe[]> = {
  swing: [
    [0.16, { turn: 62 }, easeOut],
    [0.3, { turn: -46 }, easeIn],
    [0.4, { turn: -34 }, easeOut],
    [0.75, {}],
  ],
  shake: [
    [0.2, { x: 26, width: 0.86, height: 0.86 }],
    [0.5, { x: -16, width: 1.1, height: 1.1 }],
    [0.75, { x: 8 }],
    [1, {}],
  ],
  // A creature that dies jumps up and disappears.
  fall: [
    [0.35, { width: 1.18, height: 1.18, turn: 10 }, easeOut],
    [1, { width: 0.4, height: 0.4, turn: 70, opacity: 0 }, easeIn],
  ],
  collect: [
    [0.3, { width: 1.3, height: 1.3 }, easeOut],
    [1, { width: 0.4, height: 0.4 }, easeIn],
  ],
}

/** Chips fly off a creature that is hit. */
export const flyingChips: Keyframe[] = [
  [0, { width: 0.5, height: 0.5 }],
  [0.7, { width: 1.3, height: 1.3, turn: 17 }, easeOut],
  [1, { width: 1.5, height: 1.5, turn: 24, opacity: 0 }],
]

/** The opacity of the flash during a hit. */
export const flashAt = (progress: number) => Math.max(0, Math.min(0.85, 1.6 - 3 * progress))

/** When the head moves forward in a bite, as a share of its time. */
export const LUNGE_START = 0.74

export const biteKeyframes = ([back, forth]: NonNullable<Part['bite']>): Keyframe[] => [
  [0.5, {}],
  [LUNGE_START, back],
  [0.85, forth, easeIn],
  [0.91, forth],
  [1, {}],
]

/** The pose at a progress from 0 to 1. */
export function poseAt(keyframes: Keyframe[], progress: number): Pose {
  let [lastAt, last]: [number, Partial<Pose>] = [0, {}]
  for (const [at, pose, ease = easeInOut] of keyframes) {
    if (progress < at) return interpolate(last, pose, ease((progress - lastAt) / (at - lastAt)))
    lastAt = at
    last = pose
  }
  return { ...STILL, ...last }
}

function interpolate(from: Partial<Pose>, to: Partial<Pose>, progress: number): Pose {
  const pose = { ...STILL }
  for (const name of Object.keys(STILL) as (keyof Pose)[]) {
    const start = from[name] ?? STILL[name]
    pose[name] = start + ((to[name] ?? STILL[name]) - start) * progress
  }
  return pose
}
