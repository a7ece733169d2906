import { spawnSync } from 'node:child_process'
import { once } from 'node:events'
import { existsSync, mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { type AddressInfo, createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, it, onTestFinished } from 'vitest'
import { scripts } from '../package.json'

const install = `import(${JSON.stringify(new URL('../scripts/install.js', import.meta.url))}).then((it) => it.installPackages())`

/** A project with these packages, of which none is installed. */
function makeProject(dependencies: Record<string, string> = {}) {
  const folder = mkdtempSync(join(tmpdir(), 'morventa-'))
  onTestFinished(() => rmSync(folder, { recursive: true }))
  const project = { name: 'project', version: '1.0.0', dependencies }
  const packages = Object.entries(dependencies).map(([name, version]) => [`node_modules/${name}`, { version }])
  const lock = { ...project, lockfileVersion: 3, packages: { '': project, ...Object.fromEntries(packages) } }
  writeFileSync(join(folder, 'package.json'), JSON.stringify(project))
  writeFileSync(join(folder, 'package-lock.json'), JSON.stringify(lock))
  return folder
}

function run(command: string, options: { cwd?: string; env?: Record<string, string> } = {}) {
  const env = { ...process.env, ...options.env }
  const { status, stdout, stderr } = spawnSync(command, { ...options, env, shell: true, encoding: 'utf8' })
  return { status, stdout, stderr }
}

it('leaves the packages alone to which a link leads', () => {
  const [project, elsewhere] = [makeProject(), makeProject()]
  mkdirSync(join(elsewhere, 'node_modules/package'), { recursive: true })
  symlinkSync(join(elsewhere, 'node_modules'), join(project, 'node_modules'))
  expect(run(`node -e '${install}'`, { cwd: project })).toMatchObject({ status: 0 })
  expect(existsSync(join(elsewhere, 'node_modules/package'))).toBe(true)
})

it('says that packages are missing, and ends without a network', () => {
  const cwd = makeProject({ vite: '8.0.0' })
  const env = { npm_config_registry: 'http://localhost:1', npm_config_cache: join(cwd, 'cache') }
  const { status, stdout, stderr } = run(`node -e '${install}'`, { cwd, env })
  expect(status).toBe(1)
  expect(stdout).toMatch(/^Packages are missing/)
  expect(stderr).toMatch(/could not be installed.*\n$/)
})

it('says that its port is taken, before it builds anything', async () => {
  const other = createServer().listen(0)
  onTestFinished(() => void other.close())
  await once(other, 'listening')
  const { port } = other.address() as AddressInfo
  const { status, stdout, stderr } = run(scripts.start, { env: { PORT: String(port) } })
  expect({ status, stdout }).toEqual({ status: 1, stdout: '' })
  expect(stderr).toMatch(new RegExp(`^Port ${port} .*\n$`))
})

it.each(['8.17.0', '20.18.3'])('asks for a newer Node than %s', (version) => {
  const older = join(makeProject(), 'older.cjs')
  writeFileSync(older, `Object.defineProperty(process, 'versions', { value: { node: '${version}' } })`)
  const env = { NODE_OPTIONS: `--require ${older}`, PORT: 'none' }
  const stderr = 'MORVENTA needs Node 20.19 or newer\n'
  expect(run(scripts.start, { env })).toEqual({ status: 1, stdout: '', stderr })
})
