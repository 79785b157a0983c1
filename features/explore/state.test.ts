import { restore } from '#/shell/persistence'
import { combined } from '#/shell/rootReducer'
import { getBrandsActions } from './brands/brands'
import { getRelatedProducts, getSpotlightBrandActions } from './brands/spotlightBrand'
import { getAllCategoryProductsActions, getCategoryProductsActions } from './categories/categories'
import { taListsRequest } from './lists/taLists'
import { promotionsRequest, promotionsSuccess } from './promotions/promotions'
import { getSellableProductsActions } from './sellable/sellableProducts'
import { getStoreDetailsActions, getStoreProductsActions, getStoresActions } from './stores/stores'

test('a restart ends what was under way, and keeps what had arrived', () => {
  const grid = { id: 2, isInitialFetching: true, isSeeAll: true }
  const arrived = [
    getStoresActions.success({ stores: [{ id: 1, name: 'Greengrocer' }] }),
    getStoreDetailsActions.request({ id: 1 }),
    getStoreDetailsActions.success({ store: { id: 1, name: 'Greengrocer' } }),
    getCategoryProductsActions.request(grid),
    getAllCategoryProductsActions.success({ ...grid, allProducts: [{ id: 3, name: 'Salt' }], total: 1 }),
  ].reduce(combined, combined(undefined, { type: 'start' }))
  const interrupted = [
    taListsRequest({ isActive: true }),
    getStoresActions.request(),
    getStoreDetailsActions.request({ id: 1 }),
    getStoreProductsActions.request({ id: 1 }),
    getCategoryProductsActions.request(grid),
    getBrandsActions.request(),
    getSpotlightBrandActions.request(),
    getRelatedProducts.request({ isRefreshing: true }),
    getSellableProductsActions.request({ isRefreshing: true }),
    promotionsRequest(),
  ].reduce(combined, arrived)

  expect(interrupted).not.toEqual(arrived)
  expect(restore(interrupted, arrived)).toEqual(arrived)
})

test('a list that comes as null is an empty one', () => {
  const nothing = { promotions: null, stores: null, products: null } as never
  const actions = [
    promotionsSuccess(nothing),
    getStoresActions.success(nothing),
    getStoreProductsActions.success(nothing),
    getCategoryProductsActions.success(nothing),
  ]
  const { promotions, stores, categories } = actions.reduce(combined, combined(undefined, { type: 'start' }))
  expect(promotions.promotions).toEqual([])
  expect(stores).toMatchObject({ previewList: { stores: [] }, activeStore: { products: [] } })
  expect(categories.activeCategory.products).toEqual([])
})
