/*
 * Answers read requests for the two-level tree of categories and for the approved products in one
 * of them. A category without a `parentId` is an aisle once another category names it as parent,
 * and `findAisles` works this out from the records on each call. Single categories are looked up
 * by id among all records, so one that the list of aisles leaves out can still be opened.
 */
import { TovinStatusReview } from '#/app/statuses'
import { describeCategoryFamily } from '#/backend/descriptions'
import { summarize } from '#/backend/products'
import type { Records } from '#/backend/records/createRecords'
import { type ApiRoutes, readPage, refuse, succeed, takePage } from '#/backend/replies'
import type { State } from '#/backend/state'

const ROOT = '/catalog/navigation'

/** The aisles that have shelves. The place for unsorted products has none, and shoppers don't see it. */
export const findAisles = ({ categories }: Records) =>
  categories.filter(({ id, parentId }) => !parentId && categories.some(shelf => shelf.parentId === id))

/** Aisles, shelves and what stands on them. */
export const categoryRoutes = (api: ApiRoutes, state: State) => {
  const findCategory = (id: string) => state.records.categories.find(category => category.id === id)

  api.get(`${ROOT}/categories`, context => {
    const aisles = findAisles(state.records)
    return succeed(context, {
      categories: takePage(aisles, readPage(context, aisles.length)).map(aisle =>
        describeCategoryFamily(context, state.records, aisle),
      ),
      total: aisles.length,
    })
  })

  api.get(`${ROOT}/categories/:id`, context => {
    const category = findCategory(context.req.param('id'))
    if (!category) return refuse(context, 'Category not found')
    return succeed(context, { category: describeCategoryFamily(context, state.records, category) })
  })

  api.get(`${ROOT}/products/category/:id`, context => {
    const category = findCategory(context.req.param('id'))
    if (!category) return refuse(context, 'Category not found')
    const { categories, products } = state.records
    // Takes the category itself and its direct children. For an aisle "a" with shelves "b" and "c"
    // this gives all three ids, for the shelf "b" just its own. Deeper levels would not be found.
    const shelfIds = categories
      .filter(({ id, parentId }) => [id, parentId].includes(category.id))
      .map(({ id }) => id)
    const approved = products.filter(
      ({ categoryId, approvalStatus }) =>
        shelfIds.includes(categoryId) && approvalStatus === TovinStatusReview.isApproved,
    )
    // Paging comes after the approval filter, so `total` counts approved products and pages have
    // no gaps from the others.
    const page = takePage(approved, readPage(context, approved.length))
    return succeed(context, { products: summarize(context, state.records, page), total: approved.length })
  })
}
