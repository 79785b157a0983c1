import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { Text } from '#/ui/Text'

/** Floats over the lower end of a list without blocking its touches. */
export const TotalProducts = ({ total }: { total?: number }) =>
  total ? (
    <View style={styles.pill}>
      <Text>
        Total products: <Text style={styles.total}>{total}</Text>
      </Text>
    </View>
  ) : null

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    bottom: 25,
    alignSelf: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 100,
    borderColor: Colors.primaryBorder,
    backgroundColor: Colors.white,
    pointerEvents: 'none',
  },
  total: { fontWeight: Fonts.weight.bold },
})
