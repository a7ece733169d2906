/**
 * Draws the figures of an island: the hero and the creatures. This is a worker, so that they move evenly even if the
 * main thread is busy. It only draws while something moves.
 */
import type { AnimationName, Pictures } from '../phone'
import { HEIGHT, unitOn, WIDTH } from '../units'
import { animations, biteKeyframes, flashAt, flyingChips, LUNGE_START, poseAt, STILL } from './animations'
import type { Model, Part, Picture, Pose } from './model'
import { clearImages, flatImageOf, imageOf, prepaint } from './sprites'
import { isRunning, type Tween, tweenAt, tweenTo, valueOf } from './tween'

/** A message from the page. */
export interface Message {
  /** The models of all figures by name, as JSON. */
  models?: string
  /** The size of the island in pixels. */
  size?: readonly [width: number, height: number]
  canvas?: OffscreenCanvas
  /** Replaces all figures by those of an island that has opened. */
  figures?: Figure[]
  /** Changes to figures, in order. */
  updates?: Update[]
  /** Whether a page hides all figures. */
  covered?: boolean
}
/** A call of a `Pictures` method: its name and its arguments. */
export type Update = { [Name in Method]: [Name, ...Required<Parameters<Pictures[Name]>>] }[Method]
type Method = 'show' | 'place' | 'turn' | 'mark' | 'play' | 'leave'

export interface Figure {
  model: string
  /** In percent of the island's width and height. */
  place: [x: number, y: number]
  /** The parts that the game updates, with their ids. */
  parts: { id: string; name: string; hidden: boolean }[]
}

/** The current state of a part of a figure. */
interface PartState {
  model: Model
  part: Part
  parts: PartState[]
  shown: boolean
  /** The states that `mark` has set, such as 'walks'. */
  marks: Set<string>
  animation?: { name: AnimationName; since: number; ms: number; to?: readonly [x: number, y: number] }
  x: Tween
  y: Tween
  turn: Tween
  /** How far it has moved back from its opponent. */
  back: Tween
  /** How far its limbs swing: 0 while it stands, 1 while it walks. */
  walk: Tween
  /** The ring around a target of the hero: 0 is hidden, 1 is closed. */
  ring: Tween
}

// The durations of tweens, in ms.
const WALK_TIME = 100
const RETREAT_TIME = 200
const RING_TIME = 150

const LOOT_SIZE = 105 // the largest size of loot on top of the hero, in units of the island's picture
const PREPAINT_DELAY = 1000 // ms after an island has opened
const DEGREE = Math.PI / 180
const OVERSAMPLING = 1.25 // images are larger than needed, so that they stay sharp when they are rotated

let models: Record<string, Model> = {}
let context: OffscreenCanvasRenderingContext2D | undefined
let figures: PartState[] = []
const partsById = new Map<string, PartState>()
let [width, height] = [0, 0]
/** The pixels per unit of the island's picture. Figures don't stretch with the display. */
let unit = 0
let now = 0
let frame = 0
let isMoving = false
let covered = false

onmessage = ({ data }: MessageEvent<Message>) => {
  now = performance.now()
  if (data.canvas) {
    context = data.canvas.getContext('2d')!
    data.canvas.oncontextrestored = () => {
      clearImages()
      requestDraw()
    }
  }
  if (data.models) models = JSON.parse(data.models) as typeof models
  if (data.size) {
    ;[width, height] = data.size
    unit = unitOn(width, height)
  }
  if (data.figures) {
    partsById.clear()
    figures = data.figures.map(newFigure)
    covered = false
  }
  covered = data.covered ?? covered
  if (unit && (data.models || data.size || data.figures)) {
    const pictures = Object.values(models).flatMap((model) => Object.values(model.pictures))
    prepaint(pictures, OVERSAMPLING * unit, requestDraw, figures.length ? PREPAINT_DELAY : 0)
  }
  for (const update of data.updates ?? []) applyUpdate(update)
  if (data.figures) {
    draw()
    requestAnimationFrame(() => postMessage('drawn')) // the drawing shows from the next frame on
  } else requestDraw()
}

function requestDraw() {
  if (!covered) frame ||= requestAnimationFrame(draw)
}

function newFigure({ model: name, place, parts: elements }: Figure): PartState {
  const model = models[name]!
  function newPart(part: Part, [x, y] = [0, 0]): PartState {
    const element = elements.find(({ name }) => name === part.name)
    const state: PartState = {
      model,
      part,
      parts: (part.parts ?? []).map((inner) => newPart(inner)),
      shown: !element?.hidden,
      marks: new Set(),
      x: tweenAt(x),
      y: tweenAt(y),
      turn: tweenAt(0),
      back: tweenAt(0),
      walk: tweenAt(0),
      ring: tweenAt(0),
    }
    if (element) partsById.set(element.id, state)
    return state
  }
  return newPart(model.whole, place)
}

function applyUpdate(update: Update) {
  const part = partsById.get(update[1])
  if (!part) return
  switch (update[0]) {
    case 'show':
      part.shown = update[2]
      break
    case 'place':
      tweenTo(part.x, update[2], update[4], now)
      tweenTo(part.y, update[3], update[4], now)
      break
    case 'turn':
      tweenTo(part.turn, part.turn.to + shortWay(update[2] - part.turn.to), update[3], now)
      break
    case 'mark': {
      const [, , mark, on] = update
      if (on) part.marks.add(mark)
      else part.marks.delete(mark)
      tweenTo(part.walk, Number(part.marks.has('walks')), WALK_TIME, now)
      tweenTo(part.back, retreatDistance(part.marks), RETREAT_TIME, now)
      tweenTo(part.ring, Number(part.marks.has('target')), RING_TIME, now)
      break
    }
    case 'leave':
    case 'play':
      if (update[0] === 'leave') part.shown = false
      part.animation = { name: update[2], since: now, ms: update[3], to: update[4] }
  }
}

/** Limits a rotation to half a turn in either direction. */
const shortWay = (degrees: number) => ((((degrees + 180) % 360) + 360) % 360) - 180

/**
 * How far a creature moves back from the hero while they fight, so that bites stay visible. Wide displays compress the
 * vertical gap between them, so a creature above or below him moves back further.
 */
function retreatDistance(marks: Set<string>): number {
  if (marks.has('fights-beside')) return 168 - (110 * width) / WIDTH / unit
  if (marks.has('fights-above')) return 168 - (110 * height) / HEIGHT / unit
  return 0
}

function draw() {
  cancelAnimationFrame(frame) // `onmessage` may have called this while a frame was requested
  frame = 0
  if (!context) return
  now = performance.now()
  isMoving = false
  const { canvas } = context
  if (canvas.width !== width || canvas.height !== height) Object.assign(canvas, { width, height })
  context.resetTransform()
  context.clearRect(0, 0, width, height)
  const sorted = [...figures].sort((a, b) => zOrderOf(a) - zOrderOf(b))
  for (const figure of [...sorted, ...figures.flatMap(bitingHeads)]) {
    const [x, y] = figure.model.middle
    const left = (read(figure.x) / 100 + x / WIDTH) * width
    const top = (read(figure.y) / 100 + y / HEIGHT) * height
    context.setTransform(unit, 0, 0, unit, left, top)
    drawPart(context, figure)
  }
  if (isMoving) requestDraw()
}

/**
 * The z-order of a figure. Loot of dead creatures is at the bottom, but loot that the hero can take, and a creature that
 * is biting him, are on top of him.
 */
function zOrderOf({ animation, parts: [loot] }: PartState): number {
  if (loot?.marks.has('free')) return loot.marks.has('target') || loot.animation ? 1 : -1
  return isBiting(animation) ? 1 : 0
}

/**
 * Flowers bite only with their heads. These are drawn again on top of the hero, without the ring, while the leaves stay
 * below him.
 */
const bitingHeads = (figure: PartState): PartState[] =>
  figure.parts
    .filter(({ animation }) => figure.shown && isBiting(animation))
    .map((head) => ({ ...figure, parts: [head], ring: tweenAt(0) }))

function isBiting(animation: PartState['animation']): boolean {
  const progress = animation?.name === 'bite' ? (now - animation.since) / animation.ms : 0
  return progress > LUNGE_START && progress < 1
}

/** The current value of a tween. Requests another frame while it runs. */
function read(tween: Tween): number {
  isMoving ||= isRunning(tween, now)
  return valueOf(tween, now)
}

/**
 * Draws a part with its child parts, which inherit `walk`, `bite` and `hit`: how far the limbs swing, and the progress
 * of a bite or a hit, from 0 to 1.
 */
function drawPart(context: OffscreenCanvasRenderingContext2D, state: PartState, walk = 0, bite?: number, hit?: number) {
  const { model, part, animation } = state
  const progress = animation && (now - animation.since) / animation.ms
  const playing = progress !== undefined && progress < 1 ? animation!.name : undefined
  if (!state.shown && playing !== 'fall' && playing !== 'collect') return
  if (part.name === 'loot' && !state.marks.has('free')) return
  isMoving ||= playing !== undefined
  walk += read(state.walk)
  if (playing === 'bite') bite = progress
  const isHit = playing === 'shake' || playing === 'fall'
  if (isHit) hit = progress

  context.save()
  if (part.rest) applyPose(context, part.rest)
  context.rotate(read(state.turn) * DEGREE)
  if (part.retreat) {
    const back = read(state.back)
    context.translate(part.retreat[0] * back, part.retreat[1] * back)
  }
  if (playing === 'collect') moveTowards(context, animation!.to!, progress! ** 2)
  const [x, y] = part.joint ?? [0, 0]
  context.translate(x, y)
  if (part.stride && walk) {
    const swing = walk * Math.sin((now / part.stride.ms) * Math.PI)
    applyPose(context, { y: swing * (part.stride.y ?? 0), turn: swing * (part.stride.turn ?? 0) })
    isMoving = true
  }
  if (part.bite && bite !== undefined) applyPose(context, poseAt(biteKeyframes(part.bite), bite))
  if (playing && playing !== 'bite') applyPose(context, poseAt(animations[playing], progress!))
  context.translate(-x, -y)
  drawRing(context, state)

  const picture = part.picture && model.pictures[part.picture]
  if (picture) {
    if (part.name === 'loot') {
      const scale = scaleOfLoot(picture, playing === 'collect' ? 1 : read(state.ring))
      applyPose(context, { width: scale, height: scale })
    }
    context.drawImage(imageOf(picture), ...picture.area)
    const flash = hit === undefined ? 0 : flashAt(hit)
    if (flash) {
      context.save()
      context.globalAlpha *= flash
      context.drawImage(flatImageOf(picture, model.flash), ...picture.area)
      context.restore()
    }
  }
  for (const inner of state.parts) drawPart(context, inner, walk, bite, hit)
  context.restore()
  const { chips } = model.pictures
  if (!isHit || !chips) return
  context.save()
  applyPose(context, poseAt(flyingChips, hit!))
  context.drawImage(imageOf(chips), ...chips.area)
  context.restore()
}

/** Draws the ring around a target of the hero. For trees and stones, screens/style/things.css does this. */
function drawRing(context: OffscreenCanvasRenderingContext2D, { model, part, ring }: PartState) {
  const closed = read(ring)
  if (!closed) return
  const [left, top, width, height] = model.pictures[part.picture ?? part.parts![0]!.picture!]!.area
  context.save()
  context.globalAlpha *= closed
  context.beginPath()
  const radius = ((part.ring ?? 1) * Math.max(width, height)) / 2 + 14
  context.arc(left + width / 2, top + height / 2, radius * (1.5 - 0.5 * closed), 0, 2 * Math.PI)
  for (const [colour, lineWidth] of [
    ['#2a1b2e', 22],
    ['#ffe14d', 12],
  ] as const) {
    context.strokeStyle = colour
    context.lineWidth = lineWidth
    context.stroke()
  }
  context.restore()
}

/**
 * The scale of loot. Large loot shrinks while its ring closes, and stays small until the hero has taken it. So he is
 * visible below it. `closed` goes from 0 to 1.
 */
const scaleOfLoot = ({ area: [, , width, height] }: Picture, closed: number) =>
  1 - closed * Math.max(0, 1 - LOOT_SIZE / Math.max(width, height))

/** Moves the origin by a share of the distance to a place on the island. */
function moveTowards(context: OffscreenCanvasRenderingContext2D, [x, y]: readonly [number, number], share: number) {
  const target = new DOMPoint((x / 100) * width, (y / 100) * height).matrixTransform(context.getTransform().inverse())
  context.translate(target.x * share, target.y * share)
}

function applyPose(context: OffscreenCanvasRenderingContext2D, pose: Partial<Pose>) {
  const { x, y, turn, width, height, opacity } = { ...STILL, ...pose }
  context.translate(x, y)
  context.rotate(turn * DEGREE)
  context.scale(width, height)
  context.globalAlpha *= opacity
}
