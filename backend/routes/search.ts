import { TovinStatusReview } from '#/app/statuses'
import { arrange } from '#/backend/arrange'
import { countFacets, findFacets } from '#/backend/facets'
import { describeIngredient } from '#/backend/ingredientChanges'
import { createReader, findByText, isDecided, listSellable, summarize } from '#/backend/products'
import type { Product } from '#/backend/records/types'
import { type ApiRoutes, readPage, refuse, succeed, takePage } from '#/backend/replies'
import { readJson, readRecord } from '#/backend/requests'
import { filterProducts, sortProducts } from '#/backend/reviewQueues'
import { search } from '#/backend/search'
import type { State } from '#/backend/state'

/** An empty filter lets everything pass. */
export const hasOne = (names: string[], wanted: string[]) =>
  wanted.length === 0 || names.some(name => wanted.includes(name))

/** The store by which staff search for all that the online retailer could offer, judged or not. */
const RETAILER = 'amazon & online only'

/** How many products of the shop staff see at first. */
const SHOP_PAGE = 8

/** The search through the whole catalogue, which also lists what the maker's own shop sells. */
export const searchRoutes = (api: ApiRoutes, state: State) => {
  api.post('/catalog/search', async context => {
    const { records } = state
    const { type, term, from, size, ...wanted } = await readJson(context, {
      type: '',
      term: '',
      from: 0,
      size: 10,
      approvedOnly: false,
      approvalStatuses: [''],
      allProductStatuses: false,
      withoutAggregations: false,
      brandNames: [''],
      categoryNames: [''],
      ingredientNames: [''],
      allergenIngredientsIds: [''],
      approvalStatus: '',
      categoriesFilter: '',
      ingredientsFilter: '',
      sortType: '',
      storeNames: [''],
    })
    if (type === 'ingredient') {
      const found = search(records.ingredients, term, ({ name, displayName }) => ({
        name: `${displayName} ${name}`,
      }))
      const results = found.slice(from, from + size).map(describeIngredient)
      return succeed(context, { results, total: found.length })
    }
    const { isAmazonSellable } = await readRecord<{ isAmazonSellable?: unknown }>(context)
    const isWholeCatalogue = wanted.allProductStatuses || wanted.storeNames.includes(RETAILER)
    const offered = records.products.filter(
      product =>
        (isWholeCatalogue || isDecided(product)) &&
        (typeof isAmazonSellable !== 'boolean' || product.isAtRetailer === isAmazonSellable),
    )
    const kinds: Record<string, () => Product[]> = {
      productsWithAggregations: () => search(offered, term, createReader(records)),
      productWithBrand: () => findByText(records, offered, term),
      prioritySellable: () => listSellable(records),
      sellable: () => records.products.filter(({ isSellable }) => isSellable),
    }
    const find = kinds[type]
    if (!find) return refuse(context, 'Unknown kind of search')

    const statuses = wanted.approvedOnly ? [TovinStatusReview.isApproved] : wanted.approvalStatuses
    const matches = sortProducts(filterProducts(records, find(), wanted), wanted.sortType).filter(
      ({ approvalStatus }) => hasOne([approvalStatus], statuses),
    )
    const found = findFacets(records, matches)
    const narrowed = found.filter(
      ({ facets, ingredients }) =>
        hasOne(facets.Brand, wanted.brandNames) &&
        hasOne(facets.Category, wanted.categoryNames) &&
        hasOne(facets.Ingredient, wanted.ingredientNames) &&
        !ingredients.some(({ id }) => wanted.allergenIngredientsIds.includes(id)),
    )
    const page = narrowed.slice(from, from + size).map(({ product }) => product)
    return succeed(context, {
      results: summarize(context, records, page).map((summary, index) => ({
        ...summary,
        scanCounter: page[index]?.scanCounter,
        // Marks a search result, which lacks most fields of the product.
        _class: 'product',
      })),
      total: narrowed.length,
      // Each facet counts what it would leave by itself, without the other filters.
      aggregations: wanted.withoutAggregations ? undefined : countFacets(found),
    })
  })

  /** What people may want to avoid, with the ingredients that hold it. */
  api.get('/catalog/navigation/allergens', context => {
    const { allergens } = state.records
    const page = takePage(allergens, readPage(context, allergens.length))
    return succeed(context, {
      allergens: page.map(({ displayName, ingredientIds }) => ({
        displayName,
        relatedIngredients: ingredientIds.map(id => ({ id })),
      })),
    })
  })

  for (const role of ['admin', 'promoteddataentry'])
    api.post(`/${role}/product/sellable/priority`, async context => {
      const { records } = state
      const { products: ids } = await readJson(context, { products: [''] })
      const listed = records.sellableIds.map(id => ({ id }))
      records.sellableIds = arrange(listed, ids).map(({ id }) => id)
      const sold = listSellable(records)
      const products = summarize(context, records, sold.slice(0, SHOP_PAGE))
      return succeed(context, { products, total: sold.length })
    })
}
