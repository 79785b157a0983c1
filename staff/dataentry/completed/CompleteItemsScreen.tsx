import { useEffect, useEffectEvent } from 'react'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAction } from '#/app/store/useAction'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { AuditScreen } from '#/staff/kit/lists/AuditScreen'
import { useOpenProduct } from '#/staff/kit/lists/useOpenProduct'
import { completedProductsActions } from './completedProducts'
import { usersEditedProductsRequest } from './usersEditedProducts'

/** What data entry has completed, for those who check it. */
export function CompleteItemsScreen() {
  const navigation = useAppNavigation<'CompleteProducts'>()
  const { openProduct, isOpening } = useOpenProduct(product =>
    navigation.navigate('CompleteProduct', product),
  )

  return (
    <AuditScreen
      title="D. E. Edits"
      editors={useEditors()}
      queue={useAppSelector(rootSelectors.getCompletedProducts)}
      load={useAction(completedProductsActions.request)}
      openProduct={openProduct}
      isOpening={isOpening}
    />
  )
}

/** The people whose work can be listed, loaded once in a session. */
const useEditors = () => {
  const { users, isFetching } = useAppSelector(state => state.usersEditedProducts)
  const dispatch = useAppDispatch()
  const open = useEffectEvent(() => {
    if (users.length === 0) dispatch(usersEditedProductsRequest())
  })
  useEffect(() => open(), [])
  return isFetching ? undefined : users
}
