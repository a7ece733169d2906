import type { Movement } from './phone'

// Lengths are in units of the island's picture.
const units = (length: number) => `calc(${length}px*var(--s))`

/** How trees and stones move. What moves about the island is a figure, and has movements of its own. */
export const movements: Partial<Record<Movement, [looks: string, keyframes: Keyframe[]][]>> = {
  shake: [
    [
      '*',
      [
        { translate: 0 },
        { offset: 0.2, translate: units(10), scale: 0.94 },
        { offset: 0.5, translate: units(-7), scale: 1.04 },
        { offset: 0.75, translate: units(4) },
        { translate: 0 },
      ],
    ],
  ],
  fall: [
    [
      '.tree', // it tips over its foot
      [
        { easing: 'ease-in' },
        { offset: 0.75, translate: `${units(70)} ${units(45)}`, rotate: '84deg', opacity: 1 },
        { translate: `${units(74)} ${units(48)}`, rotate: '80deg', opacity: 0 },
      ],
    ],
    [
      '.stone', // it bursts and crumbles
      [
        { scale: 1 },
        { offset: 0.2, scale: '1.12 0.92', rotate: '-5deg' },
        { offset: 0.4, scale: '1.06 0.8', rotate: '4deg', opacity: 1 },
        { scale: '0.9 0.3', opacity: 0 },
      ],
    ],
  ],
}
