import { SeeAllLazy } from '#/features/lists/tiles/SeeAllLazy'
import { useDealProducts } from './useDealProducts'

/** All products of the brand in the spotlight. */
export function SpotlightSeeAllScreen() {
  const { load, ...shown } = useDealProducts()
  return <SeeAllLazy {...shown} action={load} screen="Spotlight" />
}
