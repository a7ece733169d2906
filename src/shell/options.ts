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
    phone.pictures.write(`quantity-${kind}-volume`, volume.toFixed(1))
  }
}

export const menuOptions: Handler = (visit, id) => {
  const { phone, records } = visit
  const step = /^btn-volume-(nature|effects)-(minus|plus)$/.exec(id)
  if (step) {
    const kind = step[1] as Kind
    const volume = records.objVolume[volumes[kind]] + (step[2] === 'plus' ? 0.1 : -0.1)
    records.objVolume[volumes[kind]] = Math.min(1, Math.max(0, volume))
    applyVolumes(visit, [kind])
  }
  if (id === 'btn-exit-options') phone.pictures.show('game-options', false)
  save(visit, 'objVolume')
  if (id === 'btn-exit-game') phone.open('start')
}
