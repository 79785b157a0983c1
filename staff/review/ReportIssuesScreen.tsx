import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import type { PageRequest } from '#/app/store/pagedSteps'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { ListScreen } from '#/staff/kit/lists/ListScreen'
import { ProductListItem } from '#/staff/kit/lists/ProductListItem'
import { SubHeader } from '#/staff/kit/lists/SubHeader'
import { useOpenProduct } from '#/staff/kit/lists/useOpenProduct'
import { reportedIssuesActions } from './reportedIssues'

/** Products that shoppers have found something wrong with. */
export function ReportIssuesScreen() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation<'ReportedIssues'>()
  const queue = useAppSelector(state => state.reportedIssues)
  const { openProduct, isOpening } = useOpenProduct(product =>
    navigation.navigate('ReportedIssuesDetails', product),
  )

  const { foodOnly, isInitialFetching } = queue
  const load = (changed: PageRequest & { foodOnly?: boolean }) =>
    dispatch(reportedIssuesActions.request({ foodOnly, ...changed }))

  return (
    <ListScreen
      header={
        <SubHeader
          label="Food items only"
          isOn={foodOnly}
          onSwitch={isOn => load({ isInitialFetching: true, foodOnly: isOn })}
          isLoading={isInitialFetching}
        />
      }
      items={queue.products}
      paging={queue}
      load={load}
      renderItem={product => <ProductListItem item={product} handlePress={openProduct} />}
      emptyText="No Products found."
      isBusy={isOpening}
    />
  )
}
