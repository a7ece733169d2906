import { once } from 'node:events'
import { createServer } from 'node:net'
import { fail, installPackages } from './install.js'

// Browsers keep a saved game per address and port. So if the port is taken, stop instead of choosing another one.
const port = Number(process.env.PORT ?? 5173)
// Check the port before the build, which would replace the files of a game that is already running.
try {
  const probe = createServer().listen(port)
  await once(probe, 'listening')
  probe.close()
} catch ({ code }) {
  fail(`Port ${port} is not available (${code}). Is the game already running? To use another port: PORT=8080 npm start`)
}

installPackages()
const { build, preview } = await import('vite')
await build({ logLevel: 'warn' })

const { resolvedUrls } = await preview({ preview: { host: true, port, strictPort: true } })
console.log(`
MORVENTA is running
  on this computer:               ${resolvedUrls.local[0]}
  on a phone in the same network: ${resolvedUrls.network[0] ?? 'no network connection'}
`)
