import { emptySlice } from '#/app/store/emptySlice'
import type { Watcher } from '#/app/store/watch'
import { dataEntryApprovals, dataEntryApprovalsWatchers } from './audits/dataEntryApprovals'
import { productsFromPhotos, productsFromPhotosWatchers } from './audits/productsFromPhotos'
import { ingredientsListing, ingredientsListingWatchers } from './ingredients/ingredientsListing'
import { userManagement, userManagementWatchers } from './users/userManagement'

export { dataEntryApprovalsActions } from './audits/dataEntryApprovals'

export const reducers = {
  allergensListing: emptySlice({}),
  dataEntryApprovals,
  employeePerformance: emptySlice({}),
  ingredientsListing,
  productsFromPhotos,
  scanRange: emptySlice({}),
  userManagement,
}

export const watchers: Watcher[] = [
  ...dataEntryApprovalsWatchers,
  ...ingredientsListingWatchers,
  ...productsFromPhotosWatchers,
  ...userManagementWatchers,
]
