import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { Colors, Fonts } from '#/app/theme'
import { BottomSheetModalComponent } from '#/ui/BottomSheetModalComponent'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'

interface Props {
  isVisible: boolean
  snapPoints: number[]
  /** Called after the sheet has closed, whatever closed it. */
  onClose: () => void
  accessibilityLabel?: string
  animatedPosition?: SharedValue<number>
  children: ReactNode
}

/** A sheet over the scanner on which the reviewer speaks to the shopper. */
export const AnswerSheet = ({ onClose, children, ...sheet }: Props) => (
  <BottomSheetModalComponent onModalDismiss={onClose} topColor={Colors.gradientBlueLight.at(-1)} {...sheet}>
    <LinearGradient
      colors={Colors.gradientBlueLight}
      start={{ x: 0, y: 1 }}
      end={{ x: 0, y: 0 }}
      style={styles.body}
    >
      <BottomSheetScrollView contentContainerStyle={styles.content}>{children}</BottomSheetScrollView>
    </LinearGradient>
  </BottomSheetModalComponent>
)

export const Avatar = () => (
  <Image source={require('#/app/Images/Scan/tovin-avatar.png')} contentFit="contain" style={styles.avatar} />
)

export const Heading = ({ text }: { text: string }) => (
  <Text role="heading" style={styles.heading}>
    {text}
  </Text>
)

const styles = StyleSheet.create({
  body: { flex: 1, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  content: { alignItems: 'center', paddingBottom: 38 },
  avatar: { width: 90, height: 90, marginBottom: 10 },
  heading: {
    color: Colors.textGreen,
    fontSize: Fonts.size.h3,
    lineHeight: 31,
    fontWeight: Fonts.weight.semiBold,
    textAlign: 'center',
  },
})
