import type { Visit } from '../game/visit'

const STRIKE = 0.3 // of the swing's time

/** Swings the arm, if it is free. The hit lands within the swing; whatever he touches meanwhile is not attacked. */
export function animationAtak(visit: Visit, hit: () => void) {
  if (visit.activeCharAnimAtak) return
  const { clock, pictures } = visit.phone
  const { delayCharAnimAtak } = visit.records.objStatus
  visit.activeCharAnimAtak = true
  pictures.play('right_x5F_arm', 'swing', delayCharAnimAtak)
  clock.after(delayCharAnimAtak, () => (visit.activeCharAnimAtak = false))
  clock.after(STRIKE * delayCharAnimAtak, hit)
}
