import { at, backdrop, sign } from './parts'

/** A tab at the edge of the mat, for a page or a list. The open one has the CSS class `fonBtnsMenu`. */
export const tab = (id: string, hit: string, name: string, edge: 'upper' | 'left', place: string) =>
  `<div id="${id}" class="at tab ${edge}" ${place}>${sign(`tab-${edge}`)}<b id="${hit}" class="hit">${name}</b></div>`

const number = (id: string, number: number) => `<b id="${id}">${number}</b>`
const numbers = (x: number, y: number, content: string) => `<div class="at numbers" ${at(x, y)}>${content}</div>`

/** The menu's header, with the hero's numbers and the tabs of the pages. */
export const drawHeader = () =>
  `<div id="menu-header" class="area">${backdrop('header')}` +
  numbers(70, 84, `Lv ${number('level', 1)}`) +
  numbers(340, 84, `Exp ${number('exp', 0)}/${number('max-exp', 15)}`) +
  numbers(920, 84, `Weight ${number('weight', 0)}/${number('max-weight', 80)}`) +
  numbers(1520, 84, `${sign('i-coin')} ${number('money', 0)}`) +
  numbers(70, 236, `${sign('i-heart')} ${number('health', 40)}/${number('max-health', 40)}`) +
  tab('btn-status3', 'btn-status1_1_', 'Status', 'upper', at(820, 350)) +
  tab('btn-items3', 'btn-items1_1_', 'Items', 'upper', at(1130, 350)) +
  tab('btn-map3', 'btn-map1_1_', 'Map', 'upper', at(1440, 350)) +
  '</div>'
