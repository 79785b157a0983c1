import type { RouteProp } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import type { PageRequest } from '#/app/store/pagedSteps'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { Colors } from '#/app/theme'
import type { DataEntryRoutes } from '#/staff/dataentry/routes'
import { ApprovalPanel } from '#/staff/kit/lists/ApprovalPanel'
import { ListScreen } from '#/staff/kit/lists/ListScreen'
import { HeaderForm } from '#/ui/HeaderForm'
import { productRequestsListActions, toggleItemSelect, toggleMultiSelect } from './productRequests'
import { AllIcon, NotAllIcon } from './puzzles'
import { RequestTile, TILE_MARGIN } from './RequestTile'
import { useBulkRequestDecision } from './useBulkRequestDecision'

/** Shoppers' photos of missing products. Staff make a product from one, or decide on many at once. */
export function CustomersPhotosScreen({ route }: { route: RouteProp<DataEntryRoutes, 'CustomersPhotos'> }) {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation<'CustomersPhotos'>()
  const queue = useAppSelector(rootSelectors.getCustomerPhotos)
  const { products, withSkipped, isMultiSelectActive, selectedAmount, isInitialFetching } = queue
  const { isDeciding, approve, reject, skip } = useBulkRequestDecision(products)
  const isLoading = isInitialFetching || isDeciding

  const load = (asked: PageRequest & { withSkipped?: boolean }) => {
    // A list that is loaded from the start has nothing selected.
    if (!asked.isMoreFetching) dispatch(toggleMultiSelect(false))
    dispatch(productRequestsListActions.request({ popular: route.params?.popular, ...asked }))
  }

  return (
    <ListScreen
      opening="always"
      header={
        <View style={styles.header}>
          <HeaderForm
            navigation={navigation}
            isBackIcon
            title="Customers Photos"
            middleActionName={withSkipped ? 'Hide skipped photos' : 'Show skipped photos'}
            middleActionIcon={withSkipped ? <NotAllIcon /> : <AllIcon />}
            onMiddleLinkAction={() => load({ isInitialFetching: true, withSkipped: !withSkipped })}
            rightActionName={isMultiSelectActive ? 'Cancel' : 'Select'}
            rightButtonTextStyle={isMultiSelectActive && styles.quiet}
            onSubmit={() => dispatch(toggleMultiSelect(!isMultiSelectActive))}
            isLoading={isLoading}
          />
        </View>
      }
      items={products}
      paging={queue}
      load={load}
      columns={2}
      renderItem={request => {
        const select = () => dispatch(toggleItemSelect(request.id))
        return (
          <RequestTile
            request={request}
            isSelectable={isMultiSelectActive}
            onPress={isMultiSelectActive ? select : () => navigation.navigate('CreateProduct', request)}
            onLongPress={select}
          />
        )
      }}
      emptyText="No Products found."
      contentStyle={styles.grid}
      isBusy={isDeciding}
      footer={
        isMultiSelectActive ? (
          <ApprovalPanel
            amount={selectedAmount}
            isLoading={isLoading}
            approve={approve}
            reject={reject}
            isDeletion
            skip={skip}
          />
        ) : undefined
      }
    />
  )
}

const styles = StyleSheet.create({
  header: { backgroundColor: Colors.white },
  quiet: { color: Colors.textSecondary },
  grid: { padding: TILE_MARGIN },
})
