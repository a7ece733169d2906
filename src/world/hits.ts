import { atakExpInnerStorage } from '../character/levels'
import { showNumbers } from '../character/look'
import { fadeControlOver } from '../character/place'
import { animationAtak } from '../character/swing'
import { wornTool } from '../character/tool'
import { healthOf, isAlive, save, type Visit, showNotice } from '../game/visit'
import { kinds } from '../islands/kinds'
import type { Thing } from '../islands/things'
import { showAttack, showHealth } from './buttons'
import { freeWarriors } from './warriors'

/** By the tool that a thing needs: the notice that names it, and the button that switches to it. */
const HINTS = {
  ex: { message: 'mes-puton-ex', button: 'ex-choice' },
  hack: { message: 'mes-puton-pick', button: 'hack-choice' },
}
export const SHAKE_TIME = 220 // ms
const FALL_TIME = 450 // ms

/** Attacks a thing. The tool that is in use when the hit lands counts. */
export function ataks(visit: Visit, thing: Thing) {
  if (!visit.deathTimer) animationAtak(visit, () => hit(visit, thing))
}

function hit(visit: Visit, thing: Thing) {
  if (!isAlive(visit, thing)) return // an earlier swing has destroyed it
  const { records, phone } = visit
  const { pictures } = phone
  phone.sounds.play('charhit-sound')
  const creature = visit.creatures.get(thing.name)
  if (creature) creature.unaware = false
  const health = healthOf(visit, thing) - damageTo(visit, thing)
  records.objHealthLoc[thing.healthField] = health
  showHealth(visit, thing, health)
  if (health > 0) pictures.play(thing.picture, 'shake', SHAKE_TIME)
  else {
    showAttack(visit, thing, false)
    pictures.leave(thing.picture, 'fall', FALL_TIME)
    pictures.mark(thing.loot, 'free', true)
    if (creature) fadeControlOver(visit, creature)
    for (const other of visit.creatures.values()) other.solids = other.solids.filter((solid) => solid.thing !== thing)
    records.objExp.expNumber += kinds[thing.kind].experience
    if (thing === visit.island.captives?.captor) freeWarriors(visit)
  }
  atakExpInnerStorage(visit)
  showNumbers(visit)
  save(visit, 'objHealthLoc', 'objExp', 'objStatus')
}

/** The wrong tool does half the damage, and a notice names the right one. Bare hands always do their full damage. */
function damageTo(visit: Visit, thing: Thing): number {
  const { charDamage } = visit.records.objStatus
  const { tool } = kinds[thing.kind]
  if (tool === visit.tool || !wornTool(visit, visit.tool)) return charDamage
  const { message, button } = HINTS[tool]
  const { pictures } = visit.phone
  showNotice(
    visit,
    (on) => pictures.show(message, on),
    (on) => pictures.mark(button, 'flashing', on),
  )
  return charDamage / 2
}
