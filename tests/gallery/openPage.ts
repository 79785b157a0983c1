import { execFileSync } from 'node:child_process'
import { join } from 'node:path'
import type { Page } from '@playwright/test'

const root = join(__dirname, '../..')
export const galleryFolder = join(root, 'build/gallery')
const product = join(root, 'app/Images/product-placeholder.png')

/** The gallery is a bundle of its own: the app's never holds it. */
export const buildGallery = (env = process.env) =>
  execFileSync(
    process.execPath,
    [
      join(root, 'node_modules/expo/bin/cli'),
      'export:embed',
      ...['--platform', 'web', '--dev', 'false'],
      ...['--entry-file', 'tests/gallery/index.tsx'],
      ...['--bundle-output', join(galleryFolder, 'gallery.js'), '--assets-dest', galleryFolder],
    ],
    { cwd: root, env },
  )

export const galleryPage = `<!doctype html>
<html lang="en">
  <title>Gallery</title>
  <style>html, body, #root { display: flex; flex: 1; height: 100%; margin: 0; overflow: hidden }</style>
  <div id="root"></div>
  <script src="/gallery.js"></script>
</html>`

/** Opens a page of the gallery, without a server. */
export async function openPage(page: Page, name: string, fontScale = 1) {
  await page.addInitScript(scale => {
    globalThis.dudovadizivadFontScale = scale
  }, fontScale)
  await page.route('**', route => {
    const { hostname, pathname } = new URL(route.request().url())
    if (hostname !== 'gallery.localhost') return route.fulfill({ path: product })
    if (pathname === '/') return route.fulfill({ contentType: 'text/html', body: galleryPage })
    return route.fulfill({ path: join(galleryFolder, pathname) })
  })
  await page.goto(`http://gallery.localhost/?page=${encodeURIComponent(name)}`)
}
