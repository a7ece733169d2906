import type { Picture } from './model'

interface Sprite {
  image: ImageBitmap
  scale: number
  /** The same shape in one colour. */
  flat?: ImageBitmap
}

const sprites = new Map<Picture, Sprite>()
let scale = 0
let nextPaint: ReturnType<typeof setTimeout>

/** The image of a picture. After the display's size has changed, returns the old image until there is a new one. */
export const imageOf = (picture: Picture) => (sprites.get(picture) ?? paint(picture)).image

/** The shape of a picture in one colour. The cache ignores the colour, which is always the same for a picture. */
export function flatImageOf(picture: Picture, colour: string): ImageBitmap {
  const sprite = sprites.get(picture) ?? paint(picture)
  if (sprite.flat) return sprite.flat
  const canvas = new OffscreenCanvas(sprite.image.width, sprite.image.height)
  const context = canvas.getContext('2d')!
  context.drawImage(sprite.image, 0, 0)
  context.globalCompositeOperation = 'source-in'
  context.fillStyle = colour
  context.fillRect(0, 0, canvas.width, canvas.height)
  return (sprite.flat = canvas.transferToImageBitmap())
}

/**
 * Paints pictures in advance, with `pixels` per unit, and calls `painted` after each one. It takes a break after each, so
 * that an island can open in between.
 */
export function prepaint(pictures: Picture[], pixels: number, painted: () => void, delay = 0) {
  scale = pixels
  clearTimeout(nextPaint)
  const next = pictures.findIndex((picture) => sprites.get(picture)?.scale !== scale)
  if (next < 0) return
  nextPaint = setTimeout(() => {
    paint(pictures[next]!)
    painted()
    prepaint(pictures.slice(next + 1), pixels, painted)
  }, delay)
}

/** Clears the cache, because a phone may discard all images when the player switches to another app. */
export const clearImages = () => sprites.clear()

function paint(picture: Picture): Sprite {
  const { area, shapes } = picture
  const [left, top, width, height] = area
  const canvas = new OffscreenCanvas(Math.ceil(width * scale), Math.ceil(height * scale))
  const context = canvas.getContext('2d')!
  context.lineJoin = context.lineCap = 'round'
  for (const { path, inks, matrix } of shapes) {
    context.setTransform(canvas.width / width, 0, 0, canvas.height / height, 0, 0)
    context.translate(-left, -top)
    context.transform(...matrix)
    const outline = new Path2D(path)
    for (const [colour, width] of inks) {
      context.fillStyle = context.strokeStyle = colour
      context.lineWidth = width ?? 0
      if (width) context.stroke(outline)
      else context.fill(outline)
    }
  }
  const sprite = { image: canvas.transferToImageBitmap(), scale }
  sprites.set(picture, sprite)
  return sprite
}
