/** A value on its way: from where it was seen to where it was told to be. */
export interface Glide {
  from: number
  to: number
  since: number
  ms: number
}

const LATE = 17 // ms that the next step may come late before one sees it stand still

export const standAt = (value: number): Glide => ({ from: value, to: value, since: 0, ms: 0 })

export const isGliding = ({ since, ms }: Glide, now: number) => now < since + ms

export function seen(glide: Glide, now: number): number {
  const { from, to, since, ms } = glide
  return isGliding(glide, now) ? from + ((to - from) * Math.max(0, now - since)) / ms : to
}

/** Sets out for another value, or is there at once if there is no time. */
export function glideTo(glide: Glide, to: number, ms: number, now: number) {
  if (to === glide.to && ms) return
  glide.from = seen(glide, now)
  glide.to = to
  glide.since = now
  glide.ms = ms && ms + LATE
}
