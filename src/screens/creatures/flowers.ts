import type { Flower, FlowerKind } from '../../islands/things'
import { place } from '../stage'
import { partsOf } from './figure'

const LINE = 11

interface Look {
  drawing: string
  colours?: string
  /** Where its mouths are, how they are turned and how large they are. */
  mouths: [x: number, y: number, turn: number, size: number][]
}

const looks: Record<FlowerKind, Look> = {
  yellowFlower: { drawing: 'yellow', mouths: [[0, 0, 0, 1]] },
  redFlower: { drawing: 'red', colours: ';--a:#ff6a55;--b:#d61f45;--c:#ff9a8c', mouths: [[0, 0, 0, 1]] },
  purpleFlower: {
    drawing: 'purple',
    colours: ';--a:#c06bf0;--b:#8f3fd0;--c:#d9a0ff',
    mouths: [
      [-46, -81, 30, 0.68],
      [-45, 85, -27, 0.68],
      [-20, 0, 0, 0.95],
    ],
  },
  blueFlower: {
    drawing: 'blue',
    colours: ';--a:#58b8ff;--b:#2b6be6;--c:#8fd0ff',
    mouths: [
      [-104, 8, -74, 0.85],
      [102, 8, -109, 0.85],
      [0, 12, -90, 1.25],
    ],
  },
}

/** A flower that bites: its leaves, and upon them the head, which turns and snaps. */
export function drawFlower({ kind, picture, head, pivot }: Flower): string {
  const { drawing, colours = '', mouths } = looks[kind]
  const part = partsOf(drawing, [0, 0])
  const lip = partsOf(kind === 'yellowFlower' ? 'yellow' : 'trap', [0, 0])
  const lips = lip('lower-lip') + lip('upper-lip')
  const mouthsDrawn = mouths.map(([x, y, turn, size]) => {
    const style = `transform:translate(${x}%,${y}%)rotate(${turn}deg)scale(${size});stroke-width:${+(LINE / size).toFixed(1)}`
    return `<div style="${style}">${lips}</div>`
  })
  return (
    `<div id="${picture}" class="figure flower" style="${place(...pivot)};stroke-width:${LINE}${colours}">${part('leaves')}` +
    `<div id="${head}" class="head ${drawing}">${part('crown')}${mouthsDrawn.join('')}</div></div>`
  )
}
