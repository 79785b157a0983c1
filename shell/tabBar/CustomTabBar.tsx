import type { BottomTabBarProps, BottomTabNavigationOptions } from '@react-navigation/bottom-tabs'
import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useState } from 'react'
import { Keyboard, Platform, Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import {
  BOTTOM_BAR_SHADOW_HEIGHT,
  SVG_BOTTOM_BAR_HEIGHT,
  SVG_BOTTOM_BAR_WIDTH,
  WINDOW_WIDTH,
} from '#/app/constants'
import { Colors, Fonts } from '#/app/theme'
import { Text } from '#/ui/Text'
import { TabBarIcon } from './TabBarIcon'

/** Each filler overlaps the drawing by one point, or a line would show between the two. */
const FILLER_WIDTH = Math.max(0, (WINDOW_WIDTH - SVG_BOTTOM_BAR_WIDTH) / 2 + 1)

/** Only Android lifts the bar above the keyboard, where it would cover the page. */
const useIsKeyboardShown = () => {
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    if (Platform.OS !== 'android') return
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsShown(false)),
    ]
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [])
  return isShown
}

/** The camera takes the whole screen, so the Scan tab has no bar. */
export function CustomTabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const { bottom } = useSafeAreaInsets()
  const isKeyboardShown = useIsKeyboardShown()
  if (state.routes[state.index]?.name === 'Scan' || isKeyboardShown) return null

  return (
    <View style={[styles.ground, { paddingBottom: bottom }]}>
      <View style={styles.shades}>
        <LinearGradient colors={[Colors.transparent, Colors.primaryLight]} style={StyleSheet.absoluteFill} />
        <LinearGradient colors={[Colors.transparent, Colors.lightShadow]} style={styles.lowShade} />
      </View>
      <View style={styles.bar}>
        <View style={[styles.filler, styles.leftFiller]} />
        <TabBarIcon />
        <View style={[styles.filler, styles.rightFiller]} />
      </View>
      <View style={[styles.buttons, { bottom: bottom + 12 }]} role="tablist">
        {state.routes.map((route, index) => (
          <TabButton
            key={route.key}
            route={route}
            options={descriptors[route.key]?.options ?? {}}
            isFocused={index === state.index}
            navigation={navigation}
          />
        ))}
      </View>
    </View>
  )
}

interface TabButtonProps {
  route: BottomTabBarProps['state']['routes'][number]
  options: BottomTabNavigationOptions
  isFocused: boolean
  navigation: BottomTabBarProps['navigation']
}

export function TabButton({ route, options, isFocused, navigation }: TabButtonProps) {
  const label = typeof options.tabBarLabel === 'string' ? options.tabBarLabel : ''

  const onPress = () => {
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true })
    if (!isFocused && !event.defaultPrevented) navigation.navigate(route.name)
  }

  return (
    <Pressable
      role="tab"
      aria-label={label || route.name}
      aria-selected={isFocused}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {options.tabBarIcon?.({ focused: isFocused, color: Colors.notFocused, size: 20 })}
      {!!label && (
        <Text
          allowFontScaling={false}
          maxFontSizeMultiplier={1}
          style={[styles.label, isFocused && styles.focusedLabel]}
        >
          {label}
        </Text>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.white },
  // Touches go through the shades to the page. On Android, only a `View` lets them through.
  shades: {
    position: 'absolute',
    top: -BOTTOM_BAR_SHADOW_HEIGHT,
    left: 0,
    right: 0,
    height: BOTTOM_BAR_SHADOW_HEIGHT,
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  lowShade: { height: 8 },
  bar: {
    height: SVG_BOTTOM_BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primaryTransparent,
  },
  filler: {
    position: 'absolute',
    top: 0,
    width: FILLER_WIDTH,
    height: SVG_BOTTOM_BAR_HEIGHT,
    backgroundColor: Colors.white,
  },
  leftFiller: { left: 0 },
  rightFiller: { right: 0 },
  buttons: {
    position: 'absolute',
    left: 0,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  button: { flex: 1, alignItems: 'center', gap: 4 },
  pressed: { opacity: 0.7 },
  label: { height: 18, lineHeight: 18, fontSize: Fonts.size.small, color: Colors.notFocused },
  focusedLabel: { color: Colors.accent },
})
