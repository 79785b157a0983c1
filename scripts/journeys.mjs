/** Drives the page: `npm run journeys -- NAME` runs the journeys whose file or title holds the name. */
import { spawnSync } from 'node:child_process'
import { getChromium } from './chromium.mjs'
import { buildPage, environment, root, scriptOf } from './project.mjs'

await buildPage()
const { status } = spawnSync(process.execPath, [scriptOf('playwright'), 'test', ...process.argv.slice(2)], {
  cwd: root,
  env: { ...environment, CHROMIUM: getChromium() },
  stdio: 'inherit',
})
process.exit(status ?? 1)
