import { at, sign } from './parts'

const stat = (id: string, name: string, face: string, y: number) =>
  `<div class="at stat" ${at(590, y)}>${sign(face)}<span>${name}</span>` +
  `<b id="quantity-status_x5F_${id}">1</b>${sign('star')}<b id="quantity-need-status_x5F_${id}">1</b>` +
  `<i id="up-pick_x5F_${id}" class="hit round">${sign('disc')}${sign('i-up')}</i></div>`

const value = (y: number, name: string, id: string, value: number) =>
  `<div class="value" ${at(1170, y)}><span>${name}</span><b id="${id}">${value}</b></div>`

/** The hero's status values, and the three buttons that spend status points. */
export const drawStatus = () =>
  `<div class="at points" ${at(590, 530)}><span>Status  point</span>${sign('star')}<b id="quantity-status-point">0</b></div>` +
  stat('str', 'Str', 'stat-str', 800) +
  stat('agi', 'Agi', 'stat-agi', 1110) +
  stat('vit', 'Vit', 'i-heart', 1420) +
  `<div class="value" ${at(1170, 540)}><span>Attack${sign('i-ex1')}/${sign('i-hack1')}</span>` +
  '<span><b id="quantity-atk-exes_1_">1</b>/<b id="quantity-atk-hacks">1</b></span></div>' +
  value(760, 'Defense', 'quantity-def', 0) +
  value(980, 'Attack speed', 'quantity-aspd', 37.5) +
  value(1200, 'Move speed', 'quantity-mspd', 4) +
  value(1420, 'Regeneration', 'quantity-reg', 5.5)
