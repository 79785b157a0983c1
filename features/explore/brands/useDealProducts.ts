import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useKeepLoaded } from '#/app/navigation/useKeepLoaded'
import { rootSelectors } from '#/app/store/selectors'
import { useAction } from '#/app/store/useAction'
import { useAppSelector } from '#/app/store/useAppSelector'
import { getRelatedProducts } from './spotlightBrand'

/** The products of the deal's brand. A new deal comes without any, so the first ones are loaded. */
export const useDealProducts = () => {
  const load = useAction(getRelatedProducts.request)
  const paging = useAppSelector(rootSelectors.getSpotlightBrand)
  const isSigningIn = useAppSelector(rootSelectors.getRefreshTokenIsFetching)
  const isMissing = paging.arrivedPage < 0 && !paging.isInitialFetching
  const hasFailed = paging.errorCounter > 0

  const isNew = useIsFocused() && isMissing && !hasFailed && !isSigningIn
  useEffect(() => {
    if (isNew) load({ isInitialFetching: true })
  }, [isNew, load])
  useKeepLoaded(isMissing && hasFailed, () => load({ isInitialFetching: true }), 'ifMissing')

  return { products: paging.relatedProducts, paging, load }
}
