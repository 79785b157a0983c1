import type { Watcher } from '#/app/store/watch'
import { allergensListing, allergensListingWatchers } from './allergens/allergensListing'
import { dataEntryApprovals, dataEntryApprovalsWatchers } from './audits/dataEntryApprovals'
import { productsFromPhotos, productsFromPhotosWatchers } from './audits/productsFromPhotos'
import { heartbeatWatchers } from './heartbeat'
import { ingredientsListing, ingredientsListingWatchers } from './ingredients/ingredientsListing'
import { employeePerformance, employeePerformanceWatchers } from './statistics/employeePerformance'
import { scanRange, scanRangeWatchers } from './statistics/scanRange'
import { userManagement, userManagementWatchers } from './users/userManagement'

export { dataEntryApprovalsActions } from './audits/dataEntryApprovals'

export const reducers = {
  allergensListing,
  dataEntryApprovals,
  employeePerformance,
  ingredientsListing,
  productsFromPhotos,
  scanRange,
  userManagement,
}

export const watchers: Watcher[] = [
  ...allergensListingWatchers,
  ...dataEntryApprovalsWatchers,
  ...employeePerformanceWatchers,
  ...heartbeatWatchers,
  ...ingredientsListingWatchers,
  ...productsFromPhotosWatchers,
  ...scanRangeWatchers,
  ...userManagementWatchers,
]
