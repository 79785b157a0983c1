import { createStack } from '#/app/navigation/createStack'
import type { ScanStackRoutes } from '#/app/navigation/routes'
import { scanScreens, sharedScreens } from '#/app/navigation/sharedScreens'
import { SubmitPhotoScreen } from './submission/SubmitPhotoScreen'

export const ScanNavStack = createStack<ScanStackRoutes>({
  ...scanScreens,
  ...sharedScreens,
  SubmitPhoto: {
    getComponent: () => SubmitPhotoScreen,
    // Each product has a submission of its own, so that photos begun for one never go to another.
    getId: ({ params }) => params.barcode,
  },
})
