import type { RouteProp } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { sortPickerData } from '#/app/constants'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { EmployeeScreenNames } from '#/app/statuses'
import type { PageRequest } from '#/app/store/pagedSteps'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { ApprovalPanel } from '#/staff/kit/ApprovalPanel'
import { catalogueFilters } from '#/staff/kit/catalogueFilters'
import { HeaderSearchForm } from '#/staff/kit/HeaderSearchForm'
import { ListScreen } from '#/staff/kit/ListScreen'
import { ProductListItem } from '#/staff/kit/ProductListItem'
import { usePausedSearch } from '#/staff/kit/pickers/search'
import { useOpenProduct } from '#/staff/kit/useOpenProduct'
import {
  cancelPendingReviewSearch,
  pendingReviewProductsActions,
  setFilter,
  setSort,
  toggleItemSelect,
  toggleMultiSelect,
} from './pendingReviewProducts'
import type { ReviewRoutes } from './routes'
import { useBulkDecision } from './useBulkDecision'

const sortValues = [...sortPickerData, { label: 'Relevance', value: '' }]

/** The products that wait for a judgement, and a search of the whole catalogue: to be edited, or judged many at once. */
export function PendingReviewScreen({ route }: { route: RouteProp<ReviewRoutes, 'PendingReview'> }) {
  const title = route.params?.title ?? EmployeeScreenNames.PendingReview_default
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation<'PendingReview'>()
  const queue = useAppSelector(rootSelectors.getListPendingReviewProducts)
  const { products, searchText, sortType, filter, isMultiSelectActive, selectedAmount, total } = queue

  const { approve, reject, isDeciding } = useBulkDecision(products)
  const { openProduct, isOpening } = useOpenProduct(product =>
    navigation.navigate('ReviewProduct', {
      ...product,
      from: 'PendingReviewAdmin',
      fromScreenParams: { title },
      ...(searchText && { searchText }),
    }),
  )

  const { request } = pendingReviewProductsActions
  /** A search is repeated as one, or it would lose its order of relevance. */
  const loadAnew = () => dispatch(request(searchText ? { isSearching: true } : { isInitialFetching: true }))
  const load = (asked: PageRequest) => (asked.isInitialFetching ? loadAnew() : dispatch(request(asked)))

  const [typed, setTyped] = useState('')
  usePausedSearch(typed, text => dispatch(request({ isSearching: true, searchText: text })))
  useEffect(() => () => void dispatch(toggleMultiSelect(false)), [dispatch])

  const isLoading = queue.isInitialFetching || queue.isSearching || isDeciding

  return (
    <ListScreen
      header={
        <HeaderSearchForm
          title={title}
          action={{
            name: isMultiSelectActive ? 'Cancel' : 'Select',
            isQuiet: isMultiSelectActive,
            onPress: () => dispatch(toggleMultiSelect(!isMultiSelectActive)),
          }}
          isLoading={isLoading}
          search={{
            initialInput: searchText,
            handleChange: text => {
              dispatch(toggleMultiSelect(false))
              setTyped(text)
            },
            handleSearchCancel: () => {
              setTyped('')
              dispatch(cancelPendingReviewSearch())
              dispatch(request({ isInitialFetching: true }))
            },
          }}
          sort={{
            sortValues,
            sortType,
            handleSort: picked => {
              dispatch(setSort(picked))
              loadAnew()
            },
          }}
          filter={{
            filters: catalogueFilters,
            filter,
            handleSelectFilter: choice => dispatch(setFilter({ ...filter, ...choice })),
            handleApplyFilter: loadAnew,
            handleCleanFilter: () => {
              dispatch(setFilter({}))
              loadAnew()
            },
          }}
        />
      }
      items={products}
      paging={queue}
      load={load}
      renderItem={product => (
        <ProductListItem
          item={product}
          withApprovalIcon={searchText !== ''}
          multiSelect={isMultiSelectActive}
          handlePress={isMultiSelectActive ? ({ id }) => dispatch(toggleItemSelect(id)) : openProduct}
          handleLongPress={({ id }) => dispatch(toggleItemSelect(id))}
        />
      )}
      total={total}
      isBusy={isOpening || isDeciding}
      footer={
        isMultiSelectActive ? (
          <ApprovalPanel amount={selectedAmount} isLoading={isLoading} approve={approve} reject={reject} />
        ) : undefined
      }
    />
  )
}
