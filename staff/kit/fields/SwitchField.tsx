import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { Colors } from '#/app/theme'
import { SwitchComponent } from '#/ui/SwitchComponent'

type Props = Pick<ComponentProps<typeof SwitchComponent>, 'label' | 'tooltip' | 'value' | 'onChange'>

/** A yes or no of a record in a row of its own. Without a value it is grey. */
export const SwitchField = (props: Props) => <SwitchComponent {...props} containerStyle={styles.row} />

const styles = StyleSheet.create({
  row: {
    paddingVertical: 14,
    paddingHorizontal: 26,
    borderBottomWidth: 2,
    borderBottomColor: Colors.baseLight,
  },
})
