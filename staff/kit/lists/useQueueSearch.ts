import type { SortPickerItem } from '#/app/constants'
import { useAppDispatch } from '#/app/store/useAppSelector'
import type { FilterChoice, FilterSet } from './FilterDropdown'
import { firstPageOf, type SearchQueue } from './searchQueue'
import { useSearchText } from './useSearchText'

interface Settings {
  queue: Pick<
    ReturnType<SearchQueue['reducer']>,
    'searchText' | 'sortType' | 'filter' | 'isInitialFetching' | 'isSearching'
  >
  creators: Pick<SearchQueue, 'setSort' | 'setFilters' | 'cancelSearch'> & {
    request: SearchQueue['actions']['request']
  }
  sortValues: readonly SortPickerItem[]
  filters?: FilterSet
  /** The filters that "Clean" leaves. */
  cleanFilter?: FilterChoice
}

/** What a queue needs to be searched, sorted and narrowed: the properties of its header, and how it loads a page. */
export const useQueueSearch = ({ queue, creators, sortValues, filters, cleanFilter = {} }: Settings) => {
  const { searchText, sortType, filter } = queue
  const { request, setSort, setFilters, cancelSearch } = creators
  const dispatch = useAppDispatch()

  const loadAnew = () => dispatch(request(firstPageOf(queue)))

  const [text, setText] = useSearchText(searchText, rested =>
    dispatch(request({ isSearching: true, searchText: rested })),
  )

  return {
    load: (asked: Parameters<typeof request>[0]) =>
      asked.isInitialFetching ? loadAnew() : dispatch(request(asked)),
    header: {
      isLoading: queue.isInitialFetching || queue.isSearching,
      search: {
        text,
        onChangeText: setText,
        onCancel: () => {
          setText('')
          dispatch(cancelSearch())
          dispatch(request({ isInitialFetching: true }))
        },
      },
      sort: {
        sortValues,
        sortType,
        handleSort: (picked: string) => {
          dispatch(setSort(picked))
          loadAnew()
        },
      },
      filter: filters && {
        filters,
        filter,
        handleSelectFilter: (choice: FilterChoice) => dispatch(setFilters({ ...filter, ...choice })),
        handleApplyFilter: loadAnew,
        handleCleanFilter: () => {
          dispatch(setFilters(cleanFilter))
          loadAnew()
        },
      },
    },
  }
}
