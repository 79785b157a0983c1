import {
  CUSTOMER_PRODUCTS_DE_GET,
  CUSTOMER_PRODUCTS_GET,
  DATA_ENTRY_APPROVALS,
  NOT_TA_ITEMS_BAD_INGREDIENTS_DE,
  NOT_TA_ITEMS_WITH_APPROVED_INGREDIENTS_GET,
  PENDING_REVIEW_PRODUCTS,
  PRODUCTS_FROM_PHOTOS,
  TA_ITEMS_WITH_BAD_INGREDIENTS_GET,
} from '#/app/store/actionTypes'
import { familyActions } from '#/app/store/buildAction'
import type { PageRequest } from '#/app/store/pagedSteps'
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

const pageOf = (family: Parameters<typeof familyActions>[0]) => familyActions<PageRequest>(family).request

/**
 * The lists that open the review editor, by the tag that each save sends back as "from". `queue` is the list's key in
 * the store, `request` asks for one of its pages, `update` tells it what became of a product.
 */
export const reviewOrigins = {
  PendingReviewAdmin: {
    queue: 'pendingReviewProducts',
    request: pageOf(PENDING_REVIEW_PRODUCTS),
    update: updatePendingReviewExistingList,
  },
  DataEntryApprovals: {
    queue: 'dataEntryApprovals',
    request: pageOf(DATA_ENTRY_APPROVALS),
    update: updateDataEntryApprovalsExistingList,
  },
  CompletedCustomerPhotos: {
    queue: 'productsFromPhotos',
    request: pageOf(PRODUCTS_FROM_PHOTOS),
    update: updateProductsFromPhotosExistingList,
  },
  PendingCustomerProducts: {
    queue: 'customerProducts',
    request: pageOf(CUSTOMER_PRODUCTS_GET),
    update: updateCustomerProductsExistingList,
  },
  PriorityItemsForEditing: {
    queue: 'customerProductsDE',
    request: pageOf(CUSTOMER_PRODUCTS_DE_GET),
    update: updateCustomerProductsDEExistingList,
  },
  NotTaItemsWithOneIngredient: {
    queue: 'notTaItemsWithOneIngredient',
    request: pageOf(NOT_TA_ITEMS_BAD_INGREDIENTS_DE),
    update: updateNotTaItemsDEExistingList,
  },
  TaItemsWithBadIngredients: {
    queue: 'taItemsWithBadIngredients',
    request: pageOf(TA_ITEMS_WITH_BAD_INGREDIENTS_GET),
    update: updateTaItemsExistingList,
  },
  NotTaItemsWithNoBadIngredients: {
    queue: 'notTaItemsWithApprovedIngredients',
    request: pageOf(NOT_TA_ITEMS_WITH_APPROVED_INGREDIENTS_GET),
    update: updateNotTaItemsExistingList,
  },
} as const

export type ReviewOrigin = keyof typeof reviewOrigins
