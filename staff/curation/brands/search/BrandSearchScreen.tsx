import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { useAction } from '#/app/store/useAction'
import { Colors } from '#/app/theme'
import { useOpenBrand } from '#/staff/curation/brands/useOpenBrand'
import { SuccessModal } from '#/staff/kit/fields/SuccessModal'
import { HeaderSearchForm } from '#/staff/kit/lists/HeaderSearchForm'
import { clearBrandSearch, type FoundBrand } from '#/staff/kit/pickers/brandSearch'
import { useBrandSearch } from '#/staff/kit/pickers/useBrandSearch'
import { BaseStyle } from '#/ui/BaseStyle'
import { Loader } from '#/ui/Loader'
import { SearchableDropdownItem } from '#/ui/SearchableDropdownItem'
import { CombineBrands } from './CombineBrands'
import { ConfirmCombining } from './ConfirmCombining'
import { brandIdOf, includes, useCombineBrands } from './useCombineBrands'

/** Staff find a brand to edit it, or several that are one and the same to combine them. */
export function BrandSearchScreen() {
  const navigation = useAppNavigation<'EditBrand'>()
  const isInFront = useIsFocused()
  const { bottom } = useSafeAreaInsets()
  const { text, setText, brands, isFetching, empty, searchAgain, end } = useBrandSearch(isInFront)
  const { openRecord: openBrand, opening } = useOpenBrand()
  const combining = useCombineBrands()
  const clearSearch = useAction(clearBrandSearch)
  useEffect(() => () => void clearSearch(), [clearSearch])

  return (
    <BaseStyle shouldShowNoConnectionModal={false} style={styles.screen}>
      <HeaderSearchForm
        title="Brand Search"
        action={{ name: 'Add', onPress: () => navigation.navigate('EditBrand') }}
        search={{ placeholder: 'Search for brands', text, onChangeText: setText, onCancel: end }}
      />
      {(combining.isOn || brands.length > 0) && (
        <CombineBrands
          isOn={combining.isOn}
          group={combining.group}
          onChange={combining.setGroup}
          onOpen={combining.choose}
          onSave={combining.confirm}
          onCancel={combining.cancel}
        />
      )}
      {isFetching ? (
        <Loader />
      ) : (
        <FlatList
          data={brands}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <SearchableDropdownItem
              name={item.name}
              withImage={Boolean(item.image)}
              image={item.image}
              isOpening={brandIdOf(item) === opening}
              {...markOf(item, combining)}
              containerStyles={styles.row}
              onPress={() => (combining.isOn ? combining.toggle(item) : openBrand(brandIdOf(item)))}
            />
          )}
          ListEmptyComponent={empty}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          style={combining.isOn && styles.choice}
          contentContainerStyle={[styles.rows, { paddingBottom: bottom }]}
        />
      )}
      <ConfirmCombining
        isVisible={combining.step === 'confirming' || combining.step === 'sending'}
        isLoading={combining.step === 'sending'}
        groups={combining.groups}
        onConfirm={combining.combine}
        onClose={combining.choose}
      />
      <SuccessModal
        isVisible={combining.step === 'done'}
        title="Success!"
        description={`Selected brands have been combined to ${combining.groups.replacement[0]?.name ?? ''}`}
        links={[
          {
            text: 'Go to Search',
            onPress: () => {
              combining.end()
              searchAgain()
            },
          },
          { text: 'Back to Marketing', onPress: () => navigation.goBack() },
        ]}
      />
    </BaseStyle>
  )
}

/** How a row shows the group that its brand is in. A brand of the other group can't be pressed. */
const markOf = (
  brand: FoundBrand,
  { isOn, group, groups }: Pick<ReturnType<typeof useCombineBrands>, 'isOn' | 'group' | 'groups'>,
) => {
  const isReplaced = includes(groups.replaced, brand)
  const isReplacement = includes(groups.replacement, brand)
  const isChosen = group === 'replaced' ? isReplaced : isReplacement
  return {
    selectionMode: isOn,
    chosen: isChosen,
    disabled: !isChosen && (isReplaced || isReplacement),
    activeCheckIconColor: group === 'replaced' ? Colors.error : Colors.accent,
    disabledCheckIconColor: isReplaced ? Colors.error4 : isReplacement ? Colors.accentLight : Colors.frost,
  }
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  choice: { borderWidth: 3, borderColor: Colors.frost },
  rows: { flexGrow: 1, paddingTop: 13 },
  /** Keeps the names of disabled rows readable. */
  row: { opacity: 1 },
})
