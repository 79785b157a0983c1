import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** The products of one of the reviewer's shopping lists. */
export function TADetailsScreen() {
  return <UnbuiltScreen />
}
