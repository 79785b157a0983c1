import type { Context } from 'hono'
import { etag } from 'hono/etag'
import { drawLabel } from '#/backend/pictures/labels'
import { drawPackage } from '#/backend/pictures/packages'
import { type Drawing, render } from '#/backend/pictures/render'
import {
  drawBag,
  drawBanner,
  drawBrand,
  drawCategory,
  drawList,
  drawStore,
  drawVideo,
} from '#/backend/pictures/signs'
import type { Photo, Product } from '#/backend/records/types'
import type { ApiRoutes } from '#/backend/replies'
import { settingsFor } from '#/backend/settings'
import type { State } from '#/backend/state'

const PRODUCT_WIDTHS: Record<string, number> = { small: 160, medium: 400, large: 1000 }
const SIGN_WIDTH = 480
const PHOTO_WIDTH = 1000

/** Staff get their pictures from addresses that caches may not keep. */
const isCacheless = ({ req }: Context) => {
  const { IMAGE_DOMAIN_PROD_CACHELESS, IMAGE_DOMAIN_TEST_CACHELESS } = settingsFor(req.url)
  return [IMAGE_DOMAIN_PROD_CACHELESS, IMAGE_DOMAIN_TEST_CACHELESS].includes(new URL(req.url).origin)
}

const sendPicture = (context: Context, drawing: Drawing | '' | undefined, width: number) => {
  if (!drawing) return context.notFound()
  return context.body(new Uint8Array(render(drawing, width)), 200, {
    'Content-Type': 'image/png',
    'Cache-Control': isCacheless(context) ? 'no-store' : 'public, max-age=3600',
  })
}

/** Staff replace photos, and a new one has the address of the old one. So browsers ask each time whether it changed. */
const sendPhoto = async (
  context: Context,
  photo: Photo | undefined,
  draw: (words: string) => Drawing | '',
  width: number,
) => {
  const drawing = typeof photo === 'string' && photo && draw(photo)
  const picture = photo instanceof Blob ? await photo.arrayBuffer() : drawing && render(drawing, width)
  if (!picture) return context.notFound()
  return context.body(new Uint8Array(picture), 200, {
    // An uploaded file is always shown as a picture and never run as a page.
    'Content-Type': 'image/png',
    'Cache-Control': isCacheless(context) ? 'no-store' : 'no-cache',
  })
}

const fileName = (context: Context) => (context.req.param('file') ?? '').replace(/\.png$/, '')

const nameOf = (records: { id: string; name: string }[], id: string) =>
  records.find(record => record.id === id)?.name

/** Pictures of all kinds of records. */
export const pictureRoutes = (api: ApiRoutes, state: State) => {
  const shelvesOf = (products: Product[]) => {
    const shelfIds = new Set(products.map(({ categoryId }) => categoryId))
    return [...shelfIds].flatMap(id => nameOf(state.records.categories, id) ?? [])
  }

  const drawShelves = (picture: string) => {
    const { categories } = state.records
    const category = categories.find(candidate => candidate.picture === picture)
    if (!category) return undefined
    const shelves = categories.filter(({ parentId }) => parentId === category.id)
    return drawCategory(category.name, shelves.length > 0 ? shelves.map(({ name }) => name) : [category.name])
  }

  const drawCuratedList = (id: string) => {
    const { curatedLists, storeGuides, stores, products } = state.records
    const isWanted = (list: { id: number }) => String(list.id) === id
    const guide = storeGuides.find(isWanted)
    if (guide) return drawBag(guide.name, nameOf(stores, guide.storeId) ?? '')
    const list = curatedLists.find(isWanted)
    return list && drawList(list.name, shelvesOf(products.filter(({ id }) => list.productIds.includes(id))))
  }

  const drawDeal = (id: string) => {
    const name = nameOf(state.records.brands, id)
    return name && drawList(name, shelvesOf(state.records.products.filter(({ brandId }) => brandId === id)))
  }

  const drawPromotion = (file: string) => {
    const [id, isBackground] = file.split('-')
    const { promotions, brands, products } = state.records
    const promotion = promotions.find(candidate => String(candidate.id) === id)
    if (!promotion) return undefined
    if (!isBackground) return drawBrand(promotion.name)
    const brand = brands.find(({ name }) => name === promotion.name)
    const offered = products.filter(({ brandId }) => !brand || brandId === brand.id)
    return drawBanner(promotion.name, shelvesOf(offered))
  }

  const drawFirstFrame = (wantedId: string) => {
    const video = state.records.videos.find(({ id }) => id === wantedId)
    return video && drawVideo(video.title, video.about)
  }

  /** The package names its brand, whether or not staff have entered it. */
  const drawPackageOf =
    ({ brandId = '', categoryId }: { brandId?: string; categoryId: string }) =>
    (words: string) => {
      const { brands, categories } = state.records
      const [name = '', brand = nameOf(brands, brandId) ?? ''] = words.split(' by ')
      return drawPackage({ name, brand, shelf: nameOf(categories, categoryId) ?? '' })
    }

  const drawNamed = (draw: (name: string) => Drawing, kind: 'brands' | 'stores') => (id: string) => {
    const name = nameOf(state.records[kind], id)
    return name && draw(name)
  }

  const signs: Record<string, (file: string) => Drawing | '' | undefined> = {
    categories: drawShelves,
    brands: drawNamed(drawBrand, 'brands'),
    stores: drawNamed(drawStore, 'stores'),
    lists: drawCuratedList,
    deals: drawDeal,
    promotions: drawPromotion,
    videos: drawFirstFrame,
  }
  for (const [kind, draw] of Object.entries(signs))
    api.get(`/images/${kind}/:file`, context => sendPicture(context, draw(fileName(context)), SIGN_WIDTH))

  api.get('/images/uploads/:file', context =>
    sendPhoto(context, state.records.uploads.get(Number(fileName(context))), () => '', SIGN_WIDTH),
  )

  api.use('/images/product/*', etag())
  api.get('/images/product/:file', context => {
    const [, upc, kind = ''] = /^(.+)-(\w+)$/.exec(fileName(context)) ?? []
    const product = state.records.products.find(candidate => candidate.upc === upc)
    if (!product) return context.notFound()
    if (kind === 'ingredients') return sendPhoto(context, product.ingredientPhoto, drawLabel, PHOTO_WIDTH)
    const width = PRODUCT_WIDTHS[kind]
    return width ? sendPhoto(context, product.photo, drawPackageOf(product), width) : context.notFound()
  })

  api.get('/images/outside/:file', context => {
    const found = state.records.outsideProducts.find(({ upc }) => upc === fileName(context))
    const drawing = found && drawPackage({ name: found.name, brand: found.brandName, shelf: '' })
    return sendPicture(context, drawing, PHOTO_WIDTH)
  })

  /** The photos of shoppers' proposals, reports and requests. */
  api.get('/images/submission/:file', context => {
    const { imageProposals, reportedIssues, productRequests, products } = state.records
    const [id, kind] = fileName(context).split('-')
    const isWanted = (candidate: { id: number }) => String(candidate.id) === id
    const submission = [...imageProposals, ...reportedIssues].find(isWanted)
    const request = productRequests.find(isWanted)
    const article = request ?? products.find(candidate => candidate.id === submission?.productId)
    const photos = request ?? submission
    if (!photos || !article) return context.notFound()
    return kind === 'ingredients'
      ? sendPhoto(context, photos.ingredientPhoto, drawLabel, PHOTO_WIDTH)
      : sendPhoto(context, photos.productPhoto, drawPackageOf(article), PHOTO_WIDTH)
  })
}
