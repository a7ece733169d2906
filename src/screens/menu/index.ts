/*
 * Assembles the markup of two pages, the menu and the map, after one hidden block that defines the
 * drawings for both. Both pages start hidden. Within the menu only the status area is hidden too,
 * so revealing the page shows the items first.
 */
import { items } from '../../items'
import { define } from '../drawings'
import { drawMap } from './map'
import { drawDialogs } from './dialogs'
import { drawGoods } from './goods'
import { drawHeader } from './header'
import { drawLists } from './lists'
import { at, backdrop, sign } from './parts'
import { drawStatus } from './status'
import { drawWorn } from './worn'

/**
 * An item's key is also the name of its drawing, so renaming a key changes which drawing is
 * requested.
 */
const drawings = [
  ...items.map(({ key }) => `items/${key}`),
  ...['coin', 'heart', 'plus', 'minus', 'up', 'cross'].map((icon) => `items/${icon}`),
  ...['disc', 'star', 'girl-head', 'elder-head'].map((piece) => `pages/${piece}`),
  ...['tabs', 'slots', 'stats', 'hermit-heads'].map((piece) => `menu/${piece}`),
]

/**
 * The name becomes both id and class. The exit comes after the content, so at equal stacking it
 * stays on top.
 */
const page = (name: string, exit: string, content: string) =>
  `<div id="${name}" class="layer page menu ${name}" hidden="">${content}` +
  `<i id="${exit}" class="at hit round exit" ${at(2110, 130)}>${sign('disc')}${sign('i-cross')}</i></div>`

/** The hero's menu with its dialogs, and the map. All islands share them. */
export const drawMenu = () =>
  `<svg hidden=""><defs>${define(drawings)}</defs></svg>` +
  page(
    'game-menu',
    'exit-menu',
    `<div id="menu-status" class="area" hidden="">${backdrop('status-page')}${drawStatus()}</div>` +
      `<div id="menu-items" class="area">${backdrop('items-page')}${drawWorn()}${drawGoods()}${drawLists()}</div>` +
      drawHeader() +
      drawDialogs(),
  ) +
  page('game-map', 'exit-map', drawMap())
