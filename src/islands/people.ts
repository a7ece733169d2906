import type { Merchant } from '../items'
import type { Point } from '../platform/units'
import type { Standing } from './scenery'
import type { Place, Wall, Zone } from './walls'

export type TalkStage = 'flagTalkMerchant1' | 'flagTalkMerchant2' | 'flagTalkWarriors'

/** Somebody to talk to. */
export interface Person extends Wall {
  /** The button for it, and its place. */
  talk: string
  talkAt: Place
  /** A drawing, and its middle in units of the island's picture. The scenery has the places of the captives. */
  drawing: { looks: 'tribe-elder' | 'tribe-girl' | 'hermit-1' | 'hermit-2'; at: Point } | 'captives'
  /** Whose stall opens here. Two hermits can share one. */
  merchant?: Merchant
  /** The field of `objTalk` that tells how far the story with this person has got, and at which stage he is gone. */
  stage?: TalkStage
  goneAt?: number
  /** Speech bubbles, and where the character is beneath them. */
  speeches?: { ids: string[]; zone: Zone }
}

/** A house that the character can walk up to. All others are scenery. */
export interface House extends Wall {
  house: Standing
}
