import { PRODUCT_REQUESTS_LIST_GET } from '#/app/store/actionTypes'
import { familyActions } from '#/app/store/buildAction'
import { emptySlice } from '#/app/store/emptySlice'
import type { PageRequest } from '#/app/store/pagedSteps'
import type { Watcher } from '#/app/store/watch'
import { amazonSellableProducts, amazonSellableProductsWatchers } from './amazon/amazonSellableProducts'
import { completedProducts, completedProductsWatchers } from './completed/completedProducts'
import { usersEditedProducts, usersEditedProductsWatchers } from './completed/usersEditedProducts'
import { customerProductsDE, customerProductsDEWatchers } from './queues/customerProductsDE'
import { imageProposalsDataEntryWatchers, imageProposalsListDataEntry } from './queues/imageProposals'
import {
  notTaItemsWithOneIngredient,
  notTaItemsWithOneIngredientWatchers,
} from './queues/notTaItemsWithOneIngredient'

export { imageProposalsDataEntryActions } from './queues/imageProposals'
export { notTaItemsWithOneIngredientActions } from './queues/notTaItemsWithOneIngredient'

export const productRequestsListActions = familyActions<PageRequest>(PRODUCT_REQUESTS_LIST_GET)

export const reducers = {
  amazonSellableProducts,
  completedProducts,
  customerProductsDE,
  imageProposalsListDataEntry,
  notTaItemsWithOneIngredient,
  productRequestSubmission: emptySlice({}),
  productRequestsList: emptySlice({ withSkipped: false }),
  productRequestsSubmission: emptySlice({}),
  productsWithEmptyProperties: emptySlice({ total: 0, isInitialFetching: false }),
  productsWithEmptyPropertiesDE: emptySlice({}),
  usersEditedProducts,
}

export const watchers: Watcher[] = [
  ...amazonSellableProductsWatchers,
  ...completedProductsWatchers,
  ...customerProductsDEWatchers,
  ...imageProposalsDataEntryWatchers,
  ...notTaItemsWithOneIngredientWatchers,
  ...usersEditedProductsWatchers,
]
