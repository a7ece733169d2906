import { itemOf, type ItemKey } from '../items'
import { isAlive, save, type Visit } from '../game/visit'
import type { Person, TalkStage } from '../islands/people'
import { carry, owned } from '../menu/bag'
import { showWarriors } from '../world/warriors'
import { merchantMenu, openGoods } from './goods'

const STONES = 8 // for these the elder gives an ax

const LISTENING = 500 // ms, in which a second touch was meant for the first

function say(visit: Visit, message: string) {
  visit.phone.pictures.show(message, true)
  visit.listens = true
  visit.phone.clock.after(LISTENING, () => (visit.listens = false))
}
const hush = ({ phone }: Visit, ...messages: string[]) => {
  for (const message of messages) phone.pictures.show(message, false)
}
/** A gift is carried even if it is too heavy. */
const give = (visit: Visit, ...gifts: ItemKey[]) => {
  for (const gift of gifts) carry(visit, itemOf(gift), 1)
}

/** She asks for help, trades, and once thanks who has sent the warriors home. */
function talkToGirl(visit: Visit) {
  const { objTalk } = visit.records
  hush(visit, 'mes1-trader1') // her thanks stay until they are touched
  switch (objTalk.flagTalkMerchant1 ?? 1) {
    case 1:
      objTalk.flagTalkMerchant1 = objTalk.flagTalkWarriors === 3 ? 3 : 2
      say(visit, 'mes1-trader1')
      give(visit, 'banana', 'skirtLeaves')
      break
    case 2:
      openGoods(visit, 1)
      break
    case 3:
      objTalk.flagTalkMerchant1 = 2
      say(visit, 'mes2-trader1')
  }
}

/** He gives a pickaxe, waits for his stones, and then trades. */
function talkToElder(visit: Visit) {
  const { objTalk } = visit.records
  hush(visit, 'mes1-trader2', 'mes2-trader2', 'mes3-trader2')
  switch (objTalk.flagTalkMerchant2 ?? 1) {
    case 1:
      objTalk.flagTalkMerchant2 = 2
      say(visit, 'mes1-trader2')
      give(visit, 'hack1')
      break
    case 2:
      if (owned(visit, itemOf('stone')) < STONES) return say(visit, 'mes2-trader2')
      objTalk.flagTalkMerchant2 = 3
      say(visit, 'mes3-trader2')
      carry(visit, itemOf('stone'), -STONES)
      give(visit, 'ex1')
      break
    case 3:
      openGoods(visit, 2)
  }
}

/** Once their captor is dead, they go home, where the tribe girl waits for them. */
function talkToWarriors(visit: Visit) {
  const { objTalk } = visit.records
  const captor = visit.island.captives?.captor
  hush(visit, 'mes1-warriors', 'mes2-warriors')
  if (captor && isAlive(visit, captor) && objTalk.flagTalkWarriors !== 2) return say(visit, 'mes1-warriors')
  objTalk.flagTalkWarriors = 3
  if (objTalk.flagTalkMerchant1 === 2) objTalk.flagTalkMerchant1 = 3
  showWarriors(visit)
  visit.phone.pictures.show('talk-warriors', false)
  say(visit, 'mes2-warriors')
}

const stories: Record<TalkStage, (visit: Visit) => void> = {
  flagTalkMerchant1: talkToGirl,
  flagTalkMerchant2: talkToElder,
  flagTalkWarriors: talkToWarriors,
}

function talk(visit: Visit, { stage, merchant }: Person) {
  if (visit.listens) return
  if (stage) stories[stage](visit)
  else if (merchant) openGoods(visit, merchant)
  save(visit, 'objTalk', 'objItemsNumber', 'objWeight')
}

/** What the people of an island answer to: their buttons, their speech bubbles and their stalls. */
export const peopleTouches = (visit: Visit): Record<string, (id: string) => void> =>
  Object.fromEntries(
    visit.island.people.flatMap((person) => {
      const { talk: button, speeches, merchant } = person
      const speech = (id: string) => () => {
        hush(visit, id)
        if (merchant) openGoods(visit, merchant)
      }
      return [
        [button, () => talk(visit, person)],
        ...(speeches?.ids.map((id) => [id, speech(id)]) ?? []),
        ...(merchant ? [[`merchant${merchant}-items`, (id: string) => merchantMenu(visit, merchant, id)]] : []),
      ]
    }),
  )
