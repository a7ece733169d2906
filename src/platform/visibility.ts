// In portrait orientation, the phone only shows a request to turn it (style/phone.css).
const UPRIGHT = '(orientation: portrait)'

/** Whether the player can see the game. While he can't, the game pauses. */
export const isGameVisible = () => !document.hidden && !matchMedia(UPRIGHT).matches

export function watchVisibility(changed: (isVisible: boolean) => void) {
  const update = () => changed(isGameVisible())
  document.addEventListener('visibilitychange', update)
  matchMedia(UPRIGHT).addEventListener('change', update)
}
