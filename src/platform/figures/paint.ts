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
  for (let i = 0; i < pixels.length; i++) {
    if (!pixels[i]) continue
    const [x, y] = [i % width, Math.floor(i / width)]
    left = Math.min(left, x)
    right = Math.max(right, x + 1)
    top = Math.min(top, y)
    bottom = y + 1
  }
  return right ? [left, top, right, bottom] : [0, 0, 1, 1]
}
