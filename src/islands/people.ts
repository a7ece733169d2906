import type { Merchant } from '../items'
import type { Point } from '../platform/units'
import type { Standing } from './scenery'
import type { Place, Wall, Zone } from './walls'

export type TalkStage = 'flagTalkMerchant1' | 'flagTalkMerchant2' | 'flagTalkWarriors'

/** A person or group that the hero can talk to. */
export interface Person extends Wall {
  /** The talk button's id and place. */
  talk: string
  talkAt: Place
  /** The drawing, and its middle in units of the island's picture. The scenery says where captives are. */
  drawing: { looks: 'tribe-elder' | 'tribe-girl' | 'hermit-1' | 'hermit-2'; at: Point } | 'captives'
  /** The stall that opens here. Two hermits can share one. */
  merchant?: Merchant
  /** The field of `objTalk` with this person's stage in the story. */
  stage?: TalkStage
  /** The stage at which this person has left the island. */
  goneAt?: number
  /** Speech bubbles, and the zone in which they cover the hero. */
  speeches?: { ids: string[]; zone: Zone }
}

/** A house that the hero can bump into. All others are scenery. */
export interface House extends Wall {
  house: Standing
}
