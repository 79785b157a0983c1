import { emptySlice } from '#/app/store/emptySlice'
import type { Watcher } from '#/app/store/watch'
import { dataEntryApprovals, dataEntryApprovalsWatchers } from './audits/dataEntryApprovals'
import { productsFromPhotos, productsFromPhotosWatchers } from './audits/productsFromPhotos'
import { heartbeatWatchers } from './heartbeat'
import { employeePerformance, employeePerformanceWatchers } from './statistics/employeePerformance'
import { scanRange, scanRangeWatchers } from './statistics/scanRange'

export { dataEntryApprovalsActions } from './audits/dataEntryApprovals'

export const reducers = {
  allergensListing: emptySlice({}),
  dataEntryApprovals,
  employeePerformance,
  ingredientsListing: emptySlice({}),
  productsFromPhotos,
  scanRange,
  userManagement: emptySlice({ type: 'all' }),
}

export const watchers: Watcher[] = [
  ...dataEntryApprovalsWatchers,
  ...employeePerformanceWatchers,
  ...heartbeatWatchers,
  ...productsFromPhotosWatchers,
  ...scanRangeWatchers,
]
