import { type Barrier, isAlive, type Screen } from '../game/screen'
import { boxAt, bypass, holds, sideAt, type Solid, type Step } from '../game/walls'
import { placeButtons, showAttack } from '../world/buttons'
import { engage, release } from '../world/creatures'

export type Way = 'forwards' | 'backwards'

/**
 * Lets all that stands on the island act on the character who has made a step: it pushes him back, shows what he can do
 * there, and wakes what bites. Returns what is solid at this moment.
 */
export function meetBarriers(screen: Screen, way: Way, step: Step): Solid[] {
  const solids: Solid[] = []
  for (const barrier of screen.barriers[way])
    if (barrier.thing ? meetThing(screen, barrier, way, step) : meetWall(screen, barrier, step)) solids.push(barrier)
  placeButtons(screen)
  // where the shore differs with the way one walks, the sea is closed to both
  const [shore] = screen.barriers[way === 'forwards' ? 'backwards' : 'forwards']
  if (shore && shore !== solids[0]) solids.push(shore)
  return solids
}

/** Shores, huts, people and doors. The warriors are gone once they have been freed and spoken to. */
function meetWall({ records, phone }: Screen, barrier: Barrier, step: Step): boolean {
  if (barrier.name === 'warriors' && records.objTalk.flagTalkWarriors === 3) return false
  const { obj } = records
  const box = boxAt(barrier, obj)
  for (const side of box?.push ?? []) bypass(obj, step, side)
  if (barrier.button) phone.pictures.show(barrier.button, box !== undefined)
  return true
}

/** Stones, trees and creatures, and what is left of them. */
function meetThing(screen: Screen, barrier: Barrier, way: Way, step: Step): boolean {
  const { thing, creature, take, around } = barrier
  const { records, phone } = screen
  const { obj } = records
  if (!thing) return false
  if (!isAlive(screen, thing)) {
    if (take && records.objFlagTakeLoc[thing.takeField]) {
      const isThere = holds(take, obj, around)
      phone.pictures.show(`take-${thing.button}`, isThere)
    }
    return false
  }
  const box = boxAt(barrier, obj)
  if (!box) {
    if (creature) release(screen, creature)
    showAttack(screen, thing, false)
    return true
  }
  if (creature && !creature.unaware) engage(screen, creature, sideAt(barrier, obj)!)
  for (const side of box.push) bypass(obj, step, side)
  // who comes backwards can't see what to hit, yet a button that shows already stays
  if (way === 'forwards') showAttack(screen, thing, true)
  return true
}
