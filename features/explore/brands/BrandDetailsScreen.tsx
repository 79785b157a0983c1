import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** The products of a brand. */
export function BrandDetailsScreen() {
  return <UnbuiltScreen />
}
