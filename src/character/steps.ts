/*
 * Turns the hero's heading into the x and y change of one step, using a small sine table.
 */
import type { Visit } from '../game/visit'
import type { Step } from '../game/walls'

const SINES = [0, 0.26, 0.5, 0.71, 0.87, 0.96, 1] // of 0, 15, 30 ... 90 degrees

function sine(degrees: number): number {
  // Brings negative headings into the range from 0 up to 360: -90 becomes 270, whose sine is -1.
  const angle = ((degrees % 360) + 360) % 360
  const half = angle % 180
  const size = SINES[(half > 90 ? 180 - half : half) / 15] ?? 0
  return angle > 180 ? -size : size
}

/** One step forwards. Heading 0 faces up, 90 faces right. */
export function moveTop({ records: { obj, objStatus } }: Visit): Step {
  return [sine(obj.rotate) * objStatus.speedX, -sine(obj.rotate + 90) * objStatus.speed]
}

export function moveBottom(visit: Visit): Step {
  const [x, y] = moveTop(visit)
  return [-x, -y]
}
