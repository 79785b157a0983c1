import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** What is in one aisle. */
export function CategoryScreen() {
  return <UnbuiltScreen />
}
