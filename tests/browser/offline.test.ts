import { cpSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { extname, join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, inject, it, onTestFinished } from 'vitest'
import { writeWorkerFor } from '../../scripts/worker.ts'
import { openPhone } from './phone'

const TYPES: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript', '.css': 'text/css' }

/** Copies the built game as another version, with another folder for its pictures. */
function makeVersion(name: string): string {
  const folder = mkdtempSync(join(tmpdir(), 'morventa-'))
  onTestFinished(() => rmSync(folder, { recursive: true }))
  cpSync(inject('folder'), folder, { recursive: true })
  const [pictures] = readdirSync(join(folder, 'pictures'))
  renameSync(join(folder, 'pictures', pictures!), join(folder, 'pictures', name))
  const page = join(folder, 'index.html')
  writeFileSync(page, readFileSync(page, 'utf8').replace(`pictures/${pictures}`, `pictures/${name}`))
  writeWorkerFor(folder)
  return folder
}

interface Host {
  address: string
  first: string
  second: string
  /** Returns the version for each address. At first, that is always the first one. */
  find: (url: string) => string
  /** The wrong answer to the next request for a file of this type. */
  fault?: { type: string; answer: 'nothing' | 'nothing, and the player stops the page' | 'its start page' }
}

/**
 * Serves two versions of the game, also in the folders /a and /b. For a missing file, the server sends the start page,
 * and lets browsers cache it.
 */
async function openHost() {
  const [first, second] = [makeVersion('first'), makeVersion('second')]
  const host: Host = { first, second, address: '', find: () => first }
  const server = createServer(({ url }, response) => {
    const [, copy = '', file] = /^(\/[ab])?(\/.*)/.exec(url!)!
    if (file === '/index.html') return void response.writeHead(308, { Location: './' }).end()
    const fault = extname(file!) === host.fault?.type ? host.fault : undefined
    if (fault) host.fault = undefined
    if (fault?.answer.startsWith('nothing')) return
    const path = join(host.find(url!), file!)
    const exists = !fault && statSync(path, { throwIfNoEntry: false })?.isFile()
    const sent = exists ? path : join(host.find(`${copy}/`), 'index.html')
    if (!exists && file !== '/') response.setHeader('Cache-Control', 'max-age=31536000')
    response.setHeader('Content-Type', TYPES[extname(sent)] ?? 'application/octet-stream')
    response.end(readFileSync(sent))
  })
  await new Promise<void>((listening) => server.listen(0, 'localhost', listening))
  onTestFinished(() => void server.close())
  host.address = `http://localhost:${(server.address() as AddressInfo).port}/`
  return host
}

const versionOf = (page: Page) => page.locator('#stage').getAttribute('data-pictures')

/** Opens the game and waits until it is installed. */
async function install(page: Page, address: string) {
  await page.goto(address)
  await page.waitForFunction(() => navigator.serviceWorker.controller, undefined, { timeout: 60_000 })
}

/** Makes the browser check for a new version, and waits until that is installed or has failed. */
const update = (page: Page) =>
  page.evaluate(async () => {
    const registration = await navigator.serviceWorker.ready
    const { installing } = (await registration.update()) as unknown as ServiceWorkerRegistration
    while (!['activated', 'redundant'].includes(installing!.state)) await new Promise((later) => setTimeout(later, 50))
    return installing!.state
  })

it('plays offline, and uses a new version from the next start on', async () => {
  const host = await openHost()
  const { page, ...phone } = await openPhone({ installs: true })
  await install(page, host.address)

  await page.context().setOffline(true)
  await page.goto(`${host.address}index.html`)
  await phone.tap('btn-sw-start')
  await page.locator('#joystik-top').waitFor()

  await page.context().setOffline(false)
  host.find = () => host.second
  expect(await update(page)).toBe('activated')
  const picture = () => page.evaluate(() => fetch('pictures/first/island20.html').then((file) => file.text()))
  expect(await picture(), 'in the middle of a game').not.toContain('<!doctype')
  await phone.reload()
  expect(await versionOf(page)).toBe('pictures/second')
})

it.each<[string, (file: string) => boolean]>([
  ['it has the old start page', (file) => file !== '/'],
  ['it has the old pictures', (file) => !file.startsWith('/pictures/')],
])('keeps the old version while the new one on the host is incomplete: %s', async (_, isNew) => {
  const host = await openHost()
  const { page, ...phone } = await openPhone({ installs: true })
  await install(page, host.address)
  host.find = (file) => (isNew(file) ? host.second : host.first)
  expect(await update(page)).toBe('redundant')

  await phone.reload()
  expect(await versionOf(page)).toBe('pictures/first')
  await phone.tap('btn-sw-start')
  await page.locator('#joystik-top').waitFor()
  await page.waitForLoadState('networkidle') // a new version has to wait until the old one is idle
  host.find = () => host.second
  await update(page)
  await phone.reload()
  expect(await versionOf(page)).toBe('pictures/second')
})

it('updates two copies of the game on one host separately', async () => {
  const host = await openHost()
  const { page, ...phone } = await openPhone({ installs: true })
  for (const copy of ['b/', 'a/']) await install(page, host.address + copy)
  host.find = (file) => (file.startsWith('/a/') ? host.second : host.first)
  await update(page)
  await phone.reload()
  expect(await versionOf(page)).toBe('pictures/second')

  await page.context().setOffline(true)
  await page.goto(`${host.address}b/`)
  await phone.tap('btn-sw-start')
  await page.locator('#joystik-top').waitFor()
})

it.each(['js', 'css'])('starts as soon as the network is back if the .%s file failed to load', async (type) => {
  const { page, ...phone } = await openPhone()
  await page.route(`**/*.${type}`, (route) => route.abort())
  await phone.reload()
  await page.unrouteAll()
  await page.waitForEvent('load')
  await phone.tap('btn-sw-start')
  await page.locator('#joystik-top').waitFor()
})

it.each([
  { type: '.js', answer: 'nothing' },
  { type: '.js', answer: 'nothing, and the player stops the page' },
  { type: '.js', answer: 'its start page' },
  { type: '.css', answer: 'nothing' },
  { type: '.css', answer: 'its start page' },
] as const)('starts even if the host first answers the request for the $type file with $answer', async (fault) => {
  const host = await openHost()
  const { page, ...phone } = await openPhone({ clock: 'manual' })
  host.fault = fault
  await page.goto(host.address, { waitUntil: 'commit' })
  await expect.poll(() => host.fault).toBeUndefined()
  if (fault.answer.endsWith('stops the page')) await page.evaluate(() => stop())
  const isReady = async () => {
    await phone.advance(2000)
    const isStyled = await page.evaluate(
      () => getComputedStyle(document.getElementById('stage')!).position === 'absolute',
    )
    return isStyled && phone.shown('sw-start')
  }
  await expect.poll(isReady).toBe(true)
  await phone.tap('btn-sw-start')
  await page.locator('#joystik-top').waitFor()
})

it('goes on if an ad blocker stops a script that the host has added', async () => {
  const { page, ...phone } = await openPhone({ clock: 'manual' })
  await phone.tap('btn-sw-start')
  await page.locator('#joystik-top').waitFor()
  await page.route('https://ads.example/', (request) => request.abort('blockedbyclient'))
  await expect(page.addScriptTag({ url: 'https://ads.example/' })).rejects.toThrow()
  const requests: string[] = []
  page.on('request', (request) => requests.push(request.url()))
  await phone.advance(60_000)
  expect(await phone.shown('joystik-top')).toBe(true)
  expect(requests).not.toContain(inject('game'))
})

it('reloads if the host replaces the version while the game waits for its pictures', async () => {
  const host = await openHost()
  const { page, ...phone } = await openPhone()
  host.find = (file) => (file.startsWith('/pictures/') ? host.second : host.first)
  await page.goto(host.address)
  await phone.tap('btn-sw-start')
  await page.locator('#loading-text').waitFor()

  const startPage = join(host.second, 'index.html')
  // Some hosts remove the quotes from attributes.
  const content = readFileSync(startPage, 'utf8').replace(/data-pictures="(.+?)"/, 'data-pictures=$1')
  writeFileSync(startPage, content.slice(0, content.indexOf('<link'))) // the host has received only its beginning
  host.find = () => host.second
  for (let request = 0; request < 2; request++) await page.waitForResponse(host.address)
  const cached = () => page.evaluate(() => fetch('./', { cache: 'force-cache' }).then((response) => response.text()))
  expect(await cached(), 'in the cache').toContain('pictures/first')
  writeFileSync(startPage, content)
  await page.locator('#btn-sw-continue1').waitFor()
  await phone.tap('btn-sw-continue1')
  await page.locator('#joystik-top').waitFor()
  expect(await versionOf(page)).toBe('pictures/second')
})
