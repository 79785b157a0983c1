import { StyleSheet, View } from 'react-native'
import { GENERAL_FAILURE } from '#/app/api/replies'
import { Button } from './Button'
import { Text } from './Text'

interface Props {
  text?: string
  retry: () => void
}

/** Shown in place of what could not be loaded. */
export const Failure = ({ text = GENERAL_FAILURE, retry }: Props) => (
  <View style={styles.failure}>
    <Text role="alert" style={styles.text}>
      {text}
    </Text>
    <Button link onPress={retry}>
      Try again
    </Button>
  </View>
)

const styles = StyleSheet.create({
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  text: { textAlign: 'center' },
})
