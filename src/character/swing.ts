import type { Screen } from '../game/screen'

const STRIKE = 0.3 // of the swing's time

/** Swings the arm, if it is free. The hit lands within the swing; whatever he touches meanwhile is not attacked. */
export function animationAtak(screen: Screen, hit: () => void) {
  if (screen.activeCharAnimAtak) return
  const { clock, pictures } = screen.phone
  const { delayCharAnimAtak } = screen.records.objStatus
  screen.activeCharAnimAtak = true
  pictures.play('right_x5F_arm', 'swing', delayCharAnimAtak)
  clock.after(delayCharAnimAtak, () => (screen.activeCharAnimAtak = false))
  clock.after(STRIKE * delayCharAnimAtak, hit)
}
