import { endpointSchema } from '#/app/api/endpointSchema'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAction } from '#/app/store/useAction'
import { useAppSelector } from '#/app/store/useAppSelector'
import { AuditScreen } from '#/staff/kit/AuditScreen'
import { endpointByRole } from '#/staff/kit/endpointByRole'
import type { ReviewOrigin } from '#/staff/kit/reviewOrigins'
import { useOpenProduct } from '#/staff/kit/useOpenProduct'
import { dataEntryApprovalsActions } from './dataEntryApprovals'
import { productsFromPhotosActions } from './productsFromPhotos'
import { useEditors } from './useEditors'

/** What data entry has made of shoppers' photos, for the admins to check. */
export const CompletedCustomerPhotosScreen = () => (
  <AuditScreen
    title="D. E. Customer Photos"
    editors={useEditors(endpointSchema.admin.getUsersCreatedProducts)}
    queue={useAppSelector(rootSelectors.getProductsFromPhotos)}
    load={useAction(productsFromPhotosActions.request)}
    opensWithAll
    hasTotal
    {...useReviewFrom('CompletedCustomerPhotos')}
  />
)

/** What promoted data entry has approved, for those who check it. */
export function DataEntryApprovalsScreen() {
  const profile = useAppSelector(rootSelectors.getProfile)
  const users = endpointByRole(profile, 'getUsersByApprovedByDataEntryProducts', 'promoteddataentry', 'admin')

  return (
    <AuditScreen
      title="Prom. D. E. Approvals"
      editors={useEditors(users)}
      queue={useAppSelector(rootSelectors.getListApprovedDataEntryProducts)}
      load={useAction(dataEntryApprovalsActions.request)}
      hasTotal
      {...useReviewFrom('DataEntryApprovals')}
    />
  )
}

/** The review editor tells the list that has opened it what became of the product. */
const useReviewFrom = (from: ReviewOrigin) => {
  const navigation = useAppNavigation<'DataEntryApprovals'>()
  return useOpenProduct(product => navigation.navigate('ReviewProduct', { ...product, from }))
}
