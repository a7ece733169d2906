import { installPackages } from './install.js'

installPackages()
const { build, preview } = await import('vite')
await build({ logLevel: 'warn' })

// The phone keeps the stored game under the address, so a port that is taken is never swapped for another one.
const port = Number(process.env.PORT ?? 5173)
const { resolvedUrls } = await preview({ preview: { host: true, port, strictPort: true } })
console.log(`
MORVENTA is served
  on this computer:               ${resolvedUrls.local[0]}
  on a phone in the same network: ${resolvedUrls.network[0] ?? 'this computer is in no network'}
`)
