import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** The reviewer's shopping lists by store. */
export function CategorizedTAListsScreen() {
  return <UnbuiltScreen />
}
