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

/** Products that data entry has made from shoppers' photos, for admins to check. */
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

/** Products that promoted data entry has approved, for others to check. */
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

/** Opens products in the review editor, which tells the list named by `from` what became of them. */
const useReviewFrom = (from: ReviewOrigin) => {
  const navigation = useAppNavigation<'DataEntryApprovals'>()
  return useOpenProduct(product => navigation.navigate('ReviewProduct', { ...product, from }))
}
