import { LIST_IMAGE_PROPOSALS_DATA_ENTRY, NOT_TA_ITEMS_BAD_INGREDIENTS_DE } from '#/app/store/actionTypes'
import { familyActions } from '#/app/store/buildAction'
import { emptySlice } from '#/app/store/emptySlice'
import type { PageRequest } from '#/app/store/pagedSteps'
import type { Watcher } from '#/app/store/watch'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { productRequestsList, productRequestsWatchers } from './requests/productRequests'
import { productRequestsSubmission, requestsDecisionWatchers } from './requests/requestsDecision'

export { productRequestsListActions } from './requests/productRequests'

export const imageProposalsDataEntryActions = familyActions<PageRequest>(LIST_IMAGE_PROPOSALS_DATA_ENTRY)
export const notTaItemsWithOneIngredientActions = familyActions<PageRequest>(NOT_TA_ITEMS_BAD_INGREDIENTS_DE)

export const reducers = {
  amazonSellableProducts: emptySlice({}),
  completedProducts: emptySlice({}),
  customerProductsDE: emptySlice({ products: [] as EmployeeProduct[] }),
  imageProposalsListDataEntry: emptySlice({}),
  notTaItemsWithOneIngredient: emptySlice({ products: [] as EmployeeProduct[] }),
  productRequestsList,
  productRequestsSubmission,
  productsWithEmptyProperties: emptySlice({ total: 0, isInitialFetching: false }),
  productsWithEmptyPropertiesDE: emptySlice({}),
  usersEditedProducts: emptySlice({}),
}

export const watchers: Watcher[] = [...productRequestsWatchers, ...requestsDecisionWatchers]
