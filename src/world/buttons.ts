import type { Screen } from '../game/screen'
import type { Place } from '../game/walls'
import { beside } from '../islands/beside'
import type { Thing } from '../islands/things'

export function showAttack({ attackable, phone: { pictures } }: Screen, thing: Thing, on: boolean) {
  if (on === attackable.has(thing)) return
  if (on) attackable.add(thing)
  else attackable.delete(thing)
  pictures.show(`atak-${thing.button}`, on)
  pictures.show(`block-${thing.button}`, on)
}

export function showHealth({ phone: { pictures } }: Screen, thing: Thing, health: number) {
  pictures.fill(`progress-${thing.button}`, Math.min(1, Math.max(0, health / thing.health)))
}

/** Turtles and crabs take their buttons with them. */
export function placeButtons({ phone: { pictures } }: Screen, thing: Thing, { x, y }: Place) {
  const { button, panel } = beside(x, y, thing.kind)
  for (const id of ['atak', 'take']) pictures.place(`${id}-${thing.button}`, button.x, button.y)
  pictures.place(`block-${thing.button}`, panel.x, panel.y)
}
