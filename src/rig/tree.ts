/** An element of a picture as the rig knows it: what it shows at first, and in what it lies. */
export interface Element {
  id: string
  around?: Element
  hidden: boolean
  text: string
  isHit: boolean
}

const TAG = /<(\/?)([a-zA-Z]+)((?:[^>"]|"[^"]*")*?)(\/?)>([^<]*)/g

/** Reads the elements with an id, and those that are hidden, from a picture's markup. */
export function readElements(markup: string): Element[] {
  const elements: Element[] = []
  const open: (Element | undefined)[] = []
  for (const [, closes, , attributes = '', closed, text = ''] of markup
    .replace(/<defs>[^]*?<\/defs>/g, '')
    .matchAll(TAG)) {
    if (closes) {
      open.pop()
      continue
    }
    const around = open.at(-1)
    const id = /\sid="([^"]+)"/.exec(attributes)?.[1] ?? ''
    const hidden = /\shidden\b/.test(attributes)
    const isHit = /\sclass="[^"]*\bhit\b/.test(attributes)
    const element = id || hidden ? { id, around, hidden, text, isHit } : around
    if (element && element !== around) elements.push(element)
    if (!closed) open.push(element)
  }
  return elements
}
