import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'

/** The link of each success dialog that leads back to the menu of the user's role. */
export const useMenuLink = () => {
  const navigation = useAppNavigation<'ProductsPanel'>()
  const isAdmin = useAppSelector(rootSelectors.getIsAdmin)
  return isAdmin
    ? { text: 'Back to Admin Panel', onPress: () => navigation.popTo('AdminPanel') }
    : { text: 'Back to Data Entry', onPress: () => navigation.popTo('DataEntry') }
}
