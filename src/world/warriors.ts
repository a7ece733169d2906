import { isAlive, save, type Visit } from '../game/visit'

/** Frees the three warriors after their captor's death. */
export function freeWarriors(visit: Visit) {
  visit.records.objTalk.flagTalkWarriors = 2
  calmWarriors(visit)
  save(visit, 'objTalk')
}

function calmWarriors({ island, phone: { pictures } }: Visit) {
  for (const parts of island.captives?.trembling ?? [])
    for (const [id, look] of Object.values(parts)) pictures.mark(id, look, false)
}

/** Shows the warriors where they are in the story: with their captor, or back in the village. */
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
