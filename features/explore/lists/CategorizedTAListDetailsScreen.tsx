import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** One list by store, with a row of products for each of its sublists. */
export function CategorizedTAListDetailsScreen() {
  return <UnbuiltScreen />
}
