/*
 * Answers read requests for brands, the spotlight brand and the products of one brand. Handlers
 * read `state.records` on each request and filter in memory. Those that send lists describe just
 * the page cut by `takePage`, while `total` counts everything that matched. `/brands/spotlight`
 * has to be registered before `/brands/:id`, because Hono tries handlers in order and would
 * otherwise take "spotlight" for an id.
 */
import { TovinStatusReview } from '#/app/statuses'
import {
  describeBrand,
  describeBrandInFull,
  describeSpotlight,
  describeStoreWithVideos,
} from '#/backend/descriptions'
import { findByText, summarize } from '#/backend/products'
import type { Brand } from '#/backend/records/types'
import { type ApiRoutes, readPage, refuse, succeed, takePage } from '#/backend/replies'
import type { State } from '#/backend/state'

const ROOT = '/catalog/navigation'

/** Brands, their products, and the one that has the deal of the day. */
export const brandRoutes = (api: ApiRoutes, state: State) => {
  // Testing `brandId` first keeps products without a brand out, even when the wanted id is empty
  // as well. Without a wanted id the result is an empty array.
  const productsOf = (wantedId?: string) =>
    state.records.products.filter(({ brandId }) => brandId && brandId === wantedId)

  /** Shoppers see the featured brands that are enabled, staff ask for all of them. */
  api.get(`${ROOT}/brands`, context => {
    const { featured, featuredEnabled, priority } = context.req.query()
    // Only the exact text "false" lifts the check for enabled brands, and it adds the disabled
    // ones rather than selecting them: with `featured=true&featuredEnabled=false` every featured
    // brand passes.
    const isShown = ({ isFeatured, isFeaturedEnabled }: Brand) =>
      isFeatured && (isFeaturedEnabled || featuredEnabled === 'false')
    const brands = state.records.brands.filter(
      brand => (featured !== 'true' || isShown(brand)) && (priority !== 'true' || brand.isPriority),
    )
    const page = takePage(brands, readPage(context, brands.length))
    return succeed(context, {
      brands: page.map(brand => describeBrand(context, brand)),
      total: brands.length,
    })
  })

  api.get(`${ROOT}/brands/spotlight`, context => {
    const isWhole = context.req.query('showRelatedBrands') === 'true'
    return succeed(context, { spotlightBrand: describeSpotlight(context, state.records, isWhole) })
  })

  api.get(`${ROOT}/brands/spotlight/relatedProducts`, context => {
    const products = productsOf(state.records.spotlight.brandId)
    const page = takePage(products, readPage(context, 12))
    return succeed(context, { products: summarize(context, state.records, page), total: products.length })
  })

  /** A search for brands finds stores too, so their ids are understood here. */
  api.get(`${ROOT}/brands/:id`, context => {
    const { brands, stores } = state.records
    const isWanted = ({ id }: { id: string }) => id === context.req.param('id')
    const brand = brands.find(isWanted)
    if (brand) {
      const { withRelated, withPriorityTags } = context.req.query()
      // The two optional parts are taken out of the full description, so that they reach the reply
      // only on request. Spreading `false` adds no field.
      const { relatedBrands, priorityTags, ...basics } = describeBrandInFull(context, state.records, brand)
      return succeed(context, {
        brand: {
          ...basics,
          ...(withRelated === 'true' && { relatedBrands }),
          ...(withPriorityTags === 'true' && { priorityTags }),
        },
      })
    }
    const store = stores.find(isWanted)
    if (store) return succeed(context, { store: describeStoreWithVideos(context, state.records, store) })
    return refuse(context, 'Brand not found')
  })

  api.get(`${ROOT}/products/brand/:id?`, context => {
    const { term = '', approvalStatuses } = context.req.query()
    // A missing parameter accepts every status. A present one is split at commas and compared
    // literally, so a space after a comma would prevent a match.
    const statuses = approvalStatuses?.split(',') ?? Object.values<string>(TovinStatusReview)
    const products = findByText(state.records, productsOf(context.req.param('id')), term).filter(
      ({ approvalStatus }) => statuses.includes(approvalStatus),
    )
    const page = takePage(products, readPage(context, products.length))
    return succeed(context, { products: summarize(context, state.records, page), total: products.length })
  })
}
