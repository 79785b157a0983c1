import { StyleSheet } from 'react-native'
import { Colors } from '#/app/theme'
import { Text } from '#/ui/Text'

interface Props<Route extends string> {
  navigation: { navigate(destination: Route): void }
  title: string
  destination: Route
}

/** Opens a screen from the right of a header. */
export function HeaderRightButton<Route extends string>({ navigation, title, destination }: Props<Route>) {
  return (
    <Text role="button" onPress={() => navigation.navigate(destination)} style={styles.title}>
      {title}
    </Text>
  )
}

const styles = StyleSheet.create({
  title: { fontSize: 18, color: Colors.accent },
})
