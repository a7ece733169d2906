import type { Ads, Sounds, Store } from '../platform/phone'

/** The services of a headless phone: a store in memory, no sound and no ads. */
export function headlessPhone(texts: Map<string, string>) {
  const store: Store = {
    get: (key) => texts.get(key),
    set: (key, text) => void texts.set(key, text),
    clear: () => texts.clear(),
  }
  const sounds: Sounds = { play() {}, stop() {}, volume() {} }
  const ads: Ads = { start() {}, fullScreen() {} }
  return { store, sounds, ads }
}
