/*
 * Plays the game through its buttons: a saved record opens it, then buttons are touched, time
 * passes and they are lifted. Walking is a dialogue with a path finder, which yields one move at a
 * time and is told where that move left the hero.
 */
import { seeded } from '../src/game/random'
import { islandOf } from '../src/islands'
import { numbered } from '../src/layout/controls'
import type { Island } from '../src/islands/island'
import type { Zone } from '../src/islands/walls'
import { openGame, type HeadlessGame } from '../src/rig'
import { findWay, type Move, turnsTo } from './pathfinding'

/** The record with which CONTINUE opens this island. */
export const lastOn = (island: number) => ({
  objStartWindowKey: { [`btnContinue${island}`]: true, gameStartFlag: true },
})

/** Continues a saved game on an island. */
export function continueOn(island: number, store: Record<string, unknown> = {}, seed = 1): HeadlessGame {
  // What the caller stores is spread last, so it wins over the record from lastOn.
  const game = openGame({ store: { ...lastOn(island), ...store }, random: seeded(seed) })
  game.touch(`btn-sw-continue${island}`)
  return game
}

export function hold(game: HeadlessGame, button: string, ms: number) {
  game.touch(button)
  game.advance(ms)
  game.lift(button)
}

/**
 * The id depends on the current screen, so ask for it again after a change of island.
 */
export const forwards = (game: HeadlessGame) => numbered('joystik-top{n}', game.screen as number)
export const backwards = (game: HeadlessGame) => numbered('joystik-bottom{n}', game.screen as number)

function press(game: HeadlessGame, { button, ms }: Move) {
  hold(game, { forwards: forwards(game), left: 'btn-left', right: 'btn-right_1_' }[button], ms + 1)
}

/**
 * A turn takes 80 ms and the sign picks the side: 5 turns hold the right button for 401 ms, while
 * 0 touches nothing.
 */
export function turnTo(game: HeadlessGame, heading: number) {
  const turns = turnsTo(heading, game.place('game-char').rotate)
  if (turns) hold(game, turns > 0 ? 'btn-right_1_' : 'btn-left', 80 * Math.abs(turns) + 1)
}

/** Walks into a zone of the island, only by touching buttons. Returns whether the hero got there. */
export function walkTo(game: HeadlessGame, goal: Zone, shouldStop = () => false): boolean {
  const island = islandOf(game.screen as number)!
  // A thing without a stored health counts as standing, for the fallback is 1.
  const health = game.store()[`objHealthLoc${island.number}Key`] as Record<string, number> | undefined
  const isDestroyed = (name: string) => {
    const thing = island.things.find((thing) => thing.name === name)
    return thing !== undefined && (health?.[thing.healthField] ?? 1) <= 0
  }
  const way = findWay(island, goal, isDestroyed)
  // The first call only starts the generator, so there is no place to hand over yet.
  let move = way.next()
  while (!move.done) {
    press(game, move.value)
    // The way was planned for one island, so it is worthless on another screen.
    if (game.screen !== island.number || shouldStop()) return false
    move = way.next(game.place('game-char'))
  }
  return move.value
}

export const zoneOf = (island: Island, wall: string): Zone => island.walls.find(({ name }) => name === wall)!.boxes[0]!
