import './screens/style/index.css'
import { islandOf } from './islands'
import { fitControls } from './layout/controls'
import { noAds } from './platform/ads'
import { goFullScreenOnTouch, registerServiceWorker } from './platform/app'
import { driveClock, makeClock } from './platform/clock'
import { openFigures } from './platform/figures'
import { makeIdleQueue } from './platform/idle'
import { makePictureLoader, reloadIfOutdated } from './platform/loader'
import type { Pictures, ScreenName } from './platform/phone'
import { browserPictures } from './platform/pictures'
import { openSounds } from './platform/sounds'
import { openStage } from './platform/stage'
import { openStore } from './platform/store'
import { watchTouches } from './platform/touch'
import { runGame } from './shell/game'
import { islandToContinue } from './shell/start'

const MENU = 'menu.html'
const LOADING_DELAY = 250 // ms until the loading message shows
const UPDATE_INTERVAL = 3000 // ms between checks for a new version while an island is loading

const root = document.getElementById('stage')!
const folder = root.dataset.pictures!
const load = makePictureLoader(folder)
const idle = makeIdleQueue()
const stage = openStage(root, loadIsland, idle)
const figures = openFigures(root)
const sounds = openSounds()
const clock = makeClock()
const run = driveClock(clock)
const models = load('figures.json').then(figures.setModels)
void load('controls.html')
const store = await openStore(() => run(game.start))

/** Loads the markup of an island and its controls. The menu is added shortly after the island shows. */
async function loadIsland(island: number): Promise<string> {
  const [markup, controls] = await Promise.all([load(islandFile(island)), load('controls.html'), models])
  return markup + fitControls(controls, islandOf(island)!)
}
const islandFile = (island: number) => `island${island}.html`
const islandToStart = () => islandToContinue(store) ?? 1

let timers: ReturnType<typeof setTimeout>[] = [] // of the island that is loading

/** Shows a screen, and then preloads what the player may need next. */
async function show(name: ScreenName, ready: (pictures: Pictures) => void) {
  timers.forEach(clearTimeout)
  if (name === 'start') {
    const screen = stage.showStart()
    figures.clear()
    run(() => ready(browserPictures(screen)))
    await stage.preload(islandToStart())
    void load(MENU)
    return
  }
  timers = [setTimeout(showLoading, LOADING_DELAY), setInterval(reloadIfOutdated, UPDATE_INTERVAL, folder)]
  const screen = await stage.open(name)
  if (!screen) return
  timers.forEach(clearTimeout)
  const pictures = browserPictures(screen)
  const withFigures = figures.show(screen.querySelector('#figures')!, pictures)
  run(() => ready(preloading(withFigures, name)))
  for (const { to } of islandOf(name)!.doors) void load(islandFile(to))
  const menu = await load(MENU)
  await idle.turn()
  if (stage.shows(screen)) pictures.add(menu)
}

/** Preloads the island behind a door as soon as the door's button shows. */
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

/** Shows that the next island is loading: instead of the start screen's buttons, or as a page on top of an island. */
function showLoading() {
  for (const button of root.querySelectorAll('#sw-start, #locations, #sw-newgame')) button.setAttribute('hidden', '')
  root.querySelector('#loading-text, #game-loading')?.removeAttribute('hidden')
}

const game = runGame(
  { clock, random: Math.random, store, sounds, ads: noAds },
  (screen, ready) => void show(screen, ready),
)
watchTouches(root, (path) => {
  const lift = run(() => game.touch(path))
  return () => run(lift)
})
goFullScreenOnTouch()
void stage
  .preload(islandToStart())
  .then(() => sounds.load(idle))
  .then(registerServiceWorker, registerServiceWorker)
