import { HEIGHT, WIDTH } from '../platform/units'

/** A picture that stretches to fill the display. */
export const stretched = (body: string) =>
  `<svg class="layer" viewBox="0 0 ${WIDTH} ${HEIGHT}" preserveAspectRatio="none">${body}</svg>`
