import { drawing } from '../drawings'

/** The archipelago, as it hangs in the menu. */
export function drawMap(): string {
  const { defs, body } = drawing('menu/map')
  return (
    '<svg id="map-island" class="layer" viewBox="0 0 2224 1668" preserveAspectRatio="none">' +
    `<defs>${defs}</defs>${body}</svg>`
  )
}
