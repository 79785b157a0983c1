import type { ManagedUser } from './users/managedUser'

export type AdminRoutes = {
  AdminPanel: undefined
  ManagerPanel: undefined
  StatisticsPanel: undefined
  Statistics: undefined
  EmployeePerformance: undefined
  UserManagement: undefined
  EditUser: ManagedUser
  CompletedCustomerPhotos: undefined
  DataEntryApprovals: undefined
  AllergensListing: undefined
  IngredientsListing: undefined
}
