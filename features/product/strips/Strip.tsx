import type { ComponentProps, ReactElement, ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { Fonts } from '#/app/theme'
import type { BackdropGradientEnum } from '#/app/theme/Colors'
import { BackdropGradientWrapper } from '#/ui/BackdropGradientWrapper'
import { Loader } from '#/ui/Loader'
import { StripHeader } from './StripHeader'

interface Props<Item> extends ComponentProps<typeof StripHeader> {
  backdropGradient?: BackdropGradientEnum
  gradientStyle?: StyleProp<ViewStyle>
  itemsStyle?: StyleProp<ViewStyle>
  items: Item[]
  renderItem: (item: Item) => ReactElement
  /** Shown between the title and the items. */
  children?: ReactNode
}

/** A titled row of things to look at next, which scrolls sideways. */
export function Strip<Item extends { id: string | number }>({
  backdropGradient,
  gradientStyle,
  itemsStyle,
  items,
  renderItem,
  children,
  ...header
}: Props<Item>) {
  const scrollX = useSharedValue(0)
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollX.set(contentOffset.x))

  return (
    <BackdropGradientWrapper
      backdropGradient={backdropGradient}
      gradientStyle={gradientStyle}
      scrollX={scrollX}
      containerStyle={styles.section}
    >
      <StripHeader {...header} />
      {children}
      <Animated.FlatList
        horizontal
        nestedScrollEnabled
        directionalLockEnabled
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        onScroll={followScroll}
        scrollEventThrottle={16}
        initialNumToRender={5}
        data={items}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => renderItem(item)}
        contentContainerStyle={[styles.items, itemsStyle]}
      />
    </BackdropGradientWrapper>
  )
}

interface LoadingStripProps {
  itemHeight: number
}

/** Keeps the room of a strip while its items load. */
export const LoadingStrip = ({ itemHeight }: LoadingStripProps) => (
  <Loader customStyles={{ minHeight: 44 + 23 * Fonts.fontScale + itemHeight }} />
)

const styles = StyleSheet.create({
  section: { paddingHorizontal: 0 },
  items: { gap: 8, paddingHorizontal: 24 },
})
