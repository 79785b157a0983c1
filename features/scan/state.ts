import { pagingUnderWay } from '#/app/store/pagedList'
import type { Watcher } from '#/app/store/watch'
import { activeProduct, activeProductWatchers } from './activeProduct'
import { categoriesForSubmitPhotos, categoriesForSubmitPhotosWatchers } from './categoriesForSubmitPhotos'
import { scanHistory, scanHistoryWatchers } from './history/scanHistory'

export const reducers = { categoriesForSubmitPhotos, scanHistory, activeProduct }

/** What each persisted slice forgets at a restart. */
export const forgottenAtRestart = {
  categoriesForSubmitPhotos: ['isFetching'],
  scanHistory: [...pagingUnderWay, 'isRemoving', 'isLastScannedImageFetching'],
} as const

export const watchers: Watcher[] = [
  ...activeProductWatchers,
  ...scanHistoryWatchers,
  ...categoriesForSubmitPhotosWatchers,
]
