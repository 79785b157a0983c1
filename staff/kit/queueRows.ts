import { EmployeeScreenNames } from '#/app/statuses'
import type { MenuRow } from './StaffMenu'

const { PendingCustomerProducts_default: itemsToApprove, PendingReview_default: everyProduct } =
  EmployeeScreenNames

/** The queues that stand in the menu of admins and in that of data entry. */
export const queueRows = {
  questionableProducts: {
    title: 'Questionable Products',
    opens: 'QuestionableProducts',
    queue: 'questionableProducts',
  },
  itemsToApprove: {
    title: itemsToApprove,
    opens: 'PendingCustomerProducts',
    params: { title: itemsToApprove },
    queue: 'customerProducts',
  },
  everyProduct: {
    title: everyProduct,
    opens: 'PendingReview',
    params: { title: everyProduct },
    queue: 'pendingReviewProducts',
  },
  customersPhotos: { title: 'Customers Photos', opens: 'CustomersPhotos', queue: 'productRequestsList' },
  editItems: { title: 'Edit Items', opens: 'EditItems', queue: 'productsWithEmptyProperties' },
  approvals: { title: 'Prom. D. E. Approvals', opens: 'DataEntryApprovals', queue: 'dataEntryApprovals' },
  edits: { title: 'D. E. Edits', opens: 'CompleteProducts', queue: 'completedProducts' },
  approvedWithBadIngredients: {
    title: 'TA items with bad ingredients',
    opens: 'TaItemsWithBadIngredients',
    queue: 'taItemsWithBadIngredients',
  },
  notApprovedWithoutBadIngredients: {
    title: 'Not TA items with no bad ingredients',
    opens: 'NotTaItemsWithNoBadIngredients',
    queue: 'notTaItemsWithApprovedIngredients',
  },
  reportedIssues: {
    title: 'Reported Issues',
    opens: 'ReportedIssues',
    queue: 'reportedIssues',
    tooltip: 'Reported products',
  },
} satisfies Record<string, MenuRow>
