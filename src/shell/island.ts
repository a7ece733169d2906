import { useFoodFun } from '../character/food'
import { hpReg, scheduleRegeneration } from '../character/health'
import { showBag, showEquipment, showNumbers, showQuickFood } from '../character/look'
import { statusChar } from '../character/status'
import { choiceWeaponFun, setDamage, toolAtArrival, wornTool } from '../character/tool'
import { rotateEnd, rotateLeft, rotateRight } from '../character/turn'
import { fadeControlOver, showPlace } from '../character/place'
import { loadRecords, type Records } from '../game/records'
import { type Creature, type Handler, healthOf, isAlive, type Visit } from '../game/visit'
import { holds } from '../game/walls'
import { coversOf, numbered } from '../layout/controls'
import type { Island } from '../islands/island'
import { isFlower, isWalker } from '../islands/things'
import { menuTouches } from '../menu'
import type { Phone } from '../platform/phone'
import { peopleTouches, tradeTouches } from '../trade'
import { showHealth } from '../world/buttons'
import { byStrength, newCreature } from '../world/creatures'
import { animFlower } from '../world/flowers'
import { healCreatures } from '../world/heal'
import { ataks } from '../world/hits'
import { takes } from '../world/loot'
import { moveBackStart, moveEnd, moveStart } from '../world/walk'
import { animWalker } from '../world/walkers'
import { showWarriors } from '../world/warriors'
import { barriersOf, solidsOf } from './barriers'
import { transitions } from './doors'
import { applyVolumes, menuOptions, openOptions } from './options'
import { dispatch, type OpenScreen, type Touches } from './touches'

const GRACE_PERIOD = 3000 // ms, in which a creature ignores a hero who arrives on top of it

/** Opens an island as the hero left it, and starts its creatures. */
export function openIsland(phone: Phone, island: Island): OpenScreen {
  phone.ads.start()
  phone.pictures.show('game-loading', false)

  const { records, found } = loadRecords(phone.store, island)
  const flowers = island.things.filter(isFlower).sort(byStrength).map(newCreature)
  const walkers = island.things.filter(isWalker).map(newCreature)
  const visit = newVisit(phone, island, records, [...flowers, ...walkers])

  phone.sounds.volume('nature', records.objVolume.natureVolumeNumber)
  phone.sounds.volume('effects', records.objVolume.effectsVolumeNumber)
  if (found.has('objVolume')) applyVolumes(visit)
  phone.sounds.play(island.natureSound)

  showThings(visit)
  for (const creature of visit.creatures.values()) fadeControlOver(visit, creature)
  for (const flower of flowers) animFlower(visit, flower)
  for (const walker of walkers) {
    phone.pictures.place(walker.thing.whole, walker.x, walker.y) // dead ones lie here, too
    walker.solids = solidsOf(walker.thing, visit)
    walker.unaware = holds(walker.thing.take, records.obj, walker)
    if (walker.unaware) phone.clock.after(GRACE_PERIOD, () => (walker.unaware = false))
    animWalker(visit, walker)
  }
  arrive(visit)
  if (island.healsLater) scheduleRegeneration(visit)
  else hpReg(visit)
  if (visit.creatures.size) healCreatures(visit)

  const forwards = numbered('joystik-top{n}', island.number)
  const backwards = numbered('joystik-bottom{n}', island.number)
  const touches = {
    ...bind(visit, { ...touchHandlers, [forwards]: moveStart, [backwards]: moveBackStart }),
    ...buttonsOf(visit),
    ...peopleTouches(visit),
  }
  const lifts = bind(visit, { ...liftHandlers, [forwards]: moveEnd, [backwards]: moveEnd })
  return { touch: (path) => dispatch(touches, path), lift: (path) => dispatch(lifts, path) }
}

function newVisit(phone: Phone, island: Island, records: Records, creatureList: Creature[]): Visit {
  const creatures = new Map(creatureList.map((creature) => [creature.thing.name, creature]))
  return {
    island,
    phone,
    records,
    creatures,
    barriers: barriersOf(island, creatures),
    covers: coversOf(island),
    attackable: new Map(),
    arrived: false,
    moveFlag: false,
    rotateFlag: false,
    activeCharAnimAtak: false,
    talkCooldown: false,
    tool: 'hack',
    menu: { list: 'weapons', merchants: new Set() },
  }
}

const bind = (visit: Visit, handlers: Record<string, Handler>): Touches =>
  Object.fromEntries(Object.entries(handlers).map(([id, handler]) => [id, (hit) => handler(visit, hit)]))

/** The buttons for attacking, taking loot and leaving by a door. */
function buttonsOf(visit: Visit): Touches {
  const { things, doors } = visit.island
  return Object.fromEntries([
    ...things.map((thing) => [thing.attackHit, () => ataks(visit, thing)]),
    ...things.map((thing) => [thing.takeHit, () => takes(visit, thing)]),
    ...doors.map((door) => [door.hit, () => transitions(visit, door)]),
  ])
}

/** Hides what is destroyed or taken, and fills the other health bars. */
function showThings(visit: Visit) {
  const { island, records, phone } = visit
  for (const thing of island.things) {
    if (isAlive(visit, thing)) showHealth(visit, thing, healthOf(visit, thing))
    else {
      phone.pictures.show(thing.picture, false)
      phone.pictures.mark(thing.loot, 'free', true)
    }
    if (!records.objFlagTakeLoc[thing.takeField]) phone.pictures.show(thing.loot, false)
  }
  showWarriors(visit)
}

/** Puts the hero where he was, with everything that he carries and wears. */
function arrive(visit: Visit) {
  const { records } = visit
  visit.tool = toolAtArrival(visit)
  if (records.objChoiceWeapon.choiceWeaponFlag || wornTool(visit, visit.tool)) setDamage(visit)
  showPlace(visit)
  visit.arrived = true
  showNumbers(visit)
  showBag(visit)
  showQuickFood(visit)
  showEquipment(visit)
}

const touchHandlers: Record<string, Handler> = {
  'btn-right_1_': rotateRight,
  'btn-left': rotateLeft,
  'game-btns-choice-weapons': choiceWeaponFun,
  'game-btns-use-food': useFoodFun,
  'game-btn-options': openOptions,
  'game-options': menuOptions,
  'menu-status': statusChar,
  ...menuTouches,
  ...tradeTouches,
}
const liftHandlers: Record<string, Handler> = {
  'btn-right_1_': rotateEnd,
  'btn-left': rotateEnd,
}
