import { execSync } from 'node:child_process'
import { existsSync, lstatSync, statSync, unlinkSync } from 'node:fs'
import { delimiter, join } from 'node:path'

export const run = (command) => execSync(command, { stdio: 'inherit' })

/** Exits with an error message, but without a stack trace. */
export function fail(message) {
  console.error(message)
  process.exit(1)
}

/** Installs the npm packages if they are missing or older than package-lock.json. */
export function installPackages() {
  const installed = 'node_modules/.package-lock.json' // npm writes it last
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs) return
  console.log('Packages are missing or out of date. Installing them needs a network connection.')
  // If node_modules is a symlink, npm would delete the files in the folder that it points to.
  if (lstatSync('node_modules', { throwIfNoEntry: false })?.isSymbolicLink()) unlinkSync('node_modules')
  try {
    run('npm ci --include=dev --prefer-offline --fetch-retries=1 --fetch-retry-mintimeout=1000')
  } catch {
    fail('The packages could not be installed. Check the network connection.')
  }
}

/** The path of an installed program. */
const findProgram = (name) =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .map((folder) => join(folder, name))
    .find(existsSync)

const CHROMIUM = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

/** The path in the environment variable `CHROMIUM`, or else that of an installed Chromium. */
export const findChromium = () => process.env.CHROMIUM ?? CHROMIUM.map(findProgram).find(Boolean)

/** Whether the tests in WebKit, Safari's engine, can run: they need a driver and a virtual display. */
export const hasWebKit = () => ['WebKitWebDriver', 'Xvfb'].every(findProgram)

export function installBrowsers() {
  const missing = [...(findChromium() ? [] : ['chromium']), ...(hasWebKit() ? [] : ['webkit2gtk-driver', 'xvfb'])]
  if (!missing.length) return
  if (findProgram('apt-get') && process.getuid() === 0)
    try {
      run('apt-get update')
      run(`apt-get install --yes --no-install-recommends ${missing.join(' ')}`)
    } catch {} // apt-get has printed the reason
  if (!findChromium())
    fail(
      'The tests need Chromium. Install it (Debian: apt-get install chromium) or set its path: CHROMIUM=/path/to/it npm test',
    )
}
