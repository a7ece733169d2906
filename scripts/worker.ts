import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join, relative } from 'node:path'
import type { Plugin } from 'vite'

const WORKER = new URL('../src/platform/worker.js', import.meta.url)

/** Writes the service worker, which keeps all files of the built game on the phone. */
export function writeWorker(): Plugin {
  return {
    name: 'write-worker',
    writeBundle({ dir }) {
      const files = readdirSync(dir!, { recursive: true, withFileTypes: true })
        .filter((entry) => entry.isFile())
        .map((entry) => relative(dir!, join(entry.parentPath, entry.name)).replaceAll('\\', '/'))
        .sort()
      const contents = createHash('sha256')
      for (const file of files) contents.update(file).update(readFileSync(join(dir!, file)))
      const version = contents.digest('hex').slice(0, 8)
      const addresses = ['./', ...files]
      writeFileSync(
        join(dir!, 'worker.js'),
        `const VERSION = '${version}'\nconst FILES = ${JSON.stringify(addresses)}\n${readFileSync(WORKER, 'utf8')}`,
      )
    },
  }
}
