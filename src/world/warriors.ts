import { isAlive, save, type Visit } from '../game/visit'

/** Their captor is dead: the three warriors are free. */
export function freeWarriors(visit: Visit) {
  visit.records.objTalk.flagTalkWarriors = 2
  calmWarriors(visit)
  save(visit, 'objTalk')
}

function calmWarriors({ island, phone: { pictures } }: Visit) {
  for (const parts of island.captives?.trembling ?? [])
    for (const [id, look] of Object.values(parts)) pictures.mark(id, look, false)
}

/** Shows the warriors where the story has brought them: with their captor, or at home in the village. */
export function showWarriors(visit: Visit) {
  const { island, records, phone } = visit
  const isHome = records.objTalk.flagTalkWarriors === 3
  const show = (where: string, on: boolean) => {
    for (const n of [1, 2, 3]) phone.pictures.show(`warrior${n}${where}`, on)
  }
  if (island.people.some(({ stage }) => stage === 'flagTalkMerchant1')) show('-2', isHome)
  if (!island.captives) return
  if (!isAlive(visit, island.captives.captor)) calmWarriors(visit)
  show('', !isHome)
}
