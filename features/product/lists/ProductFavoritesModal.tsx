import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useIsFocused } from '@react-navigation/native'
import { memo, type RefObject, useEffect, useEffectEvent } from 'react'
import { isSameId } from '#/app/ids'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { productListRequest } from '#/features/lists/productLists'
import { ProductLists } from './ProductLists'

interface Props {
  productId: string
  /** The host opens the sheet with `present()`. */
  productFavoritesModalRef: RefObject<BottomSheetModal | null>
}

/**
 * Puts a product into the user's lists. The lists are loaded before the sheet opens, because they also decide
 * whether the product's heart is filled. All pages share the loaded lists: only the page in front may load
 * its own, or two pages would replace each other's for ever.
 */
export const ProductFavoritesModal = memo(({ productId, productFavoritesModalRef }: Props) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const { productId: markedId, isInitialFetching, isFetching } = useAppSelector(rootSelectors.getProductList)

  const load = () =>
    dispatch(
      productListRequest({
        productId: Number.parseInt(productId, 10),
        ...(isInitialFetching ? { isInitialFetching } : { isRefreshing: true }),
      }),
    )
  const loadOwn = useEffectEvent(load)
  useEffect(() => {
    if (isFocused && productId) loadOwn()
  }, [isFocused, productId])

  return (
    <ProductLists
      productId={productId}
      productFavoritesModalRef={productFavoritesModalRef}
      onOpen={() => {
        if (!isFetching && !isSameId(markedId, productId)) load()
      }}
      retry={load}
    />
  )
})
