import { existsSync, readFileSync } from 'node:fs'

/** A drawing from the folder `art`: the parts it repeats, the drawing itself, and the area that it covers. */
interface Drawing {
  defs: string
  body: string
  viewBox: [left: number, top: number, width: number, height: number]
}

const drawings = new Map<string, Drawing>()

/** A name is the file's, with its folder: `small/fern`. */
export function drawing(name: string): Drawing {
  let found = drawings.get(name)
  if (!found) drawings.set(name, (found = read(name)))
  return found
}

function read(name: string): Drawing {
  const file = new URL(`./art/${name}.svg`, import.meta.url)
  if (!existsSync(file)) throw new Error(`A drawing is missing: src/screens/art/${name}.svg`)
  const svg = readFileSync(file, 'utf8')
  const inside = svg.replace(/<svg[^>]*>|<\/svg>|<!--[^]*?-->/g, '').trim()
  const [, defs = '', body = ''] = inside.match(/^(?:<defs>([^]*?)<\/defs>)?([^]*)$/) ?? []
  const viewBox = /viewBox="([^"]+)"/.exec(svg)![1]!.split(' ').map(Number)
  return { defs, body: body.trim(), viewBox: viewBox as Drawing['viewBox'] }
}

/** Drawings under their own ids, to be shown by as many copies as there are. What they have in common is in there once. */
export const define = (names: string[]) =>
  [...new Set(names.map((name) => drawing(name).defs)), ...names.map((name) => drawing(name).body)].join('')
