import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { Colors } from '#/app/theme'
import { getDefaultShadow } from '#/ui/shadow'
import { SearchStoreProducts } from './SearchStoreProducts'
import { StorePicture } from './StorePicture'
import type { ProductSearch } from './useStoreScreen'

interface Props {
  name: string
  image?: string
  search: ProductSearch
}

/** The store's picture, which makes way for a search, and the search field. */
export function StoreHeader({ name, image, search }: Props) {
  const { isSearchActive, searchItems } = search
  const pictureRoom = useAnimatedStyle(() => ({
    height: withTiming(isSearchActive ? 0 : 100),
    marginTop: withTiming(isSearchActive ? 0 : 36),
    opacity: withTiming(isSearchActive ? 0 : 1),
  }))

  return (
    <View
      style={[
        styles.header,
        isSearchActive && styles.searching,
        isSearchActive && searchItems.length > 0 && shadow,
      ]}
    >
      <Animated.View style={[styles.pictureRow, pictureRoom]}>
        <StorePicture image={image} style={styles.picture} />
      </Animated.View>
      {name !== '' && <SearchStoreProducts storeName={name} search={search} isStatusShown={isSearchActive} />}
    </View>
  )
}

const shadow = getDefaultShadow(true, 2, 2.54, Colors.primaryBorder, 0.17)

const styles = StyleSheet.create({
  header: { paddingBottom: 16, backgroundColor: Colors.lightDarkBgColor },
  searching: { paddingTop: 12, backgroundColor: Colors.white },
  pictureRow: { alignItems: 'center', overflow: 'hidden' },
  picture: { width: 63, height: 63, borderRadius: 32 },
})
