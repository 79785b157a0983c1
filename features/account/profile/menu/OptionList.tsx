import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { Text } from '#/ui/Text'

interface Props {
  title?: string
  /** Replaces the box around the rows. */
  customStyle?: StyleProp<ViewStyle>
  /** No box at all. */
  disableDefaultStyle?: boolean
  /** No space below the group. */
  isLast?: boolean
  children?: ReactNode
}

/** A group of the profile menu. */
export function OptionList({ title, customStyle, disableDefaultStyle, isLast, children }: Props) {
  return (
    <View style={!isLast && styles.gap}>
      {title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      <View style={disableDefaultStyle ? undefined : (customStyle ?? styles.box)}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  gap: { marginBottom: 24 },
  title: { marginBottom: 10, fontSize: Fonts.size.input, fontWeight: Fonts.weight.semiBold },
  box: { borderWidth: 1, borderColor: Colors.primaryBorder, borderRadius: 12, overflow: 'hidden' },
})
