import { TovinStatusReview } from '#/app/statuses'
import { arrange } from '#/backend/arrange'
import { contentsOf, findByText, listSellable, summarize } from '#/backend/products'
import { createRecognizer } from '#/backend/recognition'
import type { Records } from '#/backend/records/createRecords'
import type { Product } from '#/backend/records/types'
import { type ApiRoutes, readPage, refuse, succeed, takePage } from '#/backend/replies'
import { readJson } from '#/backend/requests'
import { search } from '#/backend/search'
import type { State } from '#/backend/state'

type Traits = Record<'Brand' | 'Category' | 'Ingredient', string[]>

/** What products can be filtered by. */
const createDescriber = ({ brands, categories, ingredients }: Records) => {
  const brandNames = new Map(brands.map(({ id, name }) => [id, name]))
  const categoryNames = new Map(categories.map(({ id, name }) => [id, name]))
  const recognize = createRecognizer(ingredients)
  return (product: Product) => {
    const { found } = recognize(contentsOf(product))
    const traits: Traits = {
      Brand: [brandNames.get(product.brandId) ?? []].flat(),
      Category: [categoryNames.get(product.categoryId) ?? []].flat(),
      Ingredient: found.map(({ displayName }) => displayName),
    }
    return { product, traits, ingredientIds: found.map(({ id }) => id) }
  }
}

/** How many products have each trait of a type, the most frequent first. */
const countTraits = (products: { traits: Traits }[], type: keyof Traits) => {
  const counts = new Map<string, number>()
  for (const { traits } of products)
    for (const name of new Set(traits[type])) counts.set(name, (counts.get(name) ?? 0) + 1)
  return [...counts]
    .map(([key, value]) => ({ key, value }))
    .sort((one, other) => other.value - one.value || one.key.localeCompare(other.key))
}

/** The search through the whole catalogue, which also lists what the maker's own shop sells. */
export const searchRoutes = (api: ApiRoutes, state: State) => {
  const findInCatalogue = (products: Product[], term: string) => {
    const { brands, categories } = state.records
    const names = new Map([...brands, ...categories].map(({ id, name }) => [id, name]))
    return search(products, term, product => ({
      name: product.name,
      groups: `${names.get(product.brandId)} ${names.get(product.categoryId)}`,
      contents: contentsOf(product),
    }))
  }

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
    })
    const offered = records.products.filter(
      ({ approvalStatus }) => wanted.allProductStatuses || approvalStatus !== TovinStatusReview.underReview,
    )
    const kinds: Record<string, () => Product[]> = {
      productsWithAggregations: () => findInCatalogue(offered, term),
      productWithBrand: () => findByText(records, offered, term),
      prioritySellable: () => listSellable(records),
      sellable: () => records.products.filter(({ shopLink }) => shopLink),
    }
    const find = kinds[type]
    if (!find) return refuse(context, 'Unknown kind of search')

    const statuses = wanted.approvedOnly ? [TovinStatusReview.isApproved] : wanted.approvalStatuses
    const found = find()
      .filter(({ approvalStatus }) => statuses.length === 0 || statuses.includes(approvalStatus))
      .map(createDescriber(records))
    const hasOne = (names: string[], ticked: string[]) =>
      ticked.length === 0 || names.some(name => ticked.includes(name))
    const filtered = found.filter(
      ({ traits, ingredientIds }) =>
        hasOne(traits.Brand, wanted.brandNames) &&
        hasOne(traits.Category, wanted.categoryNames) &&
        hasOne(traits.Ingredient, wanted.ingredientNames) &&
        !ingredientIds.some(id => wanted.allergenIngredientsIds.includes(id)),
    )
    const page = filtered.slice(from, from + size).map(({ product }) => product)
    return succeed(context, {
      results: summarize(context, records, page),
      total: filtered.length,
      // Counted without the ticks, so that people see what each tick would leave by itself.
      aggregations: wanted.withoutAggregations
        ? undefined
        : {
            Brand: countTraits(found, 'Brand'),
            Category: countTraits(found, 'Category'),
            Ingredient: countTraits(found, 'Ingredient'),
          },
    })
  })

  /** What people may want to avoid, with the ingredients that hold it. */
  api.get('/catalog/navigation/allergens', context => {
    const { allergens } = state.records
    return succeed(context, {
      allergens: takePage(allergens, readPage(context, allergens.length)).map(
        ({ displayName, ingredientIds }) => ({
          displayName,
          relatedIngredients: ingredientIds.map(id => ({ id })),
        }),
      ),
    })
  })

  for (const role of ['admin', 'promoteddataentry'])
    api.post(`/${role}/product/sellable/priority`, async context => {
      const { records } = state
      const { products: ids } = await readJson(context, { products: [''] })
      const sorted = arrange(listSellable(records), ids)
      records.sellableIds = sorted.map(({ id }) => id)
      const products = summarize(context, records, sorted.slice(0, ids.length))
      return succeed(context, { products, total: sorted.length })
    })
}
