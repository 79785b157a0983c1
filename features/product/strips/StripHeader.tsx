import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { Text } from '#/ui/Text'
import { Title } from '#/ui/Title'
import { Touchable } from '#/ui/Touchable'

interface Props {
  title: string
  /** Without it, no link stands beside the title. */
  onSeeAll?: () => void
  seeAllText?: string
  seeAllTextStyle?: StyleProp<TextStyle>
}

/** The title above a row of tiles. */
export const StripHeader = ({ title, onSeeAll, seeAllText = 'View all', seeAllTextStyle }: Props) => (
  <View style={styles.row}>
    <Title role="heading" numberOfLines={6} style={styles.title}>
      {title}
    </Title>
    {onSeeAll && (
      <Touchable
        role="link"
        aria-label={`${seeAllText}: ${title}`}
        hitSlop={HIT_SLOP_ALL_DIRECTIONS}
        onPress={onSeeAll}
      >
        <Text numberOfLines={1} style={[styles.seeAll, seeAllTextStyle]}>
          {seeAllText}
        </Text>
      </Touchable>
    )}
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 16,
    marginBottom: 16,
    paddingHorizontal: 24,
  },
  title: { flexShrink: 1, fontSize: Fonts.size.h5, fontWeight: Fonts.weight.bold },
  seeAll: { color: Colors.turquoise, fontWeight: Fonts.weight.semiBold },
})
