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
import { isSameId } from '#/features/lists/records'
import { endpointByRole } from '#/staff/kit/endpointByRole'
import type { FilterChoice } from '#/staff/kit/FilterDropdown'
import { createQueue, type QueueAnswer, type QueueRequest } from '#/staff/kit/queue'
import { updatePendingReviewExistingList } from '#/staff/kit/queueUpdates'
import { createSelection } from '#/staff/kit/selection'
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

const selection = createSelection({
  item: PENDING_PRODUCT_PREVIEW_ITEM_SELECT_TOGGLE,
  mode: PENDING_PRODUCT_PREVIEW_MULTI_SELECT,
})
export const { toggleItemSelect, toggleMultiSelect } = selection

/** All products that wait for a judgement. Staff also search, edit and judge the whole catalogue here. */
const queue = createQueue({
  actions: pendingReviewProductsActions,
  pageSize: 8,
  question,
  keeps: ['sortType', 'filter', 'searchText'],
  setters: [setSort, setFilter],
  isOpenAfterFirstPage: true,
  update: updatePendingReviewExistingList,
  fields: selection.fields,
  cases: (builder, { initialState, remove }) =>
    builder
      .addCase(cancelPendingReviewSearch, ({ sortType, filter }) => ({
        ...initialState,
        sortType: sortType || question.sortType,
        filter,
      }))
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

export const pendingReviewProducts = selection.withSelection(queue.reducer)
export const pendingReviewProductsWatchers = [
  watch(pendingReviewProductsActions.request, getPendingReviewProducts),
]
