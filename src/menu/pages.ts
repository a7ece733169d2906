import { type List, lists } from '../game/items'
import type { Handler, Screen } from '../game/screen'
import { choose } from './choice'
import { closeDialog } from './dialog'

const OPEN = 'fonBtnsMenu'

export function showPage({ phone: { pictures } }: Screen, page: 'status' | 'items') {
  for (const one of ['status', 'items']) {
    pictures.show(`menu-${one}`, one === page)
    pictures.mark(`btn-${one}3`, OPEN, one === page)
  }
}

export function showList({ menu, phone: { pictures } }: Screen, list: List) {
  menu.list = list
  for (const one of lists) {
    pictures.show(one, one === list)
    pictures.mark(`fon-btn-${one}`, OPEN, one === list)
  }
}

/** Opens the bag. Who was ready to buy is so no longer. */
export const openMenu: Handler = (screen) => {
  screen.phone.sounds.play('button-sound')
  screen.menu.merchants.clear()
  showList(screen, 'weapons')
  showPage(screen, 'items')
  screen.phone.pictures.show('game-menu', true)
  screen.phone.pictures.mark('game-btn-menu', 'calls', false)
}

export const menuExit: Handler = (screen) => {
  const { sounds, pictures } = screen.phone
  sounds.play('button-sound')
  pictures.show('game-menu', false)
  for (const merchant of screen.island.merchants ?? []) pictures.show(`merchant${merchant}-items`, false)
  closeDialog(screen)
  choose(screen)
}

export const mapExit: Handler = (screen) => {
  screen.phone.pictures.show('game-map', false)
  choose(screen)
}

/** The tabs of the band at the top. */
export const headerMenu: Handler = (screen, id) => {
  const tab = /^btn-(status|items|map)1_1_$/.exec(id)?.[1] as 'status' | 'items' | 'map' | undefined
  if (!tab) return
  screen.phone.sounds.play('button-sound')
  if (tab === 'map') {
    screen.phone.pictures.show('game-map', true)
    return
  }
  showPage(screen, tab)
  if (tab === 'status') choose(screen)
}

/** The tabs of the lists. */
export const itemBtns: Handler = (screen, id) => {
  if (screen.menu.chosen?.among === 'carried') choose(screen)
  const list = lists.find((list) => id === `btn-${list}`)
  if (!list) return
  screen.phone.sounds.play('button-sound')
  showList(screen, list)
}
