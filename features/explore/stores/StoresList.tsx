import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** All stores. */
export function StoresList() {
  return <UnbuiltScreen />
}
