import { drawing } from '../drawings'
import { stretched } from '../stage'

/** The archipelago, as it hangs in the menu. */
export function drawMap(): string {
  const { defs, body } = drawing('menu/map')
  return stretched(`<defs>${defs}</defs>${body}`, 'id="map-island" class="layer"')
}
