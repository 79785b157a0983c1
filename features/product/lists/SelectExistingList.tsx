import { type BottomSheetModal, BottomSheetSectionList } from '@gorhom/bottom-sheet'
import { type RefObject, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isSameId } from '#/app/ids'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import {
  listsFailureText,
  type MembershipChange,
  productListRequest,
  productListUpdate,
} from '#/features/lists/productLists'
import type { ProductListInfo } from '#/features/lists/records'
import { Button } from '#/ui/Button'
import { Checkbox } from '#/ui/Checkbox'
import { Loader } from '#/ui/Loader'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

const PRODUCT_LIST_HEIGHT = 60
/** Free room below the lists, so that the button covers none of them. */
const ROOM_FOR_DONE = 65 + 25 * Fonts.fontScale

/** Favorites that nothing was added to yet have no id. */
const keyOf = ({ id, listType }: ProductListInfo) => String(id || listType)

/** The change to send, given the lists whose ticks the user has changed. */
const changeOf = (productId: string, turned: ProductListInfo[]): MembershipChange => {
  const existing = turned.filter(({ id }) => id)
  const idsOf = (lists: ProductListInfo[]) => lists.map(({ id }) => String(id))
  return {
    productId,
    listsToAdd: turned.filter(({ id }) => !id).map(({ listType }) => listType),
    listsIdsToAdd: idsOf(existing.filter(({ withProduct }) => !withProduct)),
    listsIdsToDelete: idsOf(existing.filter(({ withProduct }) => withProduct)),
  }
}

interface Props {
  handleCreateNewListButton: () => void
  productId: string
  bottomSheetModalRef: RefObject<BottomSheetModal | null>
  retry: () => void
}

/** The user's lists, with a tick at each that has the product. */
export function SelectExistingList({
  handleCreateNewListButton,
  productId,
  bottomSheetModalRef,
  retry,
}: Props) {
  const dispatch = useAppDispatch()
  const { bottom } = useSafeAreaInsets()
  const lists = useAppSelector(rootSelectors.getProductList)
  const { list, error, page, isMoreFetching, isFinished, isCreationFinished, isUpdatingFinished } = lists
  const isAboutProduct = isSameId(lists.productId, productId)

  const [turnedKeys, setTurnedKeys] = useState<string[]>([])
  const [knownList, setKnownList] = useState(list)
  if (list !== knownList) {
    setKnownList(list)
    setTurnedKeys([])
  }
  const isTurned = (entry: ProductListInfo) => turnedKeys.includes(keyOf(entry))
  const turn = (key: string) =>
    setTurnedKeys(keys => (keys.includes(key) ? keys.filter(other => other !== key) : [...keys, key]))

  const sections = [
    { title: 'Default Lists', data: list.filter(({ listType }) => listType !== 'custom') },
    {
      title: 'Custom Lists',
      data: isCreationFinished ? list.filter(({ listType }) => listType === 'custom') : [],
    },
  ].filter(({ data }) => data.length > 0)

  const loadMore = () => {
    if (isFinished || isMoreFetching || !isAboutProduct) return
    dispatch(productListRequest({ productId: Number(productId), page: page + 1, isMoreFetching: true }))
  }

  const save = () => {
    dispatch(productListUpdate(changeOf(productId, list.filter(isTurned))))
    bottomSheetModalRef.current?.dismiss()
  }

  return (
    <View style={styles.content}>
      <Touchable hitSlop={HIT_SLOP_ALL_DIRECTIONS} onPress={handleCreateNewListButton} style={styles.newList}>
        <Text style={styles.link}>New List</Text>
      </Touchable>
      {!isAboutProduct && error && (
        <View style={styles.failure}>
          <Text role="alert">{listsFailureText(error)}</Text>
          <Touchable hitSlop={HIT_SLOP_ALL_DIRECTIONS} onPress={retry}>
            <Text style={styles.link}>Try again</Text>
          </Touchable>
        </View>
      )}
      <BottomSheetSectionList
        sections={sections}
        keyExtractor={keyOf}
        renderSectionHeader={({ section }) => (
          <Text role="heading" style={styles.heading}>
            {section.title}
          </Text>
        )}
        renderItem={({ item }) => (
          <ProductList
            name={item.name}
            isChecked={isTurned(item) !== Boolean(isAboutProduct && item.withProduct)}
            onPress={() => turn(keyOf(item))}
          />
        )}
        extraData={[turnedKeys, isAboutProduct]}
        ListFooterComponent={<Loader size="small" isFetching={!isCreationFinished || isMoreFetching} />}
        stickySectionHeadersEnabled={false}
        onEndReached={loadMore}
        onEndReachedThreshold={0.2}
        maxToRenderPerBatch={22}
        windowSize={5}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: ROOM_FOR_DONE + bottom }}
      />
      {turnedKeys.length > 0 && (
        <View style={[styles.foot, { paddingBottom: Math.max(bottom, 16) }]}>
          <Button disabled={!isUpdatingFinished || !isAboutProduct} onPress={save}>
            Done
          </Button>
        </View>
      )}
    </View>
  )
}

interface RowProps {
  name: string
  isChecked: boolean
  onPress: () => void
}

const ProductList = ({ name, isChecked, onPress }: RowProps) => (
  <Touchable role="checkbox" aria-label={name} aria-checked={isChecked} onPress={onPress} style={styles.row}>
    <Checkbox isChecked={isChecked} />
    <Text style={styles.name}>{name}</Text>
  </Touchable>
)

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: 24 },
  newList: { alignSelf: 'flex-end', paddingTop: 16 },
  link: { color: Colors.turquoise, fontWeight: Fonts.weight.semiBold },
  failure: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 8,
    paddingTop: 12,
  },
  heading: { marginTop: 8, color: Colors.textSecondary, fontWeight: Fonts.weight.semiBold },
  row: {
    minHeight: PRODUCT_LIST_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: Colors.primaryBorder,
  },
  name: { flex: 1 },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 12,
    paddingHorizontal: 24,
    backgroundColor: Colors.white,
  },
})
