import type { ScanStackRoutes } from '#/app/navigation/routes'
import { SubmitPhotoScreen } from '#/features/scan/submission/SubmitPhotoScreen'
import { createStack } from './createStack'
import { scanScreens, sharedScreens } from './sharedScreens'

export const ScanNavStack = createStack<ScanStackRoutes>({
  ...scanScreens,
  ...sharedScreens,
  SubmitPhoto: {
    getComponent: () => SubmitPhotoScreen,
    // Each product has its own submission, so that photos begun for one never go to another.
    getId: ({ params }) => params.barcode,
  },
})
