/** Serves the app with its local backend, and installs and builds what is missing first. */
import { createRequire } from 'node:module'
import { buildPage, installPackages, root } from './project.mjs'

await installPackages()
await buildPage()
process.chdir(root)
const require = createRequire(import.meta.url)
require('tsx/cjs')
require('../backend/serve')
