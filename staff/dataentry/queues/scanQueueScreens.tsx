import type { RouteProp } from '@react-navigation/native'
import { useAppSelector } from '#/app/store/useAppSelector'
import type { DataEntryRoutes } from '#/staff/dataentry/routes'
import { ScanQueueScreen } from '#/staff/kit/lists/ScanQueueScreen'
import { customerProductsDEActions, setSort as setCustomerProductsSort } from './customerProductsDE'
import {
  notTaItemsWithOneIngredientActions,
  setSort as setNotTaItemsSort,
} from './notTaItemsWithOneIngredient'

interface CustomerProductsProps {
  route: RouteProp<DataEntryRoutes, 'PendingCustomerProductsDataEntry'>
}

export const PendingCustomerProducts = ({ route }: CustomerProductsProps) => (
  <ScanQueueScreen
    queue={useAppSelector(state => state.customerProductsDE)}
    creators={{ request: customerProductsDEActions.request, setSort: setCustomerProductsSort }}
    switchLabel="Suppressed items only"
    from="PriorityItemsForEditing"
    title={route.params?.title}
  />
)

export const NotTaItemsWithOneIngredient = () => (
  <ScanQueueScreen
    queue={useAppSelector(state => state.notTaItemsWithOneIngredient)}
    creators={{ request: notTaItemsWithOneIngredientActions.request, setSort: setNotTaItemsSort }}
    switchLabel="Exception items only"
    from="NotTaItemsWithOneIngredient"
    title="Not TA items with only 1 ingredient"
  />
)
