import { emptySlice } from '#/app/store/emptySlice'
import type { Watcher } from '#/app/store/watch'
import { dataEntryApprovals, dataEntryApprovalsWatchers } from './audits/dataEntryApprovals'
import { productsFromPhotos, productsFromPhotosWatchers } from './audits/productsFromPhotos'

export { dataEntryApprovalsActions } from './audits/dataEntryApprovals'

export const reducers = {
  allergensListing: emptySlice({}),
  dataEntryApprovals,
  employeePerformance: emptySlice({}),
  ingredientsListing: emptySlice({}),
  productsFromPhotos,
  scanRange: emptySlice({}),
  userManagement: emptySlice({ type: 'all' }),
}

export const watchers: Watcher[] = [...dataEntryApprovalsWatchers, ...productsFromPhotosWatchers]
