import { useEffect } from 'react'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { catalogueFilters, filterGroup } from '#/staff/kit/lists/filters'
import { HeaderSearchForm } from '#/staff/kit/lists/HeaderSearchForm'
import { ListScreen } from '#/staff/kit/lists/ListScreen'
import { ProductListItem } from '#/staff/kit/lists/ProductListItem'
import { useOpenProduct } from '#/staff/kit/lists/useOpenProduct'
import { useQueueSearch } from '#/staff/kit/lists/useQueueSearch'
import { amazonSellableProductsActions, cancelSearch, setFilters, setSort } from './amazonSellableProducts'

const sortValues = [
  { label: 'Scan Count', value: 'scanCounter' },
  { label: 'Scan Date', value: 'lastScanDate' },
  { label: 'Scan Date & Count', value: 'scanDateAndCount' },
]

const filters = {
  approvalStatus: catalogueFilters.approvalStatus,
  isAmazonSellable: filterGroup('Sellable', { sellable: 'Sellable', not_sellable: 'Not Sellable' }),
}

/** The catalogue, for noting what the online retailer has of it. */
export function AmazonSellableProducts() {
  const navigation = useAppNavigation<'AmazonSellableProducts'>()
  const queue = useAppSelector(rootSelectors.getListAmazonSellableProducts)
  const { header, load } = useQueueSearch({
    queue,
    creators: { request: amazonSellableProductsActions.request, setSort, setFilters, cancelSearch },
    sortValues,
    filters,
  })
  const { openProduct, isOpening } = useOpenProduct(product =>
    navigation.navigate('AmazonProduct', {
      ...product,
      isFromAmazonSellable: true,
      searchText: queue.searchText,
    }),
  )

  // Leaving the screen ends the search.
  const dispatch = useAppDispatch()
  useEffect(() => () => void dispatch(cancelSearch()), [dispatch])

  return (
    <ListScreen
      header={<HeaderSearchForm title="Amazon Sellable" {...header} />}
      items={queue.products}
      paging={queue}
      load={load}
      opening="always"
      renderItem={product => <ProductListItem item={product} handlePress={openProduct} withApprovalIcon />}
      emptyText="We are not getting any results"
      stopsAtFailure
      total={queue.total}
      isBusy={isOpening}
    />
  )
}
