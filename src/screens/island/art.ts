import type { Standing } from '../../islands/scenery'
import { drawing } from '../drawings'

/** The drawings that a picture needs. Each is kept once and shown by as many copies as there are. */
export interface Art {
  /** A copy of a drawing, about 0 0. A name is the file's, with its folder: `small/fern`. */
  copy(name: string, attributes?: string): string
  definitions(): string
}

export function openArt(): Art {
  const copied = new Set<string>()
  return {
    copy(name, attributes = '') {
      copied.add(name)
      return `<use href="#${name}"${attributes && ` ${attributes}`}/>`
    },
    definitions() {
      const parts = [...copied].map((name) => drawing(name).defs)
      const whole = [...copied].map((name) => `<g id="${name}">${drawing(name).body}</g>`)
      return `<defs>${parts.join('')}${whole.join('')}</defs>`
    },
  }
}

/** What stands on the ground keeps its shape when the ground is stretched: class `u` sees to that. */
export function stand([name, x, y, { size, turn, style } = {}]: Standing, art: Art): string {
  const styles = [
    `translate:${Math.round(x)}px ${Math.round(y)}px`,
    size && `scale:${size}`,
    turn && `transform:scale(var(--ux),var(--uy))rotate(${turn}deg)`,
    style,
  ]
  return art.copy(name, `class="u" style="${styles.filter(Boolean).join(';')}"`)
}
