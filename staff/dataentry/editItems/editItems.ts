import { type Endpoint, endpointSchema } from '#/app/api/endpointSchema'
import { TovinStatusReview } from '#/app/statuses'
import {
  EDIT_ITEMS_WITH_EMPTY_PROPERTIES,
  EDIT_ITEMS_WITH_EMPTY_PROPERTIES_CANCEL_SEARCH,
  EDIT_ITEMS_WITH_EMPTY_PROPERTIES_CANCEL_SEARCH_DE,
  EDIT_ITEMS_WITH_EMPTY_PROPERTIES_DE,
  EDIT_ITEMS_WITH_EMPTY_PROPERTIES_FILTERS_DE,
  EDIT_ITEMS_WITH_EMPTY_PROPERTIES_SET_HEADER_VALUE,
  EDIT_ITEMS_WITH_EMPTY_PROPERTIES_SORT,
  EDIT_ITEMS_WITH_EMPTY_PROPERTIES_SORT_DE,
} from '#/app/store/actionTypes'
import { pageWorker } from '#/app/store/pageWorker'
import { watch } from '#/app/store/watch'
import { updateEditItemsExistingList } from '#/staff/kit/lists/queueUpdates'
import { createSearchQueue, type SearchQueue } from '#/staff/kit/lists/searchQueue'

/** A saved product stays where it is until the list is loaded again. */
const shared = {
  update: updateEditItemsExistingList,
  leavesBy: 'skip',
  isOpenAfterFirstPage: true,
} as const

/** Products that lack something, for admins and promoted data entry. What was skipped shows on demand. */
export const editItems = createSearchQueue({
  family: EDIT_ITEMS_WITH_EMPTY_PROPERTIES,
  sort: EDIT_ITEMS_WITH_EMPTY_PROPERTIES_SORT,
  filters: EDIT_ITEMS_WITH_EMPTY_PROPERTIES_SET_HEADER_VALUE,
  cancelSearch: EDIT_ITEMS_WITH_EMPTY_PROPERTIES_CANCEL_SEARCH,
  sortType: 'default',
  filter: { withSkipped: 'false' },
  ...shared,
})

/** The same for plain data entry, which chooses what is missing. It first gets what can be read from a photo. */
export const editItemsDE = createSearchQueue({
  family: EDIT_ITEMS_WITH_EMPTY_PROPERTIES_DE,
  sort: EDIT_ITEMS_WITH_EMPTY_PROPERTIES_SORT_DE,
  filters: EDIT_ITEMS_WITH_EMPTY_PROPERTIES_FILTERS_DE,
  cancelSearch: EDIT_ITEMS_WITH_EMPTY_PROPERTIES_CANCEL_SEARCH_DE,
  sortType: 'scan',
  filter: {
    missingFilter: 'ingredients',
    ingredientsFilter: 'ingredients_missing_image_present',
    categoriesFilter: 'missing',
    approvalStatus: TovinStatusReview.underReview,
  },
  ...shared,
})

type Slice = 'productsWithEmptyProperties' | 'productsWithEmptyPropertiesDE'

const pagesOf = (queue: SearchQueue, slice: Slice, endpoint: Endpoint) =>
  pageWorker({
    pages: queue,
    actions: queue.actions,
    failures: state => state[slice].errorCounter,
    ask: (_request, state) => {
      const { sortType, filter, searchText } = state[slice].asked
      return { endpoint, query: { sort: sortType, term: searchText, withSkipped: true, ...filter } }
    },
  })

const { employee, dataentry } = endpointSchema

export const productsWithEmptyProperties = editItems.reducer
export const productsWithEmptyPropertiesDE = editItemsDE.reducer
export const editItemsWatchers = [
  watch(
    editItems.actions.request,
    pagesOf(editItems, 'productsWithEmptyProperties', employee.listProductsWithEmptyProperties),
  ),
  watch(
    editItemsDE.actions.request,
    pagesOf(editItemsDE, 'productsWithEmptyPropertiesDE', dataentry.listProductsWithEmptyProperties),
  ),
]
