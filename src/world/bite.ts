import { showNumbers } from '../character/look'
import { type Creature, isAlive, isDying, save, type Visit } from '../game/visit'
import { creatureKinds } from '../islands/kinds'
import { isFlower } from '../islands/things'
import { SHAKE_TIME } from './hits'

/** Starts a bite. It hurts the hero after a delay, even if he has walked away, unless one of the two has died. */
export function startBite(visit: Visit, { thing }: Creature) {
  const { phone } = visit
  const { damage, biteDelay, bitePeriod } = creatureKinds[thing.kind]
  phone.pictures.play(isFlower(thing) ? thing.head : thing.whole, 'bite', bitePeriod)
  phone.clock.after(biteDelay, () => {
    if (!isDying(visit) && isAlive(visit, thing)) bite(visit, damage)
  })
}

function bite(visit: Visit, damage: number) {
  const { records, phone } = visit
  phone.sounds.play('animalhit-sound')
  for (const id of ['alive-char', 'health-heart']) phone.pictures.play(id, 'shake', SHAKE_TIME)
  records.objHealthChar.healthNumber -= Math.max(1, damage - records.objStatus.quantityDefNumber)
  showNumbers(visit)
  save(visit, 'objHealthChar')
}
