import type { AnimationName } from './phone'

// Lengths are in units of the island's picture.
const units = (length: number) => `calc(${length}px*var(--s))`
const WHITE = 'brightness(0) invert(1)'

/** The keyframes for elements that match a selector. */
interface Row {
  selector: string
  /** Animates a copy of the element, which has this class, and removes it afterwards. */
  copy?: string
  keyframes: Keyframe[]
}

/** The chips of a stone, or the leaves of a tree, fly in all directions. */
const debris: Row = {
  selector: '.tree, .stone',
  copy: 'debris',
  keyframes: [
    { scale: 0.5, easing: 'ease-out' },
    { offset: 0.7, opacity: 1 },
    { scale: 1.5, rotate: '24deg', opacity: 0 },
  ],
}

/** Animations of trees, stones, their loot and the heart on the menu button. For figures, see figures/animations.ts. */
export const animations: Partial<Record<AnimationName, Row[]>> = {
  shake: [
    {
      selector: '.tree, .stone',
      keyframes: [
        {},
        { offset: 0.2, translate: units(26), scale: 0.86 },
        { offset: 0.5, translate: units(-16), scale: 1.1 },
        { offset: 0.75, translate: units(8) },
        {},
      ],
    },
    {
      selector: '.tree, .stone',
      keyframes: [{ filter: WHITE, easing: 'steps(1)' }, { offset: 0.4, filter: 'none' }, {}],
    },
    debris,
    { selector: '#health-heart', keyframes: [{}, { offset: 0.4, translate: '0 -28px', scale: 1.5 }, {}] },
  ],
  fall: [
    {
      selector: '.tree', // tips over
      copy: 'leaving',
      keyframes: [
        { easing: 'ease-in' },
        { offset: 0.75, translate: `${units(70)} ${units(45)}`, rotate: '84deg', opacity: 1 },
        { translate: `${units(74)} ${units(48)}`, rotate: '80deg', opacity: 0 },
      ],
    },
    {
      selector: '.stone', // bursts and crumbles
      copy: 'leaving',
      keyframes: [
        { scale: 1 },
        { offset: 0.2, scale: '1.12 0.92', rotate: '-5deg' },
        { offset: 0.4, scale: '1.06 0.8', rotate: '4deg', opacity: 1 },
        { scale: '0.9 0.3', opacity: 0 },
      ],
    },
    debris,
  ],
  collect: [
    {
      selector: '.remains',
      copy: 'leaving',
      keyframes: [
        { easing: 'ease-out' },
        { offset: 0.3, scale: 1.3, easing: 'ease-in' },
        { left: 'var(--to-x)', top: 'var(--to-y)', scale: 0.4 },
      ],
    },
  ],
}
