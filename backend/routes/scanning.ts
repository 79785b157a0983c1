import { findByBarcode } from '#/backend/barcodes'
import { pictureOf } from '#/backend/descriptions'
import { describeProducts, summarize } from '#/backend/products'
import { type ApiRoutes, readPage, refuse, succeed, takePage } from '#/backend/replies'
import type { State } from '#/backend/state'

/** What the scanner asks for, and what it leaves behind in the history of its user. */
export const scanningRoutes = (api: ApiRoutes, state: State) => {
  api.get('/catalog/lookup/upc/:code', context => {
    const { user } = context.var
    const { products, productRequests } = state.records
    const code = context.req.param('code')
    const product = findByBarcode(products, code)
    if (!product)
      return refuse(
        context,
        findByBarcode(productRequests, code) ? 'Product request exists' : 'Product not found',
      )

    product.scanCounter += 1
    product.lastScanDate = Date.now()
    state.records.scans.push({ date: product.lastScanDate, count: 1 })
    user.scannedIds = [product.id, ...user.scannedIds.filter(id => id !== product.id)]
    return succeed(context, { product: describeProducts(context, state.records, [product])[0] })
  })

  api.get('/profile/scanHistory', context => {
    const scanned = context.var.user.scannedIds.flatMap(
      id => state.records.products.find(product => product.id === id) ?? [],
    )
    const products = summarize(context, state.records, takePage(scanned, readPage(context, 12)))
    return succeed(context, { products, total: scanned.length })
  })

  api.delete('/profile/scanHistory', context => {
    context.var.user.scannedIds = []
    return succeed(context)
  })

  /** Shoppers choose among the aisles. Staff find the shelf. */
  api.get('/catalog/navigation/getCategoriesForSubmit', context => {
    const { categories } = state.records
    const shelvesOf = (aisleId: string) => categories.filter(({ parentId }) => parentId === aisleId)
    const aisles = categories.filter(({ parentId }) => !parentId)
    return succeed(context, {
      categories: aisles.map(({ id, name, picture }) => ({
        id,
        name,
        description: shelvesOf(id)
          .map(shelf => shelf.name)
          .join(', '),
        image: pictureOf(context, 'categories', picture),
      })),
    })
  })
}
