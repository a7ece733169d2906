import { actionIds, wornIds } from '../items/ids'
import { items } from '../items'
import { type Handler, save, type Visit } from '../game/visit'
import { takeOff } from './bag'
import { choose } from './choice'

/** Touch handlers by hit area id. */
const touches = new Map(
  items
    .filter(({ worn }) => worn)
    .flatMap((item) => {
      const { piece, pieceHit } = wornIds(item)
      const { button, hit } = actionIds(item, 'remove')
      const select = (visit: Visit) => choose(visit, { item, among: 'worn', entry: piece, buttons: [button] })
      const remove = (visit: Visit) => {
        visit.phone.sounds.play('button-sound')
        takeOff(visit, item)
      }
      return [[pieceHit, select] as const, [hit, remove] as const]
    }),
)

/** The clothes and tools beside the hero's portrait. Touching one shows the button that takes it off. */
export const charItemsMenu: Handler = (visit, id) => {
  choose(visit)
  touches.get(id)?.(visit)
  save(visit, 'objStatus', 'objItemsPuton')
}
