/*
 * Turns taps on the options page into volume changes. menuOptions finds the tapped button's kind
 * and step, changes objVolume, and lets applyVolumes pass the result to the sounds and the page.
 */
import { type Handler, save, type Visit } from '../game/visit'

export const openOptions: Handler = ({ phone }) => phone.pictures.show('game-options', true)

const volumes = {
  nature: 'natureVolumeNumber',
  effects: 'effectsVolumeNumber',
} as const
type Kind = keyof typeof volumes

/** Sets the volumes of the sounds, and shows them on the options page. */
export function applyVolumes({ records: { objVolume }, phone }: Visit, kinds: Kind[] = ['nature', 'effects']) {
  for (const kind of kinds) {
    const volume = objVolume[volumes[kind]]
    phone.sounds.volume(kind, volume)
    // Steps of 0.1 leave rounding errors: 0.3 - 0.1 gives 0.19999999999999998, which one decimal
    // shows as 0.2.
    phone.pictures.write(`quantity-${kind}-volume`, volume.toFixed(1))
  }
}

const volumeButtons = new Map<string, [kind: Kind, change: number]>([
  ['btn-volume-nature-minus', ['nature', -0.1]],
  ['btn-volume-nature-plus', ['nature', 0.1]],
  ['btn-volume-effects-minus', ['effects', -0.1]],
  ['btn-volume-effects-plus', ['effects', 0.1]],
])

export const menuOptions: Handler = (visit, id) => {
  const { phone, records } = visit
  const button = volumeButtons.get(id)
  if (button) {
    const [kind, change] = button
    // Keeps the volume from 0 to 1: a plus at 1 gives 1.1, stored as 1.
    records.objVolume[volumes[kind]] = Math.min(1, Math.max(0, records.objVolume[volumes[kind]] + change))
    applyVolumes(visit, [kind])
  }
  if (id === 'btn-exit-options') phone.pictures.show('game-options', false)
  save(visit, 'objVolume')
  if (id === 'btn-exit-game') phone.open('start')
}
