/*
 * Checks the finished pictures against the rules of the game. Every test runs over all islands:
 * one parses the drawn markup for broken or repeated ids, one compares the drawn coast with a
 * flood fill of the walls that stop the hero, and one measures how far people stand from the
 * controls on two screen sizes. Since the fill works from the walls alone, it is independent of
 * the outline that the drawing uses.
 */
import { expect, test } from 'vitest'
import { islands } from '../../islands'
import type { Island } from '../../islands/island'
import { controls } from '../../layout/controls'
import { HEIGHT, heroToPicture, unitOn, WIDTH } from '../../platform/units'
import { sceneryOf } from '../scenery'
import { valueAt } from './field'
import { surveyGround } from './ground'
import { drawIsland } from './index'
import { peopleOf } from './people'
import { thingSpots } from './things'

const idsIn = (markup: string) => [...markup.matchAll(/\sid="([^"]+)"/g)].map(([, id]) => id!)

test.each(islands)('island $number has no duplicate ids and defines every element that it uses', (island) => {
  const page = drawIsland(island)
  // The ground is a data URL in which all double quotes became single ones. So its ids stay
  // invisible to `idsIn` in the page, and the quotes must be turned back to find them here.
  const ground = decodeURIComponent(/src="([^"]+)"/.exec(page)![1]!).replaceAll("'", '"')
  for (const markup of [page, ground]) {
    const ids = idsIn(markup)
    expect(ids.filter((id, i) => ids.indexOf(id) !== i)).toEqual([])
    const used = [...markup.matchAll(/href="#([^"]+)"/g)].map(([, id]) => id!)
    expect(used.filter((id) => !ids.includes(id))).toEqual([])
  }
  expect(idsIn(page)).toEqual(idsIn(drawIsland(island, true)))
})

test.each(islands)('on island $number the hero can walk on all visible land, and only there', (island) => {
  const { land } = surveyGround(island, thingSpots(island))
  const { yards = [] } = sceneryOf(island)
  const reachable = reachableSquares(island)
  const wrong = []
  // Only up to the rim, as the land continues behind it
  for (let x = 3; x < 91; x++)
    for (let y = 0; y < 86; y++) {
      const toShore = valueAt(land, ...heroToPicture(x + 0.5, y + 0.5))
      const isYard = yards.some(
        (yard) => x > yard.x[0] - 3 && x < yard.x[1] + 3 && y > yard.y[0] - 3 && y < yard.y[1] + 3,
      )
      // A tolerance of 56 applies both ways, as the coast is rounded and squares are coarse: a
      // reachable square at 40 passes, one at 60 fails. Yards, widened by 3, may be land that
      // nobody reaches.
      if (reachable.has(`${x} ${y}`) ? toShore > 56 : toShore < -56 && !isYard) wrong.push(`${x} ${y}`)
    }
  expect(wrong).toEqual([])
})

test.each([
  { display: 'a phone', width: 844, height: 390 },
  { display: 'a tablet', width: 1024, height: 768 },
])('on $display no control covers a villager, a hermit or a captive', ({ width, height }) => {
  const unit = unitOn(width, height)
  const covered = islands.flatMap((island) => {
    const people = [...peopleOf(island).map(({ at }) => at), ...(sceneryOf(island).captives ?? [])]
    return Object.entries({ ...controls, ...island.controls }).flatMap(([control, [x, y]]) =>
      people
        .filter(([personX, personY]) => {
          const right = ((personX - x) * width) / WIDTH / unit
          // Takes the nearest point of a label 240 units long: a person 300 to the right is 60
          // from its end, one 100 to the right is level with it, and one at -50 is measured from
          // the button.
          const label = control === 'control-menu' ? Math.min(Math.max(right, 0), 240) : 0 // to the right of the button
          return Math.hypot(right - label, ((personY - y) * height) / HEIGHT / unit) < 135
        })
        .map((person) => `island ${island.number}: ${control} covers ${person}`),
    )
  })
  expect(covered).toEqual([])
})

/** Flood fill from the first exit: all squares of 1% that the hero could reach if only the shore stopped him. */
function reachableSquares({ shore, doors }: Island): Set<string> {
  const isFree = (x: number, y: number) =>
    !shore.some((box) => x > box.x[0] && x < box.x[1] && y > box.y[0] && y < box.y[1])
  const door = doors[0]!.boxes[0]!
  // The middle of the door, cut to the range from 0 to 88 on both axes: a box from -5 to 3 gives
  // square 1.
  const start = [door.x, door.y].map(([from, to]) => Math.floor((Math.max(0, from) + Math.min(88, to)) / 2))
  const reached = new Set([start.join(' ')])
  // A set also visits what is added during the loop, and squares that it already holds are not
  // added again. The fill has no bounds of its own, so it ends only if the walls enclose the
  // start.
  for (const square of reached) {
    const [x, y] = square.split(' ').map(Number) as [number, number]
    for (const [nextX, nextY] of [
      [x + 1, y],
      [x - 1, y],
      [x, y + 1],
      [x, y - 1],
    ] as const)
      if (isFree(nextX + 0.5, nextY + 0.5)) reached.add(`${nextX} ${nextY}`)
  }
  return reached
}
