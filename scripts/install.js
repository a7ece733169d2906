import { execSync } from 'node:child_process'
import { existsSync, lstatSync, statSync, unlinkSync } from 'node:fs'
import { delimiter, join } from 'node:path'

export const run = (command) => execSync(command, { stdio: 'inherit' })

/** Ends the script with a sentence that helps. */
export function giveUp(sentence) {
  console.error(sentence)
  process.exit(1)
}

/** Installs the packages where they are missing or older than the lock. */
export function installPackages() {
  const installed = 'node_modules/.package-lock.json' // npm writes it last
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs) return
  console.log('Packages are missing or out of date in node_modules. Installing them needs a network.')
  // npm would empty the folder that a link leads to.
  if (lstatSync('node_modules', { throwIfNoEntry: false })?.isSymbolicLink()) unlinkSync('node_modules')
  try {
    run('npm ci --include=dev --prefer-offline --fetch-retries=1 --fetch-retry-mintimeout=1000')
  } catch {
    giveUp('The packages could not be installed. Is there a network?')
  }
}

/** Where a program lies that can be started by its name. */
const findProgram = (name) =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .map((folder) => join(folder, name))
    .find(existsSync)

const CHROMIUM = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

/** The Chromium that `CHROMIUM` names, or the first one on the path. */
export const findChromium = () => process.env.CHROMIUM ?? CHROMIUM.map(findProgram).find(Boolean)

/** Safari's engine, and the display that it draws on. Where they are missing, a test is left out. */
export const hasWebKit = () => ['WebKitWebDriver', 'Xvfb'].every(findProgram)

export function installBrowsers() {
  const missing = [...(findChromium() ? [] : ['chromium']), ...(hasWebKit() ? [] : ['webkit2gtk-driver', 'xvfb'])]
  if (!missing.length) return
  if (findProgram('apt-get') && process.getuid() === 0)
    try {
      run('apt-get update')
      run(`apt-get install --yes --no-install-recommends ${missing.join(' ')}`)
    } catch {} // it has said why
  if (!findChromium())
    giveUp(
      'The tests need Chromium. Install it (on Debian: apt-get install chromium), or name yours: CHROMIUM=/path/to/it npm test',
    )
}
