import type { Id } from '#/app/ids'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import type { FoundBrand } from './brandSearch'
import { Picker } from './Picker'
import { useBrandSearch } from './useBrandSearch'

interface Props {
  isVisible: boolean
  title?: string
  /** Gets the brand with its id in the catalogue. */
  onPick: (brand: { id: Id; name: string }) => void
  onCancel: () => void
  /** Shows the picker again. With it, those who may create a brand can do so from here. */
  onReopen?: () => void
}

/** Searches the catalogue for one brand. */
export function BrandsDropdownModal({ isVisible, title = 'Set brand', onPick, onCancel, onReopen }: Props) {
  const { text, setText, brands, isFetching, empty, end } = useBrandSearch(isVisible)
  const pick = ({ id, originalId, name }: FoundBrand) => {
    onPick({ id: originalId ?? id, name })
    end()
  }
  const create = useBrandCreation(pick, onReopen)

  return (
    <Picker
      isVisible={isVisible}
      title={title}
      onCancel={() => {
        onCancel()
        end()
      }}
      onAdd={
        create &&
        (() => {
          onCancel()
          create()
        })
      }
      onPick={pick}
      text={text}
      onChangeText={setText}
      items={brands}
      isFetching={isFetching}
      rowOf={({ name }) => ({ name })}
      empty={empty}
    />
  )
}

/** Opens the brand editor, from which people come back with the new brand or to their search. */
const useBrandCreation = (pick: (brand: FoundBrand) => void, reopen?: () => void) => {
  const navigation = useAppNavigation<'EditBrand'>()
  const { isAdmin, isPromotedDataEntry } = useAppSelector(rootSelectors.getProfile)
  if (!reopen || !(isAdmin || isPromotedDataEntry)) return

  const comeBack = (next: () => void) => {
    navigation.goBack()
    setTimeout(next)
  }
  return () =>
    navigation.navigate('EditBrand', {
      successModalOverrides: {
        successModalNavigationText: 'Go to Brand Search',
        onSuccess: () => comeBack(reopen),
        onBackMessage: 'Set to product and go back',
        onBack: (brand?: FoundBrand) => comeBack(() => brand && pick(brand)),
      },
    })
}
