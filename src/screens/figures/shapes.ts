import type { Matrix, Shape } from '../../platform/figures/model'

/** Attributes, CSS properties and CSS variables by name. Elements inherit them. */
type Style = Record<string, string>

interface Element {
  tag: string
  attributes: Style
  children: Element[]
}

const TAG = /<(\/?)(\w+)([^>]*?)(\/?)>/g

function parse(markup: string): Element {
  const root: Element = { tag: 'g', attributes: {}, children: [] }
  const open = [root]
  for (const [, closes, tag, text, closed] of markup.matchAll(TAG)) {
    if (closes) {
      open.pop()
      continue
    }
    const attributes = Object.fromEntries(
      [...text!.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
    )
    const element: Element = { tag: tag!, attributes, children: [] }
    open.at(-1)!.children.push(element)
    if (!closed) open.push(element)
  }
  return root
}

const VARIABLE = /var\((--[\w-]+),?([^)]*)\)/

/** Returns a function that turns markup into shapes, the lowest first. Its `<use>` elements refer to `definitions`. */
export function readShapes(definitions: string): (markup: string, style: Style) => Shape[] {
  const parts = new Map<string, Element>()
  const collect = (element: Element) => {
    if (element.attributes.id) parts.set(element.attributes.id, element)
    element.children.forEach(collect)
  }
  collect(parse(definitions))

  function shapesIn({ tag, attributes, children }: Element, inherited: Style, outer: Matrix): Shape[] {
    const style = { ...inherited, ...attributes, ...declarations(attributes.style) }
    const value = (property: string) =>
      style[property]?.replace(VARIABLE, (_, name: string, fallback: string) =>
        (style[name] ?? 'initial') === 'initial' ? fallback : style[name]!,
      )
    if (value('display') === 'none') return []
    const matrix = multiply(outer, readTransform(attributes.transform))
    const path = pathOf(tag, attributes)
    if (path) return [{ path, matrix, inks: inksOf(value) }]
    // Only bosses define some parts.
    const used = tag === 'use' ? [parts.get(attributes.href!.slice(1)) ?? []].flat() : children
    return used.flatMap((element) => shapesIn(element, style, matrix))
  }
  return (markup, style) => shapesIn(parse(markup), style, [1, 0, 0, 1, 0, 0])
}

const declarations = (style = ''): Style =>
  Object.fromEntries(style.split(';').map((declaration) => declaration.split(':')))

function pathOf(tag: string, { d, cx = '0', cy = '0', r, rx = r, ry = r }: Style): string | undefined {
  if (tag === 'path') return d
  if (tag === 'g' || tag === 'use') return
  if (tag !== 'circle' && tag !== 'ellipse') throw new Error(`a figure can't contain <${tag}>; use <path>`)
  return `M${cx} ${cy}m-${rx} 0a${rx} ${ry} 0 1 0 ${2 * Number(rx)} 0a${rx} ${ry} 0 1 0-${2 * Number(rx)} 0z`
}

/** Outlines are drawn below the fill, unless the drawing sets `paint-order: normal`. */
function inksOf(value: (property: string) => string | undefined): Shape['inks'] {
  const opacity = Math.round(255 * Number(value('fill-opacity') ?? 1))
  const [fill = '#000', stroke = 'none'] = [value('fill'), value('stroke')]
  const inks: Shape['inks'] = []
  if (fill !== 'none') inks.push([opacity < 255 ? fill + opacity.toString(16).padStart(2, '0') : fill])
  if (stroke !== 'none') inks.push([stroke, Number(value('stroke-width'))])
  return value('paint-order') === 'normal' ? inks : inks.reverse()
}

function readTransform(transform = ''): Matrix {
  let matrix: Matrix = [1, 0, 0, 1, 0, 0]
  for (const [, name, list] of transform.matchAll(/(\w+)\(([^)]*)\)/g)) {
    const numbers = (list!.match(/-?(\d+\.?\d*|\.\d+)/g) ?? []).map(Number)
    matrix = multiply(matrix, transforms[name!]!(...numbers))
  }
  return matrix
}

const transforms: Record<string, (...numbers: number[]) => Matrix> = {
  matrix: (...numbers) => numbers as Matrix,
  translate: (x = 0, y = 0) => [1, 0, 0, 1, x, y],
  scale: (x = 1, y = x) => [x, 0, 0, y, 0, 0],
  rotate(degrees = 0, x = 0, y = 0) {
    const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)]
    return [cos, sin, -sin, cos, x - x * cos + y * sin, y - x * sin - y * cos]
  },
}

const multiply = ([a, b, c, d, e, f]: Matrix, [A, B, C, D, E, F]: Matrix): Matrix => [
  a * A + c * B,
  b * A + d * B,
  a * C + c * D,
  b * C + d * D,
  a * E + c * F + e,
  b * E + d * F + f,
]
