import { itemOf, type ItemKey } from '../game/items'
import { type Handler, isAlive, save, type Screen } from '../game/screen'
import { carry, owned } from '../menu/bag'
import { showWarriors } from '../world/warriors'
import { openGoods } from './goods'

const STONES = 8 // for these the elder gives an ax

const LISTENING = 500 // ms, in which a second touch was meant for the first

function say(screen: Screen, message: string) {
  screen.phone.pictures.show(message, true)
  screen.listens = true
  screen.phone.clock.after(LISTENING, () => (screen.listens = false))
}
const hush = ({ phone }: Screen, ...messages: string[]) => {
  for (const message of messages) phone.pictures.show(message, false)
}
/** A gift is carried even if it is too heavy. */
const give = (screen: Screen, ...gifts: ItemKey[]) => {
  for (const gift of gifts) carry(screen, itemOf(gift), 1)
}

/** She asks for help, trades, and once thanks who has sent the warriors home. */
function talkToGirl(screen: Screen) {
  const { objTalk } = screen.records
  hush(screen, 'mes1-trader1') // her thanks stay until they are touched
  switch (objTalk.flagTalkMerchant1 ?? 1) {
    case 1:
      objTalk.flagTalkMerchant1 = objTalk.flagTalkWarriors === 3 ? 3 : 2
      say(screen, 'mes1-trader1')
      give(screen, 'banana', 'skirtLeaves')
      break
    case 2:
      openGoods(screen, 1)
      break
    case 3:
      objTalk.flagTalkMerchant1 = 2
      say(screen, 'mes2-trader1')
  }
}

/** He gives a pickaxe, waits for his stones, and then trades. */
function talkToElder(screen: Screen) {
  const { objTalk } = screen.records
  hush(screen, 'mes1-trader2', 'mes2-trader2', 'mes3-trader2')
  switch (objTalk.flagTalkMerchant2 ?? 1) {
    case 1:
      objTalk.flagTalkMerchant2 = 2
      say(screen, 'mes1-trader2')
      give(screen, 'hack1')
      break
    case 2:
      if (owned(screen, itemOf('stone')) < STONES) return say(screen, 'mes2-trader2')
      objTalk.flagTalkMerchant2 = 3
      say(screen, 'mes3-trader2')
      carry(screen, itemOf('stone'), -STONES)
      give(screen, 'ex1')
      break
    case 3:
      openGoods(screen, 2)
  }
}

/** The blue flower lets nobody pass. Once it is dead they go home, where the tribe girl waits for them. */
function talkToWarriors(screen: Screen) {
  const { objTalk } = screen.records
  const flower = screen.island.things.find(({ kind }) => kind === 'blueFlower')
  hush(screen, 'mes1-warriors', 'mes2-warriors')
  if (flower && isAlive(screen, flower) && objTalk.flagTalkWarriors !== 2) return say(screen, 'mes1-warriors')
  objTalk.flagTalkWarriors = 3
  if (objTalk.flagTalkMerchant1 === 2) objTalk.flagTalkMerchant1 = 3
  showWarriors(screen)
  screen.phone.pictures.show('talk-warriors', false)
  say(screen, 'mes2-warriors')
}

/** Whom one can talk to, by their buttons. */
const people: Record<string, (screen: Screen) => void> = {
  'talk-merchant1': talkToGirl,
  'talk-merchant2': talkToElder,
  'talk-merchant3': (screen) => openGoods(screen, 3),
  'talk-merchant4': (screen) => openGoods(screen, 4),
  'talk-warriors': talkToWarriors,
}

const talk: Handler = (screen, id) => {
  if (screen.listens) return
  people[id.replace('btn-', '')]?.(screen)
  save(screen, 'objTalk', 'objItemsNumber', 'objWeight')
}

/** What somebody says stays until it is touched. At a merchant this opens his stall. */
const message: Handler = (screen, id) => {
  const said = id.replace('btn-', '')
  hush(screen, said)
  const merchant = /trader(\d)$/.exec(said)?.[1]
  if (merchant) openGoods(screen, Number(merchant))
}

const messages = [
  'mes1-trader1',
  'mes2-trader1',
  'mes1-trader2',
  'mes2-trader2',
  'mes3-trader2',
  'mes1-warriors',
  'mes2-warriors',
]

export const talkTouches: Record<string, Handler> = Object.fromEntries([
  ...Object.keys(people).map((button) => [button, talk]),
  ...messages.map((one) => [one, message]),
])
