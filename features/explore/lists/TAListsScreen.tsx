import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** The reviewer's shopping lists. */
export function TAListsScreen() {
  return <UnbuiltScreen />
}
