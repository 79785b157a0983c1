import type { RouteProp } from '@react-navigation/native'
import { useAppSelector } from '#/app/store/useAppSelector'
import { scanQueueFilters } from '#/staff/kit/lists/filters'
import { ScanQueueScreen } from '#/staff/kit/lists/ScanQueueScreen'
import { customerProductsActions, setSort as setCustomerProductsSort } from './customerProducts'
import {
  notTaItemsWithApprovedIngredientsActions,
  setSort as setNotTaItemsSort,
} from './notTaItemsWithApprovedIngredients'
import type { ReviewRoutes } from './routes'
import { setSort as setTaItemsSort, taItemsWithBadIngredientsActions } from './taItemsWithBadIngredients'

interface CustomerProductsProps {
  route: RouteProp<ReviewRoutes, 'PendingCustomerProducts'>
}

export const PendingCustomerProducts = ({ route }: CustomerProductsProps) => (
  <ScanQueueScreen
    queue={useAppSelector(state => state.customerProducts)}
    creators={{ request: customerProductsActions.request, setSort: setCustomerProductsSort }}
    switchLabel="Suppressed items only"
    from="PendingCustomerProducts"
    title={route.params?.title}
  />
)

export const TaItemsWithBadIngredients = () => (
  <ScanQueueScreen
    queue={useAppSelector(state => state.taItemsWithBadIngredients)}
    creators={{ request: taItemsWithBadIngredientsActions.request, setSort: setTaItemsSort }}
    switchLabel="Exception items only"
    filters={scanQueueFilters}
    stopsAtFailure
    from="TaItemsWithBadIngredients"
    title="TA Items with bad ingredients"
  />
)

export const NotTaItemsWithNoBadIngredients = () => (
  <ScanQueueScreen
    queue={useAppSelector(state => state.notTaItemsWithApprovedIngredients)}
    creators={{ request: notTaItemsWithApprovedIngredientsActions.request, setSort: setNotTaItemsSort }}
    switchLabel="Exception items only"
    filters={scanQueueFilters}
    stopsAtFailure
    from="NotTaItemsWithNoBadIngredients"
    title="Not TA items with no bad ingredients"
  />
)
