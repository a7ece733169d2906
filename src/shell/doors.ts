import { save, type Visit } from '../game/visit'
import { type Door, slots } from '../islands/island'

const DOORS_PER_AD = 4

/** Takes the hero through a door. */
export function transitions(visit: Visit, { slot, to }: Door) {
  const { records, phone } = visit
  Object.assign(records.obj, slots[slots[slot].opposite].arrival)
  const { objTransPoint } = records
  objTransPoint.transPoint = (objTransPoint.transPoint + 1) % DOORS_PER_AD
  if (objTransPoint.transPoint === 0) phone.ads.fullScreen()
  save(visit, 'objTransPoint', 'obj')
  phone.open(to)
}
