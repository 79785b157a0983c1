import { spawn, spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

export const root = join(import.meta.dirname, '..')

/** Without these the command line of Expo waits for the network. */
export const environment = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' }

const digest = texts => {
  const hash = createHash('sha256')
  for (const text of texts) hash.update(text)
  return hash.digest('hex')
}

const readJson = path => JSON.parse(readFileSync(join(root, path), 'utf8'))

/** Whether every package of the lock file is there in its version. Some are for other systems only. */
const isInstalled = () => {
  if (!existsSync(join(root, 'node_modules/.package-lock.json'))) return false
  const { packages: installed } = readJson('node_modules/.package-lock.json')
  const { '': _project, ...wanted } = readJson('package-lock.json').packages
  return Object.entries(wanted).every(
    ([path, { version, optional }]) => installed[path]?.version === version || (optional && !installed[path]),
  )
}

export const installPackages = () => {
  if (isInstalled()) return
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], { cwd: root, stdio: 'inherit' })
  if (status !== 0) throw new Error('The packages could not be installed.')
}

/** Runs a command to its end and gives what it printed. A failing one rejects with its output. */
export const run = (command, parameters, options = {}) =>
  new Promise((resolve, reject) => {
    const child = spawn(command, parameters, { cwd: root, env: environment, ...options })
    let output = ''
    child.stdout?.on('data', text => {
      output += text
    })
    child.stderr?.on('data', text => {
      output += text
    })
    child.on('error', reject)
    child.on('close', code =>
      code === 0 ? resolve(output) : reject(new Error(output || `${command} failed`)),
    )
  })

export const runPackage = (name, ...parameters) => run(join(root, 'node_modules/.bin', name), parameters)

/** What the page is built from, beside the files in the project's own folder. */
const sourceFolders = ['shell', 'app', 'ui', 'features', 'staff']

const pageSources = async () => {
  const files = await run('git', ['ls-files', '-co', '--exclude-standard', ...sourceFolders, '*.*'])
  const isSource = file => sourceFolders.includes(file.split('/')[0]) || /^[^/]+\.(ts|js|json)$/.test(file)
  const parts = files.split('\n').filter(file => isSource(file) && existsSync(join(root, file)))
  return digest(parts.flatMap(file => [file, readFileSync(join(root, file))]))
}

/** Builds the page into `dist/`, unless it was last built from the same sources. */
export const buildPage = async () => {
  const stamp = join(root, 'dist/.sources')
  const sources = await pageSources()
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return
  console.log('Building the page, which takes a minute.')
  await runPackage('expo', 'export', '-p', 'web', '--output-dir', 'dist')
  writeFileSync(stamp, sources)
}
