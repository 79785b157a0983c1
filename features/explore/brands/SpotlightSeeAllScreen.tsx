import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { SeeAllLazy } from '#/features/lists/tiles/SeeAllLazy'
import { getRelatedProducts } from './spotlightBrand'

/** All products of the brand in the spotlight. The deal's own screen has loaded the first ones. */
export function SpotlightSeeAllScreen() {
  const dispatch = useAppDispatch()
  const spotlight = useAppSelector(rootSelectors.getSpotlightBrand)
  return (
    <SeeAllLazy
      products={spotlight.relatedProducts}
      paging={spotlight}
      action={request => dispatch(getRelatedProducts.request(request))}
      screen="Spotlight"
    />
  )
}
