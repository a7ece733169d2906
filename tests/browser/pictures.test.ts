/*
 * Bundles the code behind `browserPictures` once and runs it in a real page, on markup that each
 * test supplies. `openStage` adds the bundle to the page and returns a handle to an object that
 * lives there. Callbacks given to `evaluate` therefore run in the browser and can't use the test's
 * own variables. The tests then judge the resulting DOM.
 */
import { build, type Rollup } from 'vite'
import { beforeAll, expect, it } from 'vitest'
import { openPhone } from './phone'

declare const platform: typeof import('../../src/platform/pictures')

let code: string
beforeAll(async () => {
  // The IIFE format puts the exports in a global named `platform`, which the declaration above
  // describes to the callbacks.
  const lib = { entry: 'src/platform/pictures.ts', name: 'platform', formats: ['iife' as const] }
  const built = await build({ configFile: false, publicDir: false, logLevel: 'warn', build: { write: false, lib } })
  code = (built as Rollup.RollupOutput[])[0]!.output[0].code
})

/** Opens a page with this markup, and the `Pictures` that control it. */
async function openStage(markup: string) {
  const { page } = await openPhone()
  await page.addScriptTag({ content: code })
  const pictures = await page.evaluateHandle((markup) => {
    const stage = document.createElement('div')
    stage.innerHTML = markup
    document.body.append(stage)
    return platform.browserPictures(stage)
  }, markup)
  return { page, pictures }
}

it('applies earlier changes to markup that is added later', async () => {
  const { page, pictures } = await openStage('')
  await pictures.evaluate((pictures) => {
    pictures.show('bag', true)
    pictures.write('coins', 3)
    pictures.write('coins', 4)
    pictures.mark('bag', 'open', true)
    pictures.add('<p id="bag" hidden=""><b id="coins">0</b></p>')
    // Cancels the mark that was made before the markup existed, so that only `full` is left in the
    // class.
    pictures.mark('bag', 'open', false)
    pictures.mark('bag', 'full', true)
  })
  expect(await page.locator('#bag').evaluate((bag) => bag.outerHTML)).toBe(
    '<p id="bag" class="full"><b id="coins">4</b></p>',
  )
})

it('hides an element at once when it leaves, and animates a copy of it', async () => {
  const { page, pictures } = await openStage('<p id="tree" class="tree">tree</p><p id="stone" class="stone">stone</p>')
  const seen = await pictures.evaluate((pictures) => {
    pictures.leave('tree', 'fall', 100)
    pictures.leave('stone', 'fall', 100)
    pictures.show('stone', true)
    const isVisible = (selector: string) => document.querySelector(selector)!.checkVisibility()
    return { tree: isVisible('#tree'), falling: isVisible('.tree.leaving'), stone: isVisible('#stone') }
  })
  expect(seen).toEqual({ tree: false, falling: true, stone: true })
  // Both originals stay in the stage with their classes, so the count settles at 2 once the
  // animated copies are gone.
  await expect.poll(() => page.locator('body > div > :is(.tree, .stone)').count()).toBe(2)
  expect(await page.locator('#stone').isVisible()).toBe(true)
})
