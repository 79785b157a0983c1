import type { ImageStyle } from 'expo-image'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { type AnimatedStyle } from 'react-native-reanimated'
import { Colors, Fonts } from '#/app/theme'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { SpeechBubble, TAIL_HEIGHT } from './SpeechBubble'

interface Props {
  color: string
  image?: string
  imageStyle?: StyleProp<ImageStyle>
  name?: string
  buttonText?: string
  details?: string
  /** Without it the card can't be pressed. */
  onPress?: () => void
  /** Moves the bubble, while the reviewer stands still. */
  motion?: AnimatedStyle<ViewStyle>
}

/** An offer in the reviewer's speech bubble. */
export const OfferCard = ({
  color,
  image,
  imageStyle,
  name,
  buttonText,
  details,
  onPress,
  motion,
}: Props) => (
  <View style={styles.card}>
    <Animated.View style={motion}>
      <SpeechBubble color={color}>
        <Touchable disabled={!onPress} onPress={onPress} style={styles.content}>
          <Image source={{ uri: image }} contentFit="contain" style={imageStyle} />
          <View style={styles.column}>
            <Text numberOfLines={1} maxFontSizeMultiplier={1} style={styles.name}>
              {name}
            </Text>
            {!!buttonText && (
              <View style={[styles.button, { backgroundColor: color }]}>
                <Text maxFontSizeMultiplier={1.5} style={styles.buttonText}>
                  {buttonText}
                </Text>
              </View>
            )}
            <Text numberOfLines={4} maxFontSizeMultiplier={1} style={styles.details}>
              {details}
            </Text>
          </View>
        </Touchable>
      </SpeechBubble>
    </Animated.View>
    <Image source={require('#/app/Images/Scan/tovin-avatar.png')} style={styles.avatar} />
  </View>
)

const AVATAR = 66
/** How far the reviewer's picture reaches below the tail. */
const AVATAR_DROP = 22

const styles = StyleSheet.create({
  card: { marginHorizontal: 24, paddingBottom: TAIL_HEIGHT + AVATAR_DROP },
  content: {
    minHeight: 160,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingVertical: 18,
    paddingHorizontal: 14,
  },
  column: { flex: 1, alignItems: 'center', gap: 8 },
  name: { fontSize: Fonts.size.h5, fontWeight: Fonts.weight.bold, textAlign: 'center' },
  button: { maxWidth: '100%', paddingVertical: 8, paddingHorizontal: 20, borderRadius: 24 },
  buttonText: { color: Colors.white, fontWeight: Fonts.weight.bold, textAlign: 'center' },
  details: { fontSize: Fonts.size.medium, lineHeight: 18, textAlign: 'center' },
  avatar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
  },
})
