import { actionIds, wornIds } from '../game/itemIds'
import { items } from '../game/items'
import { type Handler, save } from '../game/screen'
import { takeOff } from './bag'
import { choose } from './choice'

/** What the character wears, beside his portrait. A button that outlived its piece only goes. */
export const charItemsMenu: Handler = (screen, id) => {
  choose(screen)
  for (const item of items) {
    if (!item.worn) continue
    const { piece, pieceHit } = wornIds(item)
    const { button, hit } = actionIds(item, 'remove')
    if (id === pieceHit) choose(screen, { item, among: 'worn', entry: piece, buttons: [button] })
    if (id === hit) {
      screen.phone.sounds.play('button-sound')
      takeOff(screen, item)
    }
  }
  save(screen, 'objStatus', 'objItemsPuton')
}
