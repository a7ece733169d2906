/*
 * Runs the install and start scripts in real child processes and judges them by exit status and
 * output. The install tests work in throwaway projects, while the start tests change only the
 * environment, through a port in use or a faked Node version.
 */
import { spawnSync } from 'node:child_process'
import { once } from 'node:events'
import { existsSync, mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { type AddressInfo, createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, it, onTestFinished } from 'vitest'
import { scripts } from '../package.json'

/**
 * JSON.stringify adds double quotes, which fit inside the single quotes of the shell command
 * below.
 */
const installer = JSON.stringify(new URL('../scripts/install.js', import.meta.url))
const install = `node -e 'import(${installer}).then(({ installPackages }) => installPackages())'`

/** Creates a project with these dependencies. None of them is installed. */
function makeProject(dependencies: Record<string, string> = {}) {
  const folder = mkdtempSync(join(tmpdir(), 'morventa-'))
  // Registered before anything is written, so the folder also goes if a later step fails.
  onTestFinished(() => rmSync(folder, { recursive: true }))
  const project = { name: 'project', version: '1.0.0', dependencies }
  const packages = Object.entries(dependencies).map(([name, version]) => [`node_modules/${name}`, { version }])
  // In a version 3 lockfile the empty key is the project itself, and the other keys are paths of
  // packages.
  const lock = { ...project, lockfileVersion: 3, packages: { '': project, ...Object.fromEntries(packages) } }
  writeFileSync(join(folder, 'package.json'), JSON.stringify(project))
  writeFileSync(join(folder, 'package-lock.json'), JSON.stringify(lock))
  return folder
}

function run(command: string, options: { cwd?: string; env?: Record<string, string> } = {}) {
  // The inherited variables stay, above all PATH, without which the shell would not find node.
  const env = { ...process.env, ...options.env }
  const { status, stdout, stderr } = spawnSync(command, { ...options, env, shell: true, encoding: 'utf8' })
  return { status, stdout, stderr }
}

it('replaces a linked node_modules, but keeps the folder behind the link', () => {
  // Neither project has dependencies, so this install needs no package from the network.
  const [project, elsewhere] = [makeProject(), makeProject()]
  mkdirSync(join(elsewhere, 'node_modules/package'), { recursive: true })
  symlinkSync(join(elsewhere, 'node_modules'), join(project, 'node_modules'))
  expect(run(install, { cwd: project })).toMatchObject({ status: 0 })
  expect(existsSync(join(elsewhere, 'node_modules/package'))).toBe(true)
})

it('reports missing packages, and fails without a network', () => {
  const cwd = makeProject({ vite: '8.0.0' })
  // Nothing is expected to answer on port 1, and the fresh cache keeps a copy of the package from
  // an earlier install out of play.
  const env = { npm_config_registry: 'http://localhost:1', npm_config_cache: join(cwd, 'cache') }
  const { status, stdout, stderr } = run(install, { cwd, env })
  expect(status).toBe(1)
  expect(stdout).toMatch(/^Packages are missing/)
  // The dot matches no line break and $ stands for the very end, so this message has to be the
  // last line.
  expect(stderr).toMatch(/could not be installed.*\n$/)
})

it('reports a port that is in use, before it builds anything', async () => {
  // Port 0 lets the system choose a free port, which is known only once the server listens.
  const other = createServer().listen(0)
  onTestFinished(() => void other.close())
  await once(other, 'listening')
  const { port } = other.address() as AddressInfo
  // spawnSync blocks this process, but the system keeps the port taken all the same.
  const { status, stdout, stderr } = run(scripts.start, { env: { PORT: String(port) } })
  expect({ status, stdout }).toEqual({ status: 1, stdout: '' })
  expect(stderr).toMatch(new RegExp(`^Port ${port} .*\n$`))
})

it.each(['8.17.0', '20.18.3'])('refuses to start with Node %s', (version) => {
  const fakeVersion = join(makeProject(), 'version.cjs')
  // Preloaded through NODE_OPTIONS, this replaces process.versions before the script runs. The
  // real Node stays the same, so the version check is tested, not whether old versions can parse
  // the code.
  writeFileSync(fakeVersion, `Object.defineProperty(process, 'versions', { value: { node: '${version}' } })`)
  const env = { NODE_OPTIONS: `--require ${fakeVersion}`, PORT: 'none' }
  const stderr = 'MORVENTA needs Node 20.19 or newer\n'
  expect(run(scripts.start, { env })).toEqual({ status: 1, stdout: '', stderr })
})
