/*
 * Runs a flower as an endless chain of ticks, each scheduling the next after creature.delay. The
 * roams flag, which engage and release switch, decides between biting and looking around.
 */
import { hanaCharu } from '../character/death'
import { type CreatureOf, isAlive, isDying, type Visit } from '../game/visit'
import { flowerKinds } from '../islands/kinds'
import type { Flower } from '../islands/things'
import { startBite } from './bite'

const TICK = 100
const LONGEST_RUN = 50 // ticks in one direction
const ANGLE = 2 // degrees per tick

/** One tick of a flower: it looks around, or bites the hero beside it. */
export function animFlower(visit: Visit, creature: CreatureOf<Flower>) {
  if (isDying(visit)) hanaCharu(visit)
  else if (!creature.roams) {
    creature.delay = flowerKinds[creature.thing.kind].bitePeriod
    if (isAlive(visit, creature.thing)) startBite(visit, creature)
  } else if (!flowerKinds[creature.thing.kind].waits) {
    creature.delay = TICK
    lookAround(visit, creature)
  }
  // A flower that waits takes no branch while it roams, so it keeps its last delay, which is
  // bitePeriod after a fight.
  visit.phone.clock.after(creature.delay, () => animFlower(visit, creature))
}

function lookAround({ phone: { random, pictures } }: Visit, creature: CreatureOf<Flower>) {
  if (creature.stepCount > 0) creature.stepCount--
  else {
    // The drawing tick turns too: a random 0.5 gives 25, so 26 ticks in one direction.
    creature.stepCount = Math.floor(LONGEST_RUN * random())
    creature.direction = Math.floor(3 * random()) - 1
  }
  creature.rotate += ANGLE * creature.direction
  pictures.turn(creature.thing.head, creature.rotate, TICK)
}
