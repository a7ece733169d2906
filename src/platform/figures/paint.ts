import type { Model, Shape } from './model'

/** A painted picture, and what it covers: left, top, width and height. */
export interface Painted {
  image: ImageBitmap
  area: Model['area']
}

/** Paints a part of a figure once, with `scale` pixels for each unit of the island's picture. */
export function paintPicture({ area: [left, top, width, height] }: Model, shapes: Shape[], scale: number): Painted {
  const canvas = new OffscreenCanvas(Math.ceil(width * scale), Math.ceil(height * scale))
  const pen = canvas.getContext('2d', { willReadFrequently: true })!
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
  const [x, y, x2, y2] = coveredIn(pen)
  const cut = new OffscreenCanvas(x2 - x, y2 - y)
  cut.getContext('2d')!.drawImage(canvas, -x, -y)
  const area: Model['area'] = [left + x / scale, top + y / scale, (x2 - x) / scale, (y2 - y) / scale]
  return { image: cut.transferToImageBitmap(), area }
}

/** The box that holds all that has been drawn. Most parts cover little, and nothingness takes as long to draw as they. */
function coveredIn(pen: OffscreenCanvasRenderingContext2D): [left: number, top: number, right: number, bottom: number] {
  const { width, height } = pen.canvas
  const pixels = new Uint32Array(pen.getImageData(0, 0, width, height).data.buffer)
  let [left, top, right, bottom] = [width, height, 0, 0]
  for (let y = 0; y < height; y++) {
    const [start, end] = [y * width, (y + 1) * width]
    let first = start
    while (first < end && !pixels[first]) first++
    if (first === end) continue
    let last = end - 1
    while (!pixels[last]) last--
    left = Math.min(left, first - start)
    right = Math.max(right, last + 1 - start)
    top = Math.min(top, y)
    bottom = y + 1
  }
  return right ? [left, top, right, bottom] : [0, 0, 1, 1]
}
