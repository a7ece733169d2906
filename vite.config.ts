import { readFileSync } from 'node:fs'
import type { Plugin } from 'vite'
import { defineConfig } from 'vitest/config'
import { drawPictures } from './scripts/pictures.ts'
import { writeWorker } from './scripts/worker.ts'

/** The font's licence must be distributed with it. */
const addFontLicence: Plugin = {
  name: 'add-font-licence',
  generateBundle() {
    const source = readFileSync('node_modules/@fontsource/lilita-one/LICENSE')
    this.emitFile({ type: 'asset', fileName: 'assets/lilita-one-licence.txt', source })
  },
}

export default defineConfig({
  base: './', // the game works in any folder of a server
  appType: 'mpa', // answer 404 for missing files, not index.html
  plugins: [drawPictures(), addFontLicence, writeWorker()],
  build: {
    assetsInlineLimit: 0, // keep sounds out of the code, so that START works before they load
    rolldownOptions: { checks: { pluginTimings: false } }, // no warning that drawing the pictures takes long
  },
  test: {
    // Browsers are slow while all tests run in parallel.
    testTimeout: 180_000,
    expect: { poll: { timeout: 20_000 } },
    projects: [
      {
        extends: true,
        test: { name: 'game', include: ['src/**/*.test.ts', 'tests/*.test.ts'] },
      },
      {
        extends: true,
        test: {
          name: 'browser',
          retry: 1, // on a busy computer, a browser sometimes hangs
          include: ['tests/browser/*.test.ts'],
          globalSetup: 'tests/browser/setup.ts',
        },
      },
      {
        extends: true,
        test: {
          name: 'bench',
          include: ['tests/bench/*.bench.ts'],
          globalSetup: 'tests/browser/setup.ts',
          fileParallelism: false,
          testTimeout: 600_000,
        },
      },
      {
        extends: true,
        test: { name: 'simulate', include: ['tests/simulate/*.simulate.ts'], testTimeout: 3_600_000 },
      },
    ],
  },
})
