import {
  updateCustomerProductsDEExistingList,
  updateCustomerProductsExistingList,
  updateDataEntryApprovalsExistingList,
  updateNotTaItemsDEExistingList,
  updateNotTaItemsExistingList,
  updatePendingReviewExistingList,
  updateProductsFromPhotosExistingList,
  updateTaItemsExistingList,
} from './queueUpdates'

/**
 * The lists that open the review editor, by the tag that each save sends back as "from". `queue` is the list's key in
 * the store, `update` tells it what became of a product.
 */
export const reviewOrigins = {
  PendingReviewAdmin: { queue: 'pendingReviewProducts', update: updatePendingReviewExistingList },
  DataEntryApprovals: { queue: 'dataEntryApprovals', update: updateDataEntryApprovalsExistingList },
  CompletedCustomerPhotos: { queue: 'productsFromPhotos', update: updateProductsFromPhotosExistingList },
  PendingCustomerProducts: { queue: 'customerProducts', update: updateCustomerProductsExistingList },
  PriorityItemsForEditing: { queue: 'customerProductsDE', update: updateCustomerProductsDEExistingList },
  NotTaItemsWithOneIngredient: {
    queue: 'notTaItemsWithOneIngredient',
    update: updateNotTaItemsDEExistingList,
  },
  TaItemsWithBadIngredients: { queue: 'taItemsWithBadIngredients', update: updateTaItemsExistingList },
  NotTaItemsWithNoBadIngredients: {
    queue: 'notTaItemsWithApprovedIngredients',
    update: updateNotTaItemsExistingList,
  },
} as const

export type ReviewOrigin = keyof typeof reviewOrigins
