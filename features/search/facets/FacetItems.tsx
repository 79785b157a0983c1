import {
  BottomSheetFlatList,
  type BottomSheetFlatListMethods,
  BottomSheetTextInput,
} from '@gorhom/bottom-sheet'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLayoutAnimation } from '#/app/layoutAnimation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import { Button } from '#/ui/Button'
import { NoResultsSearchPlaceholder } from '#/ui/placeholders'
import { SearchField } from '#/ui/SearchField'
import { FACET_ROW_HEIGHT, FacetHeading, FacetRow } from './FacetRow'
import { type MappedAggregation, type MappedAggregationItem, withTicks } from './facets'

interface Props {
  facet: MappedAggregation
  onApply: (facet: MappedAggregation) => void
}

/** The items of a facet. Their ticks count once they are applied. */
export function FacetItems({ facet, onApply }: Props) {
  const { bottom } = useSafeAreaInsets()
  const list = useRef<BottomSheetFlatListMethods>(null)
  const { name, setName } = useNameFilter()
  // Kept by name: to the server, items with the same name are one.
  const [ticked, setTicked] = useState(() =>
    facet.aggregation.filter(({ checked }) => checked).map(({ key }) => key),
  )
  const toggle = (key: string) =>
    setTicked(keys => (keys.includes(key) ? keys.filter(other => other !== key) : [...keys, key]))

  const listed = facet.aggregation.filter(({ key }) => key.toLowerCase().includes(name.toLowerCase()))
  const hasChanged = facet.aggregation.some(({ key, checked }) => checked !== ticked.includes(key))

  return (
    <View style={styles.content}>
      <SearchField
        Input={BottomSheetTextInput}
        placeholder={`Search for ${facet.type} names`}
        value={name}
        onChangeText={text => {
          setName(text)
          list.current?.scrollToOffset({ offset: 0, animated: false })
        }}
        style={styles.field}
      />
      <BottomSheetFlatList
        ref={list}
        data={rowsOf(listed)}
        // Two allergens may have the same name.
        keyExtractor={(_row: Row, index: number) => String(index)}
        getItemLayout={(_rows: unknown, index: number) => ({
          index,
          length: FACET_ROW_HEIGHT,
          offset: FACET_ROW_HEIGHT * index,
        })}
        renderItem={({ item }: { item: Row }) =>
          typeof item === 'string' ? (
            <FacetHeading
              title={item}
              onClear={item === 'Selected' ? () => setTicked([]) : undefined}
              canClear={listed.some(({ key }) => ticked.includes(key))}
            />
          ) : (
            <FacetRow item={item} type={facet.type} isChecked={ticked.includes(item.key)} onToggle={toggle} />
          )
        }
        extraData={ticked}
        ListEmptyComponent={NoResultsSearchPlaceholder}
        maxToRenderPerBatch={13}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
      />
      {hasChanged && (
        <View style={[styles.foot, { paddingBottom: Math.max(bottom, 16) }]}>
          <Button
            onPress={() => onApply(withTicks(facet, ({ key }) => ticked.includes(key)))}
            btnStyle={styles.apply}
            textStyle={styles.applyText}
          >
            Apply
          </Button>
        </View>
      )}
    </View>
  )
}

/** An item, or the heading of those below it. */
type Row = MappedAggregationItem | 'Selected' | 'Unselected'

/** Items that were ticked when the sheet opened come first, and stay there even when unticked. */
const rowsOf = (items: MappedAggregationItem[]): Row[] => {
  const selected = items.filter(({ checked }) => checked)
  if (selected.length === 0) return items
  return ['Selected', ...selected, 'Unselected', ...items.filter(({ checked }) => !checked)]
}

/** The text that narrows the items. It is cleared when a search starts or ends. */
const useNameFilter = () => {
  const isFetching = useAppSelector(state => rootSelectors.getSearchAggregation(state).isFetching)
  const [wasFetching, setWasFetching] = useState(isFetching)
  const [name, setName] = useState('')
  if (isFetching !== wasFetching) {
    setWasFetching(isFetching)
    setName('')
  }
  useLayoutAnimation(name)
  return { name, setName }
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  field: { marginTop: 12, marginBottom: 8, marginHorizontal: 24 },
  // The last row can be scrolled clear of the button.
  rows: { minHeight: 300, paddingHorizontal: 24, paddingBottom: 60 + 34 * Fonts.fontScale },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    // Also covers the last fraction of a pixel.
    bottom: -1,
    paddingTop: 12,
    paddingHorizontal: 24,
    backgroundColor: Colors.white,
  },
  apply: { backgroundColor: Colors.turquoise },
  applyText: { fontSize: Fonts.size.base, fontWeight: Fonts.weight.semiBold },
})
