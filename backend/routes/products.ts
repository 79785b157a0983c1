import { TovinStatusReview } from '#/app/statuses'
import { allergensOf, contentsOf, describeProducts, holdsAny } from '#/backend/products'
import { createRecognizer } from '#/backend/recognition'
import type { Product } from '#/backend/records/types'
import { type ApiRoutes, readPage, refuse, succeed, takePage } from '#/backend/replies'
import { readJson } from '#/backend/requests'
import type { State } from '#/backend/state'

const ROOT = '/catalog/lookup'
const NOT_FOUND = 'Product not found'

/** What a shopper sees of a product and does with it. */
export const productRoutes = (api: ApiRoutes, state: State) => {
  const findProduct = (id: string) => state.records.products.find(product => product.id === id)

  /** Products of a shelf, and then, if asked for, of the other shelves in its aisle. */
  const findNeighbors = (shelfId: string, isWholeAisle: boolean) => {
    const { categories, products } = state.records
    const aisleId = categories.find(({ id }) => id === shelfId)?.parentId
    const aisle = isWholeAisle && aisleId ? categories.filter(({ parentId }) => parentId === aisleId) : []
    const shelfIds = new Set([shelfId, ...aisle.map(({ id }) => id)])
    return [...shelfIds].flatMap(id => products.filter(({ categoryId }) => categoryId === id))
  }

  api.get(`${ROOT}/id/:id`, context => {
    const product = findProduct(context.req.param('id'))
    if (!product) return refuse(context, NOT_FOUND)
    return succeed(context, { product: describeProducts(context, state.records, [product])[0] })
  })

  /** Approved products first. Those without the user's allergens may lie anywhere in the aisle. */
  api.get(`${ROOT}/relatedProducts`, context => {
    const { productId = '', categoryId, withoutAllergens } = context.req.query()
    const avoided = withoutAllergens === 'true' ? allergensOf(context.var.user, state.records) : []
    const recognize = createRecognizer(state.records.ingredients)
    const isHarmless = (product: Product) =>
      !recognize(contentsOf(product)).found.some(ingredient => holdsAny(ingredient, avoided))

    const shelfId = categoryId ?? findProduct(productId)?.categoryId ?? ''
    const others = findNeighbors(shelfId, avoided.length > 0).filter(
      product => product.id !== productId && isHarmless(product),
    )
    const isApproved = (product: Product) => product.approvalStatus === TovinStatusReview.isApproved
    const related = [...others.filter(isApproved), ...others.filter(product => !isApproved(product))]
    const products = takePage(related, readPage(context, 20))
    return succeed(context, { products: describeProducts(context, state.records, products) })
  })

  api.post('/catalog/navigation/product/rate', async context => {
    const { productId, rating } = await readJson(context, { productId: '', rating: 0 })
    const product = findProduct(productId)
    if (!product) return refuse(context, NOT_FOUND)
    if (![1, 2, 3, 4, 5].includes(rating)) return refuse(context, 'Please choose one to five stars')
    product.ratings[context.var.user.id] = rating
    return succeed(context, {}, 'Rating saved')
  })

  api.delete('/catalog/navigation/product/rating/remove/:id', context => {
    const product = findProduct(context.req.param('id'))
    if (!product) return refuse(context, NOT_FOUND)
    delete product.ratings[context.var.user.id]
    return succeed(context, {}, 'Rating removed')
  })
}
