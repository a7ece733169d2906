import type { Model, Shape } from './model'

/** Paints a part of a figure once, `scale` pixels for each unit of the island's picture. */
export function paintPicture({ area: [left, top, width, height] }: Model, shapes: Shape[], scale: number) {
  const canvas = new OffscreenCanvas(Math.ceil(width * scale), Math.ceil(height * scale))
  const pen = canvas.getContext('2d')!
  pen.lineJoin = pen.lineCap = 'round'
  for (const { path, inks, matrix } of shapes) {
    pen.setTransform(scale, 0, 0, scale, -left * scale, -top * scale)
    pen.transform(...matrix)
    const line = new Path2D(path)
    for (const [colour, width] of inks) {
      pen.fillStyle = pen.strokeStyle = colour
      pen.lineWidth = width ?? 0
      if (width) pen.stroke(line)
      else pen.fill(line)
    }
  }
  return canvas
}
