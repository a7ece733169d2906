import type { Visit } from '../game/visit'
import type { Step } from '../game/walls'

const SINES = [0, 0.26, 0.5, 0.71, 0.87, 0.96, 1] // of 0 to 90 degrees, every 15

function sine(degrees: number): number {
  const part = ((degrees % 360) + 360) % 360
  const half = part % 180
  const size = SINES[(half > 90 ? 180 - half : half) / 15] ?? 0
  return part > 180 ? -size : size
}

/** One step forwards. 0 faces up, positive headings turn clockwise. */
export function moveTop({ records: { obj, objStatus } }: Visit): Step {
  return [sine(obj.rotate) * objStatus.speedX, -sine(obj.rotate + 90) * objStatus.speed]
}

export function moveBottom(visit: Visit): Step {
  const [x, y] = moveTop(visit)
  return [-x, -y]
}
