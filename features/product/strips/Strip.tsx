import type { ReactElement, ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { Colors, Fonts } from '#/app/theme'
import type { BackdropGradientEnum } from '#/app/theme/Colors'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { BackdropGradientWrapper } from '#/ui/BackdropGradientWrapper'
import { Text } from '#/ui/Text'
import { Title } from '#/ui/Title'
import { Touchable } from '#/ui/Touchable'

interface Props<Item> {
  title: string
  /** Without it, no link stands beside the title. */
  onSeeAll?: () => void
  seeAllText?: string
  seeAllTextStyle?: StyleProp<TextStyle>
  backdropGradient?: BackdropGradientEnum
  gradientStyle?: StyleProp<ViewStyle>
  itemsStyle?: StyleProp<ViewStyle>
  items: Item[]
  renderItem: (item: Item) => ReactElement
  /** Stands between the title and the items. */
  children?: ReactNode
}

/** A titled row of things to look at next, which scrolls sideways. */
export function Strip<Item extends { id: string | number }>({
  title,
  onSeeAll,
  seeAllText = 'View all',
  seeAllTextStyle,
  backdropGradient,
  gradientStyle,
  itemsStyle,
  items,
  renderItem,
  children,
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
      <View style={styles.header}>
        <Title role="heading" style={styles.title}>
          {title}
        </Title>
        {onSeeAll && (
          <Touchable
            role="link"
            aria-label={`${seeAllText}: ${title}`}
            hitSlop={HIT_SLOP_ALL_DIRECTIONS}
            onPress={onSeeAll}
          >
            <Text style={[styles.seeAll, seeAllTextStyle]}>{seeAllText}</Text>
          </Touchable>
        )}
      </View>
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

const styles = StyleSheet.create({
  section: { paddingHorizontal: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    marginBottom: 16,
    paddingHorizontal: 24,
  },
  title: { flexShrink: 1, fontSize: Fonts.size.h5, fontWeight: Fonts.weight.bold },
  seeAll: { color: Colors.turquoise, fontWeight: Fonts.weight.semiBold },
  items: { gap: 8, paddingHorizontal: 24 },
})
