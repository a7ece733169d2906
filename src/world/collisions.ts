import { type Barrier, isAlive, type Visit } from '../game/visit'
import { boxAt, bypass, holds, sideAt, type Solid, type Step } from '../game/walls'
import { placeButtons, showAttack, showTake } from './buttons'
import { engage, release } from './creatures'

export type Way = 'forwards' | 'backwards'

/**
 * Lets all that stands on the island act on the character who has made a step: it pushes him back, shows what he can do
 * there, and wakes what bites. Returns what is solid at this moment.
 */
export function collide(visit: Visit, way: Way, step: Step): Solid[] {
  const solids: Solid[] = []
  for (const barrier of visit.barriers[way])
    if (barrier.thing ? collideWithThing(visit, barrier, way, step) : collideWithWall(visit, barrier, step))
      solids.push(barrier)
  placeButtons(visit)
  // where the shore differs with the way one walks, the sea is closed to both
  const [shore] = visit.barriers[way === 'forwards' ? 'backwards' : 'forwards']
  if (shore && shore !== solids[0]) solids.push(shore)
  return solids
}

/** Shores, huts, people and doors. Some people are gone at a stage of their story. */
function collideWithWall({ records, phone }: Visit, barrier: Barrier, step: Step): boolean {
  const { stage, goneAt } = barrier.person ?? {}
  if (stage && goneAt && records.objTalk[stage] === goneAt) return false
  const { obj } = records
  const box = boxAt(barrier, obj)
  for (const side of box?.push ?? []) bypass(obj, step, side)
  if (barrier.button) phone.pictures.show(barrier.button, box !== undefined)
  return true
}

/** Stones, trees and creatures, and what is left of them. */
function collideWithThing(visit: Visit, barrier: Barrier, way: Way, step: Step): boolean {
  const { thing, creature, take, around } = barrier
  const { records } = visit
  const { obj } = records
  if (!thing) return false
  if (!isAlive(visit, thing)) {
    if (take && records.objFlagTakeLoc[thing.takeField]) showTake(visit, thing, holds(take, obj, around))
    return false
  }
  const box = boxAt(barrier, obj)
  if (!box) {
    if (creature) release(visit, creature)
    showAttack(visit, thing, false)
    return true
  }
  if (creature && !creature.unaware) engage(visit, creature, sideAt(barrier, obj)!)
  for (const side of box.push) bypass(obj, step, side)
  // who comes backwards can't see what to hit, yet a button that shows already stays
  if (way === 'forwards') showAttack(visit, thing, true)
  return true
}
