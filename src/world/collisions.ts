import { type Barrier, isAlive, type Visit } from '../game/visit'
import { boxAt, bypass, holds, sideAt, type Solid, type Step } from '../game/walls'
import type { Thing } from '../islands/things'
import { placeButtons, showAttack, showTake } from './buttons'
import { engage, release } from './creatures'

export type Way = 'forwards' | 'backwards'

/**
 * Handles the hero's collisions after a step: walls push him back, the buttons for what he can reach appear, and
 * creatures beside him attack. Returns everything that is solid at the moment.
 */
export function collide(visit: Visit, way: Way, step: Step): Solid[] {
  const solids: Solid[] = []
  for (const barrier of visit.barriers[way]) {
    const { thing } = barrier
    const isSolid = thing ? collideWithThing(visit, thing, barrier, way, step) : collideWithWall(visit, barrier, step)
    if (isSolid) solids.push(barrier)
  }
  placeButtons(visit)
  // The first barrier is the shore. Some islands have a second one for walking backwards: both keep the hero on land.
  const [shore] = visit.barriers[way === 'forwards' ? 'backwards' : 'forwards']
  if (shore && shore !== solids[0]) solids.push(shore)
  return solids
}

/** Collides with a shore, hut, person or door. Some people leave during the story. */
function collideWithWall({ records, phone }: Visit, barrier: Barrier, step: Step): boolean {
  const { stage, goneAt } = barrier.person ?? {}
  if (stage && goneAt && records.objTalk[stage] === goneAt) return false
  const { obj } = records
  const box = boxAt(barrier, obj)
  for (const side of box?.push ?? []) bypass(obj, step, side)
  if (barrier.button) phone.pictures.show(barrier.button, box !== undefined)
  return true
}

/** Collides with a stone, tree or creature, or reaches its loot. */
function collideWithThing(visit: Visit, thing: Thing, barrier: Barrier, way: Way, step: Step): boolean {
  const { creature, take, origin } = barrier
  const { records } = visit
  const { obj } = records
  if (!isAlive(visit, thing)) {
    if (take && records.objFlagTakeLoc[thing.takeField]) showTake(visit, thing, holds(take, obj, origin))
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
  // Walking backwards never brings up an attack button, but keeps one that is already there.
  if (way === 'forwards') showAttack(visit, thing, true)
  return true
}
