import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** All products that the maker sells. */
export function SellableSeeAll() {
  return <UnbuiltScreen />
}
