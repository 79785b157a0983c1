import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

interface Props {
  name: string
  image?: string
  isRound: boolean
  onPress: () => void
}

/** A button with a picture and a name. */
export const BrowseItem = ({ name, image, isRound, onPress }: Props) => (
  <Touchable aria-label={name} onPress={onPress} style={styles.item}>
    <View style={[styles.box, isRound && styles.round]}>
      {!!image && <Image source={{ uri: image }} contentFit="contain" style={StyleSheet.absoluteFill} />}
    </View>
    <Text numberOfLines={2} style={styles.name}>
      {name}
    </Text>
  </Touchable>
)

/** Stands where a round picture will be. */
export const BlankItem = () => (
  <View style={styles.item}>
    <View style={[styles.box, styles.round, styles.blank]} />
  </View>
)

const width = 10 + 80 * Fonts.fontScale
const side = Math.min(72 * Fonts.fontScale, 120)

const GAP = 8
const LINE = 16

export const pictureRowStyle = {
  gap: 12,
  /** Lines the first picture up with the start of the title, and cuts off the last one in view. */
  paddingHorizontal: Math.max(24 - (width - side) / 2, 0),
  /** Room for names of two lines, or a row would change its height when its names arrive. */
  minHeight: side + GAP + 2 * LINE * Fonts.fontScale,
}

const styles = StyleSheet.create({
  item: { width, alignItems: 'center', gap: GAP },
  box: { width: side, height: side, borderRadius: 12, overflow: 'hidden' },
  round: { borderRadius: side / 2 },
  name: { fontSize: Fonts.size.small, lineHeight: LINE, textAlign: 'center' },
  blank: { backgroundColor: Colors.light },
})
