import { existsSync, readFileSync } from 'node:fs'
import type { Item } from '../items'

/** An SVG file from the folder `art`, split into its `<defs>` and the rest. */
interface Drawing {
  defs: string
  body: string
  viewBox: [left: number, top: number, width: number, height: number]
}

const cache = new Map<string, Drawing>()

/** Returns a drawing by its path in `art`, without the extension: `small/fern`. */
export function drawing(name: string): Drawing {
  let found = cache.get(name)
  if (!found) cache.set(name, (found = read(name)))
  return found
}

function read(name: string): Drawing {
  const file = new URL(`./art/${name}.svg`, import.meta.url)
  if (!existsSync(file)) throw new Error(`${name.split('/').at(-1)} has no drawing: ${pathOf(name)} is missing`)
  const svg = readFileSync(file, 'utf8')
  const content = svg.replace(/<svg[^>]*>|<\/svg>|<!--[^]*?-->/g, '').trim()
  const [, defs = '', body = ''] = content.match(/^(?:<defs>([^]*?)<\/defs>)?([^]*)$/) ?? []
  const viewBox = /viewBox="([^"]+)"/.exec(svg)![1]!.split(' ').map(Number)
  return { defs, body: body.trim(), viewBox: viewBox as Drawing['viewBox'] }
}

const pathOf = (name: string) => `src/screens/art/${name}.svg`

/** Joins drawings for the `<defs>` of a page. Identical `<defs>` are included once. */
export function define(names: readonly string[]): string {
  const shared = new Map(names.map((name) => [drawing(name).defs, name]))
  const parts = [...shared, ...names.map((name) => [drawing(name).body, name] as const)]
  const owners = new Map<string, string>()
  for (const [markup, name] of parts)
    for (const [, id] of markup.matchAll(/ id="([^"]+)"/g)) {
      // With a duplicate id, a browser would show the first element in both places.
      if (owners.has(id!)) throw new Error(`${pathOf(owners.get(id!)!)} and ${pathOf(name)} both define the id ${id}`)
      owners.set(id!, name)
    }
  return parts.map(([markup]) => markup).join('')
}

/** The id of a group in an item's drawing: `i` is its icon, `worn` what the hero wears or holds. */
export function shapeOf({ key }: Item, shape: 'i' | 'worn'): string {
  const id = `${shape}-${key}`
  if (!drawing(`items/${key}`).body.includes(` id="${id}"`))
    throw new Error(`${key} has no group with the id ${id} in ${pathOf(`items/${key}`)}`)
  return id
}
