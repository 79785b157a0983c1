import type { Screens } from '#/app/navigation/createStack'
import { unbuilt } from '#/app/navigation/UnbuiltScreen'
import { titled } from '#/ui/titled'
import { AdminPanel } from './AdminPanel'
import { AllergensListingScreen } from './allergens/AllergensListingScreen'
import { IngredientsListingScreen } from './ingredients/IngredientsListingScreen'
import type { AdminRoutes } from './routes'
import { ManagerPanel, StatisticsPanel } from './statisticsMenus'

/** For the stack of the profile tab. */
export const adminScreens: Screens<AdminRoutes> = {
  AdminPanel: { getComponent: () => AdminPanel, options: titled('Admin Panel') },
  ManagerPanel: { getComponent: () => ManagerPanel, options: titled('Statistics') },
  StatisticsPanel: { getComponent: () => StatisticsPanel, options: titled('Statistics') },
  Statistics: { ...unbuilt, options: titled('App Statistics') },
  EmployeePerformance: { ...unbuilt, options: titled('Employee Performance') },
  UserManagement: unbuilt,
  EditUser: { ...unbuilt, options: titled('Edit User') },
  CompletedCustomerPhotos: unbuilt,
  DataEntryApprovals: unbuilt,
  AllergensListing: { getComponent: () => AllergensListingScreen },
  IngredientsListing: { getComponent: () => IngredientsListingScreen },
}
