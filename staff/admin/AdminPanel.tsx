import { type MenuRow, StaffMenu } from '#/staff/kit/StaffMenu'

/** The admins' tools. */
export const AdminPanel = () => <StaffMenu rows={rows} />

const rows: MenuRow[] = [
  { title: 'Products', opens: 'ProductsPanel' },
  { title: 'Marketing', opens: 'MarketingPanel' },
  { title: 'Statistics', opens: 'StatisticsPanel' },
  { title: 'User Management', opens: 'UserManagement' },
  { title: 'Ingredients', opens: 'IngredientsListing' },
  { title: 'Allergens', opens: 'AllergensListing' },
]
