import { save, type Visit } from '../game/visit'
import type { Door, Slot } from '../islands/island'
import type { Place } from '../islands/walls'

/** Where the hero arrives after leaving by a door in this slot: at the opposite edge of the next island. */
export const ARRIVALS: Record<Slot, Place> = {
  topLeft: { x: 72.5, y: 88 },
  topRight: { x: 22.3, y: 88 },
  left: { x: 93, y: 43.1 },
  right: { x: 0.5, y: 43.1 },
  bottomLeft: { x: 72.5, y: -1.8 },
  bottomRight: { x: 22.3, y: -1.8 },
}
const DOORS_PER_AD = 4

/** Takes the hero through a door. */
export function transitions(visit: Visit, { slot, to }: Door) {
  const { records, phone } = visit
  Object.assign(records.obj, ARRIVALS[slot])
  const { objTransPoint } = records
  objTransPoint.transPoint = (objTransPoint.transPoint + 1) % DOORS_PER_AD
  if (objTransPoint.transPoint === 0) phone.ads.fullScreen()
  save(visit, 'objTransPoint', 'obj')
  phone.open(to)
}
