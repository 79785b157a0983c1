import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** One category: what to buy and to avoid, products and videos. */
export function CategoryDetailsPage() {
  return <UnbuiltScreen />
}
