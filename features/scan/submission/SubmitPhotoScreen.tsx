import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** Leads through the two photos of a product, and its category. */
export function SubmitPhotoScreen() {
  return <UnbuiltScreen />
}
