import { showNumbers } from '../character/look'
import { type Creature, isAlive, isDying, save, type Screen } from '../game/screen'
import { isFlower } from '../islands/things'
import { SHAKE_TIME } from './hits'
import { biters, type Rhythm } from './kinds'

/** Begins a bite. It lands after its delay, whether or not the character is still there, if both live. */
export function startBite(screen: Screen, { thing }: Creature, { biteDelay, bitePeriod }: Rhythm) {
  const { phone } = screen
  phone.pictures.play(isFlower(thing) ? thing.head : thing.whole, 'bite', bitePeriod)
  phone.clock.after(biteDelay, () => {
    if (!isDying(screen) && isAlive(screen, thing)) bite(screen, biters[thing.kind].damage)
  })
}

function bite(screen: Screen, damage: number) {
  const { records, phone } = screen
  phone.sounds.play('animalhit-sound')
  phone.pictures.play('alive-char', 'shake', SHAKE_TIME)
  records.objHealthChar.healthNumber -= Math.max(1, damage - records.objStatus.quantityDefNumber)
  showNumbers(screen)
  save(screen, 'objHealthChar')
}
