import { StyleSheet } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { Trash } from '#/ui/icons'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

interface Props {
  /** Says what is deleted. */
  title: string
  onPress: () => void
}

/** Deletes the record of an editor, at the end of its form. */
export const DeleteButton = ({ title, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.button}>
    <Trash fill={Colors.destructive} />
    <Text style={styles.text}>{title}</Text>
  </Touchable>
)

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 24,
  },
  text: { color: Colors.destructive, fontWeight: Fonts.weight.semiBold },
})
