import { build, type Rollup } from 'vite'
import { beforeAll, expect, it } from 'vitest'
import { openPhone } from './phone'

declare const platform: typeof import('../../src/platform/pictures')

let code: string
beforeAll(async () => {
  const lib = { entry: 'src/platform/pictures.ts', name: 'platform', formats: ['iife' as const] }
  const built = await build({ configFile: false, publicDir: false, logLevel: 'warn', build: { write: false, lib } })
  code = (built as Rollup.RollupOutput[])[0]!.output[0].code
})

/** Pictures on a stage of their own. */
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

it('shows in a picture that comes late what it has been told', async () => {
  const { page, pictures } = await openStage('')
  await pictures.evaluate((its) => {
    its.show('bag', true)
    its.write('coins', 3)
    its.write('coins', 4)
    its.mark('bag', 'open', true)
    its.add('<p id="bag" hidden=""><b id="coins">0</b></p>')
    its.mark('bag', 'open', false)
    its.mark('bag', 'full', true)
  })
  expect(await page.locator('#bag').evaluate((bag) => bag.outerHTML)).toBe(
    '<p id="bag" class="full"><b id="coins">4</b></p>',
  )
})

it('hides at once what leaves, and shows for a moment how it goes', async () => {
  const { page, pictures } = await openStage('<p id="tree" class="tree">tree</p><p id="stone" class="stone">stone</p>')
  const seen = await pictures.evaluate((its) => {
    its.leave('tree', 'fall', 100)
    its.leave('stone', 'fall', 100)
    its.show('stone', true)
    const isSeen = (looks: string) => document.querySelector(looks)!.checkVisibility()
    return { tree: isSeen('#tree'), falling: isSeen('.tree.leaving'), stone: isSeen('#stone') }
  })
  expect(seen).toEqual({ tree: false, falling: true, stone: true })
  await expect.poll(() => page.locator('body > div > :is(.tree, .stone)').count()).toBe(2)
  expect(await page.locator('#stone').isVisible()).toBe(true)
})
