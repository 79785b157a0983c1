import { endpointSchema } from '#/app/api/endpointSchema'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAction } from '#/app/store/useAction'
import { useAppSelector } from '#/app/store/useAppSelector'
import { endpointByRole } from '#/staff/kit/endpointByRole'
import { AuditScreen } from '#/staff/kit/lists/AuditScreen'
import type { ReviewOrigin } from '#/staff/kit/lists/reviewOrigins'
import { useOpenProduct } from '#/staff/kit/lists/useOpenProduct'
import { dataEntryApprovalsActions } from './dataEntryApprovals'
import { productsFromPhotosActions } from './productsFromPhotos'
import { useEditors } from './useEditors'

/** What data entry has made of shoppers' photos, for the admins to check. */
export const CompletedCustomerPhotosScreen = () => (
  <AuditScreen
    title="D. E. Customer Photos"
    editors={useEditors(() => endpointSchema.admin.getUsersCreatedProducts)}
    queue={useAppSelector(rootSelectors.getProductsFromPhotos)}
    load={useAction(productsFromPhotosActions.request)}
    opensWithAll
    isDetailed
    {...useReviewFrom('CompletedCustomerPhotos')}
  />
)

/** What promoted data entry has approved, for those who check it. */
export const DataEntryApprovalsScreen = () => (
  <AuditScreen
    title="Prom. D. E. Approvals"
    editors={useEditors(profile =>
      endpointByRole(profile, 'getUsersByApprovedByDataEntryProducts', 'promoteddataentry', 'admin'),
    )}
    queue={useAppSelector(rootSelectors.getListApprovedDataEntryProducts)}
    load={useAction(dataEntryApprovalsActions.request)}
    isDetailed
    {...useReviewFrom('DataEntryApprovals')}
  />
)

/** The review editor tells the list that has opened it what became of the product. */
const useReviewFrom = (from: ReviewOrigin) => {
  const navigation = useAppNavigation<'DataEntryApprovals'>()
  return useOpenProduct(product => navigation.navigate('ReviewProduct', { ...product, from }))
}
