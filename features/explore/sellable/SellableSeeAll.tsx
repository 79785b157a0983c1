import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { SeeAllLazy } from '#/features/lists/tiles/SeeAllLazy'
import { getSellableProductsActions } from './sellableProducts'

/** All products that the maker sells. The home screen has loaded the first ones. */
export function SellableSeeAll() {
  const dispatch = useAppDispatch()
  const sellable = useAppSelector(rootSelectors.getSellableProducts)
  return (
    <SeeAllLazy
      products={sellable.products}
      paging={sellable}
      action={request => dispatch(getSellableProductsActions.request(request))}
      screen="ShopSavorine"
    />
  )
}
