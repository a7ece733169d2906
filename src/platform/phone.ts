/** What the game asks of a phone. The browser gives it, and so does the rig in which the game runs without one. */
export interface Phone {
  pictures: Pictures
  clock: Clock
  sounds: Sounds
  store: Store
  /** A number from 0 up to, but not including, 1. */
  random: () => number
  ads: Ads
  /** Puts another screen in the place of this one, which ends with all that it has armed. */
  open: (screen: ScreenName) => void
}

export type ScreenName = 'start' | number

/**
 * The named elements of a screen's pictures. They are only written, never asked. Telling them what they show already
 * costs next to nothing, so a handler may write more than it changed.
 */
export interface Pictures {
  show(id: string, on: boolean): void
  write(id: string, text: string | number): void
  /** How far a bar is filled, from 0 to 1. */
  fill(id: string, share: number): void
  /** In percent of the island's width and height. What walks gets there smoothly, in `ms`. */
  place(id: string, x: number, y: number, ms?: number): void
  /** In degrees, clockwise, the short way round. */
  turn(id: string, degrees: number, ms?: number): void
  /** Switches a look on or off, such as `flashing` on a button or `walks` on a turtle. */
  mark(id: string, look: string, on: boolean): void
  /** Plays a movement once, from its start, `ms` long. */
  play(id: string, movement: Movement, ms: number): void
  /**
   * Hides an element at once, and shows how it leaves for `ms` more. `to` is where it goes, in percent of the island's
   * width and height.
   */
  leave(id: string, movement: Movement, ms: number, to?: readonly [x: number, y: number]): void
}

/**
 * `swing` strikes at 0.3 of its time, `bite` at 0.85. `shake` is for what has been hit, `fall` for trees that fall,
 * stones that crumble and creatures that die, `collect` for loot that flies to the hero.
 */
export type Movement = 'swing' | 'bite' | 'shake' | 'fall' | 'collect'

/** Time as the game knows it. It stands still while nobody looks, and what a screen armed ends with the screen. */
export interface Clock {
  after(ms: number, run: () => void): Timer
  cancel(timer: Timer | undefined): void
}
export type Timer = { due: number; run: () => void }

export type EffectSound =
  'walk-sound' | 'charhit-sound' | 'animalhit-sound' | 'button-sound' | 'money-sound' | 'eating-sound' | 'krik-sound'
export type NatureSound = 'beach-sound' | 'jungle-sound'

export interface Sounds {
  /** A sound that still plays is not started anew. The walk and the nature sounds loop. */
  play(sound: EffectSound | NatureSound): void
  /** Stops a sound; it starts from its beginning next time. */
  stop(sound: EffectSound | NatureSound): void
  /** From 0 to 1. */
  volume(of: 'nature' | 'effects', volume: number): void
}

/** Texts under keys. All that one handler sets is kept together or not at all. */
export interface Store {
  get(key: string): string | undefined
  set(key: string, text: string): void
  clear(): void
}

/** The place for an advertising service. */
export interface Ads {
  start(): void
  fullScreen(): void
}
