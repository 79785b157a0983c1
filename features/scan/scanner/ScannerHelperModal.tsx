import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ICON_SIZE } from '#/app/constants'
import { useLayoutAnimation } from '#/app/layoutAnimation'
import { Colors, Fonts } from '#/app/theme'
import { ArrowIcon } from '#/ui/icons'
import { makeIcon } from '#/ui/icons/makeIcon'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

const tips = [
  'Align the barcode inside the frame.',
  'Make sure the area is well-lit to enhance scanning accuracy.',
  'Hold your phone steady while scanning for optimal results.',
]

interface Props {
  /** A product is being looked up. */
  isFetching: boolean
  isVisible: boolean
}

/** The card that tells how to hold the phone. It stands above the lower edge of its parent. */
export function ScannerHelperModal({ isFetching, isVisible }: Props) {
  const { bottom } = useSafeAreaInsets()
  const [isExpanded, setIsExpanded] = useState(false)
  useLayoutAnimation(isVisible, isExpanded)
  if (!isVisible) return null

  const title = isExpanded ? 'How to Scan' : tips[0]

  return (
    <View style={[styles.area, { bottom: bottom + 26 }]}>
      <View style={styles.card}>
        <Touchable
          aria-expanded={isExpanded}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.header}
        >
          <Help fill={Colors.accent} />
          <Text maxFontSizeMultiplier={1.5} style={[styles.title, isExpanded && styles.expandedTitle]}>
            {isFetching ? 'Searching...' : title}
          </Text>
          <View style={styles.chevron}>
            <ArrowIcon rotate={isExpanded ? -90 : 90} fill={Colors.textTertiary} />
          </View>
        </Touchable>
        {isExpanded && (
          <ScrollView alwaysBounceVertical={false} style={styles.body} contentContainerStyle={styles.tips}>
            {tips.map(tip => (
              <View key={tip} style={styles.tip}>
                <FilledSelectIcon />
                <Text style={styles.tipText}>{tip}</Text>
              </View>
            ))}
          </ScrollView>
        )}
      </View>
    </View>
  )
}

const Help = makeIcon({
  width: ICON_SIZE.S,
  height: ICON_SIZE.S,
  viewBox: '0 0 20 20',
  fill: 'textTertiary',
  lines: [
    'M18.2 10A8.2 8.2 0 1 1 1.8 10A8.2 8.2 0 1 1 18.2 10Z',
    'M7.7 7.9A2.35 2.35 0 1 1 11.2 9.9C10.4 10.4 10 10.8 10 11.7',
    'M10 14.3V14.31',
  ],
  lineWidth: 1.5,
})

const FilledSelectIcon = makeIcon({
  width: 40,
  height: 40,
  viewBox: '0 0 40 40',
  isScaled: true,
  color: 'white',
  shapes: [{ d: 'M29 20A9 9 0 1 1 11 20A9 9 0 1 1 29 20Z', fill: Colors.accent }],
  lines: ['M16 20.4L18.8 23.1L24.1 17.4'],
  lineWidth: 1.8,
})

const styles = StyleSheet.create({
  area: { position: 'absolute', left: 24, right: 24, pointerEvents: 'box-none' },
  card: {
    maxHeight: 200 + 100 * Fonts.fontScale,
    marginHorizontal: 24,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  header: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  title: { flex: 1, marginLeft: 16, fontSize: Fonts.size.medium, lineHeight: 19, textAlign: 'center' },
  expandedTitle: { fontSize: Fonts.size.h4, lineHeight: 28, fontWeight: Fonts.weight.normal },
  chevron: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  body: {
    flexGrow: 0,
    marginTop: 4,
    marginBottom: 16,
    marginHorizontal: 16,
    borderRadius: 8,
    backgroundColor: Colors.likeBackground,
  },
  tips: { gap: 12, padding: 8 },
  tip: { flexDirection: 'row', alignItems: 'center' },
  tipText: { flex: 1, color: Colors.textSecondary, fontSize: Fonts.size.medium, lineHeight: 19 },
})
