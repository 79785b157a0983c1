/** A product's approval status, as the server sends it. Staff choose in this order. */
export const TovinStatusReview = {
  isApproved: 'approved',
  almostApproved: 'almost_approved',
  notDudovAdizivad: 'not_approved',
  underReview: 'pending_approval',
} as const
export type TovinStatusReview = (typeof TovinStatusReview)[keyof typeof TovinStatusReview]

/** What a review can end with. */
export const finalVerdicts = Object.values(TovinStatusReview).filter(
  status => status !== TovinStatusReview.underReview,
)

export const IngredientsStatus = {
  underReview: 'pending_approval',
  isApproved: 'approved',
  notDudovAdizivad: 'not_approved',
  notIdeal: 'not_ideal',
} as const
export type IngredientsStatus = (typeof IngredientsStatus)[keyof typeof IngredientsStatus]

export const UserRoles = {
  admin: 'ROLE_admin',
  superAdmin: 'ROLE_super_admin',
  user: 'ROLE_user',
  vip: 'ROLE_vip',
  dataEntry: 'ROLE_data_entry',
  promotedDataEntry: 'ROLE_promoted_data_entry',
  manager: 'ROLE_manager',
  guest: 'ROLE_guest',
} as const

export const EmployeeScreenNames = {
  PendingReview_admin: 'Search/Edit/Approve',
  PendingReview_default: 'Search/Edit/Approve',
  PendingCustomerProducts_admin: 'Priority Items for Approval',
  PendingCustomerProducts_data_entry: 'Priority Items for Editing',
  PendingCustomerProducts_default: 'Priority Items for Approval',
} as const

/** What a shopper can report about a product, in the order shown. */
export const issues = [
  { label: 'Name', value: 'wrong_name' },
  { label: 'Image', value: 'wrong_image' },
  { label: 'Ingredients', value: 'wrong_ingredients' },
] as const
