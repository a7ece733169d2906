import type { Choice, Visit } from '../game/visit'

/** Selects an item in the menu and shows its buttons. Without a choice, it only clears the last one. */
export function choose(visit: Visit, chosen?: Choice) {
  if (visit.menu.chosen) showChoice(visit, visit.menu.chosen, false)
  if (chosen) showChoice(visit, chosen, true)
  visit.menu.chosen = chosen
}

function showChoice({ phone: { pictures } }: Visit, { entry, buttons }: Choice, on: boolean) {
  pictures.mark(entry, 'chosen', on)
  for (const button of buttons) pictures.show(button, on)
}
