/*
 * Installs what the checks need and runs them one after another; a failing check is noted, the
 * rest still run, and the exit code becomes 1.
 */
import { installBrowsers, installPackages, run } from './install.js'

installPackages()
installBrowsers()

const checks = ['tsc', 'eslint .', 'prettier --check .', 'vitest run --project game --project browser']
const failed = checks.filter((check) => {
  console.log(`\n> ${check}`)
  try {
    run(`npx ${check}`)
  } catch {
    return true
  }
})
if (failed.length) {
  console.error(`\nFailed: ${failed.join(', ')}`)
  process.exit(1)
}
