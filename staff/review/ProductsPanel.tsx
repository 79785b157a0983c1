import { queueRows } from '#/staff/kit/queueRows'
import { type MenuRow, StaffMenu } from '#/staff/kit/StaffMenu'

/** The admins' queues of products. */
export const ProductsPanel = () => <StaffMenu rows={rows} />

const rows: MenuRow[] = [
  {
    title: 'Image Proposals',
    opens: 'ImageProposalList',
    queue: 'imageProposalsList',
    countsPendingApart: true,
  },
  queueRows.questionableProducts,
  queueRows.itemsToApprove,
  queueRows.everyProduct,
  { ...queueRows.customersPhotos, params: { popular: false } },
  queueRows.editItems,
  queueRows.approvals,
  queueRows.edits,
  { title: 'D. E. Customer Photos', opens: 'CompletedCustomerPhotos', queue: 'productsFromPhotos' },
  queueRows.approvedWithBadIngredients,
  queueRows.notApprovedWithoutBadIngredients,
  queueRows.reportedIssues,
]
