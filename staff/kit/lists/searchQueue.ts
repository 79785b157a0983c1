import { endpointSchema } from '#/app/api/endpointSchema'
import type { NetworkActionSet } from '#/app/store/actionTypes'
import { actionCreator, familyActions } from '#/app/store/buildAction'
import type { FilterChoice } from './FilterDropdown'
import { createQueue, type QueueAnswer, type QueueRequest, type QueueSettings } from './queue'

interface Question {
  sortType: string
  filter: FilterChoice
  /** If it isn't empty, the list holds what was found with it. */
  searchText: string
}

const PAGE_SIZE = 8

type Shared = 'update' | 'leavesBy' | 'isOpenAfterFirstPage' | 'fields' | 'cases'

interface Settings<Fields extends object> extends Pick<QueueSettings<Question, Fields>, Shared> {
  family: NetworkActionSet
  sort: string
  filters: string
  cancelSearch: string
  /** How the list is sorted and narrowed at first. */
  sortType: string
  filter?: FilterChoice
}

/** A queue that staff search, sort and filter. Its order and filters stay when it is loaded from the start. */
export const createSearchQueue = <Fields extends object = object>({
  family,
  sort,
  filters,
  cancelSearch,
  sortType,
  filter = {},
  cases,
  ...settings
}: Settings<Fields>) => {
  const question: Question = { sortType, filter, searchText: '' }
  const actions = familyActions<QueueRequest<Question>, QueueAnswer>(family)
  const setSort = actionCreator(sort, (picked: string) => ({ sortType: picked }))
  const setFilters = actionCreator(filters, (choice: FilterChoice) => ({ filter: choice }))
  /** Empties the list: its first page has to be loaded again. */
  const cancel = actionCreator(cancelSearch, () => ({}))

  const queue = createQueue({
    actions,
    pageSize: PAGE_SIZE,
    question,
    keeps: ['sortType', 'filter'],
    setters: [setSort, setFilters],
    ...settings,
    cases: (builder, queue) => {
      builder.addCase(cancel, state => ({
        ...queue.initialState,
        sortType: state.sortType || sortType,
        filter: state.filter,
      }))
      cases?.(builder, queue)
    },
  })
  return { ...queue, actions, setSort, setFilters, cancelSearch: cancel }
}

/** The request for the first page again. A search is repeated as one, in its own order. */
export const firstPageOf = ({ searchText }: Pick<Question, 'searchText'>) =>
  searchText ? { isSearching: true } : { isInitialFetching: true }

export type SearchQueue = ReturnType<typeof createSearchQueue>

/** The request for a page of what a search finds in the whole catalogue. */
export const catalogueSearch = (term: string, page: number, narrowing: object) => ({
  endpoint: endpointSchema.catalog.search,
  json: {
    type: 'productWithBrand',
    term,
    from: page * PAGE_SIZE,
    size: PAGE_SIZE,
    ignoreOrder: true,
    ...narrowing,
  },
  answerItems: 'results',
})
