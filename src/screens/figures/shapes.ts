import type { Matrix, Shape } from '../../platform/figures/model'

/** What an element passes on to those in it: how it is drawn, and the colours with names. */
type Style = Record<string, string>

/** An element of a drawing. */
interface Element {
  tag: string
  attributes: Style
  inside: Element[]
}

const TAG = /<(\/?)(\w+)([^>]*?)(\/?)>/g

function parse(markup: string): Element {
  const root: Element = { tag: 'g', attributes: {}, inside: [] }
  const open = [root]
  for (const [, closes, tag, text, closed] of markup.matchAll(TAG)) {
    if (closes) {
      open.pop()
      continue
    }
    const attributes = Object.fromEntries(
      [...text!.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
    )
    const element: Element = { tag: tag!, attributes, inside: [] }
    open.at(-1)!.inside.push(element)
    if (!closed) open.push(element)
  }
  return root
}

const VARIABLE = /var\((--[\w-]+),?([^)]*)\)/

/** Reads drawings. What it returns tells the shapes in some markup, the lowest first; that may use the drawings' parts. */
export function readShapes(definitions: string): (markup: string, style: Style) => Shape[] {
  const parts = new Map<string, Element>()
  const keep = (element: Element) => {
    if (element.attributes.id) parts.set(element.attributes.id, element)
    element.inside.forEach(keep)
  }
  keep(parse(definitions))

  function shapesIn({ tag, attributes, inside }: Element, around: Style, outer: Matrix): Shape[] {
    const given = { ...around, ...attributes, ...declarations(attributes.style) }
    const value = (property: string) =>
      given[property]?.replace(VARIABLE, (_, name: string, otherwise: string) =>
        (given[name] ?? 'initial') === 'initial' ? otherwise : given[name]!,
      )
    if (value('display') === 'none') return []
    const matrix = multiply(outer, readTransform(attributes.transform))
    const path = pathOf(tag, attributes)
    if (path) return [{ path, matrix, inks: inksOf(value) }]
    // A part that only a boss has may be missing.
    const used = tag === 'use' ? [parts.get(attributes.href!.slice(1)) ?? []].flat() : inside
    return used.flatMap((element) => shapesIn(element, given, matrix))
  }
  return (markup, style) => shapesIn(parse(markup), style, [1, 0, 0, 1, 0, 0])
}

const declarations = (style = ''): Style => Object.fromEntries(style.split(';').map((one) => one.split(':')))

function pathOf(tag: string, { d, cx = '0', cy = '0', r, rx = r, ry = r }: Style): string | undefined {
  if (tag === 'path') return d
  if (tag !== 'circle' && tag !== 'ellipse') return
  return `M${cx} ${cy}m-${rx} 0a${rx} ${ry} 0 1 0 ${2 * Number(rx)} 0a${rx} ${ry} 0 1 0-${2 * Number(rx)} 0z`
}

/** Lines are drawn beneath what they surround, unless the drawing says otherwise. */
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
