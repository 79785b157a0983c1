import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { CustomHeader } from '#/ui/CustomHeader'
import { InternetConnectionModal } from '#/ui/InternetConnectionModal'
import { getDefaultShadow } from '#/ui/shadow'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { FilterDropdown, type FilterProps } from './FilterDropdown'
import { SearchForm, type SearchProps } from './SearchForm'
import { SortBlock, type SortProps } from './SortBlock'

interface Props {
  title: string
  /** Stands at the right of the title. */
  action?: { name: string; onPress: () => void; isQuiet?: boolean }
  /** Icons on both sides of the title. */
  leading?: ReactNode
  trailing?: ReactNode
  /** Replaces going back. */
  onPressBack?: () => void
  search: SearchProps
  /** Hidden during a search in a list without filters, which has its own order. */
  sort?: SortProps
  filter?: FilterProps
  /** The list is loading: people can only leave or search. */
  isLoading?: boolean
}

/** The top of a staff list that can be searched. */
export function HeaderSearchForm({
  title,
  action,
  leading,
  trailing,
  onPressBack,
  search,
  sort,
  filter,
  isLoading = false,
}: Props) {
  const isSortable = sort && (filter || !search.text)

  return (
    <>
      <View style={styles.bar}>
        <CustomHeader title={title} titleStyle={styles.title} leading={leading} onPressBack={onPressBack}>
          {action && (
            <Touchable disabled={isLoading} onPress={action.onPress} style={isLoading && styles.dimmed}>
              <Text
                numberOfLines={1}
                maxFontSizeMultiplier={1}
                style={[styles.action, action.isQuiet && styles.quiet]}
              >
                {action.name}
              </Text>
            </Touchable>
          )}
          {trailing}
        </CustomHeader>
        <SearchForm {...search} />
        {(filter || isSortable) && (
          <View style={styles.order}>
            {filter && <FilterDropdown {...filter} disabled={isLoading} />}
            {isSortable && <SortBlock sortHeaderText="sorted by:" {...sort} disabled={isLoading} />}
          </View>
        )}
      </View>
      <InternetConnectionModal />
    </>
  )
}

const styles = StyleSheet.create({
  bar: { gap: 4, paddingBottom: 8, backgroundColor: Colors.white, ...getDefaultShadow(true, 1, 1) },
  title: { fontSize: Fonts.size.h5, fontWeight: Fonts.weight.bold },
  action: { fontSize: Fonts.size.input, color: Colors.accent },
  quiet: { color: Colors.textSecondary },
  dimmed: { opacity: 0.5 },
  order: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 15 },
})
