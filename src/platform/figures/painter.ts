/**
 * Draws the figures of an island: the hero and the creatures. It runs in a thread of its own, so that they move evenly
 * whatever the game is doing, and draws only while something moves.
 */
import type { Movement, Pictures } from '../phone'
import { HEIGHT, unitOn, WIDTH } from '../units'
import { type Glide, glideTo, isGliding, seen, standAt } from './glide'
import type { Model, Part, Pose } from './model'
import { biting, flashAt, flying, movements, poseIn, STILL, STRIKE } from './movements'
import { flatImageOf, forgetImages, imageOf, paintAhead } from './paint'

/** What the page tells the painter. */
export interface Message {
  /** All kinds of figures, as JSON. */
  models?: string
  /** The width and height of the island in pixels. */
  size?: readonly [width: number, height: number]
  /** What it draws on. */
  canvas?: OffscreenCanvas
  /** Who is on the island that shows. */
  figures?: Figure[]
  /** What the game tells its pictures, in order. */
  calls?: Call[]
  /** Nobody sees them for a while. */
  covered?: boolean
}
export type Call = { [Name in Told]: [Name, ...Required<Parameters<Pictures[Name]>>] }[Told]
type Told = 'show' | 'place' | 'turn' | 'mark' | 'play' | 'leave'

export interface Figure {
  model: string
  /** In percent of the island's width and height. */
  place: [x: number, y: number]
  /** The ids by which the game knows its parts. */
  parts: { id: string; name: string; hidden: boolean }[]
}

/** A part of a figure as it is now. */
interface Actor {
  model: Model
  part: Part
  parts: Actor[]
  shown: boolean
  looks: Set<string>
  movement?: { name: Movement; since: number; ms: number; to?: readonly [x: number, y: number] }
  x: Glide
  y: Glide
  turn: Glide
  /** How far it has drawn back from whom it fights. */
  back: Glide
  /** How much it swings its limbs, from 0 to 1. */
  walk: Glide
  /** How far the ring has closed around what the hero can hit or take, from 0 to 1. */
  ring: Glide
}

const STOP = 100 // ms until a limb rests
const DRAW_BACK = 200 // ms
const RING = 150 // ms
const SETTLED = 1000 // ms after which an island that opened leaves time for others
const DEGREE = Math.PI / 180
const SHARPER = 1.25 // a picture is painted larger than it is shown, as it will be turned

let models: Record<string, Model> = {}
let pen: OffscreenCanvasRenderingContext2D | undefined
let figures: Actor[] = []
const actors = new Map<string, Actor>()
let [width, height] = [0, 0]
/** The pixels of a unit of the island's picture, for what keeps its shape on every display. */
let unit = 0
let now = 0
let frame = 0
let moves = false
let covered = false

onmessage = ({ data }: MessageEvent<Message>) => {
  now = performance.now()
  if (data.canvas) {
    pen = data.canvas.getContext('2d')!
    data.canvas.oncontextrestored = () => {
      forgetImages()
      wake()
    }
  }
  if (data.models) models = JSON.parse(data.models) as typeof models
  if (data.size) {
    ;[width, height] = data.size
    unit = unitOn(width, height)
  }
  if (data.figures) {
    actors.clear()
    figures = data.figures.map(enter)
    covered = false
  }
  covered = data.covered ?? covered
  if (unit && (data.models || data.size || data.figures)) {
    const pictures = Object.values(models).flatMap((model) => Object.values(model.pictures))
    paintAhead(pictures, SHARPER * unit, wake, figures.length ? SETTLED : 0)
  }
  for (const call of data.calls ?? []) hear(call)
  if (data.figures) draw()
  else wake()
}

function wake() {
  if (!covered) frame ||= requestAnimationFrame(draw)
}

function enter({ model: name, place, parts: names }: Figure): Actor {
  const model = models[name]!
  function become(part: Part, [x, y] = [0, 0]): Actor {
    const named = names.find(({ name }) => name === part.name)
    const actor: Actor = {
      model,
      part,
      parts: (part.parts ?? []).map((inner) => become(inner)),
      shown: !named?.hidden,
      looks: new Set(),
      x: standAt(x),
      y: standAt(y),
      turn: standAt(0),
      back: standAt(0),
      walk: standAt(0),
      ring: standAt(0),
    }
    if (named) actors.set(named.id, actor)
    return actor
  }
  return become(model.whole, place)
}

function hear(call: Call) {
  const actor = actors.get(call[1])
  if (!actor) return
  switch (call[0]) {
    case 'show':
      actor.shown = call[2]
      break
    case 'place':
      glideTo(actor.x, call[2], call[4], now)
      glideTo(actor.y, call[3], call[4], now)
      break
    case 'turn':
      glideTo(actor.turn, actor.turn.to + shortWay(call[2] - actor.turn.to), call[3], now)
      break
    case 'mark': {
      const [, , look, on] = call
      if (on) actor.looks.add(look)
      else actor.looks.delete(look)
      glideTo(actor.walk, Number(actor.looks.has('walks')), STOP, now)
      glideTo(actor.back, distanceBack(actor.looks), DRAW_BACK, now)
      glideTo(actor.ring, Number(actor.looks.has('target')), RING, now)
      break
    }
    case 'leave':
    case 'play':
      if (call[0] === 'leave') actor.shown = false
      actor.movement = { name: call[2], since: now, ms: call[3], to: call[4] }
  }
}

const shortWay = (degrees: number) => ((((degrees + 180) % 360) + 360) % 360) - 180

/** Who fights draws back, so that his bite is seen. A display that is flat brings them closer above each other. */
function distanceBack(looks: Set<string>): number {
  if (looks.has('fights-beside')) return 168 - (110 * width) / WIDTH / unit
  if (looks.has('fights-above')) return 168 - (110 * height) / HEIGHT / unit
  return 0
}

function draw() {
  cancelAnimationFrame(frame) // of the next one, if this is one in between
  frame = 0
  if (!pen) return
  now = performance.now()
  moves = false
  const { canvas } = pen
  if (canvas.width !== width || canvas.height !== height) Object.assign(canvas, { width, height }) // which clears it
  pen.resetTransform()
  pen.clearRect(0, 0, width, height)
  for (const figure of [...figures].sort((a, b) => rankOf(a) - rankOf(b))) {
    const [x, y] = figure.model.middle
    const left = (read(figure.x) / 100 + x / WIDTH) * width
    const top = (read(figure.y) / 100 + y / HEIGHT) * height
    pen.setTransform(unit, 0, 0, unit, left, top)
    drawPart(pen, figure)
  }
  if (moves) wake()
}

/**
 * The higher ones are drawn over the others. The loot of a dead creature lies beneath the living, but the hero covers
 * neither loot that he can take nor the head that bites him.
 */
function rankOf({ movement, parts: [loot] }: Actor): number {
  if (loot?.looks.has('free')) return loot.looks.has('target') || loot.movement ? 1 : -1
  const bite = movement?.name === 'bite' ? (now - movement.since) / movement.ms : 0
  return bite > STRIKE && bite < 1 ? 1 : 0
}

/** Where something is that may be on its way. */
function read(glide: Glide): number {
  moves ||= isGliding(glide, now)
  return seen(glide, now)
}

/** `walk`, `bite` and `hit` are those of the figure: how much it swings its limbs, and how far a bite or a hit has come. */
function drawPart(pen: OffscreenCanvasRenderingContext2D, actor: Actor, walk = 0, bite?: number, hit?: number) {
  const { model, part, movement } = actor
  const share = movement && (now - movement.since) / movement.ms
  const playing = share !== undefined && share < 1 ? movement!.name : undefined
  if (!actor.shown && playing !== 'fall' && playing !== 'collect') return
  if (part.name === 'loot' && !actor.looks.has('free')) return
  moves ||= playing !== undefined
  walk += read(actor.walk)
  if (playing === 'bite') bite = share
  const isHit = playing === 'shake' || playing === 'fall'
  if (isHit) hit = share

  pen.save()
  if (part.rest) move(pen, part.rest)
  pen.rotate(read(actor.turn) * DEGREE)
  if (part.retreat) {
    const back = read(actor.back)
    pen.translate(part.retreat[0] * back, part.retreat[1] * back)
  }
  if (playing === 'collect') moveTowards(pen, movement!.to!, share! ** 2)
  const [x, y] = part.joint ?? [0, 0]
  pen.translate(x, y)
  if (part.stride && walk) {
    const swing = walk * Math.sin((now / part.stride.ms) * Math.PI)
    move(pen, { y: swing * (part.stride.y ?? 0), turn: swing * (part.stride.turn ?? 0) })
    moves = true
  }
  if (part.bite && bite !== undefined) move(pen, poseIn(biting(part.bite), bite))
  if (playing && playing !== 'bite') move(pen, poseIn(movements[playing], share!))
  pen.translate(-x, -y)
  drawRing(pen, actor)

  const picture = part.picture && model.pictures[part.picture]
  if (picture) {
    pen.drawImage(imageOf(picture), ...picture.area)
    const flash = hit === undefined ? 0 : flashAt(hit)
    if (flash) {
      pen.save()
      pen.globalAlpha *= flash
      pen.drawImage(flatImageOf(picture, model.flash), ...picture.area)
      pen.restore()
    }
  }
  for (const inner of actor.parts) drawPart(pen, inner, walk, bite, hit)
  pen.restore()
  const { chips } = model.pictures
  if (!isHit || !chips) return
  pen.save()
  move(pen, poseIn(flying, hit!))
  pen.drawImage(imageOf(chips), ...chips.area)
  pen.restore()
}

/** The ring around what the hero can hit or take. That of trees and stones is in screens/style/things.css. */
function drawRing(pen: OffscreenCanvasRenderingContext2D, { model, part, ring }: Actor) {
  const closed = read(ring)
  if (!closed) return
  const [left, top, width, height] = model.pictures[part.picture ?? part.parts![0]!.picture!]!.area
  pen.save()
  pen.globalAlpha *= closed
  pen.beginPath()
  const radius = ((part.ring ?? 1) * Math.max(width, height)) / 2 + 14
  pen.arc(left + width / 2, top + height / 2, radius * (1.5 - 0.5 * closed), 0, 2 * Math.PI)
  for (const [colour, line] of [
    ['#2a1b2e', 22],
    ['#ffe14d', 12],
  ] as const) {
    pen.strokeStyle = colour
    pen.lineWidth = line
    pen.stroke()
  }
  pen.restore()
}

/** Moves by a share of the way to a place on the island. */
function moveTowards(pen: OffscreenCanvasRenderingContext2D, [x, y]: readonly [number, number], share: number) {
  const goal = new DOMPoint((x / 100) * width, (y / 100) * height).matrixTransform(pen.getTransform().inverse())
  pen.translate(goal.x * share, goal.y * share)
}

function move(pen: OffscreenCanvasRenderingContext2D, pose: Partial<Pose>) {
  const { x, y, turn, width, height, opacity } = { ...STILL, ...pose }
  pen.translate(x, y)
  pen.rotate(turn * DEGREE)
  pen.scale(width, height)
  pen.globalAlpha *= opacity
}
