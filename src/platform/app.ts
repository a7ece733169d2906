/**
 * Whoever touches the game gives it the whole display, held in landscape, where the browser can do both. Phones take it
 * back when they show something else.
 */
export function takeDisplay() {
  const take = async ({ pointerType }: PointerEvent) => {
    const { orientation } = screen as { orientation?: { lock?(way: 'landscape'): Promise<void> } }
    if (pointerType !== 'touch' || !orientation?.lock || document.fullscreenElement) return
    if (!matchMedia('(display-mode: browser)').matches) return // it is installed
    await document.documentElement.requestFullscreen({ navigationUI: 'hide' })
    await orientation.lock('landscape')
  }
  window.addEventListener('pointerup', (event) => void take(event).catch(() => {}))
}

/** Keeps the whole game on the phone, so that it opens without a network. Browsers allow it by https and on localhost. */
export function keepGame() {
  if (import.meta.env.PROD) navigator.serviceWorker?.register('worker.js').catch(() => {})
}
