import type { Standing } from '../../islands/scenery'
import { drawing } from '../drawings'

/** Collects the drawings of a picture, so that each is defined only once, however often it is shown. */
export interface Art {
  /** Shows a drawing, given by its path in `art`, without the extension: `small/fern`. */
  copy(name: string, attributes?: string): string
  definitions(): string
}

export function openArt(): Art {
  const used = new Set<string>()
  return {
    copy(name, attributes = '') {
      used.add(name)
      return `<use href="#${name}"${attributes && ` ${attributes}`}/>`
    },
    definitions() {
      const parts = [...used].map((name) => drawing(name).defs)
      const whole = [...used].map((name) => `<g id="${name}">${drawing(name).body}</g>`)
      return `<defs>${parts.join('')}${whole.join('')}</defs>`
    },
  }
}

/** Draws something on the ground that doesn't stretch with it. The class `u` undoes the stretch. */
export function stand([name, x, y, { size, turn, style } = {}]: Standing, art: Art): string {
  const styles = [
    `translate:${Math.round(x)}px ${Math.round(y)}px`,
    size && `scale:${size}`,
    turn && `transform:scale(var(--ux),var(--uy))rotate(${turn}deg)`,
    style,
  ]
  return art.copy(name, `class="u" style="${styles.filter(Boolean).join(';')}"`)
}
