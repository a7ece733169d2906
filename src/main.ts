import './screens/style/index.css'
import { islandOf } from './islands'
import { numbered } from './layout/controls'
import { noAds } from './platform/ads'
import { keepGame, takeDisplay } from './platform/app'
import { driveClock, makeClock } from './platform/clock'
import { openFigures } from './platform/figures'
import { openGallery, takeNewVersion } from './platform/gallery'
import type { Pictures, ScreenName } from './platform/phone'
import { browserPictures } from './platform/pictures'
import { openSounds } from './platform/sounds'
import { openStore } from './platform/store'
import { watchTouches } from './platform/touch'
import { runGame } from './shell/game'
import { islandToContinue } from './shell/start'

const stage = document.getElementById('stage')!
const startPicture = stage.innerHTML
const folder = stage.dataset.pictures!
const picture = openGallery(folder)
const figures = openFigures(stage)
const sounds = openSounds()
const clock = makeClock()
const happen = driveClock(clock)
const store = await openStore(() => happen(game.start))

const islandFile = (island: number) => `island${island}.html`
const MENU = 'menu.html'
const CONTROLS = 'controls.html'
const MENU_DELAY = 300 // ms, so that an island shows before the menu is built
const PATIENCE = 250 // ms
const LONG_WAIT = 3000 // ms, after which the host may no longer have this version's pictures

const models = picture('figures.json').then(figures.learn)

let screens = 0
/** Holds the island that comes next, so that its images are ready before START is touched. */
const shelf = document.createElement('div')

/** Puts a screen's pictures on the stage, and fetches what may be needed next. */
async function show(screen: ScreenName, ready: (pictures: Pictures) => void) {
  const turn = ++screens
  const isGone = () => turn !== screens
  if (screen === 'start') {
    stage.innerHTML = startPicture
    figures.leave()
    happen(() => ready(browserPictures(stage)))
    for (const file of [CONTROLS, MENU]) void picture(file)
    const next = await picture(islandFile(islandToContinue(store) ?? 1))
    if (!isGone()) shelf.innerHTML = next
    return
  }
  const waiting = [setTimeout(showWaiting, PATIENCE), setInterval(takeNewVersion, LONG_WAIT, folder)]
  const [island, controls] = await Promise.all([picture(islandFile(screen)), picture(CONTROLS), models])
  waiting.forEach(clearTimeout)
  if (isGone()) return
  stage.innerHTML = island + numbered(controls, screen)
  shelf.replaceChildren()
  const pictures = browserPictures(stage)
  const all = figures.enter(stage.querySelector('#figures')!, pictures)
  happen(() => ready(all))
  for (const { to } of islandOf(screen)!.doors) void picture(islandFile(to))
  const menu = await picture(MENU)
  setTimeout(() => isGone() || pictures.add(menu), MENU_DELAY)
}

/** The next island is not there yet: the start screen says LOADING, an island is covered. */
function showWaiting() {
  for (const button of stage.querySelectorAll('#sw-start, #locations, #sw-newgame')) button.setAttribute('hidden', '')
  stage.querySelector('#loading-text, #game-loading')?.removeAttribute('hidden')
}

const game = runGame(
  { clock, random: Math.random, store, sounds, ads: noAds },
  (screen, ready) => void show(screen, ready),
)
watchTouches(stage, (path) => {
  const lift = happen(() => game.touch(path))
  return () => happen(lift)
})
takeDisplay()
void sounds.load().then(keepGame, keepGame)
