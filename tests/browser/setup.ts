import { execFileSync } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium } from 'playwright-core'
import { preview } from 'vite'
import type { TestProject } from 'vitest/node'
import { findChromium } from '../../scripts/install.js'

declare module 'vitest' {
  interface ProvidedContext {
    game: string
    /** The folder of the built game. */
    folder: string
    browser: string
  }
}

/** Builds the game, serves it and starts Chromium, once for all browser tests of a run. */
export default async function setup({ provide }: TestProject) {
  const outDir = mkdtempSync(join(tmpdir(), 'morventa-'))
  // Build in another process, because Vitest sets this one up for tests.
  execFileSync('npx', ['vite', 'build', '--outDir', outDir, '--emptyOutDir', '--logLevel', 'warn'], {
    stdio: 'inherit',
    env: { ...process.env, NODE_ENV: 'production' },
  })
  const server = await preview({ build: { outDir }, preview: { port: 0 } })
  const browser = await chromium.launchServer({ executablePath: findChromium() })
  provide('game', server.resolvedUrls!.local[0]!)
  provide('folder', outDir)
  provide('browser', browser.wsEndpoint())

  return async () => {
    await browser.close()
    await server.close()
    rmSync(outDir, { recursive: true })
  }
}
