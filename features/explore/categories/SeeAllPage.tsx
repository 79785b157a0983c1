import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** All products of a category or store, or of a product's kind. */
export function SeeAllPage() {
  return <UnbuiltScreen />
}
