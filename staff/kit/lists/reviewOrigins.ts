import type { MoreScreenName } from '#/app/navigation/routes'
import { EmployeeScreenNames } from '#/app/statuses'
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
import { type Action, familyActions } from '#/app/store/buildAction'
import type { PageRequest } from '#/app/store/pagedSteps'
import type { ProductSource } from '#/staff/kit/editor/useNextProduct'
import {
  type ExistingListUpdate,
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

interface Origin extends ProductSource {
  /** Tells the list what became of a product. */
  update: (change: ExistingListUpdate) => Action
  screen: MoreScreenName
  /** Name of the list in the link that leads back to it, if that isn't its title. */
  name?: string
  /** Whether staff may agree that the product's status contradicts its ingredients. */
  hasExceptions?: boolean
  /** Going on to the next product then marks this one as an exception. */
  isLeftByException?: boolean
  canDeleteIngredientImage?: boolean
}

/** The lists that open the review editor, by the tag that each save sends back as "from". */
const origins = {
  PendingReviewAdmin: {
    queue: 'pendingReviewProducts',
    request: pageOf(PENDING_REVIEW_PRODUCTS),
    update: updatePendingReviewExistingList,
    screen: 'PendingReview',
    name: `${EmployeeScreenNames.PendingReview_default} List`,
    canDeleteIngredientImage: true,
  },
  DataEntryApprovals: {
    queue: 'dataEntryApprovals',
    request: pageOf(DATA_ENTRY_APPROVALS),
    update: updateDataEntryApprovalsExistingList,
    screen: 'DataEntryApprovals',
    name: 'Data Entry Approvals',
  },
  CompletedCustomerPhotos: {
    queue: 'productsFromPhotos',
    request: pageOf(PRODUCTS_FROM_PHOTOS),
    update: updateProductsFromPhotosExistingList,
    screen: 'CompletedCustomerPhotos',
    name: 'Completed Customer Photos',
  },
  PendingCustomerProducts: {
    queue: 'customerProducts',
    request: pageOf(CUSTOMER_PRODUCTS_GET),
    update: updateCustomerProductsExistingList,
    screen: 'PendingCustomerProducts',
    canDeleteIngredientImage: true,
  },
  PriorityItemsForEditing: {
    queue: 'customerProductsDE',
    request: pageOf(CUSTOMER_PRODUCTS_DE_GET),
    update: updateCustomerProductsDEExistingList,
    screen: 'PendingCustomerProductsDataEntry',
  },
  NotTaItemsWithOneIngredient: {
    queue: 'notTaItemsWithOneIngredient',
    request: pageOf(NOT_TA_ITEMS_BAD_INGREDIENTS_DE),
    update: updateNotTaItemsDEExistingList,
    screen: 'NotTaItemsWithOneIngredient',
    hasExceptions: true,
  },
  TaItemsWithBadIngredients: {
    queue: 'taItemsWithBadIngredients',
    request: pageOf(TA_ITEMS_WITH_BAD_INGREDIENTS_GET),
    update: updateTaItemsExistingList,
    screen: 'TaItemsWithBadIngredients',
    hasExceptions: true,
    isLeftByException: true,
    canDeleteIngredientImage: true,
  },
  NotTaItemsWithNoBadIngredients: {
    queue: 'notTaItemsWithApprovedIngredients',
    request: pageOf(NOT_TA_ITEMS_WITH_APPROVED_INGREDIENTS_GET),
    update: updateNotTaItemsExistingList,
    screen: 'NotTaItemsWithNoBadIngredients',
    hasExceptions: true,
    isLeftByException: true,
    canDeleteIngredientImage: true,
  },
} satisfies Record<string, Origin>

export type ReviewOrigin = keyof typeof origins
export const reviewOrigins: Record<ReviewOrigin, Origin> = origins
