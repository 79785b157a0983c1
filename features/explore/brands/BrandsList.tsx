import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** All brands. */
export function BrandsList() {
  return <UnbuiltScreen />
}
