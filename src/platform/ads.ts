import type { Ads } from './phone'

/** No advertising. A service that shows some takes this place. */
export const noAds: Ads = { start() {}, fullScreen() {} }
