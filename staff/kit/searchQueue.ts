import type { NetworkActionSet } from '#/app/store/actionTypes'
import { actionCreator, familyActions } from '#/app/store/buildAction'
import type { FilterChoice } from './FilterDropdown'
import { type Creator, createQueue, type QueueAnswer, type QueueRequest } from './queue'
import type { ExistingListUpdate } from './queueUpdates'

interface Question {
  sortType: string
  filter: FilterChoice
  /** While there is one, the list holds what was found with it. */
  searchText: string
}

interface Settings {
  family: NetworkActionSet
  sort: string
  filters: string
  cancelSearch: string
  /** How the list is sorted and narrowed at first. */
  sortType: string
  filter?: FilterChoice
  update?: Creator<ExistingListUpdate>
  isOpenAfterFirstPage?: boolean
}

/** A queue that staff search, sort and narrow. Its order and filters stay when it begins anew. */
export const createSearchQueue = ({
  family,
  sort,
  filters,
  cancelSearch,
  sortType,
  filter = {},
  ...settings
}: Settings) => {
  const question: Question = { sortType, filter, searchText: '' }
  const actions = familyActions<QueueRequest<Question>, QueueAnswer>(family)
  const setSort = actionCreator(sort, (picked: string) => ({ sortType: picked }))
  const setFilters = actionCreator(filters, (choice: FilterChoice) => ({ filter: choice }))
  /** Leaves the list empty: a first page has to be asked for. */
  const cancel = actionCreator(cancelSearch, () => ({}))

  const queue = createQueue({
    actions,
    pageSize: 8,
    question,
    keeps: ['sortType', 'filter'],
    setters: [setSort, setFilters],
    ...settings,
    cases: (builder, { initialState }) =>
      builder.addCase(cancel, state => ({
        ...initialState,
        sortType: state.sortType,
        filter: state.filter,
      })),
  })
  return { ...queue, actions, setSort, setFilters, cancelSearch: cancel }
}

export type SearchQueue = ReturnType<typeof createSearchQueue>
