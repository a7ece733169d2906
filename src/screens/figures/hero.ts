import { isTool, type Item, items } from '../../items'
import type { Model, Part } from '../../platform/figures/model'
import { HERO_MIDDLE } from '../../platform/units'
import { shapeOf } from '../drawings'
import { model, placeholder } from './figure'

const tools = items.filter(isTool)

/** A tool in the hero's hand. His arm and hand cover the lower end of its shaft. */
const held = (tool: Item) =>
  `<g transform="translate(489 376)rotate(22)scale(2.6)" stroke-width="15"><use href="#${shapeOf(tool, 'worn')}"/></g>`

const STEP = 300 // ms

/** The hero, with all tools in his hand. The game shows one at a time. */
export function heroModel(): Model {
  const pictures = Object.fromEntries([
    ...['shadow', 'leg', 'body', 'arm', 'hand', 'head', 'dead'].map((name) => [name, `<use href="#hero-${name}"/>`]),
    ...tools.map((tool) => [tool.key, held(tool)]),
  ])
  const leg = (direction: number): Part => ({ picture: 'leg', stride: { y: 36 * direction, ms: STEP } })
  const arm = (more: Part, tools: Part[] = []): Part => ({
    ...more,
    joint: [27, -1],
    stride: { turn: -14, ms: STEP },
    parts: [...tools, { picture: 'arm' }, { picture: 'hand' }],
  })
  const mirrored = (part: Part): Part => ({ rest: { width: -1 }, parts: [part] })
  const alive: Part = {
    name: 'alive',
    stride: { turn: 5, ms: STEP },
    parts: [
      { picture: 'shadow' },
      leg(1),
      mirrored(leg(-1)),
      { picture: 'body' },
      mirrored(arm({})),
      arm(
        { name: 'arm' },
        tools.map(({ key }) => ({ name: key, picture: key })),
      ),
      { picture: 'head' },
    ],
  }
  const looks = {
    drawings: ['hero', ...tools.map(({ key }) => `items/${key}`)],
    pivot: [307, 441],
    size: 0.28,
    line: 40,
    flash: '#ff4a3d',
  } as const
  return model(looks, HERO_MIDDLE, pictures, { parts: [alive, { name: 'dead', picture: 'dead' }] })
}

/** The hero starts alive and without a tool. */
export function drawHero(): string {
  const hidden = (name: string, id = name) => placeholder(name, id, '', ' hidden=""')
  const hand = tools.map(({ key }) => hidden(key))
  const alive = placeholder('alive', 'alive-char', placeholder('arm', 'right_x5F_arm', hand.join('')))
  return placeholder('hero', 'game-char', alive + hidden('dead', 'dead-char'), ' data-place="0 0"')
}
