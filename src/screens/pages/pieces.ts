import { HEIGHT, WIDTH } from '../../platform/units'

type Box = readonly [left: number, top: number, width: number, height: number]
const STAGE: Box = [0, 0, WIDTH, HEIGHT]

const drawn = (box: Box, name: string, content: string, attributes = '') =>
  `<svg class="drawn ${name}"${attributes} viewBox="${box.join(' ')}" preserveAspectRatio="none">${content}</svg>`

/** A picture that fills the stage. It stretches with the display, except for contents of `at`. */
export const layer = (name: string, content: string, attributes = '') =>
  drawn(STAGE, `layer ${name}`, content, attributes)

/** An animated part of such a picture. `contents` are stacked, so that CSS can animate each. */
export function part(name: string, box: Box, ...contents: string[]) {
  const [left, top, width, height] = box.map((length, i) => `${((100 * length) / STAGE[2 + (i % 2)]!).toFixed(2)}%`)
  const pictures = contents.map((content) => drawn(box, 'layer', content)).join('')
  return `<div class="part ${name}" style="left:${left};top:${top};width:${width};height:${height}">${pictures}</div>`
}

/** Content that doesn't stretch with the display, placed at a point of the picture. */
export const at = (x: number, y: number, content: string) =>
  `<g transform="translate(${x} ${y})"><g class="u">${content}</g></g>`

export const use = (id: string, transform = '') => `<use href="#${id}"${transform && ` transform="${transform}"`}/>`

/** Centred lines of text. Spaces are preserved. */
export const lines = (text: string, size: number, top: number, pitch: number, look = 'ink') =>
  text
    .split('\n')
    .map(
      (line, i) =>
        `<text xml:space="preserve" class="${look} mid" y="${top + i * pitch}" font-size="${size}">${line}</text>`,
    )
    .join('')
