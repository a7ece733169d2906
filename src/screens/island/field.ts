import { clamp, HEIGHT, type Point, WIDTH } from '../../platform/units'

/**
 * A value for each point of a coarse grid over the picture. contour.ts draws outlines around all values below a level.
 * Outlines of the same field never cross.
 */
export type Field = Float64Array

const STEP = 32
/** How far the ground extends beyond the picture, below notches and home bars. stage.css repeats this number. */
export const MARGIN = 288
export const COLUMNS = Math.ceil((WIDTH + 2 * MARGIN) / STEP) + 1
export const ROWS = Math.ceil((HEIGHT + 2 * MARGIN) / STEP) + 1

/** Converts a position in the grid to units of the picture. */
export const toPicture = (column: number, row: number): Point => [column * STEP - MARGIN, row * STEP - MARGIN]

export function makeField(valueAt: (x: number, y: number, i: number) => number): Field {
  const field = new Float64Array(COLUMNS * ROWS)
  for (let i = 0; i < field.length; i++) {
    const [x, y] = toPicture(i % COLUMNS, Math.floor(i / COLUMNS))
    field[i] = valueAt(x, y, i)
  }
  return field
}

/** Blurs a field, which rounds the corners of its outlines. */
export function soften(field: Field, times: number): Field {
  if (!times) return field
  const softer = field.map((value, i) => {
    const column = i % COLUMNS
    const neighbours = [column > 0 ? i - 1 : i, column < COLUMNS - 1 ? i + 1 : i, i - COLUMNS, i + COLUMNS]
    return neighbours.reduce((sum, next) => sum + (field[next] ?? value), 2 * value) / 6
  })
  return soften(softer, times - 1)
}

/** The value at a point of the picture, interpolated between grid points. */
export function valueAt(field: Field, x: number, y: number): number {
  const gridX = clamp(0, (x + MARGIN) / STEP, COLUMNS - 1.001)
  const gridY = clamp(0, (y + MARGIN) / STEP, ROWS - 1.001)
  const column = Math.floor(gridX)
  const i = column + COLUMNS * Math.floor(gridY)
  const between = (i: number) => field[i]! + (field[i + 1]! - field[i]!) * (gridX - column)
  return between(i) + (between(i + COLUMNS) - between(i)) * (gridY % 1)
}

/** Smooth waves between about -1 and 1. They make outlines look natural. */
export const swell = (x: number, y: number, phase: number) =>
  Math.sin(x * 0.0105 + y * 0.0062 + phase) * 0.6 + Math.sin(y * 0.0171 - x * 0.0094 + phase * 2) * 0.5

/** Ten times as fast as `Math.hypot`. An island needs a million distances. */
export const distance = (dx: number, dy: number) => Math.sqrt(dx * dx + dy * dy)
