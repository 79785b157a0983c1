import { findByBarcode } from '#/backend/barcodes'
import { change, demand } from '#/backend/changes'
import { saveProduct } from '#/backend/productChanges'
import { createBlankProduct } from '#/backend/records/blankProduct'
import type { ProductRequest, User } from '#/backend/records/types'
import { type ApiRoutes, readPage, succeed, takePage } from '#/backend/replies'
import { readForm, readJson } from '#/backend/requests'
import { describePhotos } from '#/backend/reviewQueues'
import { countWork } from '#/backend/staffWork'
import type { State } from '#/backend/state'

/** Photos of products that shoppers miss in the catalogue. */
export const productRequestRoutes = (api: ApiRoutes, state: State) => {
  const findRequest = (wanted: unknown) =>
    demand(
      state.records.productRequests.find(({ id }) => String(id) === wanted),
      'Somebody else has decided on this photo',
    )

  /** Shoppers name an aisle at most. To find the shelf is up to the staff. */
  const findShelf = ({ categoryId }: ProductRequest) =>
    state.records.categories.find(({ id, parentId }) => id === categoryId && parentId)

  /** Makes a product that waits for its review. Fields that the form lacks stay empty. */
  const create = (request: ProductRequest, form: FormData, user: User) => {
    const { records } = state
    const { upc, productPhoto = '', ingredientPhoto = '' } = request
    const id = String(records.nextId())
    const categoryId = findShelf(request)?.id ?? ''
    const photos = { photo: productPhoto, ingredientPhoto }
    // The shopper who sent the photos has scanned it.
    const product = createBlankProduct({ id, upc, categoryId, ...photos, scanCounter: 1 })
    saveProduct(records, product, form, user, false)
    countWork(records, user, 'totalCustomerPhotosCount')
    product.creation = { userId: user.id, date: Date.now() }
    records.products.push(product)

    // Other shoppers' photos of the same product become proposals for it.
    const isOfProduct = (sent: ProductRequest) => findByBarcode([sent], upc) !== undefined
    const others = records.productRequests.filter(sent => sent !== request && isOfProduct(sent))
    records.imageProposals.push(...others.map(sent => ({ ...sent, productId: id })))
    records.productRequests = records.productRequests.filter(sent => !isOfProduct(sent))
  }

  const remove = (requests: ProductRequest[], user: User) => {
    const { records } = state
    for (const _ of requests) countWork(records, user, 'totalCustomerPhotosCount')
    records.productRequests = records.productRequests.filter(request => !requests.includes(request))
  }
  const skip = (requests: ProductRequest[]) => {
    for (const request of requests) request.isSkipped = true
  }

  api.get('/employee/listProductRequests', context => {
    const withSkipped = context.req.query('withSkipped') === 'true'
    const waiting = state.records.productRequests.filter(({ isSkipped }) => withSkipped || !isSkipped)
    const productRequests = takePage(waiting, readPage(context, 8)).map(request => {
      const shelf = findShelf(request)
      return {
        ...describePhotos(context, request),
        upc: request.upc,
        categories: shelf && [{ id: shelf.id, name: shelf.name }],
      }
    })
    return succeed(context, { productRequests, total: waiting.length })
  })

  api.post(
    '/employee/product/create',
    change(async context => {
      const form = await readForm(context)
      create(findRequest(form.get('id')), form, context.var.user)
    }),
  )
  api.delete(
    '/employee/productRequest/delete/:id',
    change(context => remove([findRequest(context.req.param('id'))], context.var.user)),
  )
  api.get(
    '/employee/productRequest/skip/:id',
    change(context => skip([findRequest(context.req.param('id'))])),
  )

  /** Decides on all requests or, if one is gone, on none. */
  const decide = (path: string, apply: (requests: ProductRequest[], user: User) => void) =>
    api.post(
      `/employee/${path}`,
      change(async context => {
        const { products } = await readJson(context, { products: [''] })
        apply(products.map(findRequest), context.var.user)
      }),
    )
  decide('deleteProductRequests', remove)
  decide('skipProductRequests', skip)
  decide('createProducts', (requests, user) => {
    for (const request of requests)
      if (state.records.productRequests.includes(request)) create(request, new FormData(), user)
  })
}
