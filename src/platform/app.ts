/** From the first touch on the game has the whole display, held in landscape, where the browser can do both. */
export function takeDisplay() {
  const take = async ({ pointerType }: PointerEvent) => {
    const { orientation } = screen as { orientation?: { lock?(way: 'landscape'): Promise<void> } }
    if (pointerType !== 'touch' || !orientation?.lock || !matchMedia('(display-mode: browser)').matches) return
    await document.documentElement.requestFullscreen({ navigationUI: 'hide' })
    await orientation.lock('landscape')
  }
  window.addEventListener('pointerup', (event) => void take(event).catch(() => {}), { once: true })
}

/** Keeps the whole game on the phone, so that it opens without a network. Browsers allow it by https and on localhost. */
export function keepGame() {
  if (import.meta.env.PROD) navigator.serviceWorker?.register('worker.js').catch(() => {})
}
