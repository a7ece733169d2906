import type { Choice, Visit } from '../game/visit'

/** Shows what can be done with what a player has touched, or with nothing, in the place of what he touched before. */
export function choose({ menu, phone: { pictures } }: Visit, chosen?: Choice) {
  for (const [one, on] of [
    [menu.chosen, false],
    [chosen, true],
  ] as const) {
    if (!one) continue
    pictures.mark(one.entry, 'chosen', on)
    for (const button of one.buttons) pictures.show(button, on)
  }
  menu.chosen = chosen
}
