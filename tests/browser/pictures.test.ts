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

/** Pictures on a stage of their own, and what can be seen there. */
async function openStage(markup: string) {
  const { page } = await openPhone()
  await page.addScriptTag({ content: code })
  const pictures = await page.evaluateHandle((markup) => {
    const stage = document.createElement('div')
    stage.innerHTML = markup
    document.body.append(stage)
    return platform.browserPictures(stage)
  }, markup)
  const style = (id: string) =>
    page.locator(`#${id}`).evaluate((element) => {
      const { translate, rotate } = getComputedStyle(element)
      return { translate, rotate }
    })
  return { page, pictures, style }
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

it('runs on while the steps stay the same, and stands where the last one led', async () => {
  const { pictures, style } = await openStage('<p id="crab"></p>')
  const runs = await pictures.evaluate(async (its) => {
    const seen = new Set<Animation>()
    for (let step = 0; step <= 20; step++) {
      its.place('crab', step, 2 * step, 50)
      for (const run of document.getElementById('crab')!.getAnimations()) seen.add(run)
      await new Promise((resolve) => setTimeout(resolve, step % 2 ? 44 : 56))
    }
    return seen.size
  })
  expect(runs).toBeLessThan(10)
  await expect.poll(() => style('crab')).toMatchObject({ translate: '168.8px 156px' })
})

it.each([
  [[170, -170], '190deg'],
  [[10, 350], '-10deg'],
  [[90, 180, 270, 0], '360deg'],
])('turns the short way through %j', async (angles, end) => {
  const { pictures, style } = await openStage('<p id="crab"></p>')
  await pictures.evaluate((its, angles) => angles.forEach((angle) => its.turn('crab', angle, 20)), angles)
  await expect.poll(() => style('crab')).toMatchObject({ rotate: end })
})

it('shows what leaves a little longer, unless it is back before', async () => {
  const { page, pictures } = await openStage('<p id="tree">tree</p><p id="crab">crab</p>')
  const isSeenLeaving = await pictures.evaluate((its) => {
    its.leave('tree', 'fall', 100)
    its.leave('crab', 'fall', 100)
    its.show('crab', true)
    return document.getElementById('tree')!.checkVisibility()
  })
  expect(isSeenLeaving).toBe(true)
  await expect.poll(() => page.locator('#tree').isVisible()).toBe(false)
  expect(await page.locator('#crab').isVisible()).toBe(true)
})
