import type { Picture } from './model'

interface Painted {
  image: ImageBitmap
  scale: number
  /** The same in one colour. */
  flat?: ImageBitmap
}

const painted = new Map<Picture, Painted>()
let scale = 0
let ahead: ReturnType<typeof setTimeout>

/** The image of a part of a figure. One for a display of another size serves until it has been painted anew. */
export const imageOf = (picture: Picture) => (painted.get(picture) ?? paint(picture)).image

/** The same all in one colour. A picture is only ever asked for in the same one. */
export function flatImageOf(picture: Picture, colour: string): ImageBitmap {
  const its = painted.get(picture) ?? paint(picture)
  if (its.flat) return its.flat
  const canvas = new OffscreenCanvas(its.image.width, its.image.height)
  const pen = canvas.getContext('2d')!
  pen.drawImage(its.image, 0, 0)
  pen.globalCompositeOperation = 'source-in'
  pen.fillStyle = colour
  pen.fillRect(0, 0, canvas.width, canvas.height)
  return (its.flat = canvas.transferToImageBitmap())
}

/**
 * Paints the pictures that may be needed with `pixels` for each unit of the island's picture: one at a time, so that an
 * island can open in between. `changed` hears of each that has been painted anew.
 */
export function paintAhead(pictures: Picture[], pixels: number, changed: () => void, delay = 0) {
  scale = pixels
  clearTimeout(ahead)
  const next = pictures.findIndex((picture) => painted.get(picture)?.scale !== scale)
  if (next < 0) return
  ahead = setTimeout(() => {
    paint(pictures[next]!)
    changed()
    paintAhead(pictures.slice(next + 1), pixels, changed)
  }, delay)
}

/** A phone that was busy with something else may have lost all images. */
export const forgetImages = () => painted.clear()

function paint(picture: Picture): Painted {
  const { area, shapes } = picture
  const [left, top, width, height] = area
  const canvas = new OffscreenCanvas(Math.ceil(width * scale), Math.ceil(height * scale))
  const pen = canvas.getContext('2d')!
  pen.lineJoin = pen.lineCap = 'round'
  for (const { path, inks, matrix } of shapes) {
    pen.setTransform(canvas.width / width, 0, 0, canvas.height / height, 0, 0)
    pen.translate(-left, -top)
    pen.transform(...matrix)
    const line = new Path2D(path)
    for (const [colour, width] of inks) {
      pen.fillStyle = pen.strokeStyle = colour
      pen.lineWidth = width ?? 0
      if (width) pen.stroke(line)
      else pen.fill(line)
    }
  }
  const result = { image: canvas.transferToImageBitmap(), scale }
  painted.set(picture, result)
  return result
}
