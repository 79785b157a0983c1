import { useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { GRADIENT_HEADER_HEIGHT } from '#/app/constants'
import { openHome } from '#/app/navigation/home'
import { Colors, Fonts } from '#/app/theme'
import { GoBackButton } from './GoBackButton'
import { HeaderTitle } from './HeaderTitle'
import { CloseIcon } from './icons'
import { Touchable } from './Touchable'

const SCROLLABLE_HEIGHT = 8
const SCROLL_RANGE = [0, GRADIENT_HEADER_HEIGHT]

export function getHeaderHeight(safeAreaHeight: number) {
  'worklet'
  return {
    scrollableHeight: SCROLLABLE_HEIGHT,
    heightBeforeScroll: GRADIENT_HEADER_HEIGHT + (safeAreaHeight || SCROLLABLE_HEIGHT),
  }
}

/** The part of a scroll offset that the header follows. */
export function getAnimatedHeaderValue(value = 0) {
  'worklet'
  return Math.min(Math.max(value, 0), GRADIENT_HEADER_HEIGHT)
}

interface Props {
  withoutBackButton?: boolean
  title?: string
  isClosable?: boolean
  onClose?: () => void
  /** Further controls at the end of the button row. */
  children?: ReactNode
  /** Scroll offset of the content under the header, which shrinks with it. */
  scrollOffset?: SharedValue<number>
}

/** Floats over the top of a screen. */
export function GradientHeader({
  withoutBackButton,
  title,
  isClosable,
  onClose,
  children,
  scrollOffset,
}: Props) {
  const navigation = useNavigation()
  const { heightBeforeScroll, scrollableHeight } = getHeaderHeight(useSafeAreaInsets().top)
  const heightAfterScroll = heightBeforeScroll - scrollableHeight - 12

  const boxHeight = useAnimatedStyle(() => {
    const scrolled = getAnimatedHeaderValue(scrollOffset?.get())
    return { height: interpolate(scrolled, SCROLL_RANGE, [heightBeforeScroll, heightAfterScroll]) }
  })
  const buttonsPlace = useAnimatedStyle(() => {
    const scrolled = getAnimatedHeaderValue(scrollOffset?.get())
    return { bottom: interpolate(scrolled, SCROLL_RANGE, [scrollableHeight + 20, scrollableHeight]) }
  })

  const close = () => {
    onClose?.()
    openHome(navigation)
  }

  return (
    <Animated.View style={[styles.box, boxHeight]}>
      <LinearGradient
        colors={[Colors.white, Colors.blueAccent, Colors.accent]}
        start={{ x: 0.5, y: 1 }}
        end={{ x: 0.5, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      {!!title && (
        <View style={[styles.titleLayer, { top: heightBeforeScroll - TITLE_ROOM }]}>
          <HeaderTitle numberOfLines={1} style={styles.title}>
            {title}
          </HeaderTitle>
        </View>
      )}
      <Animated.View style={[styles.buttons, buttonsPlace]}>
        {withoutBackButton ? <View /> : <GoBackButton defaultNavScreen="ExploreHome" />}
        {isClosable && (
          <OnceSettled>
            <Touchable aria-label="Close" onPress={close}>
              <CloseIcon width={40 * Fonts.fontScale} height={40 * Fonts.fontScale} fill={Colors.black} />
            </Touchable>
          </OnceSettled>
        )}
        {children}
      </Animated.View>
    </Animated.View>
  )
}

/** Shows its children only once the screen around them has settled. */
function OnceSettled({ children }: { children: ReactNode }) {
  const [isVisible, setIsVisible] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsVisible(true), 300)
    return () => clearTimeout(timer)
  }, [])
  return isVisible && children
}

/** Room for the title above the header's bottom edge. It grows with the text size. */
const TITLE_ROOM = 14 + 10 * Fonts.fontScale

const styles = StyleSheet.create({
  box: { position: 'absolute', top: 0, left: 0, width: '100%', zIndex: 1 },
  titleLayer: { position: 'absolute', width: '100%', paddingHorizontal: 80 },
  title: { fontSize: Fonts.size.h4, fontWeight: Fonts.weight.normal, textAlign: 'center' },
  // Large text enlarges the buttons beyond the row, above and below alike, so that none leaves the header.
  buttons: {
    position: 'absolute',
    width: '100%',
    height: 40,
    paddingHorizontal: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
})
