import type { RouteProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { sortPickerData } from '#/app/constants'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { EmployeeScreenNames } from '#/app/statuses'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { ApprovalPanel } from '#/staff/kit/lists/ApprovalPanel'
import { catalogueFilters } from '#/staff/kit/lists/filters'
import { HeaderSearchForm } from '#/staff/kit/lists/HeaderSearchForm'
import { ListScreen } from '#/staff/kit/lists/ListScreen'
import { ProductListItem } from '#/staff/kit/lists/ProductListItem'
import { useOpenProduct } from '#/staff/kit/lists/useOpenProduct'
import { useQueueSearch } from '#/staff/kit/lists/useQueueSearch'
import {
  cancelPendingReviewSearch,
  pendingReviewProductsActions,
  setFilters,
  setSort,
  toggleItemSelect,
  toggleMultiSelect,
} from './pendingReviewProducts'
import type { ReviewRoutes } from './routes'
import { useBulkVerdict } from './useBulkVerdict'

const sortValues = [...sortPickerData, { label: 'Relevance', value: '' }]

/** The products that wait for a judgement, and a search of the whole catalogue: to be edited, or judged many at once. */
export function PendingReviewScreen({ route }: { route: RouteProp<ReviewRoutes, 'PendingReview'> }) {
  const title = route.params?.title ?? EmployeeScreenNames.PendingReview_default
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation<'PendingReview'>()
  const queue = useAppSelector(rootSelectors.getListPendingReviewProducts)
  const { products, searchText, isMultiSelectActive, selectedAmount, total } = queue

  const { approve, reject, isDeciding } = useBulkVerdict(products)
  const { openProduct, isOpening } = useOpenProduct(product =>
    navigation.navigate('ReviewProduct', {
      ...product,
      from: 'PendingReviewAdmin',
      fromScreenParams: { title },
      ...(searchText && { searchText }),
    }),
  )

  const { header, load } = useQueueSearch({
    queue,
    creators: {
      request: pendingReviewProductsActions.request,
      setSort,
      setFilters,
      cancelSearch: cancelPendingReviewSearch,
    },
    sortValues,
    filters: catalogueFilters,
  })
  useEffect(() => () => void dispatch(toggleMultiSelect(false)), [dispatch])

  const isLoading = header.isLoading || isDeciding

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
          {...header}
          isLoading={isLoading}
          search={{
            ...header.search,
            onChangeText: text => {
              dispatch(toggleMultiSelect(false))
              header.search.onChangeText(text)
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
