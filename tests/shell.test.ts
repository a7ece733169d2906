/*
 * Drives whole games through the rig to pin down what is saved, which start buttons appear, and
 * how volumes, doors, healing and controls behave. Most tests open a game from a prepared store,
 * touch buttons, advance the clock, and compare the store, the texts or the hero's place with
 * exact values. Time moves only when a test advances it, so limits can be checked to the
 * millisecond.
 */
import { describe, expect, it } from 'vitest'
import { loadRecords } from '../src/game/records'
import { islandOf } from '../src/islands'
import { openGame } from '../src/rig'
import { continueOn, forwards } from './play'

const startButtons = ['sw-start', 'sw-newgame', ...Array.from({ length: 28 }, (_, i) => `sw-continue${i + 1}`)]

describe('the saved game', () => {
  it('holds only the island and the health at first', () => {
    const game = openGame()
    game.touch('sw-start')
    expect(game.store()).toEqual({
      objStartWindowKey: { btnContinue1: true, gameStartFlag: true },
      objHealthCharKey: { healthNumber: 40 },
    })
    expect(game.place('game-char')).toEqual({ x: 21.5, y: 61.8, rotate: 15 })
  })

  // The storage returns the same text for every key, so one text is tried on all records at once.
  // Without a text, load gives the initial values to compare with.
  const load = (text?: string) => loadRecords({ get: () => text, set() {}, clear() {} }, islandOf(1)!).records
  it.each([
    '',
    '{"x":',
    'null',
    '7',
    '"x"',
    '[1]',
    '{}',
    '{"x":"3","speed":null,"healthNumber":"9","ex1PutonFlag":1,"stoneFlag2":"no","healthCliff2":{},"effectsVolumeNumber":true}',
    '{"x":1e5,"y":-40,"rotate":7}',
    '{"flagTalkMerchant1":9,"choiceWeaponFlag":"axe","transPoint":[2],"luck":7}',
    '{"__proto__":{"x":3}}',
    '{"hasOwnProperty":true}',
    '{"natureVolumeNumber":1e39,"effectsVolumeNumber":-1}',
  ])('gives the initial values for a record that contains %j', (text) => {
    expect(load(text)).toEqual(load())
  })

  it('gives the initial values only for the invalid fields of a record', () => {
    // The valid speed is kept, while speedX is no number and falls back alone.
    const { objStatus } = load()
    expect(load('{"speed":0.7,"speedX":"fast"}').objStatus).toEqual({ ...objStatus, speed: 0.7 })
  })
})

describe('the start screen', () => {
  it.each([
    { record: undefined, buttons: ['sw-start'], opens: 1 },
    { record: { gameStartFlag: false, btnContinue7: true }, buttons: ['sw-start'], opens: 1 },
    { record: { btnContinue7: true, gameStartFlag: true }, buttons: ['sw-newgame', 'sw-continue7'], opens: 7 },
    { record: { btnContinue7: false, gameStartFlag: true }, buttons: ['sw-newgame', 'sw-continue1'], opens: 1 },
  ])('shows $buttons if the saved record is $record', ({ record, buttons, opens }) => {
    const game = openGame({ store: record && { objStartWindowKey: record } })
    // The filter keeps the order of startButtons, so a continue button comes last and is the one
    // touched below.
    expect(startButtons.filter((id) => game.shown(id))).toEqual(buttons)
    game.touch(buttons.at(-1)!)
    expect(game.screen).toBe(opens)
    // The record is written anew with just the opened island: if btnContinue7 was false, island 1
    // opens and btnContinue7 is gone.
    expect(game.store().objStartWindowKey).toEqual({ [`btnContinue${opens}`]: true, gameStartFlag: true })
  })

  it('deletes the saved game with RESET PROGRESS, but not in the first second', () => {
    const game = continueOn(7, { objMoneyKey: { moneyNumber: 5 }, objHealthLoc1Key: { healthCliff2: 0 } })
    game.touch('game-btn-options')
    game.touch('btn-exit-game')
    // No time has passed since the start screen came up, so this touch must do nothing; the same
    // touch after 1000 ms deletes everything.
    game.touch('btn-sw-newgame')
    expect(game.store().objMoneyKey).toEqual({ moneyNumber: 5 })
    game.advance(1000)
    game.touch('btn-sw-newgame')
    expect(game.store()).toEqual({})
    game.touch('btn-sw-start')
    // Both values come from the new game: the 5 coins are gone, and cliff2, stored with health 0,
    // stands again.
    expect([game.text('money'), game.shown('cliff2')]).toEqual(['0', true])
  })
})

// The stored volume is not rounded, only its text is. Ten steps of 0.1 down from 1 leave
// 1.3877787807814457e-16, shown as 0.0, and the eleventh stops at exactly 0. Upwards, ten steps
// give 0.9999999999999999 and further ones stop at 1.
describe('the volumes', () => {
  it.each([
    { start: 1, button: 'minus', touches: 3, volume: 0.7000000000000001, text: '0.7' },
    { start: 1, button: 'minus', touches: 10, volume: 1.3877787807814457e-16, text: '0.0' },
    { start: 1, button: 'minus', touches: 11, volume: 0, text: '0.0' },
    { start: 0, button: 'plus', touches: 10, volume: 0.9999999999999999, text: '1.0' },
    { start: 0, button: 'plus', touches: 12, volume: 1, text: '1.0' },
  ])('change from $start to $text after $touches touches on $button', ({ start, button, touches, volume, text }) => {
    const game = continueOn(1, { objVolumeKey: { natureVolumeNumber: 0.5, effectsVolumeNumber: start } })
    game.touch('game-btn-options')
    for (let times = 0; times < touches; times++) game.touch(`btn-volume-effects-${button}`)
    expect(game.store().objVolumeKey).toEqual({ natureVolumeNumber: 0.5, effectsVolumeNumber: volume })
    expect([game.text('quantity-nature-volume'), game.text('quantity-effects-volume')]).toEqual(['0.5', text])
  })
})

describe('doors', () => {
  it('lead to the opposite edge, stop the hero, and request an ad every fourth time', () => {
    const ways = [
      { door: 'btn-door1-1_1_', to: 3, place: { x: 72.5, y: 88, rotate: 0 } },
      { door: 'btn-door1-2_1_', to: 1, place: { x: 22.3, y: -1.8, rotate: 0 } },
    ]
    let game = continueOn(1, { objKey: { x: 20, y: 5, rotate: 0 } })
    let ads = 0
    for (let count = 1; count <= 9; count++) {
      // Odd counts go from island 1 to 3, even ones back again.
      const { door, to, place } = ways[(count - 1) % 2]!
      // This button is never lifted, so the exact place half a second after the door proves that
      // passing it stops the walk.
      game.touch(forwards(game))
      game.advance(50)
      game.touch(door)
      game.advance(500)
      expect([game.screen, game.place('game-char')]).toEqual([to, place])
      // Each round is a new game with its own number of ads, hence the sum. Over nine doors it
      // rises at the fourth and the eighth.
      ads += game.ads
      expect(ads).toBe(Math.floor(count / 4))
      game = continueOn(to, game.store()) // a restart keeps the count
    }
  })
})

it.each([
  { island: 4, healths: ['31', '31', '32'] },
  { island: 5, healths: ['30', '30', '31'] },
])('on island $island, a hero with 30 health has $healths after 0, 10.999 and 11 seconds', ({ island, healths }) => {
  // Continuing on island 4 gives one health at once, on island 5 none; on both the next point
  // comes after 11 seconds.
  const game = continueOn(island, { objHealthCharKey: { healthNumber: 30 }, objKey: { x: 10, y: 40, rotate: 0 } })
  // These are steps, not points in time: they add up to 0, 10,999 and 11,000 ms.
  const seen = [0, 10_999, 1].map((ms) => {
    game.advance(ms)
    return game.text('btn-menu4')
  })
  expect(seen).toEqual(healths)
})

describe('the controls', () => {
  // A step takes 50 ms and a turn of 15 degrees 80 ms. With up held, a finger on down changes
  // nothing, but lifting it ends the walk: 200 ms make 4 steps up. Walking and turning end
  // separately: in the last row, right is held for 520 ms in all, which makes 6 turns, from 15 to
  // 105.
  const buttons = { up: 'joystik-top', down: 'joystik-bottom', left: 'btn-left', right: 'btn-right_1_' }

  // '+up' puts a finger on a button, '-up' lifts it, and a number is the time in ms until the next move.
  it.each([
    { moves: '+up 49 -up 500', steps: 0, rotate: 15 },
    { moves: '+up 100 +down 100 -down 500', steps: 4, rotate: 15 },
    { moves: '+down 100 +up 100 -down 500', steps: -4, rotate: 15 },
    { moves: '+right 79 -right 500', steps: 0, rotate: 15 },
    { moves: '+right 160 +left 80 -left 500', steps: 0, rotate: 60 },
    { moves: '+right 1840', steps: 0, rotate: 0 },
    { moves: '+left 1920', steps: 0, rotate: -345 },
    { moves: '+left 2000', steps: 0, rotate: 0 },
    { moves: '+up 50 +right 20 -up 500 -right 500', steps: 1, rotate: 105 },
  ])('walk and turn the hero while fingers hold them: $moves', ({ moves, steps, rotate }) => {
    const game = continueOn(1)
    for (const move of moves.split(' ')) {
      // For a number, the text without its first character names no button, so the move counts as
      // time: 49 leaves 9.
      const button = buttons[move.slice(1) as keyof typeof buttons]
      if (!button) game.advance(Number(move))
      else if (move[0] === '+') game.touch(button)
      else game.lift(button)
    }
    const place = game.place('game-char')
    // Each step lowers y by 0.576, so 4 steps lead from 61.8 to 59.496; the comparison allows for
    // rounding.
    expect(place.y).toBeCloseTo(61.8 - 0.96 * 0.6 * steps)
    // A full circle is taken off only when 360 is reached in either direction: 23 turns right from
    // 15 give 0, 24 left give -345, and 25 left give 0.
    expect(place.rotate).toBe(rotate)
    // The place is saved only once the hero has stepped or turned, so a touch that is too short
    // stores none.
    expect('objKey' in game.store()).toBe(steps !== 0 || rotate !== 15)
  })
})
