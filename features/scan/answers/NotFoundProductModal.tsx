import { useEffect } from 'react'
import { AccessibilityInfo, StyleSheet, View } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { Colors } from '#/app/theme'
import { CameraWithPlus } from '#/features/product/issue/CameraWithPlus'
import { sheetSnapPoints } from '#/features/scan/scanner/layout'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { AnswerSheet, Avatar, Heading } from './AnswerSheet'

const NAME = 'Product not found'

interface Props {
  isVisible: boolean
  handleUploadPhoto: () => void
  /** Called after the sheet has closed, whatever closed it. */
  onClose: () => void
  animatedCallback: SharedValue<number>
}

/** Tells that the catalogue lacks a product, and asks for photos of it. */
export function NotFoundProductModal({ isVisible, handleUploadPhoto, onClose, animatedCallback }: Props) {
  useEffect(() => {
    if (isVisible) AccessibilityInfo.announceForAccessibility(NAME)
  }, [isVisible])

  return (
    <AnswerSheet
      isVisible={isVisible}
      snapPoints={sheetSnapPoints}
      onClose={onClose}
      accessibilityLabel={NAME}
      animatedPosition={animatedCallback}
    >
      <View style={styles.column}>
        <Heading text="Product Not Found" />
        <View style={styles.avatar}>
          <Avatar />
        </View>
        <Heading text="Oops!" />
        <Text style={[styles.text, styles.request]}>
          Please upload product photos and Tovin will check if it's worthy of his stamp of approval!
        </Text>
        <Touchable activeOpacity={0.7} onPress={handleUploadPhoto} style={styles.upload}>
          <View style={styles.tile}>
            <CameraWithPlus />
          </View>
          <Text style={styles.text}>Add product photo</Text>
        </Touchable>
      </View>
    </AnswerSheet>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingTop: 38, paddingHorizontal: 32 },
  avatar: { marginTop: 24 },
  text: { color: Colors.textGreen, lineHeight: 22, textAlign: 'center' },
  request: { marginTop: 4, marginBottom: 32 },
  upload: { alignItems: 'center', gap: 10 },
  tile: {
    width: 160,
    height: 138,
    paddingLeft: 12,
    paddingTop: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: Colors.turquoise,
  },
})
