/**
 * Goes full screen in landscape on each touch, if the browser supports both. Phones leave full screen when the player
 * switches to another app.
 */
export function goFullScreenOnTouch() {
  const goFullScreen = async ({ pointerType }: PointerEvent) => {
    const { orientation } = screen as { orientation?: { lock?(orientation: 'landscape'): Promise<void> } }
    if (pointerType !== 'touch' || !orientation?.lock || document.fullscreenElement) return
    if (!matchMedia('(display-mode: browser)').matches) return // the game runs as an installed app
    await document.documentElement.requestFullscreen({ navigationUI: 'hide' })
    await orientation.lock('landscape')
  }
  window.addEventListener('pointerup', (event) => void goFullScreen(event).catch(() => {}))
}

/** Registers the service worker, which caches the game for offline use. Browsers require https or localhost for it. */
export function registerServiceWorker() {
  if (import.meta.env.PROD) navigator.serviceWorker?.register('worker.js').catch(() => {})
}
