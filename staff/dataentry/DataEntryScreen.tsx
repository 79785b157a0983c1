import { EmployeeScreenNames } from '#/app/statuses'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { queueRows } from '#/staff/kit/queueRows'
import { type MenuRow, StaffMenu } from '#/staff/kit/StaffMenu'

/** The queues and tools of data entry. Promoted staff also get those for approving. */
export function DataEntryScreen() {
  const isPromoted = useAppSelector(rootSelectors.getIsPromotedDataEntry)
  return <StaffMenu rows={isPromoted ? promotedRows : plainRows} />
}

const itemsToEdit = EmployeeScreenNames.PendingCustomerProducts_data_entry
const imageProposals = {
  title: 'Image Proposals',
  opens: 'ImageProposalListDataEntry',
  queue: 'imageProposalsListDataEntry',
} as const

const plainRows: MenuRow[] = [
  imageProposals,
  queueRows.questionableProducts,
  {
    title: 'Not TA items with only 1 ingredient',
    opens: 'NotTaItemsWithOneIngredient',
    queue: 'notTaItemsWithOneIngredient',
  },
  {
    title: itemsToEdit,
    opens: 'PendingCustomerProductsDataEntry',
    params: { title: itemsToEdit },
    queue: 'customerProductsDE',
  },
  queueRows.customersPhotos,
  { title: 'Edit Items', opens: 'EditItemsDataEntry', queue: 'productsWithEmptyPropertiesDE' },
]

const promotedRows: MenuRow[] = [
  { ...imageProposals, countsPendingApart: true },
  queueRows.questionableProducts,
  queueRows.itemsToApprove,
  queueRows.everyProduct,
  queueRows.approvals,
  queueRows.edits,
  queueRows.customersPhotos,
  queueRows.editItems,
  queueRows.reportedIssues,
  { title: 'User Management', opens: 'UserManagement' },
  queueRows.approvedWithBadIngredients,
  queueRows.notApprovedWithoutBadIngredients,
  { title: 'Add Brand', opens: 'EditBrand' },
  { title: 'Ingredients', opens: 'IngredientsListing' },
  { title: 'Allergens', opens: 'AllergensListing' },
  { title: 'Marketing', opens: 'MarketingPanel' },
]
