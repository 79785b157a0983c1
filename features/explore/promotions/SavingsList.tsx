import { StyleSheet } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { WINDOW_WIDTH } from '#/app/constants'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Fonts } from '#/app/theme'
import { BackdropGradientWrapper } from '#/ui/BackdropGradientWrapper'
import { Title } from '#/ui/Title'
import type { Promotion } from './promotions'
import { SavingsCard } from './SavingsCard'

const MARGIN = 24
const CARD_WIDTH = Math.min(171 + 135 * Fonts.fontScale, WINDOW_WIDTH - 2 * MARGIN)

/** The partners' current offers. The one in front stands out. */
export function SavingsList() {
  const { promotions } = useAppSelector(rootSelectors.getPromotions)
  const scrollX = useSharedValue(0)
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollX.set(contentOffset.x))

  return (
    <BackdropGradientWrapper
      backdropGradient="yellow"
      scrollX={scrollX}
      containerStyle={styles.section}
      gradientStyle={styles.gradient}
    >
      <Title role="heading" style={styles.title}>
        Current Promos
      </Title>
      <Animated.ScrollView
        horizontal
        nestedScrollEnabled
        directionalLockEnabled
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        snapToInterval={CARD_WIDTH}
        decelerationRate="fast"
        onScroll={followScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.cards}
      >
        {promotions.map((promotion, index) => (
          <AnimatedSavingsCard key={promotion.id} promotion={promotion} index={index} scrollX={scrollX} />
        ))}
      </Animated.ScrollView>
    </BackdropGradientWrapper>
  )
}

interface CardProps {
  promotion: Promotion
  index: number
  scrollX: SharedValue<number>
}

/** Smaller and paler the further it is from the front. */
function AnimatedSavingsCard({ promotion, index, scrollX }: CardProps) {
  const style = useAnimatedStyle(() => {
    const places = [index - 1, index, index + 1].map(place => place * CARD_WIDTH)
    const between = (side: number) => interpolate(scrollX.get(), places, [side, 1, side], Extrapolation.CLAMP)
    return { opacity: between(0.65), transform: [{ scale: between(0.88) }] }
  })

  return (
    <Animated.View style={[styles.card, style]}>
      <SavingsCard promotion={promotion} index={index} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 0 },
  gradient: { height: '80%' },
  title: {
    marginBottom: 16,
    paddingHorizontal: MARGIN,
    fontSize: Fonts.size.h5,
    fontWeight: Fonts.weight.bold,
  },
  // Leaves room at the end, so that the last card can come to the front as well.
  cards: { paddingLeft: MARGIN, paddingRight: WINDOW_WIDTH - MARGIN - CARD_WIDTH },
  card: { width: CARD_WIDTH, minHeight: 100 + 100 * Fonts.fontScale },
})
