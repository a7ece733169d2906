import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { expect, inject, it, onTestFinished } from 'vitest'
import { openPhone } from './phone'

/** Serves the game like a host that puts out a new version now and then. */
async function openHost() {
  const host = { version: 'first', address: '' }
  const server = createServer(async ({ url }, response) => {
    if (url === '/index.html') return void response.writeHead(308, { Location: '/' }).end()
    const file = await fetch(new URL(url!, inject('game')))
    response.setHeader('Content-Type', file.headers.get('Content-Type')!)
    if (url === '/worker.js') response.end((await file.text()).replace(/VERSION = '.*'/, `VERSION = '${host.version}'`))
    else if (url === '/pictures/island20.html') response.end(host.version)
    else response.end(new Uint8Array(await file.arrayBuffer()))
  })
  await new Promise<void>((listening) => server.listen(0, 'localhost', listening))
  onTestFinished(() => void server.close())
  host.address = `http://localhost:${(server.address() as AddressInfo).port}/`
  return host
}

it('plays without a network, and takes a new version at the next start', async () => {
  const host = await openHost()
  const { page, ...phone } = await openPhone({ installs: true })
  const version = () => page.evaluate(() => fetch('pictures/island20.html').then((file) => file.text()))
  await page.goto(host.address)
  await page.waitForFunction(() => navigator.serviceWorker.controller, undefined, { timeout: 60_000 })

  await page.context().setOffline(true)
  await page.goto(`${host.address}index.html`)
  await phone.tap('btn-sw-start')
  await page.locator('#joystik-top').waitFor()
  expect(await version()).toBe('first')

  await page.context().setOffline(false)
  host.version = 'second'
  await page.evaluate(async () => {
    const registration = await navigator.serviceWorker.ready
    const taken = new Promise((resolve) => navigator.serviceWorker.addEventListener('controllerchange', resolve))
    await registration.update()
    await taken
  })
  expect(await version(), 'in the middle of a game').toBe('first')
  await phone.reload()
  expect(await version()).toBe('second')
})
