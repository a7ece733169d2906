import { actionIds, wornIds } from '../items/ids'
import { items } from '../items'
import { type Handler, save } from '../game/visit'
import { takeOff } from './bag'
import { choose } from './choice'

/** The clothes and tools beside the hero's portrait. Touching one shows the button that takes it off. */
export const charItemsMenu: Handler = (visit, id) => {
  choose(visit)
  for (const item of items) {
    if (!item.worn) continue
    const { piece, pieceHit } = wornIds(item)
    const { button, hit } = actionIds(item, 'remove')
    if (id === pieceHit) choose(visit, { item, among: 'worn', entry: piece, buttons: [button] })
    if (id === hit) {
      visit.phone.sounds.play('button-sound')
      takeOff(visit, item)
    }
  }
  save(visit, 'objStatus', 'objItemsPuton')
}
