import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Paging } from '#/app/store/pagedList'
import type { PageRequest } from '#/app/store/pagedSteps'
import { Colors, Fonts } from '#/app/theme'
import type { ProductListInfo } from '#/features/lists/records'
import { ShareListButton } from '#/features/lists/sharing/ShareListButton'
import { ListItem } from '#/ui/ListItem'
import { PagedList } from '#/ui/PagedList'
import { Text } from '#/ui/Text'
import { EmptyListModal } from './EmptyListModal'

interface Props {
  list: ProductListInfo[]
  onSwitch: (list: ProductListInfo) => void
  isFetching: boolean
  /** The lists that the user made. They can be shared, and there may be many. */
  isCustom?: boolean
  paging?: Partial<Paging>
  load?: (request: PageRequest) => void
}

/** One titled group of lists. */
export function Lists({ list: lists, onSwitch, isFetching, isCustom = false, paging = {}, load }: Props) {
  const [isEmptyListModalVisible, setIsEmptyListModalVisible] = useState(false)

  return (
    <View style={isCustom && styles.scrolling}>
      {!isFetching && (
        <>
          <Text role="heading" style={styles.title}>
            {isCustom ? 'Custom Created Lists' : 'Default Lists'}
          </Text>
          {isCustom ? (
            <PagedList
              items={lists}
              paging={paging}
              load={request => load?.(request)}
              isRefreshable={false}
              renderItem={list => (
                <View>
                  <ListItem data={list} onPress={onSwitch} withoutImage textStyle={styles.name} />
                  <ShareListButton
                    list={list}
                    isFetching={isFetching}
                    containerStyle={styles.share}
                    onNoProducts={() => setIsEmptyListModalVisible(true)}
                  />
                </View>
              )}
            />
          ) : (
            lists.map(list => <ListItem key={list.listType} data={list} onPress={onSwitch} withoutImage />)
          )}
        </>
      )}
      <EmptyListModal modalVisible={isEmptyListModalVisible} setModalVisible={setIsEmptyListModalVisible} />
    </View>
  )
}

const styles = StyleSheet.create({
  scrolling: { flex: 1 },
  title: { marginTop: 24, marginBottom: 4, color: Colors.textSecondary, fontWeight: Fonts.weight.semiBold },
  /** Leaves room for the share button. */
  name: { marginRight: 40 },
  share: { position: 'absolute', right: 34, top: 0, bottom: 0, marginVertical: 'auto' },
})
