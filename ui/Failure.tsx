import { StyleSheet, View } from 'react-native'
import { GENERAL_FAILURE } from '#/app/api/replies'
import { Button } from './Button'
import { Text } from './Text'

/** Shown in place of what could not be loaded. */
export const Failure = ({ retry }: { retry: () => void }) => (
  <View style={styles.failure}>
    <Text role="alert">{GENERAL_FAILURE}</Text>
    <Button link onPress={retry}>
      Try again
    </Button>
  </View>
)

const styles = StyleSheet.create({
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
})
