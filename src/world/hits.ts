import { atakExpInnerStorage } from '../character/levels'
import { showNumbers } from '../character/look'
import { animationAtak } from '../character/swing'
import { wornTool } from '../character/tool'
import { healthOf, isAlive, save, type Screen, tell } from '../game/screen'
import type { Thing } from '../islands/things'
import { showAttack, showHealth } from './buttons'
import { prey } from './kinds'
import { freeWarriors } from './warriors'

const NEEDED = {
  ex: { message: 'mes-puton-ex', button: 'ex-choice' },
  hack: { message: 'mes-puton-pick', button: 'hack-choice' },
}
export const SHAKE_TIME = 220
const FALL_TIME = 450

/** An attack on a thing: the hit lands in the middle of the swing, with the tool that is in hand then. */
export function ataks(screen: Screen, thing: Thing) {
  if (!screen.deathTimer) animationAtak(screen, () => hit(screen, thing))
}

function hit(screen: Screen, thing: Thing) {
  if (!isAlive(screen, thing)) return // another swing was faster
  const { records, phone } = screen
  const { pictures } = phone
  phone.sounds.play('charhit-sound')
  const creature = screen.creatures.get(thing.name)
  if (creature) creature.unaware = false
  const health = healthOf(screen, thing) - damageTo(screen, thing)
  records.objHealthLoc[thing.healthField] = health
  showHealth(screen, thing, health)
  if (health > 0) pictures.play(thing.picture, 'shake', SHAKE_TIME)
  else {
    pictures.leave(thing.picture, 'fall', FALL_TIME)
    showAttack(screen, thing, false)
    for (const creature of screen.creatures.values())
      // it holds nobody any more
      creature.solids = creature.solids.filter((solid) => solid.thing !== thing)
    records.objExp.expNumber += prey[thing.kind].experience
    if (thing.kind === 'blueFlower') freeWarriors(screen)
  }
  atakExpInnerStorage(screen)
  showNumbers(screen)
  save(screen, 'objHealthLoc', 'objExp', 'objStatus')
}

/** The wrong tool does half the damage, and the player is told which one he needs. An empty hand does it all. */
function damageTo(screen: Screen, thing: Thing): number {
  const { charDamage } = screen.records.objStatus
  const { tool } = prey[thing.kind]
  if (tool === screen.tool || !wornTool(screen, screen.tool)) return charDamage
  const { message, button } = NEEDED[tool]
  const { pictures } = screen.phone
  tell(
    screen,
    (on) => pictures.show(message, on),
    (on) => pictures.mark(button, 'flashing', on),
  )
  return charDamage / 2
}
