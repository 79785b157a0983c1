import { StyleSheet, View } from 'react-native'
import { Colors } from '#/app/theme'
import { ErrorIcon } from '#/ui/icons'
import { Text } from '#/ui/Text'

interface Props {
  message: string
  color?: string
  fontSize?: number
  fontFamily?: string
}

/** What is wrong with a field, in a row under its box. */
export function FieldError({ message, color = Colors.error3, fontSize = 13, fontFamily }: Props) {
  return (
    <View role="alert" style={styles.row}>
      <ErrorIcon fill={color} style={styles.icon} />
      <Text style={[styles.message, { color, fontSize, lineHeight: fontSize + 7, fontFamily }]}>
        {message}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    width: '100%',
    marginTop: 4,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: Colors.errorTransparent,
  },
  icon: { flexShrink: 0 },
  message: { flexShrink: 1 },
})
