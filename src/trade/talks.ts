import { itemOf, type ItemKey } from '../items'
import { isAlive, save, type Visit } from '../game/visit'
import type { Person, TalkStage } from '../islands/people'
import { addToBag, countOf } from '../menu/bag'
import { showWarriors } from '../world/warriors'
import { merchantMenu, openGoods } from './goods'

const STONES = 8 // the elder's price for an ax

const TALK_COOLDOWN = 500 // ms, so that a double tap does not skip a message

function say(visit: Visit, message: string) {
  visit.phone.pictures.show(message, true)
  visit.talkCooldown = true
  visit.phone.clock.after(TALK_COOLDOWN, () => (visit.talkCooldown = false))
}
function hideMessages({ phone }: Visit, ...messages: string[]) {
  for (const message of messages) phone.pictures.show(message, false)
}
/** Gives the hero gifts, even if they are too heavy for him. */
function give(visit: Visit, ...gifts: ItemKey[]) {
  for (const gift of gifts) addToBag(visit, itemOf(gift), 1)
}

/** The tribe girl asks for help, and then trades. Once the warriors are home, she thanks the hero. */
function talkToGirl(visit: Visit) {
  const { objTalk } = visit.records
  hideMessages(visit, 'mes1-trader1') // her thanks stay until the player touches them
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

/** The elder gives a pickaxe, then an ax in return for stones, and then trades. */
function talkToElder(visit: Visit) {
  const { objTalk } = visit.records
  hideMessages(visit, 'mes1-trader2', 'mes2-trader2', 'mes3-trader2')
  switch (objTalk.flagTalkMerchant2 ?? 1) {
    case 1:
      objTalk.flagTalkMerchant2 = 2
      say(visit, 'mes1-trader2')
      give(visit, 'hack1')
      break
    case 2:
      if (countOf(visit, itemOf('stone')) < STONES) return say(visit, 'mes2-trader2')
      objTalk.flagTalkMerchant2 = 3
      say(visit, 'mes3-trader2')
      addToBag(visit, itemOf('stone'), -STONES)
      give(visit, 'ex1')
      break
    case 3:
      openGoods(visit, 2)
  }
}

/** The warriors go home once their captor is dead. Then the tribe girl thanks the hero. */
function talkToWarriors(visit: Visit) {
  const { objTalk } = visit.records
  const captor = visit.island.captives?.captor
  hideMessages(visit, 'mes1-warriors', 'mes2-warriors')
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
  if (visit.talkCooldown) return
  if (stage) stories[stage](visit)
  else if (merchant) openGoods(visit, merchant)
  save(visit, 'objTalk', 'objItemsNumber', 'objWeight')
}

/** The handlers of an island's talk buttons, speech bubbles and stalls, by the ids of their elements. */
export const peopleTouches = (visit: Visit): Record<string, (id: string) => void> =>
  Object.fromEntries(
    visit.island.people.flatMap((person) => {
      const { talk: button, speeches, merchant } = person
      const closeSpeech = (id: string) => () => {
        hideMessages(visit, id)
        if (merchant) openGoods(visit, merchant)
      }
      return [
        [button, () => talk(visit, person)],
        ...(speeches?.ids.map((id) => [id, closeSpeech(id)]) ?? []),
        ...(merchant ? [[`merchant${merchant}-items`, (id: string) => merchantMenu(visit, merchant, id)]] : []),
      ]
    }),
  )
