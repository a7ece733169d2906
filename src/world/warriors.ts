import { isAlive, save, type Visit } from '../game/visit'
import { warriors } from '../islands/warriors'

/** The blue flower is dead: the three warriors whom it kept are free. */
export function freeWarriors(visit: Visit) {
  visit.records.objTalk.flagTalkWarriors = 2
  calmWarriors(visit)
  save(visit, 'objTalk')
}

// They tremble as long as the blue flower lives.
function calmWarriors({ phone: { pictures } }: Visit) {
  for (const parts of warriors) for (const [id, look] of Object.values(parts)) pictures.mark(id, look, false)
}

/** They stand where the story has brought them: with the blue flower, or at home in the village. */
export function showWarriors(visit: Visit) {
  const { island, records, phone } = visit
  const { flagTalkWarriors } = records.objTalk
  const isHome = flagTalkWarriors === 3
  if (island.talks?.includes('flagTalkMerchant1'))
    for (const n of [1, 2, 3]) phone.pictures.show(`warrior${n}-2`, isHome)
  const blueFlower = island.things.find(({ kind }) => kind === 'blueFlower')
  if (!blueFlower) return
  if (!isAlive(visit, blueFlower)) calmWarriors(visit)
  for (const n of [1, 2, 3]) phone.pictures.show(`warrior${n}`, !isHome)
}
