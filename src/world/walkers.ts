import { hanaCharu } from '../character/death'
import { fadeControlOver } from '../character/place'
import { type CreatureOf, isAlive, isDying, type Visit } from '../game/visit'
import { boxAt, bypass, holds, keepOut, type Step } from '../game/walls'
import { walkerKinds } from '../islands/kinds'
import type { Walker } from '../islands/things'
import { startBite } from './bite'
import { showAttack } from './buttons'
import { keepDistance, facing, noticesDeath } from './creatures'

const TICK = 100
const LONGEST_RUN = 100 // ticks in one direction
const DIRECTIONS = 32 // 24 are 15 degrees apart, clockwise from the right; the others mean a rest
const WALKING_DIRECTIONS = 24
// The horizontal part of a step in each direction. The vertical part is that of the direction 270 degrees further.
const UNITS = [3, 3, 3, 3, 2, 1, 0, -1, -2, -3, -3, -3, -3, -3, -3, -3, -2, -1, 0, 1, 2, 3, 3, 3]

/** The next step of a turtle or crab, from the rotation of its sprite. */
function stepOf({ thing, rotate }: CreatureOf<Walker>): Step {
  const { speed, right } = walkerKinds[thing.kind]
  const direction = ((rotate - right + 360) % 360) / 15
  return [UNITS[direction]! * speed, UNITS[(direction + 18) % WALKING_DIRECTIONS]! * speed]
}

/** One tick of a turtle or crab: it roams, or bites the hero. All of them stop when he dies. */
export function animWalker(visit: Visit, creature: CreatureOf<Walker>) {
  const { thing } = creature
  const dying = isDying(visit)
  if (!dying && creature.roams && isAlive(visit, thing)) roam(visit, creature)
  else {
    visit.phone.pictures.mark(thing.whole, 'walks', false)
    if (!dying && isAlive(visit, thing)) {
      creature.delay = walkerKinds[thing.kind].bitePeriod
      startBite(visit, creature)
    }
  }
  if (dying && noticesDeath(visit, thing)) hanaCharu(visit)
  visit.phone.clock.after(creature.delay, () => animWalker(visit, creature))
}

function roam(visit: Visit, creature: CreatureOf<Walker>) {
  const { random, pictures } = visit.phone
  const { thing } = creature
  const before = { x: creature.x, y: creature.y }
  creature.delay = TICK
  if (creature.stepCount > 0) creature.stepCount--
  else {
    creature.stepCount = Math.floor(LONGEST_RUN * random())
    creature.direction = Math.floor(DIRECTIONS * random())
  }
  const walks = creature.direction < WALKING_DIRECTIONS
  if (walks) {
    creature.rotate = (15 * creature.direction + walkerKinds[thing.kind].right) % 360
    const [x, y] = stepOf(creature)
    creature.x += x
    creature.y += y
  }
  for (const solid of creature.solids) {
    const box = boxAt(solid, creature)
    if (box) for (const side of box.push) bypass(creature, stepOf(creature), side)
  }
  if (visit.arrived) meetHero(visit, creature)
  keepOut(creature, before, creature.solids)
  pictures.mark(thing.whole, 'walks', walks)
  pictures.turn(thing.whole, creature.rotate, TICK)
  pictures.place(thing.whole, creature.x, creature.y, TICK)
  if (walks) fadeControlOver(visit, creature)
}

/**
 * A creature that walks into the hero stops, turns to him, and bites at its next tick. One that walks out of his reach can
 * no longer be attacked.
 */
function meetHero(visit: Visit, creature: CreatureOf<Walker>) {
  const { obj } = visit.records
  const { thing } = creature
  const { notice } = walkerKinds[thing.kind]
  const side = boxAt({ boxes: notice, origin: obj }, creature)?.push[0]
  if (!side && !holds(thing.take, obj, creature)) {
    creature.unaware = false
    showAttack(visit, thing, false)
  }
  if (!side || creature.unaware) return
  bypass(creature, stepOf(creature), side)
  creature.roams = false
  keepDistance(visit, creature, side)
  creature.rotate = (facing(thing, side) + 180) % 360
}
