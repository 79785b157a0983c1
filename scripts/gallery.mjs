/** Builds the gallery of components and serves it at the address that it prints. */
import { createReadStream, existsSync } from 'node:fs'
import { createServer } from 'node:http'
import { createRequire } from 'node:module'
import { join } from 'node:path'
import { environment, installPackages } from './project.mjs'

const PORT = 4100

await installPackages()
const require = createRequire(import.meta.url)
require('tsx/cjs')
const { buildGallery, galleryFolder, galleryPage } = require('../tests/gallery/openPage')
buildGallery(environment)

createServer(({ url }, response) => {
  const { pathname } = new URL(url, 'http://127.0.0.1')
  const file = join(galleryFolder, pathname)
  if (pathname === '/') response.end(galleryPage)
  else if (existsSync(file)) createReadStream(file).pipe(response)
  else response.writeHead(404).end()
}).listen(PORT, '127.0.0.1', () => console.log(`http://127.0.0.1:${PORT}`))
