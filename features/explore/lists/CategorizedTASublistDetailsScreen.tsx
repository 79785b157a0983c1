import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** The products of one sublist. */
export function CategorizedTASublistDetailsScreen() {
  return <UnbuiltScreen />
}
