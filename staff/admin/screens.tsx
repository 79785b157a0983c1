import type { Screens } from '#/app/navigation/createStack'
import { unbuilt } from '#/app/navigation/UnbuiltScreen'
import { titled } from '#/ui/titled'
import type { AdminRoutes } from './routes'

/** For the stack of the profile tab. */
export const adminScreens: Screens<AdminRoutes> = {
  AdminPanel: { ...unbuilt, options: titled('Admin Panel') },
  ManagerPanel: { ...unbuilt, options: titled('Statistics') },
  StatisticsPanel: { ...unbuilt, options: titled('Statistics') },
  Statistics: { ...unbuilt, options: titled('App Statistics') },
  EmployeePerformance: { ...unbuilt, options: titled('Employee Performance') },
  UserManagement: unbuilt,
  EditUser: { ...unbuilt, options: titled('Edit User') },
  CompletedCustomerPhotos: unbuilt,
  DataEntryApprovals: unbuilt,
  AllergensListing: unbuilt,
  IngredientsListing: unbuilt,
}
