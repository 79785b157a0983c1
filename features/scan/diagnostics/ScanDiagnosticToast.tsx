import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { HEADER_BOTTOM } from '#/features/scan/scanner/layout'
import { CloseIcon } from '#/ui/icons'
import { getDefaultShadow } from '#/ui/shadow'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import type { ScanDiagnostic } from './buildScanDiagnostic'

interface Props {
  diagnostic: ScanDiagnostic
  onClose: () => void
}

/** Shows staff what became of the latest read, until they close it. */
export function ScanDiagnosticToast({ diagnostic, onClose }: Props) {
  const { code, format, eventNumber, stage, camera, gate, network } = diagnostic
  const details = [
    `type: ${format} · event: #${eventNumber}`,
    `stage: ${stage}`,
    `camera: ${camera} · gate: ${gate} · net: ${network}`,
  ]
  return (
    <View style={styles.place}>
      <View style={styles.card}>
        <View style={styles.header}>
          <Text maxFontSizeMultiplier={LARGEST_TEXT} style={styles.title}>
            SCANNER DEBUG
          </Text>
          <Touchable aria-label="Close scanner debug" hitSlop={12} onPress={onClose}>
            <CloseIcon size={16 + 16 * Fonts.fontScale} fill={Colors.white} />
          </Touchable>
        </View>
        <Text maxFontSizeMultiplier={LARGEST_TEXT} numberOfLines={2} style={styles.code}>
          {code}
        </Text>
        {details.map(line => (
          <Text key={line} maxFontSizeMultiplier={LARGEST_TEXT} style={styles.detail}>
            {line}
          </Text>
        ))}
      </View>
    </View>
  )
}

const LARGEST_TEXT = 1.25

const styles = StyleSheet.create({
  // Leaves the scanner's buttons free.
  place: {
    position: 'absolute',
    top: HEADER_BOTTOM + 8,
    left: 16,
    right: 16,
    zIndex: 20_000,
    pointerEvents: 'box-none',
  },
  card: {
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.white,
    backgroundColor: Colors.midnightCharcoal,
    ...getDefaultShadow(true, 2, 4, Colors.black, 0.3),
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { fontSize: Fonts.size.small, fontWeight: Fonts.weight.bold, color: Colors.neonAqua },
  code: { marginBottom: 4, fontSize: Fonts.size.h5, fontWeight: Fonts.weight.bold, color: Colors.white },
  detail: { fontSize: Fonts.size.small, lineHeight: 18, color: Colors.white },
})
