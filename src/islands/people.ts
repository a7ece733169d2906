import type { Merchant } from '../items'
import { HEIGHT, pictureToHero, type Point, WIDTH } from '../platform/units'
import type { Standing } from './scenery'
import { boxesOf, type Place, type Wall, type Zone } from './walls'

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

/** A hermit with a stall, at a place in units of the island's picture. */
export function hermit(merchant: 3 | 4, [x, y]: Point): Person {
  const middle = pictureToHero(x, y)
  const around = (at: number, reach: number) => [at - reach, at - reach + 3, at + reach - 3, at + reach] as const
  const beside = x < WIDTH / 2 ? 12 : -12
  return {
    name: `hermit ${merchant - 2}`,
    boxes: boxesOf({ x: around(middle.x, 4.5), y: around(middle.y, 6.5) }),
    talk: `talk-merchant${merchant}`,
    talkAt: { x: (100 * x) / WIDTH + beside, y: (100 * y) / HEIGHT },
    drawing: { looks: merchant === 3 ? 'hermit-1' : 'hermit-2', at: [x, y] },
    merchant,
  }
}
