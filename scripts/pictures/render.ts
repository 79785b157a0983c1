/**
 * Renders the app's pictures from the vectors in this folder, in the three sizes that phones need.
 * All of them: `npx tsx scripts/pictures/render.ts`; some: add the beginnings of their names.
 */
import { mkdirSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { Resvg } from '@resvg/resvg-js'
import sharp from 'sharp'
import { welcomeLogoShapes } from '#/ui/icons/welcomeLogoShapes'

/** Pictures that screens show, with their width in points. */
const screenPictures: Record<string, number> = {
  'AdminPanel/ingredient.png': 18,
  'allergens-bg.png': 140,
  'almost-approved-icon.png': 64,
  'approved-icon.png': 64,
  'arrow-back.png': 30,
  'close.png': 24,
  'CustomersPhotos/check-circle-white.png': 18,
  'CustomersPhotos/trash-black.png': 18,
  'front-cover-light-small.png': 375,
  'how-to-scan-barcode-icon.png': 105,
  'no-results-icon.png': 57,
  'no_geolocation.png': 105,
  'not-approved-icon.png': 64,
  'product-placeholder.png': 160,
  'scan-central-icon.png': 60,
  'Scan/close.png': 16,
  'Scan/tovin-avatar.png': 96,
  'Search/happy-search.png': 98,
  'tovin-review-icon.png': 78,
  'under-review-icon.png': 64,
  'welcome-slider-img-2.jpg': 204,
  'welcome-tovin-photo.png': 400,
}

/** Pictures that the phone or the browser shows around the app, with their width in pixels. */
const appPictures: Record<string, number> = {
  'adaptive-icon.png': 1024,
  'favicon.png': 64,
  'icon.png': 1024,
  'splash-icon.png': 1024,
}

const root = join(__dirname, '../..')

/** A vector, with the app's logo where it asks for it. */
function readVector(path: string) {
  const logo = welcomeLogoShapes.map(({ d, transform = '' }) => `<path d="${d}" transform="${transform}"/>`)
  return readFileSync(path, 'utf8').replace('<!-- logo -->', logo.join(''))
}

async function render(name: string, width: number, target: string) {
  const vector = readVector(name.replace(/\.\w+$/, '.svg'))
  const picture = sharp(new Resvg(vector, { fitTo: { mode: 'width', value: width } }).render().asPng())
  mkdirSync(dirname(target), { recursive: true })
  await (name.endsWith('.jpg')
    ? picture.jpeg({ quality: 84, mozjpeg: true })
    : picture.png({ palette: true, quality: 95, effort: 10 })
  ).toFile(target)
}

async function renderAll(beginnings: string[]) {
  const isWanted = ([name]: [string, number]) =>
    beginnings.length === 0 || beginnings.some(beginning => name.startsWith(beginning))

  for (const [name, points] of Object.entries(screenPictures).filter(isWanted)) {
    await render(name, points, join(root, 'app/Images', name))
    await render(name, points * 2, join(root, 'app/Images', name.replace('.', '@2x.')))
    await render(name, points * 3, join(root, 'app/Images', name.replace('.', '@3x.')))
  }
  for (const [name, width] of Object.entries(appPictures).filter(isWanted)) {
    await render(name, width, join(root, 'assets', name))
  }
}

// Vectors refer to one another by paths relative to this folder.
process.chdir(__dirname)
void renderAll(process.argv.slice(2))
