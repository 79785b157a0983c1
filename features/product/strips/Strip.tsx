import type { ReactElement } from 'react'
import { FlatList, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { WINDOW_WIDTH } from '#/app/constants'
import { Colors, Fonts } from '#/app/theme'
import type { BackdropGradientEnum } from '#/app/theme/Colors'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { BackdropGradientWrapper } from '#/ui/BackdropGradientWrapper'
import { Text } from '#/ui/Text'
import { Title } from '#/ui/Title'
import { Touchable } from '#/ui/Touchable'

interface Props<Item> {
  title: string
  onSeeAll: () => void
  seeAllTextStyle?: StyleProp<TextStyle>
  backdropGradient?: BackdropGradientEnum
  items: Item[]
  renderItem: (item: Item) => ReactElement
}

/** A titled row of things to look at next, which scrolls sideways. */
export const Strip = <Item extends { id: string | number }>({
  title,
  onSeeAll,
  seeAllTextStyle,
  backdropGradient,
  items,
  renderItem,
}: Props<Item>) => (
  <BackdropGradientWrapper backdropGradient={backdropGradient} containerStyle={styles.section}>
    <View style={styles.header}>
      <Title role="heading" style={styles.title}>
        {title}
      </Title>
      <Touchable
        role="link"
        aria-label={`View all: ${title}`}
        hitSlop={HIT_SLOP_ALL_DIRECTIONS}
        onPress={onSeeAll}
      >
        <Text style={[styles.seeAll, seeAllTextStyle]}>View all</Text>
      </Touchable>
    </View>
    <FlatList
      horizontal
      nestedScrollEnabled
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      initialNumToRender={3}
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderItem(item)}
      contentContainerStyle={styles.items}
    />
  </BackdropGradientWrapper>
)

const styles = StyleSheet.create({
  section: { paddingHorizontal: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 16,
    paddingHorizontal: 24,
  },
  title: { maxWidth: WINDOW_WIDTH - 130, fontSize: Fonts.size.h5, fontWeight: Fonts.weight.bold },
  seeAll: { color: Colors.turquoise, fontWeight: Fonts.weight.semiBold },
  items: { gap: 8, paddingHorizontal: 24 },
})
