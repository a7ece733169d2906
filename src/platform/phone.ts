/** The services that the game runs on. The browser provides them, and so does the headless rig. */
export interface Phone {
  pictures: Pictures
  clock: Clock
  sounds: Sounds
  store: Store
  /** Returns a number from 0 up to, but not including, 1. */
  random: () => number
  ads: Ads
  /** Replaces the current screen and cancels its timers. */
  open: (screen: ScreenName) => void
}

/** The start screen, or the number of an island. */
export type ScreenName = 'start' | number

/**
 * Updates the elements of a screen by their ids. The game never reads them. Repeating an update costs next to nothing,
 * so a handler may update more than it changed.
 */
export interface Pictures {
  show(id: string, on: boolean): void
  write(id: string, text: string | number): void
  /** Fills a bar, from 0 to 1. */
  fill(id: string, share: number): void
  /** Moves an element, in percent of the island's width and height. The hero and creatures take `ms` to get there. */
  place(id: string, x: number, y: number, ms?: number): void
  /** Rotates an element to an angle in degrees clockwise. The hero and creatures take `ms`, and the shorter way. */
  turn(id: string, degrees: number, ms?: number): void
  /** Sets or removes a state that changes how an element looks, such as `flashing` or `walks`. In HTML, a CSS class. */
  mark(id: string, state: string, on: boolean): void
  /** Plays an animation once, from its start, for `ms`. */
  play(id: string, animation: AnimationName, ms: number): void
  /**
   * Hides an element, but plays an animation of it for another `ms`. `to` is where the element flies, in percent of the
   * island's width and height.
   */
  leave(id: string, animation: AnimationName, ms: number, to?: readonly [x: number, y: number]): void
}

/**
 * `swing` hits at 0.3 of its time, `bite` at 0.85. `shake` is for a hit, `fall` for trees that fall, stones that
 * crumble and creatures that die, `collect` for loot that flies to the hero.
 */
export type AnimationName = 'swing' | 'bite' | 'shake' | 'fall' | 'collect'

/** The game's time. It stops while the game is not visible. Timers end with the screen that started them. */
export interface Clock {
  after(ms: number, run: () => void): Timer
  cancel(timer: Timer | undefined): void
}
export type Timer = { due: number; run: () => void }

export type EffectSound =
  'walk-sound' | 'charhit-sound' | 'animalhit-sound' | 'button-sound' | 'money-sound' | 'eating-sound' | 'krik-sound'
export type NatureSound = 'beach-sound' | 'jungle-sound'

export interface Sounds {
  /** Does nothing if the sound is still playing. The sounds of walking and nature loop. */
  play(sound: EffectSound | NatureSound): void
  /** Stops a sound. It will start from its beginning next time. */
  stop(sound: EffectSound | NatureSound): void
  /** Sets a volume from 0 to 1. */
  volume(of: 'nature' | 'effects', volume: number): void
}

/** The saved game, as texts by key. All changes of one handler are saved together, or none of them. */
export interface Store {
  get(key: string): string | undefined
  set(key: string, text: string): void
  clear(): void
}

/** The interface for an advertising service. */
export interface Ads {
  start(): void
  fullScreen(): void
}
