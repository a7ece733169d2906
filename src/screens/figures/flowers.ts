import { type FlowerKind, flowerKinds } from '../../islands/kinds'
import type { Flower } from '../../islands/things'
import type { Model, Part } from '../../platform/figures/model'
import { HEIGHT, WIDTH } from '../../platform/units'
import { lunge, model, placeholder } from './figure'

const LINE = 11

const LUNGE = 44
const SNAP = 350 // ms, for the idle animation of the blue flower

/** A man-eating flower: leaves, and a head that turns and snaps. */
export function flowerModel(kind: FlowerKind): Model {
  const { name: drawing, colours, mouths, ahead } = flowerKinds[kind].drawing
  const pictures: Record<string, string> = {
    leaves: `<use href="#${drawing}-leaves"/>`,
    crown: `<use href="#${drawing}-crown"/>`,
    chips: '<use href="#leaves"/>',
  }
  const lipDrawing = kind === 'yellowFlower' ? 'yellow' : 'trap'
  function lip(name: string, size: number, joint: number, back: number, forth: number): Part {
    const picture = `${name} ${size}` // per size, as the scale must not change the width of the outline
    pictures[picture] = `<use href="#${lipDrawing}-${name}" stroke-width="${LINE / size}"/>`
    return { picture, joint: [0, joint], stride: { turn: forth, ms: SNAP }, bite: [{ turn: back }, { turn: forth }] }
  }
  const mouth = ([x, y, turn, size]: (typeof mouths)[number]): Part => ({
    rest: { x, y, turn, width: size, height: size },
    parts: [lip('lower-lip', size, 10, -26, 15), lip('upper-lip', size, -10, 26, -15)],
  })
  const head: Part = {
    name: 'head',
    retreat: [-ahead[0], -ahead[1]],
    stride: { y: 14, ms: 2 * SNAP },
    bite: lunge(ahead, LUNGE),
    parts: [{ picture: 'crown' }, ...mouths.map(mouth)],
  }
  const drawings = [`creatures/${drawing}-flower`, 'leaves']
  return model({ drawings, pivot: [0, 0], size: 1, line: LINE, colours }, [0, 0], pictures, {
    parts: [{ picture: 'leaves' }, head],
  })
}

export const drawFlower = ({ kind, picture, head, pivot: [x, y] }: Flower): string =>
  placeholder(kind, picture, placeholder('head', head), ` data-place="${(100 * x) / WIDTH} ${(100 * y) / HEIGHT}"`)
