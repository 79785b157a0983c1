import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'

/** The link of each success dialog that leads back to the menu of the user's role, or always to that of data entry. */
export const useMenuLink = (isForDataEntry = false) => {
  const navigation = useAppNavigation<'ProductsPanel'>()
  const isAdmin = useAppSelector(rootSelectors.getIsAdmin)
  return isAdmin && !isForDataEntry
    ? { text: 'Back to Admin Panel', onPress: () => navigation.popTo('AdminPanel') }
    : { text: 'Back to Data Entry', onPress: () => navigation.popTo('DataEntry') }
}
