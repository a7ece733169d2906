/*
 * Lists the files of a finished build with their hashes and writes that list, as constants, in
 * front of the worker's source.
 */
import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join, relative } from 'node:path'
import type { Plugin } from 'vite'

const NAME = 'worker.js'
const WORKER = new URL(`../src/platform/${NAME}`, import.meta.url)

const hashOf = (content: string | Buffer) => createHash('sha256').update(content).digest('base64')

/** Writes the service worker, which caches all files of the build on the phone. */
export const writeWorker = (): Plugin => ({ name: 'write-worker', writeBundle: ({ dir }) => writeWorkerFor(dir!) })

export function writeWorkerFor(folder: string) {
  // The worker is left out because its own content depends on this list. Sorting keeps the version
  // independent of the order in which the folder is read.
  const paths = readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && entry.name !== NAME)
    .map((entry) => join(entry.parentPath, entry.name))
    .sort()
  const hashes = Object.fromEntries(
    paths.map((path) => [relative(folder, path).replaceAll('\\', '/'), `sha256-${hashOf(readFileSync(path))}`]),
  )
  const files = JSON.stringify({ './': hashes['index.html'], ...hashes })
  // Derived from all paths and hashes, so editing, adding or renaming a file gives a new version.
  const version = hashOf(files).slice(0, 8)
  writeFileSync(
    join(folder, NAME),
    `const VERSION = '${version}'\nconst FILES = ${files}\n${readFileSync(WORKER, 'utf8')}`,
  )
}
