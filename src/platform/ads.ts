import type { Ads } from './phone'

/** Shows no ads. Replace it to connect an advertising service. */
export const noAds: Ads = { start() {}, fullScreen() {} }
