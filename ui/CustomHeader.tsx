import { useNavigation, useNavigationState } from '@react-navigation/native'
import { LinearGradient, type LinearGradientPoint } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Colors, Fonts } from '#/app/theme'
import type { Gradient } from '#/app/theme/Colors'
import { GoBackButton } from './GoBackButton'
import { HeaderTitle } from './HeaderTitle'

interface Props {
  title?: string
  titleStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  /** Right-hand content. */
  children?: ReactNode
  /** Shown beside the back arrow. */
  leading?: ReactNode
  /** False for a screen that cannot be left by going back. */
  gestureEnabled?: boolean
  gradientBackground?: {
    gradientColors?: Gradient
    start?: LinearGradientPoint
    end?: LinearGradientPoint
  }
  /** Called instead of going back. */
  onPressBack?: () => void
}

/** The header row of list and information screens, drawn in place of the navigator's own. */
export function CustomHeader({
  title,
  titleStyle,
  style,
  children,
  leading,
  gestureEnabled = true,
  gradientBackground: { gradientColors, start = { x: 0.1, y: 0 }, end = { x: 1, y: 1 } } = {},
  onPressBack,
}: Props) {
  const navigation = useNavigation()
  // A screen that a push message opens is drawn before the one beneath it is there.
  const canGoBack = useNavigationState(() => navigation.canGoBack())
  const rowStyle = [styles.row, { paddingTop: useSafeAreaInsets().top + 8 }]
  const isCentered = !!children || !gestureEnabled

  const content = (
    <>
      <View>
        {gestureEnabled &&
          (onPressBack || canGoBack ? (
            <GoBackButton onClick={onPressBack} style={styles.back} />
          ) : (
            <View style={styles.noBack} />
          ))}
      </View>
      {leading}
      {!!title && (
        <View style={styles.titleSlot}>
          <HeaderTitle
            numberOfLines={isCentered ? 1 : TITLE_LINES}
            style={[styles.title, isCentered && styles.centeredTitle, titleStyle]}
          >
            {title}
          </HeaderTitle>
        </View>
      )}
      {children}
    </>
  )

  return gradientColors ? (
    <LinearGradient colors={gradientColors} start={start} end={end} style={rowStyle}>
      {content}
    </LinearGradient>
  ) : (
    <View style={[rowStyle, styles.white, style]}>{content}</View>
  )
}

/** In large letters a long title takes more lines, so that it is read whole. */
const TITLE_LINES = 2 * Math.ceil(Fonts.fontScale)

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingBottom: 8,
    paddingHorizontal: 22,
  },
  white: { backgroundColor: Colors.white },
  back: { borderWidth: 1, borderColor: Colors.primaryBorder },
  noBack: { width: 40, height: 40 },
  titleSlot: { flex: 1, minHeight: 40 * Fonts.fontScale, justifyContent: 'center' },
  title: { color: Colors.ashBlack, fontWeight: Fonts.weight.semiBold },
  centeredTitle: { fontSize: Fonts.size.h5, fontWeight: Fonts.weight.normal, textAlign: 'center' },
})
