import { islands } from '../../islands'
import type { Island } from '../../islands/island'
import { HEIGHT, place, WIDTH } from '../../platform/units'
import { drawing } from '../drawings'
import { contour } from '../island/contour'
import { COLUMNS, makeField, soften, toPicture } from '../island/field'
import { landOf } from '../island/ground'
import { drawImage } from '../island/image'
import { colour, recolour } from '../island/regions'
import { sceneryOf } from '../scenery'
import { backdrop } from './parts'

// The scale from an island's own picture to the map. Flatter islands leave room for the lanes to the next row.
const SHRINK = 'scale(.104 .095)'
const BEACH = 90
const SHOALS = 220
const OUTLINE = 65

const LANDMARK = { width: 132, height: 118 } // its maximum size
const NUMBER = 74 // the width of the island's number, to the left of the landmark

/** Landmarks have the soft colours of the ground. At this size they need stronger ones. */
const STRONGER: Record<string, string> = {
  [colour('trail')]: colour('tuft'),
  [colour('tuft')]: colour('bushLit'),
  [colour('lip')]: colour('bush'),
  [colour('bone')]: '#ffffff',
  [colour('boneDim')]: '#efbe7e',
  [colour('slab')]: '#fff4dc',
  [colour('slabDim')]: '#a4683a',
  [colour('earth')]: '#c27a3a',
  [colour('earthDim')]: '#7b4829',
}
const strengthen = (markup: string) => markup.replace(/#[0-9a-f]{6}/g, (code) => STRONGER[code] ?? code)

/** The land of an island, centred at 0 0. Its shoals are separate, as they lie below the lanes. */
function drawLand(island: Island): { shoals: string; land: string } {
  const land = landOf(island)
  const pictureEdge = (x: number, y: number) => Math.max(-x, x - WIDTH, -y, y - HEIGHT)
  const coast = soften(
    makeField((x, y, i) => Math.max(land[i]!, pictureEdge(x, y))),
    24,
  )
  const points = [...coast.keys()]
    .filter((i) => coast[i]! < 0)
    .map((i) => toPicture(i % COLUMNS, Math.floor(i / COLUMNS)))
  const middle = (axis: 0 | 1) => Math.round(points.reduce((sum, point) => sum + point[axis], 0) / points.length)
  const move = `transform="${SHRINK}translate(${-middle(0)} ${-middle(1)})"`

  // Beach and shoals are wide strokes of the same path as the grass.
  const id = `land-${island.number}`
  const outline = (reach: number, colour: string, fill = 'none') =>
    `<use href="#${id}" ${move} fill="${fill}" stroke="${colour}" stroke-width="${2 * reach}"/>`
  return {
    shoals:
      `<defs><path id="${id}" d="${contour(coast, -BEACH, { gap: 330 })}"/></defs>` +
      outline(BEACH + SHOALS, colour('shallow')),
    land: outline(BEACH + OUTLINE, '#2a1b2e') + outline(BEACH, colour('sand'), colour('grass')),
  }
}

function drawLandmark(island: Island): { landmark: string; width: number } {
  const [file, , , { turn = 0 } = {}] = sceneryOf(island).landmarks[0]!
  const { defs, body, viewBox } = drawing(`places/${file}`)
  const [left, top, width, height] = viewBox
  const size = Math.min(LANDMARK.width / width, LANDMARK.height / height)
  const transform =
    `translate(${NUMBER / 2} 0)rotate(${turn})scale(${size.toFixed(3)})` +
    `translate(${-left - width / 2} ${-top - height / 2})`
  const landmark = strengthen(`<defs>${defs}</defs><g transform="${transform}">${body}</g>`)
  return { landmark, width: Math.round(width * size) }
}

function drawIslet(island: Island) {
  const [x, y] = sceneryOf(island).map
  const { shoals, land } = drawLand(island)
  const { landmark, width } = drawLandmark(island)
  const hut = island.people.some(({ merchant }) => merchant)
    ? `<g transform="translate(${-width / 2} -46)">${drawing('menu/market').body}</g>`
    : ''
  const put = (body: string) => recolour(`<g transform="translate(${x} ${y})">${body}</g>`, sceneryOf(island))
  return {
    shoals: put(shoals),
    islet: put(`${land}<g class="u">${hut}${landmark}</g>`),
    number: `<b class="at" style="${place(x, y)};--x:${-width / 2}">${island.number}</b>`,
  }
}

/** Dotted lines between islands that a door connects. */
function drawLanes(): string {
  const places = new Map(islands.map((island) => [island.number, sceneryOf(island).map.join(' ')]))
  const lanes = islands.flatMap(({ number, doors }) =>
    doors.filter(({ to }) => to > number).map(({ to }) => `M${places.get(number)}L${places.get(to)}`),
  )
  return `<path d="${lanes.join('')}" fill="none" stroke="#7b4829" stroke-width="15" stroke-linecap="round" stroke-dasharray="0 27"/>`
}

/** Of two islands at the same place, one would hide the other. */
function checkPlaces() {
  const taken = new Map<string, number>()
  for (const island of islands) {
    const place = sceneryOf(island).map.join(' ')
    const other = taken.get(place)
    if (other) throw new Error(`Islands ${other} and ${island.number} have the same place on the map.`)
    taken.set(place, island.number)
  }
}

/** The map of all islands. Their image loads when the player opens the map. */
export function drawMap(): string {
  checkPlaces()
  const islets = islands.map(drawIslet)
  const all = (part: 'shoals' | 'islet' | 'number') => islets.map((islet) => islet[part]).join('')
  const image = drawImage('ground', all('shoals') + drawLanes() + all('islet'), 'loading="lazy"')
  return `<div id="map-island" class="layer">${backdrop('map')}${image}${all('number')}</div>`
}
