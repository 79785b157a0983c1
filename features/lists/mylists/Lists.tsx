import { useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import type { ProductListInfo } from '#/features/lists/records'
import { ShareListButton } from '#/features/lists/sharing/ShareListButton'
import { ListItem } from '#/ui/ListItem'
import { NextPageLoader } from '#/ui/NextPageLoader'
import { Text } from '#/ui/Text'
import { EmptyListModal } from './EmptyListModal'

interface Props {
  list: ProductListInfo[]
  onSwitch: (list: ProductListInfo) => void
  isFetching: boolean
  /** The lists that the user made. They can be shared, and there may be many. */
  isCustom?: boolean
  isMoreFetching?: boolean
  retrieveMore?: () => void
}

/** One titled group of lists. */
export function Lists({
  list: lists,
  onSwitch,
  isFetching,
  isCustom = false,
  isMoreFetching = false,
  retrieveMore,
}: Props) {
  const [isEmptyListModalVisible, setIsEmptyListModalVisible] = useState(false)

  return (
    <View style={isCustom && styles.scrolling}>
      {!isFetching && (
        <>
          <Text role="heading" style={styles.title}>
            {isCustom ? 'Custom Created Lists' : 'Default Lists'}
          </Text>
          <FlatList
            data={lists}
            scrollEnabled={isCustom}
            keyExtractor={({ id, listType }) => String(id ?? listType)}
            renderItem={({ item }) => (
              <View>
                <ListItem data={item} onPress={onSwitch} withoutImage textStyle={isCustom && styles.name} />
                {isCustom && (
                  <ShareListButton
                    list={item}
                    isFetching={isFetching}
                    containerStyle={styles.share}
                    onNoProducts={() => setIsEmptyListModalVisible(true)}
                  />
                )}
              </View>
            )}
            onEndReached={retrieveMore}
            onEndReachedThreshold={0.2}
            ListFooterComponent={isCustom ? <NextPageLoader isFetching={isMoreFetching} /> : null}
          />
        </>
      )}
      <EmptyListModal modalVisible={isEmptyListModalVisible} setModalVisible={setIsEmptyListModalVisible} />
    </View>
  )
}

const styles = StyleSheet.create({
  scrolling: { flex: 1 },
  title: { marginTop: 24, color: Colors.textSecondary, fontWeight: Fonts.weight.semiBold },
  /** Leaves room for the share button. */
  name: { marginRight: 40 },
  share: { position: 'absolute', right: 34, top: 0, bottom: 0, marginVertical: 'auto' },
})
