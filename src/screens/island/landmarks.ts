import type { Scenery, Standing } from '../../islands/scenery'
import { drawing } from '../drawings'
import { type Art, stand } from './art'
import type { Spot } from './things'

/**
 * `x` and `y` are the centre of the drawing, while `standing` keeps the position it was given.
 */
export interface Landmark extends Spot {
  standing: Standing
}

/** The landmarks of an island, with the sizes of their drawings. */
export const landmarksOf = ({ landmarks }: Scenery): Landmark[] =>
  landmarks.map(([name, x, y, more]) => {
    // The drawing's origin need not be its middle: at x 500 and size 0.9, a viewBox with left -50
    // and width 200 has its centre at 545 and a half width of 90.
    const [left, top, width, height] = drawing(`places/${name}`).viewBox
    const size = more?.size ?? 1
    return {
      standing: [`places/${name}`, x, y, more],
      x: x + (left + width / 2) * size,
      y: y + (top + height / 2) * size,
      halfWidth: (width / 2) * size,
      halfHeight: (height / 2) * size,
    }
  })

export const drawLandmarks = (landmarks: Landmark[], art: Art) =>
  landmarks.map(({ standing }) => stand(standing, art)).join('')
