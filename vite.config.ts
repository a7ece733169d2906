import { readFileSync } from 'node:fs'
import type { Plugin } from 'vite'
import { defineConfig } from 'vitest/config'
import { drawPictures } from './scripts/pictures.ts'
import { writeWorker } from './scripts/worker.ts'

/** The font may only be given away with its licence. */
const addFontLicence: Plugin = {
  name: 'add-font-licence',
  generateBundle() {
    const source = readFileSync('node_modules/@fontsource/lilita-one/LICENSE')
    this.emitFile({ type: 'asset', fileName: 'assets/lilita-one-licence.txt', source })
  },
}

export default defineConfig({
  base: './', // the game can lie in any folder of a host
  appType: 'mpa', // a missing file is missing, and not the start screen
  plugins: [drawPictures(), addFontLicence, writeWorker()],
  build: {
    assetsInlineLimit: 0, // sounds are loaded after START answers, not with the code
    rolldownOptions: { checks: { pluginTimings: false } }, // most of a build draws pictures
  },
  test: {
    // All tests run at once, which makes the browsers slow.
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
