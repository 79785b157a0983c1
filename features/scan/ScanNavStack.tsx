import { createStack } from '#/app/navigation/createStack'
import type { ScanStackRoutes } from '#/app/navigation/routes'
import { scanScreens, sharedScreens } from '#/app/navigation/sharedScreens'
import { unbuilt } from '#/app/navigation/UnbuiltScreen'

export const ScanNavStack = createStack<ScanStackRoutes>({
  ...scanScreens,
  ...sharedScreens,
  SubmitPhoto: unbuilt,
})
