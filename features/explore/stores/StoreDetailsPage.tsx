import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** One store: its aisles, its videos, and a search in it. */
export function StoreDetailsPage() {
  return <UnbuiltScreen />
}
