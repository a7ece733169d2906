// Renders the home screen icons from public/icon.svg. Run it after changing that file: node scripts/icons.js

import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { chromium } from 'playwright-core'
import { findChromium } from './install.js'

const folder = fileURLToPath(new URL('../public/', import.meta.url))
const drawing = readFileSync(`${folder}icon.svg`, 'utf8')

const ROUNDED = 'svg { border-radius: 22% }'
// Phones crop maskable icons, some to a circle. The smaller hero fits into it.
const MASKABLE = '#hero { transform: scale(0.78); transform-origin: center }'
const icons = [
  { name: 'icon-192', size: 192, style: ROUNDED },
  { name: 'icon-512', size: 512, style: ROUNDED },
  { name: 'icon-maskable', size: 512, style: MASKABLE },
  { name: 'apple-touch-icon', size: 180, style: '' },
]

const browser = await chromium.launch({ executablePath: findChromium() })
const page = await browser.newPage()
for (const { name, size, style } of icons) {
  await page.setViewportSize({ width: size, height: size })
  await page.setContent(`<style>body { margin: 0 } svg { display: block } ${style}</style>${drawing}`)
  await page.screenshot({ path: `${folder}${name}.png`, omitBackground: true })
}
await browser.close()
