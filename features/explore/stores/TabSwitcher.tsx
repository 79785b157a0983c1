import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { Colors, Fonts } from '#/app/theme'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

const DURATION = 450

interface Props<Title extends string> {
  titles: readonly Title[]
  current: Title
  onPress: (title: Title) => void
}

/** Tabs that share the width. A line slides under the chosen one, and the others fade. */
export function TabSwitcher<Title extends string>({ titles, current, onPress }: Props<Title>) {
  const chosen = titles.indexOf(current)
  /** Where the line is, counted in tabs. */
  const place = useSharedValue(chosen)
  const slideTo = (index: number) => place.set(withTiming(index, { duration: DURATION }))
  useEffect(() => {
    place.set(withTiming(chosen, { duration: DURATION }))
  }, [chosen, place])

  const width = 100 / titles.length
  const linePlace = useAnimatedStyle(() => ({ left: `${place.get() * width}%` }))

  return (
    <View role="tablist">
      <View style={styles.tabs}>
        {titles.map((title, index) => (
          <Tab
            key={title}
            title={title}
            index={index}
            isChosen={title === current}
            place={place}
            onPress={() => {
              // Off at once, before the content of the tab is drawn.
              slideTo(index)
              onPress(title)
            }}
          />
        ))}
      </View>
      <Animated.View style={[styles.line, { width: `${width}%` }, linePlace]} />
    </View>
  )
}

interface TabProps {
  title: string
  index: number
  isChosen: boolean
  place: SharedValue<number>
  onPress: () => void
}

function Tab({ title, index, isChosen, place, onPress }: TabProps) {
  const look = useAnimatedStyle(() => ({
    opacity: interpolate(Math.abs(place.get() - index), [0, 1], [1, 0.4], Extrapolation.CLAMP),
  }))
  return (
    <Touchable role="tab" aria-selected={isChosen} activeOpacity={1} onPress={onPress} style={styles.tab}>
      <Animated.View style={look}>
        <Text style={styles.title}>{title}</Text>
      </Animated.View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, justifyContent: 'center', paddingVertical: 15 },
  title: { fontSize: Fonts.size.medium, fontWeight: Fonts.weight.semiBold, textAlign: 'center' },
  line: { height: 3, backgroundColor: Colors.black },
})
