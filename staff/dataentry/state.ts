import type { Watcher } from '#/app/store/watch'
import { amazonSellableProducts, amazonSellableProductsWatchers } from './amazon/amazonSellableProducts'
import { completedProducts, completedProductsWatchers } from './completed/completedProducts'
import { usersEditedProducts, usersEditedProductsWatchers } from './completed/usersEditedProducts'
import {
  editItemsWatchers,
  productsWithEmptyProperties,
  productsWithEmptyPropertiesDE,
} from './editItems/editItems'
import { customerProductsDE, customerProductsDEWatchers } from './queues/customerProductsDE'
import { imageProposalsDataEntryWatchers, imageProposalsListDataEntry } from './queues/imageProposals'
import {
  notTaItemsWithOneIngredient,
  notTaItemsWithOneIngredientWatchers,
} from './queues/notTaItemsWithOneIngredient'
import { bulkDecisionWatchers, productRequestsSubmission } from './requests/bulkDecision'
import { productRequestsList, productRequestsWatchers } from './requests/productRequests'

export { imageProposalsDataEntryActions } from './queues/imageProposals'
export { notTaItemsWithOneIngredientActions } from './queues/notTaItemsWithOneIngredient'
export { productRequestsListActions } from './requests/productRequests'

export const reducers = {
  amazonSellableProducts,
  completedProducts,
  customerProductsDE,
  imageProposalsListDataEntry,
  notTaItemsWithOneIngredient,
  productRequestsList,
  productRequestsSubmission,
  productsWithEmptyProperties,
  productsWithEmptyPropertiesDE,
  usersEditedProducts,
}

export const watchers: Watcher[] = [
  ...amazonSellableProductsWatchers,
  ...completedProductsWatchers,
  ...customerProductsDEWatchers,
  ...editItemsWatchers,
  ...imageProposalsDataEntryWatchers,
  ...notTaItemsWithOneIngredientWatchers,
  ...productRequestsWatchers,
  ...bulkDecisionWatchers,
  ...usersEditedProductsWatchers,
]
