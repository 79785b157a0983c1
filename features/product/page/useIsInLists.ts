import { type Id, isSameId } from '#/app/ids'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'

/** Whether a product is in any list of the user. False while the lists are marked for another product. */
export const useIsInLists = (id: Id) => {
  const { productId, list } = useAppSelector(rootSelectors.getProductList)
  return isSameId(productId, id) && list.some(({ withProduct }) => withProduct)
}
