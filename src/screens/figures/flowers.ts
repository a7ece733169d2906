import type { Flower, FlowerKind } from '../../islands/things'
import type { Model, Part } from '../../platform/figures/model'
import { HEIGHT, type Point, WIDTH } from '../../platform/units'
import { lunge, model, named } from './figure'

const LINE = 11

interface Looks {
  drawing: string
  colours?: Record<string, string>
  /** Where its mouths are, how they are turned and how large they are. */
  mouths: [x: number, y: number, turn: number, size: number][]
  /** The direction in which its head looks. */
  ahead: Point
}

const looks: Record<FlowerKind, Looks> = {
  yellowFlower: { drawing: 'yellow', mouths: [[0, 0, 0, 1]], ahead: [-1, 0] },
  redFlower: {
    drawing: 'red',
    colours: { '--a': '#ff6a55', '--b': '#d61f45', '--c': '#ff9a8c' },
    mouths: [[0, 0, 0, 1]],
    ahead: [-1, 0],
  },
  purpleFlower: {
    drawing: 'purple',
    colours: { '--a': '#c06bf0', '--b': '#8f3fd0', '--c': '#d9a0ff' },
    mouths: [
      [-46, -81, 30, 0.68],
      [-45, 85, -27, 0.68],
      [-20, 0, 0, 0.95],
    ],
    ahead: [-1, 0],
  },
  blueFlower: {
    drawing: 'blue',
    colours: { '--a': '#58b8ff', '--b': '#2b6be6', '--c': '#8fd0ff' },
    mouths: [
      [-104, 8, -74, 0.85],
      [102, 8, -109, 0.85],
      [0, 12, -90, 1.25],
    ],
    ahead: [0, 1],
  },
}

const LUNGE = 44

/** A flower that bites: its leaves, and upon them the head, which turns and snaps. */
export function flowerModel(kind: FlowerKind): Model {
  const { drawing, colours, mouths, ahead } = looks[kind]
  const pictures: Record<string, string> = {
    leaves: `<use href="#${drawing}-leaves"/>`,
    crown: `<use href="#${drawing}-crown"/>`,
  }
  const lips = kind === 'yellowFlower' ? 'yellow' : 'trap'
  function lip(name: string, size: number, joint: number, back: number, forth: number): Part {
    const picture = `${name} ${size}` // its lines are as wide as all others
    pictures[picture] = `<use href="#${lips}-${name}" stroke-width="${LINE / size}"/>`
    return { picture, joint: [0, joint], bite: [{ turn: back }, { turn: forth }] }
  }
  const mouth = ([x, y, turn, size]: Looks['mouths'][number]): Part => ({
    rest: { x, y, turn, width: size, height: size },
    parts: [lip('lower-lip', size, 10, -26, 15), lip('upper-lip', size, -10, 26, -15)],
  })
  const head: Part = {
    name: 'head',
    retreat: [-ahead[0], -ahead[1]],
    bite: lunge(ahead, LUNGE),
    parts: [{ picture: 'crown' }, ...mouths.map(mouth)],
  }
  const drawings = [`creatures/${drawing}-flower`]
  return model({ drawings, pivot: [0, 0], size: 1, line: LINE, colours }, [0, 0], pictures, {
    parts: [{ picture: 'leaves' }, head],
  })
}

export const drawFlower = ({ kind, picture, head, pivot: [x, y] }: Flower): string =>
  named(kind, picture, named('head', head), ` data-place="${(100 * x) / WIDTH} ${(100 * y) / HEIGHT}"`)
