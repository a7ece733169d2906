/*
 * Starts a virtual display and a WebDriver server on it, then drives one browser session with
 * plain HTTP requests. The order matters: the driver needs the number of the display, and each
 * command except the first needs the session that the first one creates. The methods returned at
 * the end all go through `send`.
 */
import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { createServer } from 'node:net'
import { expect, inject, onTestFinished } from 'vitest'

/** Opens the game in WebKit, Safari's engine. */
export async function openSafari() {
  const started: ChildProcess[] = []
  let session = ''
  // Registered before anything starts, so that a failure halfway through the start still ends the
  // processes. They end in reverse order, the driver before the display it uses.
  onTestFinished(async () => {
    if (session) await send('DELETE', '').catch(() => {}) // it may have crashed
    for (const child of started.reverse()) child.kill()
  })

  // With `-displayfd 1`, Xvfb picks a free display and writes its number to stdout once it is
  // ready, so the first data serves as both signal and value.
  const screen = start('Xvfb', ['-displayfd', '1', '-screen', '0', '1280x1024x24'])
  const [display] = (await once(screen.stdout!, 'data')) as [Buffer]
  const port = await freePort()
  const environment = {
    DISPLAY: `:${String(display).trim()}`,
    WEBKIT_DISABLE_COMPOSITING_MODE: '1', // compositing without a GPU is slow, and may crash
  }
  start('WebKitWebDriver', [`--port=${port}`], environment)

  function start(program: string, options: string[], environment = {}) {
    const child = spawn(program, options, {
      env: { ...process.env, ...environment },
      stdio: ['ignore', 'pipe', 'ignore'],
    })
    started.push(child)
    return child
  }

  /** Sends a command of the WebDriver protocol. */
  async function send<Answer>(method: string, command: string, body?: object): Promise<Answer> {
    // While `session` is empty, the address ends in `/session`, which creates a session. Later it
    // becomes `/session/<id>/url`, for example.
    const address = `http://127.0.0.1:${port}/session${session && `/${session}`}${command}`
    const answer = await fetch(address, { method, body: body && JSON.stringify(body) })
    const { value } = (await answer.json()) as { value: Answer & { error?: string; message?: string } }
    // The driver reports a failed command in the body. A command without a result answers null,
    // hence the `?.`.
    if (value?.error) throw new Error(`${command}: ${value.message}`)
    return value
  }
  const run = <Answer>(script: string, ...args: unknown[]) => send<Answer>('POST', '/execute/sync', { script, args })

  // Makes up to 51 attempts with 50 pauses of 100 ms, so a driver that never answers fails the
  // test after about 5 seconds.
  for (let triesLeft = 50; !session; triesLeft--)
    try {
      session = (await send<{ sessionId: string }>('POST', '', { capabilities: {} })).sessionId
    } catch (error) {
      if (!triesLeft) throw error
      await new Promise((resolve) => setTimeout(resolve, 100)) // the driver is still starting
    }
  const see = (id: string) =>
    expect.poll(() => run('return !!document.getElementById(arguments[0])?.checkVisibility()', id)).toBe(true)
  const open = (query = '') => send('POST', '/url', { url: inject('game') + query })
  await open()

  return {
    /** Opens the game again in the same window. With another query string, `back` can return to the page before. */
    open,
    back: () => send('POST', '/back', {}),
    see,
    size: async () => {
      const [width, height] = await run<[number, number]>('return [innerWidth, innerHeight]')
      return { width, height }
    },
    /** The display as a PNG file, in base64. */
    screenshot: () => send<string>('GET', '/screenshot'),
    async tap(id: string) {
      await see(id)
      const [x, y] = await run<[number, number]>(
        'const { x, y, width, height } = document.getElementById(arguments[0]).getBoundingClientRect();' +
          'return [Math.round(x + width / 2), Math.round(y + height / 2)]',
        id,
      )
      const actions = [
        { type: 'pointerMove', x, y },
        { type: 'pointerDown', button: 0 },
        { type: 'pointerUp', button: 0 },
      ]
      await send('POST', '/actions', { actions: [{ type: 'pointer', id: 'finger', actions }] })
    },
  }
}

/**
 * Port 0 lets the system choose an unused port, which is known once the server listens. The server
 * closes again to leave the port to the driver.
 */
async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1')
  await once(server, 'listening')
  const { port } = server.address() as { port: number }
  server.close()
  return port
}
