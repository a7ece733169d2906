import './screens/style/index.css'
import { islandOf } from './islands'
import { fitControls } from './layout/controls'
import { noAds } from './platform/ads'
import { keepGame, takeDisplay } from './platform/app'
import { driveClock, makeClock } from './platform/clock'
import { openFigures } from './platform/figures'
import { openGallery, takeNewVersion } from './platform/gallery'
import { openIdle } from './platform/idle'
import type { Pictures, ScreenName } from './platform/phone'
import { browserPictures } from './platform/pictures'
import { openSounds } from './platform/sounds'
import { openStage } from './platform/stage'
import { openStore } from './platform/store'
import { watchTouches } from './platform/touch'
import { runGame } from './shell/game'
import { islandToContinue } from './shell/start'

const root = document.getElementById('stage')!
const folder = root.dataset.pictures!
const picture = openGallery(folder)
const idle = openIdle()
const stage = openStage(root, islandPicture, idle)
const figures = openFigures(root)
const sounds = openSounds()
const clock = makeClock()
const happen = driveClock(clock)
const models = picture('figures.json').then(figures.learn)
void picture('controls.html')
const store = await openStore(() => happen(game.start))

/** An island with all that lies over it, but for the menu, which comes in a moment after it shows. */
async function islandPicture(island: number): Promise<string> {
  const [own, controls] = await Promise.all([picture(islandFile(island)), picture('controls.html'), models])
  return own + fitControls(controls, islandOf(island)!)
}
const islandFile = (island: number) => `island${island}.html`
const MENU = 'menu.html'
const PATIENCE = 250 // ms
const LONG_WAIT = 3000 // ms, after which the host may no longer have this version's pictures
const islandToStart = () => islandToContinue(store) ?? 1

/** Puts up a screen, and prepares what may be needed next. */
async function show(name: ScreenName, ready: (pictures: Pictures) => void) {
  if (name === 'start') {
    const screen = stage.showStart()
    figures.leave()
    happen(() => ready(browserPictures(screen)))
    await stage.preload(islandToStart())
    void picture(MENU)
    return
  }
  const waiting = [setTimeout(showWaiting, PATIENCE), setInterval(takeNewVersion, LONG_WAIT, folder)]
  const screen = await stage.open(name)
  waiting.forEach(clearTimeout)
  if (!screen) return
  const pictures = browserPictures(screen)
  const all = figures.enter(screen.querySelector('#figures')!, pictures)
  happen(() => ready(preloading(all, name)))
  for (const { to } of islandOf(name)!.doors) void picture(islandFile(to))
  const menu = await picture(MENU)
  await idle.turn()
  if (stage.shows(screen)) pictures.add(menu)
}

/** Preloads the island behind a door as soon as its button comes up. */
function preloading(pictures: Pictures, island: number): Pictures {
  const { doors } = islandOf(island)!
  return {
    ...pictures,
    show(id, on) {
      pictures.show(id, on)
      const door = on && doors.find(({ button }) => button === id)
      if (door) void stage.preload(door.to)
    },
  }
}

/** The next island is not there yet: the start screen says LOADING, an island is covered. */
function showWaiting() {
  for (const button of root.querySelectorAll('#sw-start, #locations, #sw-newgame')) button.setAttribute('hidden', '')
  root.querySelector('#loading-text, #game-loading')?.removeAttribute('hidden')
}

const game = runGame(
  { clock, random: Math.random, store, sounds, ads: noAds },
  (screen, ready) => void show(screen, ready),
)
watchTouches(root, (path) => {
  const lift = happen(() => game.touch(path))
  return () => happen(lift)
})
takeDisplay()
void stage
  .preload(islandToStart())
  .then(() => sounds.load(idle))
  .then(keepGame, keepGame)
