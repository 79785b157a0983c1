/*
 * Keeps each user's shopping lists: custom ones with names, and a single favorites list that comes
 * into being with its first product. All lists of all users share `state.records.lists`, so routes
 * that change a list go through `findOwnList`, which checks the owner, while reading and importing
 * by id use `findList`. Most changes are answered by `replyWithLists`, which rebuilds the user's
 * overview from the records after the change.
 */
import type { Context } from 'hono'
import { summarize } from '#/backend/products'
import type { ShoppingList, User } from '#/backend/records/types'
import { type Api, type ApiRoutes, type Page, readPage, refuse, succeed, takePage } from '#/backend/replies'
import { readJson } from '#/backend/requests'
import type { State } from '#/backend/state'

const ROOT = '/profile/favorites/v2/list'
const NOT_FOUND = 'List not found'

/** Shown for users without favorites. The list is only created with their first product. */
const futureFavorites = { id: undefined, name: 'Favorites', listType: 'favorite', productIds: [] } as const

/**
 * Adding a product twice leaves the list as it was, so the first position is kept. The array is
 * changed in place, which is why lists must not share one.
 */
const addProduct = (list: ShoppingList, productId: string) => {
  if (!list.productIds.includes(productId)) list.productIds.push(productId)
}

/** The named shopping lists of a user, and the one that the hearts fill. */
export const listRoutes = (api: ApiRoutes, state: State) => {
  // Ids arrive as text and are stored as numbers. Text that is no number becomes `NaN`, which
  // equals nothing, so the list is simply not found.
  const findList = (id: string) => state.records.lists.find(list => list.id === Number(id))

  // Somebody else's list gives the same `undefined` as a missing one, so callers answer both
  // alike.
  const findOwnList = (user: User, id: string) => {
    const list = findList(id)
    return list?.ownerId === user.id ? list : undefined
  }

  const findFavorites = (user: User) =>
    state.records.lists.find(list => list.ownerId === user.id && list.listType === 'favorite')

  const createList = (
    user: User,
    name: string,
    listType: ShoppingList['listType'],
    productIds: string[] = [],
  ) => {
    // The given array is stored without copying. A caller that passes the products of another list
    // has to copy them first.
    const list = { id: state.records.nextId(), ownerId: user.id, name, listType, productIds }
    state.records.lists.push(list)
    return list
  }

  /** Favorites come first, even before they exist, then the newest of the others. */
  const listsOf = (user: User) => {
    // `filter` returns a new array, so the `reverse` below does not disturb the stored order. New
    // lists are pushed to the end, which is why reversing puts the newest first.
    const custom = state.records.lists.filter(list => list.ownerId === user.id && list.listType === 'custom')
    return [findFavorites(user) ?? futureFavorites, ...custom.reverse()]
  }

  /** Every change of the lists is answered with all of them. */
  const replyWithLists = (context: Context<Api>, productId?: string, page?: Page) => {
    // The placeholder for favorites counts as a list here, so `total` is 1 for a user who has none
    // yet.
    const lists = listsOf(context.var.user)
    const list = (page ? takePage(lists, page) : lists).map(({ id, name, listType, productIds }) => ({
      id,
      name,
      listType,
      withProduct: productId ? productIds.some(id => id === productId) : undefined,
    }))
    return succeed(context, { list, total: lists.length })
  }

  const replyWithProducts = (context: Context, { productIds }: ShoppingList, page: Page) => {
    // The page is cut from the ids before the products are looked up. An id without a product
    // vanishes through the empty array, so a page can be shorter than its size while `total` still
    // counts that id.
    const products = takePage(productIds, page).flatMap(
      id => state.records.products.find(product => product.id === id) ?? [],
    )
    return succeed(context, {
      products: summarize(context, state.records, products),
      total: productIds.length,
    })
  }

  api.get('/profile/favorites/ids', context => {
    const favorites = findFavorites(context.var.user)
    // Product ids are text in the lists but go out as numbers here.
    const productIds = favorites?.productIds.map(Number) ?? []
    return succeed(context, {
      productIds: takePage(productIds, readPage(context, 300)),
      total: productIds.length,
      listId: favorites?.id ?? 'favorite',
    })
  })

  api.get(ROOT, context => replyWithLists(context, context.req.query('productId'), readPage(context, 30)))

  api.post(`${ROOT}/add`, async context => {
    const { listName, productId } = await readJson(context, { listName: '', productId: '' })
    if (!listName.trim()) return refuse(context, 'Please specify list name!')
    createList(context.var.user, listName, 'custom', productId ? [productId] : [])
    return replyWithLists(context, productId)
  })

  api.delete(`${ROOT}/remove/:id`, context => {
    const list = findOwnList(context.var.user, context.req.param('id'))
    // Favorites can't be deleted: they get the same refusal as an unknown list or one of another
    // user.
    if (list?.listType !== 'custom') return refuse(context, NOT_FOUND)
    state.records.lists = state.records.lists.filter(other => other !== list)
    return replyWithLists(context)
  })

  /** Puts a product into some lists and takes it out of others, all or nothing. */
  api.post(`${ROOT}/update`, async context => {
    const { user } = context.var
    const sample = { id: '', listsToAdd: [''], listsIdsToAdd: [''], listsIdsToDelete: [''] }
    const { id, listsToAdd, listsIdsToAdd, listsIdsToDelete } = await readJson(context, sample)
    const joined = listsIdsToAdd.map(listId => findOwnList(user, listId))
    const left = listsIdsToDelete.map(listId => findOwnList(user, listId))
    // Every list and the product are checked before the first change. One unknown or foreign list
    // therefore refuses the whole request, and no favorites list is created for a request that
    // fails.
    if ([...joined, ...left].includes(undefined)) return refuse(context, NOT_FOUND)
    if (!state.records.products.some(product => product.id === id))
      return refuse(context, 'Product not found')

    // Favorites are asked for by the word "favorite" instead of an id, because the list may not
    // exist yet.
    if (listsToAdd.includes('favorite'))
      joined.push(findFavorites(user) ?? createList(user, 'Favorites', 'favorite'))
    for (const list of joined) if (list) addProduct(list, id)
    // Removal runs after adding, so a list named in both groups ends up without the product.
    for (const list of left) if (list) list.productIds = list.productIds.filter(productId => productId !== id)
    return replyWithLists(context, id)
  })

  api.post(`${ROOT}/info/update`, async context => {
    const { id, updatedName } = await readJson(context, { id: '', updatedName: '' })
    const list = findOwnList(context.var.user, id)
    // As with deletion, only custom lists qualify, so favorites keep their name.
    if (list?.listType !== 'custom') return refuse(context, NOT_FOUND)
    if (!updatedName.trim()) return refuse(context, 'Please specify list name!')
    list.name = updatedName
    const { name, listType } = list
    return succeed(context, {
      list: { id: list.id, name, listType },
      total: listsOf(context.var.user).length,
    })
  })

  /** With `removeAll`, `products` are the ones that stay. */
  api.post(`${ROOT}/products/remove`, async context => {
    const sample = { listId: '', products: [''], size: 10, removeAll: false }
    const { listId, products, size, removeAll } = await readJson(context, sample)
    const list = findOwnList(context.var.user, listId)
    if (!list) return refuse(context, NOT_FOUND)
    // With products a, b and c in the list and `products` holding b, `removeAll` false leaves a
    // and c, while true leaves only b. With `removeAll` and no `products` the list becomes empty.
    list.productIds = list.productIds.filter(id => products.includes(id) === removeAll)
    return replyWithProducts(context, list, { size, page: 0 })
  })

  /** Everybody who knows the id of a list may see it and copy it: that is how lists are shared. */
  api.get(`${ROOT}/import/:id`, context => {
    const list = findList(context.req.param('id'))
    if (!list) return refuse(context, NOT_FOUND)
    // The ids are copied so that later changes to one list don't reach the other. The copy is
    // custom even when the source is a favorites list, and each request makes another copy.
    const copy = createList(context.var.user, list.name, 'custom', [...list.productIds])
    return succeed(context, { listId: copy.id, listName: copy.name })
  })

  api.get(`${ROOT}/:id`, context => {
    const list = findList(context.req.param('id'))
    return list ? replyWithProducts(context, list, readPage(context, 8)) : refuse(context, NOT_FOUND)
  })
}
