import { execSync } from 'node:child_process'
import { existsSync, statSync } from 'node:fs'
import { delimiter, join } from 'node:path'

export const run = (command) => execSync(command, { stdio: 'inherit' })

/** Installs the packages where they are missing or older than the lock. */
export function installPackages() {
  const installed = 'node_modules/.package-lock.json' // npm writes it last
  if (!existsSync(installed) || statSync(installed).mtimeMs < statSync('package-lock.json').mtimeMs) run('npm ci')
}

const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

/** The Chromium that `CHROMIUM` names, or the first one on the path. */
export function findChromium() {
  const folders = (process.env.PATH ?? '').split(delimiter)
  return (
    process.env.CHROMIUM ?? BROWSERS.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync)
  )
}

export function installChromium() {
  if (findChromium()) return
  if (!existsSync('/usr/bin/apt-get') || process.getuid() !== 0)
    throw new Error(
      'The tests need Chromium. Install it (on Debian: apt-get install chromium), or name yours: CHROMIUM=/path/to/it npm test',
    )
  run('apt-get update')
  run('apt-get install --yes --no-install-recommends chromium')
}
