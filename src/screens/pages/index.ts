import { drawFaces } from '../actions/faces'
import { define } from '../drawings'
import { drawButtons, foods } from './buttons'
import { drawLoading } from './loading'
import { drawMenuMessages, drawMessages, speeches } from './messages'
import { drawOptions } from './options'

const signs = ['disc', 'star', 'backpack', 'gear', 'walk-arrow', 'turn-arrow', 'switch', 'girl-head', 'elder-head']
const faces = ['attack', 'take', 'talk', 'leave', 'out-arrow']
const marks = ['heart', 'plus', 'minus', 'speaker', 'cross']
const gifts = speeches.flatMap(({ bubbles }) => bubbles.flatMap(({ gives = [] }) => gives))
const pictured = new Set(['ex1', 'hack1', ...foods, ...gifts])

/** Everything that all islands share: controls, messages, options and the loading screen. */
export function drawControls(): string {
  const drawings = define([
    ...[...signs, ...faces].map((name) => `pages/${name}`),
    ...[...marks, ...pictured].map((name) => `items/${name}`),
  ])
  // Patterns inherit their outlines from here, not from the buttons that use them.
  const shared = `<svg class="drawn" width="0" height="0"><defs>${drawings}${drawFaces()}</defs></svg>`
  return shared + drawButtons() + drawMessages() + drawMenuMessages() + drawOptions() + drawLoading()
}
