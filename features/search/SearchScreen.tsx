import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** The search for products. */
export function SearchScreen() {
  return <UnbuiltScreen />
}
