import { once } from 'node:events'
import { createServer } from 'node:net'
import { giveUp, installPackages } from './install.js'

// The phone keeps the stored game under the address, so a port that is taken is never swapped for another one.
const port = Number(process.env.PORT ?? 5173)
// It is tried before the build, which would change the files of a game that already runs.
try {
  const probe = createServer().listen(port)
  await once(probe, 'listening')
  probe.close()
} catch ({ code }) {
  giveUp(
    `Port ${port} can't be used (${code}). Perhaps the game already runs there. PORT=8080 npm start takes another.`,
  )
}

installPackages()
const { build, preview } = await import('vite')
await build({ logLevel: 'warn' })

const { resolvedUrls } = await preview({ preview: { host: true, port, strictPort: true } })
console.log(`
MORVENTA is served
  on this computer:               ${resolvedUrls.local[0]}
  on a phone in the same network: ${resolvedUrls.network[0] ?? 'this computer is in no network'}
`)
