import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { type AnimatedStyle } from 'react-native-reanimated'
import { useInternetContext } from '#/app/navigation/InternetProvider'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { Close } from './icons'
import { makeIcon } from './icons/makeIcon'
import { Text } from './Text'
import { Touchable } from './Touchable'

interface Props {
  customWrapperStyles?: StyleProp<ViewStyle>
  /** Lets a screen slide or fade the banner. */
  animatedInternetConnectionStyle?: AnimatedStyle<ViewStyle>
}

export function InternetConnectionModal({ customWrapperStyles, animatedInternetConnectionStyle }: Props) {
  const { isNoInternetModalVisible, handleNoInternetModalDismiss } = useInternetContext()
  if (!isNoInternetModalVisible) return null

  return (
    <Animated.View role="alert" style={[styles.box, customWrapperStyles, animatedInternetConnectionStyle]}>
      <View style={styles.row}>
        <View style={styles.message}>
          <OfflineInternet />
          <Text style={styles.text}>Slow or no internet connection</Text>
        </View>
        <Touchable
          aria-label="Close"
          hitSlop={HIT_SLOP_ALL_DIRECTIONS}
          onPress={handleNoInternetModalDismiss}
        >
          <Close width={1.5} color={Colors.textSecondary} />
        </Touchable>
      </View>
    </Animated.View>
  )
}

const OfflineInternet = makeIcon({
  width: 21 * Fonts.fontScale,
  height: 18 * Fonts.fontScale,
  viewBox: '0 0 21 18',
  color: 'destructive',
  lines: [
    'M5.2 5.6A4.9 4.9 0 0 0 5.8 15.4H14.9',
    'M8 3.2A6 6 0 0 1 15.2 7.4A4.1 4.1 0 0 1 18.6 13.9',
    'M2.6 1.2L18.4 16.8',
  ],
  lineWidth: 1.7,
})

const styles = StyleSheet.create({
  box: {
    marginTop: 16,
    marginHorizontal: 24,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.destructive,
    backgroundColor: Colors.error2Transparent,
  },
  row: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  message: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1, maxWidth: 280, fontWeight: Fonts.weight.bold },
})
