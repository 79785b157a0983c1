import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { ErrorIcon } from '#/ui/icons'
import { Text } from '#/ui/Text'

interface Props {
  data?: string | null
  style?: StyleProp<ViewStyle>
}

/** A message about a whole form; nothing while there is none. */
export function ErrorText({ data, style }: Props) {
  if (!data) return null

  return (
    <View role="alert" style={[styles.box, style]}>
      <ErrorIcon fill={Colors.error3} style={styles.icon} />
      <Text style={styles.message}>{data}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxHeight: 200 * Fonts.fontScale,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Colors.errorTransparent,
  },
  icon: { flexShrink: 0 },
  message: { flexShrink: 1, color: Colors.error3 },
})
