import type { Visit } from '../game/visit'

const HIT_TIME = 0.3 // as a share of the swing

/**
 * Swings the hero's arm and hits during the swing. He can't attack again until it is over or, on most islands, until he
 * starts to walk or turn.
 */
export function animationAtak(visit: Visit, hit: () => void) {
  if (visit.activeCharAnimAtak) return
  const { clock, pictures } = visit.phone
  const { delayCharAnimAtak } = visit.records.objStatus
  visit.activeCharAnimAtak = true
  pictures.play('right_x5F_arm', 'swing', delayCharAnimAtak)
  clock.after(delayCharAnimAtak, () => (visit.activeCharAnimAtak = false))
  clock.after(HIT_TIME * delayCharAnimAtak, hit)
}
