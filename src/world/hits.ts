import { atakExpInnerStorage } from '../character/levels'
import { showNumbers } from '../character/look'
import { showCreature } from '../character/place'
import { animationAtak } from '../character/swing'
import { wornTool } from '../character/tool'
import { healthOf, isAlive, save, type Visit, showNotice } from '../game/visit'
import { kinds } from '../islands/kinds'
import type { Thing } from '../islands/things'
import { showAttack, showHealth } from './buttons'
import { freeWarriors } from './warriors'

const NEEDED = {
  ex: { message: 'mes-puton-ex', button: 'ex-choice' },
  hack: { message: 'mes-puton-pick', button: 'hack-choice' },
}
export const SHAKE_TIME = 220
const FALL_TIME = 450

/** An attack on a thing: the hit lands in the middle of the swing, with the tool that is in hand then. */
export function ataks(visit: Visit, thing: Thing) {
  if (!visit.deathTimer) animationAtak(visit, () => hit(visit, thing))
}

function hit(visit: Visit, thing: Thing) {
  if (!isAlive(visit, thing)) return // another swing was faster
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
    if (creature) showCreature(visit, creature)
    for (const creature of visit.creatures.values())
      // it holds nobody any more
      creature.solids = creature.solids.filter((solid) => solid.thing !== thing)
    records.objExp.expNumber += kinds[thing.kind].experience
    if (thing === visit.island.captives?.captor) freeWarriors(visit)
  }
  atakExpInnerStorage(visit)
  showNumbers(visit)
  save(visit, 'objHealthLoc', 'objExp', 'objStatus')
}

/** The wrong tool does half the damage, and the player is told which one he needs. An empty hand does it all. */
function damageTo(visit: Visit, thing: Thing): number {
  const { charDamage } = visit.records.objStatus
  const { tool } = kinds[thing.kind]
  if (tool === visit.tool || !wornTool(visit, visit.tool)) return charDamage
  const { message, button } = NEEDED[tool]
  const { pictures } = visit.phone
  showNotice(
    visit,
    (on) => pictures.show(message, on),
    (on) => pictures.mark(button, 'flashing', on),
  )
  return charDamage / 2
}
