import type { Id } from '#/app/ids'
import {
  CUSTOMER_PRODUCTS_DE_UPDATE_EXISTING_LIST,
  CUSTOMER_PRODUCTS_UPDATE_EXISTING_LIST,
  IMAGE_PROPOSALS_UPDATE_EXISTING_LIST,
  IMAGE_PROPOSALS_UPDATE_EXISTING_LIST_DATA_ENTRY,
  NOT_TA_ITEMS_BAD_INGREDIENTS_UPDATE_EXISTING_LIST_DE,
  NOT_TA_ITEMS_WITH_APPROVED_INGREDIENTS_UPDATE_EXISTING_LIST,
  PENDING_PRODUCT_PREVIEW_UPDATE_EXISTING_LIST,
  PRODUCTS_FROM_PHOTOS_UPDATE_EXISTING_LIST,
  QUESTIONABLE_PRODUCTS_UPDATE_EXISTING_LIST,
  REPORTED_ISSUES_UPDATE_EXISTING_LIST,
  TA_ITEMS_WITH_BAD_INGREDIENTS_UPDATE_EXISTING_LIST,
} from '#/app/store/actionTypes'
import { actionCreator } from '#/app/store/buildAction'
import type { ProductDraft } from '#/staff/kit/editor/productDraft'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { isExternalImage } from '#/staff/kit/photos'

/** What an editor tells the queue from which it was opened. */
export interface ExistingListUpdate {
  /** The fields that were saved. */
  product: Partial<EmployeeProduct> & Pick<EmployeeProduct, 'id'>
  /** The main photo was replaced. */
  newImage?: boolean
  /** The product was found by a search, whose results it doesn't leave. */
  fromSearch?: boolean
  /** The product leaves the queue whatever its status, if the queue's `leavesBy` says so. */
  skip?: boolean
}

const noPhoto = { smallImage: '', mediumImage: '', largeImage: '' }

/** The saved fields that lists show. The others are read again before anybody edits the product. */
export const savedFields = (upc: string | undefined, draft: ProductDraft): ExistingListUpdate => {
  const { id, name, approvalStatus, largeImage, ingredientImage, isSwapImages } = draft
  return {
    product: { id, upc, name, approvalStatus, ...(!largeImage && noPhoto) },
    newImage: isExternalImage(largeImage) || Boolean(isSwapImages && largeImage && ingredientImage),
  }
}

/** Staff have decided on so many products or photos. Any queue may have lost as many on the server. */
export const decisionsTaken = actionCreator('staff/decisionsTaken', (amount: number) => ({ amount }))

const savedIn = <Type extends string>(type: Type) =>
  actionCreator(type, (update: ExistingListUpdate) => update)

export const updatePendingReviewExistingList = savedIn(PENDING_PRODUCT_PREVIEW_UPDATE_EXISTING_LIST)
export const updateCustomerProductsExistingList = savedIn(CUSTOMER_PRODUCTS_UPDATE_EXISTING_LIST)
export const updateTaItemsExistingList = savedIn(TA_ITEMS_WITH_BAD_INGREDIENTS_UPDATE_EXISTING_LIST)
export const updateNotTaItemsExistingList = savedIn(
  NOT_TA_ITEMS_WITH_APPROVED_INGREDIENTS_UPDATE_EXISTING_LIST,
)
export const updateCustomerProductsDEExistingList = savedIn(CUSTOMER_PRODUCTS_DE_UPDATE_EXISTING_LIST)
export const updateNotTaItemsDEExistingList = savedIn(NOT_TA_ITEMS_BAD_INGREDIENTS_UPDATE_EXISTING_LIST_DE)
export const updateProductsFromPhotosExistingList = savedIn(PRODUCTS_FROM_PHOTOS_UPDATE_EXISTING_LIST)
export const updateDataEntryApprovalsExistingList = savedIn(
  'dataEntryApprovals/updateDataEntryApprovalsExistingList',
)

export const updateEditItemsExistingList = savedIn('editItems/updateEditItemsExistingList')

const decidedIn = <Type extends string>(type: Type) => actionCreator(type, (productId: Id) => ({ productId }))

export const updateQuestionableProductsExistingList = decidedIn(QUESTIONABLE_PRODUCTS_UPDATE_EXISTING_LIST)
export const updateImageProposalsExistingList = decidedIn(IMAGE_PROPOSALS_UPDATE_EXISTING_LIST)
export const updateImageProposalsDEExistingList = decidedIn(IMAGE_PROPOSALS_UPDATE_EXISTING_LIST_DATA_ENTRY)
export const updateReportedIssuesExistingList = decidedIn(REPORTED_ISSUES_UPDATE_EXISTING_LIST)
