import { useAppDispatch } from '#/app/store/useAppSelector'
import { promotionsRequest } from '#/features/explore/promotions/promotions'
import { exploreScreenRequest } from './shoppingGuide'

/** Gives a function that loads all that the home shows. */
export const useLoadContents = () => {
  const dispatch = useAppDispatch()
  return () => {
    dispatch(exploreScreenRequest())
    dispatch(promotionsRequest())
  }
}
