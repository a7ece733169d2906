// Makes the icons of the home screen from public/icon.svg:  node scripts/icons.js

import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { chromium } from 'playwright-core'
import { findChromium } from './install.js'

const folder = fileURLToPath(new URL('../public/', import.meta.url))
const drawing = readFileSync(`${folder}icon.svg`, 'utf8')

const ROUNDED = 'svg { border-radius: 22% }'
const CUT_TO_A_CIRCLE = '#hero { transform: scale(0.78); transform-origin: center }'
const icons = [
  { name: 'icon-192', size: 192, style: ROUNDED },
  { name: 'icon-512', size: 512, style: ROUNDED },
  { name: 'icon-maskable', size: 512, style: CUT_TO_A_CIRCLE },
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
