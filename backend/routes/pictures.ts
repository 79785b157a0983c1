import type { Context } from 'hono'
import { type Article, drawPackage } from '#/backend/pictures/packages'
import { render } from '#/backend/pictures/render'
import { drawBrand, drawSelection, drawStore } from '#/backend/pictures/signs'
import type { Product } from '#/backend/records/types'
import type { ApiRoutes } from '#/backend/replies'
import { settingsFor } from '#/backend/settings'
import type { State } from '#/backend/state'

const PRODUCT_WIDTHS: Record<string, number> = { small: 160, medium: 400, large: 1000 }
const SIGN_WIDTH = 480

/** Staff get their pictures from origins that nothing may be kept of. */
const isCacheless = ({ req }: Context) => {
  const { IMAGE_DOMAIN_PROD_CACHELESS, IMAGE_DOMAIN_TEST_CACHELESS } = settingsFor(req.url)
  return [IMAGE_DOMAIN_PROD_CACHELESS, IMAGE_DOMAIN_TEST_CACHELESS].includes(new URL(req.url).origin)
}

const sendPicture = (context: Context, drawing: string | undefined, width: number) => {
  if (!drawing) return context.notFound()
  return context.body(new Uint8Array(render(drawing, width)), 200, {
    'Content-Type': 'image/png',
    'Cache-Control': isCacheless(context) ? 'no-store' : 'public, max-age=3600',
  })
}

const fileName = (context: Context) => (context.req.param('file') ?? '').replace(/\.png$/, '')

const nameOf = (records: { id: string; name: string }[], id: string) =>
  records.find(record => record.id === id)?.name

const drawNamed = (draw: (name: string) => string, records: { id: string; name: string }[], id: string) => {
  const name = nameOf(records, id)
  return name && draw(name)
}

/** Pictures of whatever has a record. */
export const pictureRoutes = (api: ApiRoutes, state: State) => {
  const describe = ({ name, brandId, categoryId }: Product): Article => ({
    name,
    brand: nameOf(state.records.brands, brandId) ?? '',
    shelf: nameOf(state.records.categories, categoryId) ?? '',
  })

  /** Single packs that lie well apart, so that they differ. */
  const drawSome = (name: string, products: Product[]) => {
    const singles = products.filter(product => !product.name.includes(', '))
    const chosen = [0, 0.4, 0.8].flatMap(share => singles[Math.floor(singles.length * share)] ?? [])
    return drawSelection(name, chosen.map(describe))
  }

  const productsOf = (ids: string[]) => state.records.products.filter(({ id }) => ids.includes(id))

  const drawCategory = (picture: string) => {
    const { categories, products } = state.records
    const category = categories.find(candidate => candidate.picture === picture)
    if (!category) return undefined
    const shelves = categories.filter(({ id, parentId }) => [id, parentId].includes(category.id))
    const offered = products.filter(({ categoryId }) => shelves.some(({ id }) => id === categoryId))
    return drawSome(category.name, offered.length > 0 ? offered : products)
  }

  const drawCuratedList = (id: string) => {
    const list = state.records.curatedLists.find(candidate => String(candidate.id) === id)
    return list && drawSome(list.name, productsOf(list.productIds))
  }

  const drawStoreGuide = (id: string) => {
    const guide = state.records.storeGuides.find(candidate => String(candidate.id) === id)
    return guide && drawSome(guide.name, productsOf(guide.sublists.flatMap(({ productIds }) => productIds)))
  }

  const drawPromotion = (file: string) => {
    const [id, isBackground] = file.split('-')
    const promotion = state.records.promotions.find(candidate => String(candidate.id) === id)
    if (!promotion) return undefined
    return isBackground ? drawSome(promotion.name, state.records.products) : drawBrand(promotion.name)
  }

  const drawVideo = (wantedId: string) => {
    const video = state.records.videos.find(({ id }) => id === wantedId)
    return video && drawSome(video.title, state.records.products)
  }

  const drawProduct = (upc: string) => {
    const product = state.records.products.find(candidate => candidate.upc === upc)
    return product && drawPackage(describe(product))
  }

  const signs: Record<string, (file: string) => string | undefined> = {
    categories: drawCategory,
    brands: id => drawNamed(drawBrand, state.records.brands, id),
    stores: id => drawNamed(drawStore, state.records.stores, id),
    lists: id => drawCuratedList(id) ?? drawStoreGuide(id),
    promotions: drawPromotion,
    videos: drawVideo,
  }
  for (const [kind, draw] of Object.entries(signs))
    api.get(`/images/${kind}/:file`, context => sendPicture(context, draw(fileName(context)), SIGN_WIDTH))

  for (const [size, width] of Object.entries(PRODUCT_WIDTHS))
    api.get(`/images/product/:file{${size}-.+}`, context =>
      sendPicture(context, drawProduct(fileName(context).replace(`${size}-`, '')), width),
    )
}
