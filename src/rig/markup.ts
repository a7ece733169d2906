/** An element of a picture, as its markup describes it. */
export interface Element {
  id: string
  parent?: Element
  hidden: boolean
  text: string
  /** Whether it is a transparent area that receives touches. */
  isHitArea: boolean
}

const TAG = /<(\/?)([a-zA-Z]+)((?:[^>"]|"[^"]*")*?)(\/?)>([^<]*)/g

/** Parses a picture. Returns only the elements that have an id or are hidden. */
export function readElements(markup: string): Element[] {
  const elements: Element[] = []
  const open: (Element | undefined)[] = []
  for (const [, isEndTag, , attributes = '', isSelfClosing, text = ''] of markup
    .replace(/<defs>[^]*?<\/defs>/g, '')
    .matchAll(TAG)) {
    if (isEndTag) {
      open.pop()
      continue
    }
    const parent = open.at(-1)
    const id = /\sid="([^"]+)"/.exec(attributes)?.[1] ?? ''
    const hidden = /\shidden\b/.test(attributes)
    const isHitArea = /\sclass="[^"]*\bhit\b/.test(attributes)
    const element = id || hidden ? { id, parent, hidden, text, isHitArea } : parent
    if (element && element !== parent) elements.push(element)
    if (!isSelfClosing) open.push(element)
  }
  return elements
}
