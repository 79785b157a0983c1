import { endpointSchema } from '#/app/api/endpointSchema'
import {
  PENDING_PRODUCT_FILTER,
  PENDING_PRODUCT_PREVIEW_CANCEL_SEARCH,
  PENDING_PRODUCT_PREVIEW_ITEM_SELECT_TOGGLE,
  PENDING_PRODUCT_PREVIEW_MULTI_SELECT,
  PENDING_PRODUCT_PREVIEW_SORT,
  PENDING_REVIEW_PRODUCTS,
} from '#/app/store/actionTypes'
import { actionCreator, familyActions } from '#/app/store/buildAction'
import { pageWorker } from '#/app/store/pageWorker'
import { watch } from '#/app/store/watch'
import { type Id, isSameId } from '#/features/lists/records'
import { endpointByRole } from '#/staff/kit/endpointByRole'
import type { FilterChoice } from '#/staff/kit/FilterDropdown'
import { createQueue, type QueueAnswer, type QueueRequest } from '#/staff/kit/queue'
import { updatePendingReviewExistingList } from '#/staff/kit/queueUpdates'
import { updateProductsApprovalStatusActions } from './updateProductsApprovalStatus'

const question = {
  /** "scan", "date" or "scan_date_count"; empty for the order of relevance. */
  sortType: 'scan',
  filter: {} as FilterChoice,
  /** While there is one, the list holds what was found in the whole catalogue. It stays until it is cancelled. */
  searchText: '',
}

export const pendingReviewProductsActions = familyActions<QueueRequest<typeof question>, QueueAnswer>(
  PENDING_REVIEW_PRODUCTS,
)
export const setSort = actionCreator(PENDING_PRODUCT_PREVIEW_SORT, (sortType: string) => ({ sortType }))
export const setFilter = actionCreator(PENDING_PRODUCT_FILTER, (filter: typeof question.filter) => ({
  filter,
}))
/** Leaves the list empty: a first page has to be asked for. */
export const cancelPendingReviewSearch = actionCreator(PENDING_PRODUCT_PREVIEW_CANCEL_SEARCH, () => ({}))
export const toggleItemSelect = actionCreator(PENDING_PRODUCT_PREVIEW_ITEM_SELECT_TOGGLE, (id: Id) => ({
  id,
}))
/** Turned off, it forgets what was selected. */
export const toggleMultiSelect = actionCreator(PENDING_PRODUCT_PREVIEW_MULTI_SELECT, (enabled: boolean) => ({
  enabled,
}))

/** All products that wait for a judgement. Staff also search, edit and judge the whole catalogue here. */
const queue = createQueue({
  actions: pendingReviewProductsActions,
  pageSize: 8,
  question,
  keeps: ['sortType', 'filter', 'searchText'],
  setters: [setSort, setFilter],
  isOpenAfterFirstPage: true,
  update: updatePendingReviewExistingList,
  fields: { isMultiSelectActive: false, selectedAmount: 0 },
  cases: (builder, { initialState, remove }) =>
    builder
      .addCase(cancelPendingReviewSearch, ({ sortType, filter }) => ({
        ...initialState,
        sortType: sortType || question.sortType,
        filter,
      }))
      .addCase(toggleItemSelect, (state, { payload }) => {
        const product = state.products.find(({ id }) => isSameId(id, payload.id))
        if (!product) return
        product.isSelected = !product.isSelected
        state.isMultiSelectActive = true
      })
      .addCase(toggleMultiSelect, (state, { payload }) => {
        state.isMultiSelectActive = payload.enabled
        if (!payload.enabled) for (const product of state.products) product.isSelected = false
      })
      .addCase(updateProductsApprovalStatusActions.success, (state, { payload }) =>
        remove(state, product => payload.products.some(id => isSameId(id, product.id))),
      ),
})

/** The words of the catalogue search for the sort keys. */
const searchSort: Record<string, string> = {
  scan: 'scanCounter',
  date: 'lastScanDate',
  scan_date_count: 'scanDateAndCount',
}

const getPendingReviewProducts = pageWorker({
  pages: queue,
  actions: pendingReviewProductsActions,
  failures: state => state.pendingReviewProducts.errorCounter,
  ask: ({ page }, { profile, pendingReviewProducts: { sortType, filter, searchText } }) =>
    searchText
      ? {
          endpoint: endpointSchema.catalog.search,
          body: {
            type: 'productWithBrand',
            term: searchText,
            from: page * queue.pageSize,
            size: queue.pageSize,
            ignoreOrder: true,
            allProductStatuses: true,
            ...filter,
            sortType: searchSort[sortType],
          },
          answerItems: 'results',
        }
      : {
          endpoint: endpointByRole(profile, 'listPendingReviewProducts', 'promoteddataentry', 'admin'),
          query: { sort: sortType, ...filter },
        },
})

/**
 * Selected products also leave the list by decisions and new pages, so they are counted whenever it changes. With the
 * last product, as when the list begins anew, the choosing ends.
 */
export const pendingReviewProducts: typeof queue.reducer = (state, action) => {
  const next = queue.reducer(state, action)
  if (next.products === state?.products) return next
  return {
    ...next,
    isMultiSelectActive: next.isMultiSelectActive && next.products.length > 0,
    selectedAmount: next.products.filter(({ isSelected }) => isSelected).length,
  }
}
export const pendingReviewProductsWatchers = [
  watch(pendingReviewProductsActions.request, getPendingReviewProducts),
]
