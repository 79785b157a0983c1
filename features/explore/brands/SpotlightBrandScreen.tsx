import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** The deal of the day. */
export function SpotlightBrandScreen() {
  return <UnbuiltScreen />
}
