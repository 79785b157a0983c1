import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** All products of the brand in the spotlight. */
export function SpotlightSeeAllScreen() {
  return <UnbuiltScreen />
}
