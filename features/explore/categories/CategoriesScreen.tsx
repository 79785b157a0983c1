import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** All aisles with what is in them. */
export function CategoriesScreen() {
  return <UnbuiltScreen />
}
