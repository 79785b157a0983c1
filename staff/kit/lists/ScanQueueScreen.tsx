import { useState } from 'react'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import type { PageRequest } from '#/app/store/pagedSteps'
import { useAppDispatch } from '#/app/store/useAppSelector'
import type { FilterChoice, FilterSet } from './FilterDropdown'
import { initialFilters } from './filters'
import { ListScreen } from './ListScreen'
import { ProductListItem } from './ProductListItem'
import type { ReviewOrigin } from './reviewOrigins'
import { SubHeader } from './SubHeader'
import { pendingCustomerProductsSortPickerData } from './scanOrder'
import type { ScanQueue } from './scanQueue'
import { useOpenProduct } from './useOpenProduct'

interface Props {
  queue: ReturnType<ScanQueue['reducer']>
  creators: { request: ScanQueue['actions']['request']; setSort: ScanQueue['setSort'] }
  /** What the list shows while its switch is on. */
  switchLabel: string
  filters?: FilterSet
  stopsAtFailure?: boolean
  /** Tells the review editor where a product comes from, and what that list is called. */
  from: ReviewOrigin
  title?: string
}

/** The screen of a queue that shows first what shoppers scan most. Its products open in the review editor. */
export function ScanQueueScreen({
  queue,
  creators,
  switchLabel,
  filters,
  stopsAtFailure,
  from,
  title,
}: Props) {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation<'ReviewProduct'>()
  const { openProduct, isOpening } = useOpenProduct(product =>
    navigation.navigate('ReviewProduct', { ...product, from, fromScreenParams: { title } }),
  )
  // A filled list still shows the last choice. An empty one begins with food.
  const [filter, setFilter] = useState<FilterChoice>(queue.products.length ? queue.filter : initialFilters)

  const { isSuppressed, sortType, isInitialFetching } = queue
  const load = (changed: PageRequest & { isSuppressed?: boolean; filter?: FilterChoice }) =>
    dispatch(creators.request({ isSuppressed, ...(filters && { filter }), ...changed }))

  return (
    <ListScreen
      header={
        <SubHeader
          label={switchLabel}
          isOn={isSuppressed}
          onSwitch={isOn => load({ isInitialFetching: true, isSuppressed: isOn })}
          sort={{
            sortValues: pendingCustomerProductsSortPickerData,
            sortType,
            handleSort: picked => {
              dispatch(creators.setSort(picked))
              load({ isInitialFetching: true })
            },
          }}
          filter={
            filters && {
              filters,
              filter,
              handleSelectFilter: choice => setFilter({ ...filter, ...choice }),
              handleApplyFilter: () => load({ isInitialFetching: true }),
              handleCleanFilter: () => {
                setFilter({})
                load({ isInitialFetching: true, filter: {} })
              },
            }
          }
          isLoading={isInitialFetching}
        />
      }
      items={queue.products}
      paging={queue}
      load={load}
      renderItem={product => <ProductListItem item={product} handlePress={openProduct} />}
      emptyText="No Products found."
      stopsAtFailure={stopsAtFailure}
      isBusy={isOpening}
    />
  )
}
