import type { Screens } from '#/app/navigation/screens'
import { titled } from '#/ui/titled'
import { AdminPanel } from './AdminPanel'
import { AllergensListingScreen } from './allergens/AllergensListingScreen'
import { CompletedCustomerPhotosScreen, DataEntryApprovalsScreen } from './audits/auditScreens'
import { IngredientsListingScreen } from './ingredients/IngredientsListingScreen'
import type { AdminRoutes } from './routes'
import { EmployeePerformanceScreen } from './statistics/EmployeePerformanceScreen'
import { StatisticsScreen } from './statistics/StatisticsScreen'
import { ManagerPanel, StatisticsPanel } from './statistics/statisticsMenus'
import { EditUserScreen } from './users/EditUserScreen'
import { UserManagementScreen } from './users/UserManagementScreen'

/** Screens for the stack of the profile tab. */
export const adminScreens: Screens<AdminRoutes> = {
  AdminPanel: { getComponent: () => AdminPanel, options: titled('Admin Panel') },
  ManagerPanel: { getComponent: () => ManagerPanel, options: titled('Statistics') },
  StatisticsPanel: { getComponent: () => StatisticsPanel, options: titled('Statistics') },
  Statistics: { getComponent: () => StatisticsScreen, options: titled('App Statistics') },
  EmployeePerformance: {
    getComponent: () => EmployeePerformanceScreen,
    options: titled('Employee Performance'),
  },
  UserManagement: { getComponent: () => UserManagementScreen },
  EditUser: { getComponent: () => EditUserScreen, options: titled('Edit User') },
  CompletedCustomerPhotos: { getComponent: () => CompletedCustomerPhotosScreen },
  DataEntryApprovals: { getComponent: () => DataEntryApprovalsScreen },
  AllergensListing: { getComponent: () => AllergensListingScreen },
  IngredientsListing: { getComponent: () => IngredientsListingScreen },
}
