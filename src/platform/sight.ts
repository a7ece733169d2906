// Held upright, the phone shows nothing but the request to turn it (style/phone.css).
const UPRIGHT = '(orientation: portrait)'

/** Whether the player sees the game. While he doesn't, nothing must happen to him. */
export const isSeen = () => !document.hidden && !matchMedia(UPRIGHT).matches

export function watchSight(changed: (seen: boolean) => void) {
  const look = () => changed(isSeen())
  document.addEventListener('visibilitychange', look)
  matchMedia(UPRIGHT).addEventListener('change', look)
}
